import type { TradeOrder } from '@/service/endpoints/orderApi'

/** The parameters of this area's pages. */
export interface OrderRoutes {
  /** `isFVRPay`: through the app's own channel. */
  OrderPayEntryList: { orderData: TradeOrder; isFVRPay: boolean; title?: string }
  OrderCenterList: undefined
  /** The list whose rows are searched. */
  SearchResultList: { routeName: string }
}

declare module '@/service/routes' {
  interface RouteParams extends OrderRoutes {}
}
