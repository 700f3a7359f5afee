import type { Id, Paged } from '../ApiReply'
import { get, post, put } from '../endpoint'
import type { BillQuery, Paging } from './tradeApi'

/** What the service makes of an approved document in which money moves. */
export interface Order {
  id: Id
  orderNo?: string
  /** One of the `Order_` states of `Constants`. */
  status?: string
  closeReason?: string
  action?: string
  /** The kind of document: one of the `Order_` sources of `Constants`. */
  type?: string
  objectId?: Id
  title?: string
  /** Names the document in lists. */
  source?: string
  amount?: number
  fee?: number
  /** With the fee. */
  totalAmount?: number
  /** What invoices cover already. */
  verifiedAmount?: number
  proj?: string
  org?: string
  creator?: string
  creatorId?: Id
  /** When its payment was urged last. */
  remindTime?: number | null
  createTime?: number
  /** Missing until it is finished. */
  updateTime?: number | null
  tradeType?: string
  payee?: string
  payer?: string
  clientAccount?: string
  clientBank?: string
  clientBranch?: string
  /** Paid or collected through the app's own channel. */
  usePay?: boolean
  /** The name of the company's own account. */
  cashAccount?: string
}

/** One payment or collection of an order: that of one entry of its document. */
export interface TradeOrderItem {
  id: Id
  orderNo?: string
  status?: string
  dealType?: string
  tradeType?: string
  amount?: number
  /** Missing until it is finished. */
  updateTime?: number | null
  /** Both sides by name: the company's own unit is the one that pays, or gets, by the kind of order. */
  payee?: string
  payer?: string
  /** The accounting set of the company's own unit. */
  dataSet?: string
  account?: string
  bank?: string
  branch?: string
  province?: string
  city?: string
  /** The company's own account, and the person who used it. */
  cashAccount?: string
  operator?: string
}

/** The order of a document of any kind. */
export interface TradeOrder {
  id: Id
  sheetId: Id
  status: 'DEALING' | 'PAYING' | 'SUCCESS' | 'FAIL' | 'CLOSED'
  dealType: 'PAY' | 'GAIN' | 'BOTH'
  title?: string
  amount?: number
  paidAmount?: number
  creator?: string
  createTime?: number
  items?: TradeOrderItem[] | null
}

/** The document that an order was made for. */
export interface OrderSource {
  /** The kind of document: one of the `Order_` sources of `Constants`. */
  type?: string
  /** `INCOME` or `EXPENSE`. */
  action?: string
  objectId: Id
  title?: string
}

/** A paid or collected order that invoices don't cover wholly. */
export interface OpenOrder extends Order, OrderSource {
  objectId: Id
  objectTitle?: string
  remark?: string
  waitVerifiedAmount?: number
}

/** The company's account that pays or collects one entry of an order. */
export interface PayMapper {
  account: string
  accountId: Id
  itemId: Id
  itemTitle: string
}

/** What narrows a list of orders; an empty text or nothing leaves a filter out. */
export interface OrderQuery {
  status?: string
  action?: string
  cashAccountId?: Id
  startTime?: number
  endTime?: number
  /** Whether the days are those of the creation or of the completion. */
  isCreateTime: boolean
}

type OrderPage = Paged<Order> | null

/** Orders of the fixed document kinds, and under `trade` those of configurable documents. */
export const orderApi = {
  getCompanyAllOrderList: get<OrderPage, OrderQuery & Paging>('/v1/order/page/corp'),
  getPersonalOrderList: get<OrderPage, OrderQuery & Paging>('/v1/order/page/emp'),
  getFinaceAllOrderList: get<OrderPage, OrderQuery & Paging>('/v1/order/page/corp'),
  getNoWriteOffOrderList: get<Paged<OpenOrder> | null, Paging & { receiptProperty: string }>('/v1/verfication/order'),
  getFinaceDealingOrderList: get<OrderPage, Paging>('/v1/order/paying'),
  getFinanceHasPayOrderList: get<OrderPage, Paging>('/v1/order/paid'),
  getHasGainOrderList: get<OrderPage, Paging>('/v1/order/received'),
  getExceptionOrderList: get<OrderPage, Paging>('/v1/order/failed'),
  getOrderDetail: get<Order | null>('/v1/order/'), // id
  refusePay: put<null, { id: Id; itemIds?: Id[]; reason: string }>('/v1/trade/order/deny'),
  delayPay: put<null, { id: Id; delayTime: string }>('/v1/order/delay'),
  getDayOrderList: get<OrderPage, Paging>('/v1/order/page/day'),
  getMonthOrderList: get<OrderPage, Paging>('/v1/order/page/month'),
  getFenvoraPay: put<null, { id: Id; tradePassword: string; accountId: Id }>('/v1/order/pay/v2'),
  getOtherChannelPay: put<null, { id: Id; fee: string; accountId: Id }>('/v1/order/v2'),
  getOtherUrgePayment: post<string | null>('/v1/order/'), // id + /remind
  getOrderCenterList: get<Paged<TradeOrder> | null, BillQuery & Paging>('/v1/trade/order/page'),
  getOrderCenterDetail: get<TradeOrder | null>('/v1/trade/order/'), // id
  getOrderPayment: put<null, { id: Id; mappers: PayMapper[] }>('/v1/trade/order'),
  getOrderFVRPay: put<null, { id: Id; tradePassword: string; mappers: PayMapper[] }>('/v1/trade/order/auto'),
}
