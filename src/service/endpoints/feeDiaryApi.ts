import type { Id, Paged } from '../ApiReply'
import { get, post, put } from '../endpoint'
import type { ReceiptData } from './invoiceApi'
import type { ShopOrder, TravelOrder } from './shopApi'

/** A document that has taken the record or order; empty as long as none has. */
type TakenBy = Id | null

/** An expense that the user noted in the notebook. */
export interface FeeDiary {
  id: Id
  title: string
  amount: number
  day?: number
  quantity?: number | string
  unit?: string
  price?: number | string
  brand?: string
  supplier?: string
  remark?: string
  invoices?: ReceiptData[] | null
  dealingId?: TakenBy
  expenseId?: TakenBy
}

/** A record as the form sends it. */
export interface SentFee extends Partial<
  Pick<FeeDiary, 'quantity' | 'unit' | 'price' | 'brand' | 'supplier' | 'remark'>
> {
  title: string
  amount: string
  day: number
  invoiceIds: Id[]
}

interface Paging {
  pageNum: number
  pageSize: number
}

/** The expense notebook, and the shop and travel orders that it imports. */
export const feeDiaryApi = {
  getMineFeedList: get<Paged<FeeDiary> | null, Paging & { unused: boolean }>('/v1/feediary/page'),
  addFeed: post<null, SentFee>('/v1/feediary'),
  modifyFeed: put<null, SentFee & { id: Id }>('/v1/feediary'),
  modifyFeedDetail: get<FeeDiary | null>('/v1/feediary/'), // id
  getShopOrderList: get<Paged<ShopOrder> | null, Paging>('/v1/mall/order/page'),
  getTravelOrderList: get<Paged<TravelOrder> | null, Paging>('/v1/mall/trip/order/page'),
  getTravelOrderUrl: get<string | null>('/v1/mall/trip/'), // flight, hotel or train
}
