import { get, post, put } from '../endpoint'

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
  refusePay: put('/v1/trade/order/deny'),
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
