import { ask } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Thunk } from '@/store/createAppStore'

const failed = '获取订单详情失败'

/** Opens an order of the shop. */
export const getShopOrderDetail =
  (orderId: number, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () =>
    ask(() => Api.shopOrderDetail(undefined, orderId), {
      failed,
      needsData: failed,
      done: (orderDetail) => navigation.navigate('ShopOrderDetail', { orderDetail }),
    })

/** Opens a trip that was booked on the travel platform. */
export const getTravelOrderDetail =
  (orderId: number, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () =>
    ask(() => Api.travelOrderDetail(undefined, orderId), {
      failed,
      needsData: failed,
      done: (orderDetail) => navigation.push('TravelOrderDetail', { orderDetail }),
    })
