import type { ShopOrder } from '@/service/endpoints/shopApi'

/** The parameters of this area's pages. */
export interface ShopRoutes {
  ShopOrderDetail: { orderDetail: ShopOrder }
}
