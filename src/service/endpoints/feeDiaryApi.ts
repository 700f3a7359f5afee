import { get, post, put } from '../endpoint'

/** The expense notebook, and the shop and travel orders that it imports. */
export const feeDiaryApi = {
  getMineFeedList: get('/v1/feediary/page'),
  addFeed: post('/v1/feediary'),
  modifyFeed: put('/v1/feediary'),
  modifyFeedDetail: get('/v1/feediary/'), // id
  getShopOrderList: get('/v1/mall/order/page'),
  getTravelOrderList: get('/v1/mall/trip/order/page'),
  getTravelOrderUrl: get('/v1/mall/trip/'), // flight, hotel or train
}
