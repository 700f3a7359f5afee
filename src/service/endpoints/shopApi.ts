import { get, post, put, remove } from '../endpoint'

/** The shop: products, cart, orders, billing information and travel links. */
export const shopApi = {
  getShopHomeInfo: get('/v1/mall/index'),
  getShopHomeData: get('/v1/mall/index'),
  getClassfyData: get('/v1/mall/category'),
  getShopTravelWebData: get(''), // the whole address
  getProductList: get('/v1/mall/product/page'),
  getProductDetail: get('/v1/mall/product/'), // id
  getShopCartList: get('/v1/mall/shoppingcart'),
  modifyProductInfo: put('/v1/mall/shoppingcart'),
  getCartTotalPrice: post('/v1/mall/shoppingcart/price/sum'),
  addCart: post('/v1/mall/shoppingcart'),
  deleteProduct: remove('/v1/mall/shoppingcart/batch'),
  getShopCartCount: get('/v1/mall/shoppingcart/quantity/sum'),
  createOrder: post('/v1/mall/order'),
  getProductBillList: get('/v1/mall/invoice/page'),
  addProductBill: post('/v1/mall/invoice'),
  shopOrderDetail: get('/v1/mall/order/'), // id
  travelOrderDetail: get('/v1/mall/trip/order/'), // id
  editProductBill: put('/v1/mall/invoice'),
  setBillIsDefault: put('/v1/mall/invoice/'), // id + /default
  getBillIsDefault: get('/v1/mall/invoice/default'),
  deleteProductBill: remove('/v1/mall/invoice/'), // id
  cancelShopOrder: put('/v1/mall/order/'), // id + /cancel
  getLoisticsInfo: get('/v1/mall/order/'), // id + /logistics
  getTravelUrl: get<string | null>('/v1/mall/trip/'), // flight, hotel or train
}
