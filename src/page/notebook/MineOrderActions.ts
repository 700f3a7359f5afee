/*
 * Builds the thunks and footer actions behind the lists of shop and travel orders, and the thunk
 * that leads from an order's kind to the platform's web page. Both loaders hand `loadPage` the
 * page number, the rows held so far and the slice to fill; they differ in endpoint, slice and
 * empty text. The footer creators return plain actions for the reducers.
 */
import { ask } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import type { Screen } from '@/screen/useScreen'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import type { ShopOrder, TravelOrder } from '@/service/endpoints/shopApi'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'

/** Loads what the user has ordered in the shop. */
export const geShopOrderList =
  (page: number, held: ShopOrder[]): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: slicePage('GetShopOrderList'),
      ask: (paging) => Api.getShopOrderList(paging),
      empty: { text: '您还没有商城预订单哦，去Fenvora商城买点东西吧' },
    })

export const setShopOrderListFooter = (showFoot: FootState) => ({
  type: ActionTypes.SetShopOrderListFooter,
  showFoot,
})

/** Loads what the user has booked on the travel platform. */
export const getTravelOrderList =
  (page: number, held: TravelOrder[]): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: slicePage('GetTravelOrderList'),
      ask: (paging) => Api.getTravelOrderList(paging),
      empty: { text: '您还没有差旅订单哦' },
    })

export const setTravelOrderListFooter = (showFoot: FootState) => ({
  type: ActionTypes.SetTravelOrderListFooter,
  showFoot,
})

/**
 * Keyed by the order's type. A type that is undefined or not listed finds no entry, so
 * getTravelOrderUrl needs its `??` to send a string in each case.
 */
const words = {
  [Constants.Travel_CTRIP_AIR]: 'flight',
  [Constants.Travel_CTRIP_HOTEL]: 'hotel',
  [Constants.Travel_CTRIP_TRAIN]: 'train',
} as const

/** Opens the travel platform's page of the orders of one kind. */
export const getTravelOrderUrl =
  (type: string | undefined, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () =>
    ask(() => Api.getTravelOrderUrl(undefined, words[type as keyof typeof words] ?? ''), {
      failed: '获取携程订单url失败',
      // A reply may succeed and still bring no url; then nothing is pushed and the user stays on
      // the page.
      done(url) {
        if (url) navigation.push('TravelOrderDetailWeb', { url })
      },
    })
