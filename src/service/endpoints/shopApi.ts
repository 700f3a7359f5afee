import { get, post, put, remove } from '../endpoint'
import type { PayeeAccount } from './myAccountApi'

export interface OrderedProduct {
  id: number
  name: string
  /** The address of its picture. */
  cover?: string
  price: number
  quantity: number
  unit?: string
}

/** The account to which a shop order is paid. It is nobody's kept account. */
export type ShopAccount = Pick<
  PayeeAccount,
  'accountName' | 'accountType' | 'accountNo' | 'bank' | 'subBranch' | 'province' | 'city'
>

export interface ShopOrder {
  id: number
  /** The number that people see. */
  orderId?: string
  title: string
  total: number
  /** "1" while the order waits to be paid. */
  status?: string
  mstatusDesc?: string
  remark?: string
  orderTime?: number
  /** The payment that was made for it; empty without one. */
  dealingId?: number | string | null
  products?: OrderedProduct[] | null
  account?: ShopAccount | null
}

/** An order that the user made on the travel platform. */
export interface TravelOrder {
  id: number
  /** Flight, hotel or train: one of the `Travel_` values of `Constants`. */
  type?: string
  title?: string
  cstatus?: string
  cstatusText?: string
  amount?: number
  startTime?: number
  endTime?: number
  orderTime?: number
  remark?: string
  /** The claim that has taken it; empty without one. */
  expenseId?: number | string | null
}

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
  shopOrderDetail: get<ShopOrder>('/v1/mall/order/'), // id
  travelOrderDetail: get<TravelOrder>('/v1/mall/trip/order/'), // id
  editProductBill: put('/v1/mall/invoice'),
  setBillIsDefault: put('/v1/mall/invoice/'), // id + /default
  getBillIsDefault: get('/v1/mall/invoice/default'),
  deleteProductBill: remove('/v1/mall/invoice/'), // id
  cancelShopOrder: put('/v1/mall/order/'), // id + /cancel
  getLoisticsInfo: get('/v1/mall/order/'), // id + /logistics
  getTravelUrl: get<string | null>('/v1/mall/trip/'), // flight, hotel or train
}
