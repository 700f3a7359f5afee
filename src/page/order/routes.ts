import type { Id } from '@/service/ApiReply'
import type { TradeOrder } from '@/service/endpoints/orderApi'

interface OrderListParams {
  status?: string
  /** `INCOME` or `EXPENSE`. */
  action?: string
  /** One of the company's own accounts. */
  accountId?: Id
  /** The days of completion, as any moment of the first and of the last one. */
  startTime?: number
  endTime?: number
}

export interface OrderRoutes {
  /** `isFVRPay`: through the app's own channel. */
  OrderPayEntryList: { orderData: TradeOrder; isFVRPay: boolean; title?: string }
  OrderCenterList: undefined
  OrderCenterDetail: { id: Id }
  FinaceOrderList: OrderListParams | undefined
  CompanyOrderList: OrderListParams | undefined
  PersonalOrderList: OrderListParams | undefined
  DayOrderList: undefined
  MonthOrderList: undefined
  /** `noCompare`: without what finance staff do with an order. */
  FinanceOrderDetail: { orderId: Id; noCompare?: boolean; refreshOrderList?: () => void }
  /** The list whose rows are searched. */
  SearchResultList: { routeName: string }
}

declare module '@/service/routes' {
  interface RouteParams extends OrderRoutes {}
}
