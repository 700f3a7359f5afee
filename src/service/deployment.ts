/**
 * What differs from one installation to the next. Each build takes it from its environment, so nothing here may be
 * a secret. The names have to be written out: the bundler puts the values in their place.
 */
const text = (value?: string) => value ?? ''
const host = (address?: string) => text(address).replace(/\/+$/, '')

/** A browser that was told no API host talks to the host that its page came from. */
const apiHost = host(process.env.EXPO_PUBLIC_API_HOST) || globalThis.location?.origin || ''

export const deployment = {
  apiHost,
  reportHost: host(process.env.EXPO_PUBLIC_REPORT_HOST) || apiHost,
  androidDeployKey: text(process.env.EXPO_PUBLIC_ANDROID_DEPLOY_KEY),
  iosDeployKey: text(process.env.EXPO_PUBLIC_IOS_DEPLOY_KEY),
  /** Where office documents are shown that the device can't open itself. */
  officeViewerHost: host(process.env.EXPO_PUBLIC_OFFICE_VIEWER_HOST) || apiHost,
  weChatHost: host(process.env.EXPO_PUBLIC_WECHAT_HOST) || apiHost,
  /** The guest password of the live channel, the same for every user and device. */
  channelPassword: text(process.env.EXPO_PUBLIC_CHANNEL_PASSWORD),
  /** Registered name of the company that collects payments by QR code. */
  collectionCompany: text(process.env.EXPO_PUBLIC_COLLECTION_COMPANY) || '示例支付服务有限公司',
  appStoreAddress: text(process.env.EXPO_PUBLIC_APP_STORE_ADDRESS),
} as const
