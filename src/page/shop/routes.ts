import type { ShopOrder } from '@/service/endpoints/shopApi'

/** The parameters of this area's pages. */
export interface ShopRoutes {
  ShopOrderDetail: { orderDetail: ShopOrder }
}

declare module '@/service/routes' {
  interface RouteParams extends ShopRoutes {}
}
