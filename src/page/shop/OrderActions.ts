/*
 * Holds two thunks for a single shop order, both run through ask: one cancels it, the other
 * fetches its logistics for a popup.
 */
import { ask } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import type { LogisticsInfo } from '@/service/endpoints/shopApi'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'

/** Cancels an order of the shop; `cancelled` shows the lists of it anew. */
export const cancelShopOrder =
  (id: Id, { navigation }: Pick<Screen, 'navigation'>, cancelled?: () => void): Thunk =>
  () =>
    ask(() => Api.cancelShopOrder(undefined, `${id}/cancel`), {
      failed: '取消订单失败',
      done() {
        Tool.showToast('订单已取消')
        // The caller hears of it before the page is left.
        cancelled?.()
        navigation.goBack()
      },
    })

/**
 * Serves both a reply without data and one whose details are empty.
 */
const none = '暂时没有物流信息'

export const getLoisticsInfo =
  (id: Id, { logisticsView }: { logisticsView: { show(info: LogisticsInfo): void } }): Thunk =>
  () =>
    ask(() => Api.getLoisticsInfo(undefined, `${id}/logistics`), {
      failed: '获取物流信息失败',
      needsData: none,
      // Data may arrive without parcels; a toast then replaces an empty popup.
      done: (info) => (info?.details?.length ? logisticsView.show(info) : Tool.showToast(none)),
    })
