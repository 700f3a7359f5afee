import { loadPage, slicePage } from '@/screen/loadPage'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { ShopOrder, TravelOrder } from '@/service/endpoints/shopApi'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'

/** Loads what the user has ordered in the shop. */
export const geShopOrderList =
  (page: number, held: ShopOrder[]): Thunk =>
  () =>
    loadPage({
      ...{ page, held, into: slicePage('GetShopOrderList') },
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
      ...{ page, held, into: slicePage('GetTravelOrderList') },
      ask: (paging) => Api.getTravelOrderList(paging),
      failedFoot: 0,
      empty: { text: '您还没有差旅订单哦' },
    })

export const setTravelOrderListFooter = (showFoot: FootState) => ({
  type: ActionTypes.SetTravelOrderListFooter,
  showFoot,
})
