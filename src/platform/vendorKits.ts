import { Tool } from '@/service/Tool'

/**
 * WeChat and the push service speak through kits of their vendors, which this build does not hold. These
 * modules stand in their places: what a person asks for is refused in words. A kit that is built in answers
 * with the device events `WeChat_Login`, `KWeChatCardBag`, `KAliCloudPush` and `KAliCloudPushOpen`.
 */
export const WeixinLogin = {
  weixinLogin(_state: string) {
    Tool.showToast('当前设备不支持微信登录')
  },
}

export const WeixinCardBag = {
  openWXInvoicePage(_ticket: string, _text: string, _routeName: string, _isContinueAdd: boolean) {
    Tool.showToast('当前设备不支持微信卡包')
  },
}

/** Nobody asks for these: without the kit no notifications come, and the message page shows all of them. */
export const AliCloudPush = {
  removePushAliasWithCallback: (removed: () => void) => removed(),
  setPushAlias(_alias: string) {},
  setBadgeNum(_count: number) {},
}

const noSharing = () => '当前设备不支持分享'

/** They take a card: its address, title, second line and picture. Each answers what the user is told, if anything. */
export const ShareUtils: Record<
  'shareToWXSession' | 'shareToWXTimeline' | 'shareQQ',
  (url: string, title: string, subTitle: string, image: string) => string | undefined
> = { shareToWXSession: noSharing, shareToWXTimeline: noSharing, shareQQ: noSharing }
