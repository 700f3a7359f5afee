import { get, post, put } from '../endpoint'

/** Configurable documents: their types, configurations and instances. */
export const tradeApi = {
  getTradeDetail: get('/v1/sheet/trade/'),
  getTradeList: get('/v1/sheet/trade/list/emp'),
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
