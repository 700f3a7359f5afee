import type { Id, Paged } from '../ApiReply'
import { get, post, put, remove } from '../endpoint'
import type { PayeeAccount } from './myAccountApi'

export interface OrderedProduct {
  id: Id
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
  id: Id
  /** The number that people see. */
  orderId?: string
  title: string
  total: number
  /** In lists; "1" while the order waits to be paid. */
  status?: string
  /** In details: "1" it can be cancelled, "2" it is on its way. */
  mstatus?: string
  mstatusDesc?: string
  remark?: string
  /** When it was placed: the first in lists, the second in details. */
  orderTime?: number
  createTime?: number
  expectDate?: number | null
  receiver?: string
  receivePhone?: string
  receiveAddress?: string
  invoiceTitle?: string
  invoiceTaxNo?: string
  invoiceBank?: string
  invoiceAccountNo?: string
  invoicePhone?: string
  invoiceAddress?: string
  /** The payment that was made for it; empty without one. */
  dealingId?: Id | null
  products?: OrderedProduct[] | null
  account?: ShopAccount | null
}

/** An order that the user made on the travel platform. */
export interface TravelOrder {
  id: Id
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
  expenseId?: Id | null
}

export interface ShopBlock {
  icon: string
  name: string
  /** "url" opens a page of the travel platform, "route" a page of the app. */
  action: string
  /** The operation that answers the address of the page. */
  urlApi?: string
  title?: string
  route?: string
  /** The first category that the page shows. */
  anchor?: number | string
}

export interface ShopSection {
  sort: number
  title: string
  extra?: string
  blockList?: ShopBlock[]
}

export interface ShopHomeData {
  bannerList?: { image: string }[]
  sectionList?: ShopSection[]
}

export interface ShopCategory {
  id: Id
  name: string
  cover?: string | null
  /** What its products are asked for by. */
  idsf?: string
}

export interface ShopProduct {
  id: Id
  skuId: Id
  name: string
  /** Why one should buy it. */
  point?: string
  /** Addresses of pictures, between commas. */
  cover?: string | null
  coverList?: string[]
  salePrice?: number | string | null
  unit?: string
  /** The fewest that are sold at once. */
  saleUnit?: number
  store?: number
  /** HTML. */
  intro?: string | null
  saleInfo?: string | null
}

/** What is about to be ordered; without an id it does not come from the cart. */
export interface ShopGood {
  id?: Id
  skuId: Id
  name: string
  cover?: string | null
  price?: number | string | null
  unit?: string
  quantity: number
  quantityMin?: number | string
}
export type ShopCartItem = ShopGood & { id: Id }

/** For whom the invoice of an order is made out. */
export interface BillingInfo {
  id: Id
  type: string
  title: string
  taxNo: string
  bank: string
  accountNo: string
  phone: string
  address: string
  isDefault: boolean
}

export interface SentShopOrder {
  deliveryAddressId: Id
  expectDate: number | null
  invoiceInfoId: Id
  remark: string
  products: { shoppingCartId: Id; price: string; quantity: number; skuId: Id; unit: string }[]
}

export interface LogisticsInfo {
  details?: { logisticsunit?: string; logisticsno?: string; desc?: string }[]
}

/** The shop: products, cart, orders, billing information and travel links. */
export const shopApi = {
  getShopHomeData: get<ShopHomeData | null>('/v1/mall/index'),
  getClassfyData: get<ShopCategory[] | null, { level?: 1 | 2; parentId?: Id; name?: string }>('/v1/mall/category'),
  getShopTravelWebData: get<string | null>(''), // the whole path
  getProductList: get<
    Paged<ShopProduct> | null,
    { ascPrice: boolean; categoryId: string; pageNum: number; pageSize: number }
  >('/v1/mall/product/page'),
  getProductDetail: get<ShopProduct | null>('/v1/mall/product/'), // id
  getShopCartList: get<ShopCartItem[] | null>('/v1/mall/shoppingcart'),
  modifyProductInfo: put<null, { id: Id; quantity: number }>('/v1/mall/shoppingcart'),
  getCartTotalPrice: post<number | string | null, Id[]>('/v1/mall/shoppingcart/price/sum'),
  addCart: post<null, { skuId: Id; quantity: number }>('/v1/mall/shoppingcart'),
  deleteProduct: remove<null, Id[]>('/v1/mall/shoppingcart/batch'),
  getShopCartCount: get<number | null>('/v1/mall/shoppingcart/quantity/sum'),
  createOrder: post<null, SentShopOrder>('/v1/mall/order'),
  getProductBillList: get<Paged<BillingInfo> | null, { pageNum: number; pageSize: number }>('/v1/mall/invoice/page'),
  addProductBill: post<null, Omit<BillingInfo, 'id'>>('/v1/mall/invoice'),
  shopOrderDetail: get<ShopOrder>('/v1/mall/order/'), // id
  travelOrderDetail: get<TravelOrder>('/v1/mall/trip/order/'), // id
  editProductBill: put<null, BillingInfo>('/v1/mall/invoice'),
  setBillIsDefault: put('/v1/mall/invoice/'), // id + /default
  getBillIsDefault: get<BillingInfo | null>('/v1/mall/invoice/default'),
  deleteProductBill: remove('/v1/mall/invoice/'), // id
  cancelShopOrder: put('/v1/mall/order/'), // id + /cancel
  getLoisticsInfo: get<LogisticsInfo | null>('/v1/mall/order/'), // id + /logistics
  getTravelUrl: get<string | null>('/v1/mall/trip/'), // flight, hotel or train
}
