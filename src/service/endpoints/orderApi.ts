import { get, post, put } from '../endpoint'

/** What the service makes of an approved document in which money moves. */
export interface Order {
  orderNo?: string
  /** One of the `Order_` states of `Constants`. */
  status?: string
  closeReason?: string
  action?: string
  amount?: number
  /** With the fee. */
  totalAmount?: number
  createTime?: number
  /** Missing until it is finished. */
  updateTime?: number | null
  tradeType?: string
  payee?: string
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
  id: number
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
  id: number
  sheetId: number
  status: 'DEALING' | 'PAYING' | 'SUCCESS' | 'FAIL' | 'CLOSED'
  dealType: 'PAY' | 'GAIN' | 'BOTH'
  createTime?: number
  items?: TradeOrderItem[] | null
}

/** The document that an order was made for. */
export interface OrderSource {
  /** The kind of document: one of the `Order_` sources of `Constants`. */
  type?: string
  /** `INCOME` or `EXPENSE`. */
  action?: string
  objectId: number
  title?: string
}

/** Orders of the fixed document kinds, and under `trade` those of configurable documents. */
export const orderApi = {
  getCompanyAllOrderList: get('/v1/order/page/corp'),
  getPersonalOrderList: get('/v1/order/page/emp'),
  getFinaceAllOrderList: get('/v1/order/page/corp'),
  getNoWriteOffOrderList: get('/v1/verfication/order'),
  getFinaceDealingOrderList: get('/v1/order/paying'),
  getFinanceHasPayOrderList: get('/v1/order/paid'),
  getHasGainOrderList: get('/v1/order/received'),
  getExceptionOrderList: get('/v1/order/failed'),
  getOrderDetail: get('/v1/order/'), // id
  refusePay: put<null, { id: number; itemIds?: number[]; reason: string }>('/v1/trade/order/deny'),
  delayPay: put('/v1/order/delay'),
  getDayOrderList: get('/v1/order/page/day'),
  getMonthOrderList: get('/v1/order/page/month'),
  getFenvoraPay: put('/v1/order/pay/v2'),
  getOtherChannelPay: put('/v1/order/v2'),
  getOtherUrgePayment: post('/v1/order/'), // id + /remind
  getOrderCenterList: get('/v1/trade/order/page'),
  getOrderCenterDetail: get('/v1/trade/order/'), // id
  getOrderPayment: put('/v1/trade/order'),
  getOrderFVRPay: put('/v1/trade/order/auto'),
}
