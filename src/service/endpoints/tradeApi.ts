import { get, post, put } from '../endpoint'

/** A type of document that the company has configured and the user may create. */
export interface TradeTemplate {
  id: number
  name: string
  /** The address of its picture. */
  icon: string
  /** Money goes out, comes in, or is moved between the company's own accounts. */
  type: 'PAY' | 'GAIN' | 'BOTH'
  /** The section of the apps in which it stands. */
  key?: string
}

/** Configurable documents: their types, configurations and instances. */
export const tradeApi = {
  getTradeDetail: get('/v1/sheet/trade/'),
  getTradeList: get<TradeTemplate[] | null>('/v1/sheet/trade/list/emp'),
  getMineBillPage: get('/v1/sheet/trade/instance/page/emp'),
  getCompanyBillPage: get('/v1/sheet/trade/instance/page'),
  getTradePretreatment: get('/v1/sheet/trade/'), // id + /instance/pretreatment
  addTradeInstance: post('/v1/sheet/trade/instance'),
  editTradeInstance: put('/v1/sheet/trade/instance'),
  getTradeInstanceDetail: get('/v1/sheet/trade/instance/'), // id
  getTradeInstanceOrderDetail: get('/v1/sheet/trade/instance/order/'), // id
  writeoffMineBill: post('/v1/sheet/trade/instance/invoice'),
  saveContactBuyer: post('/v1/contact/buyer'),
}
