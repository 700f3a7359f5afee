import { get, post, put } from '../endpoint'
import type { Amount } from '../money'
import type { Statements } from '../statements'
import type { ApprovalProcess } from './approvalApi'
import type { FeeDiary } from './feeDiaryApi'
import type { Attachment } from './fileApi'
import type { ReceiptData } from './invoiceApi'
import type { TradeOrder } from './orderApi'
import type { Repayment } from './repaymentApi'
import type { ShopOrder, TravelOrder } from './shopApi'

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

/** Something that was bought for daily use. Numbers may be texts as they were typed. */
export interface PurchaseApplyItem {
  id?: number
  specification: string
  totalPrice: Amount
  day: number
  quantity?: Amount
  unit?: string
  price?: Amount
  brand?: string
  supplier?: string
  remark?: string
}

/** One entry of a document: money for one purpose, from or to one side. */
export interface TradeInstanceItem extends Partial<Statements> {
  id: number
  /** What the money is for. */
  fee?: string
  /** The company's own unit that pays or receives it. */
  dataSet?: string
  amount?: number
  /** Written off against invoices, and on the way there. */
  verifiedAmount?: number
  verifyingAmount?: number
  /** Nothing is left to write off. */
  verified?: boolean
  /** Which of the relations that follow applies. */
  attachType?: 'PROJECT' | 'CONTRACT' | 'NONE'
  project?: string
  contract?: string
  contractPlan?: string
  /** The kind of detail; it says which of the members that follow, or which statement, applies. */
  detailType?: string
  purchaseApplyItems?: PurchaseApplyItem[] | null
  empTripOrder?: TravelOrder | null
  empMallOrder?: ShopOrder | null
  empFeeDiaries?: FeeDiary[] | null
  invoiceCount?: number
  invoices?: ReceiptData[] | null
  /** The channel; `FIXED` for a counterparty that the document's type prescribes. */
  tradeType?: 'CASH' | 'BANK' | 'ALIPAY' | 'WECHAT' | 'FIXED'
  client?: string
  account?: string
  province?: string
  city?: string
  bank?: string
  branch?: string
  repayments?: Repayment[] | null
}

/** A document as its page reads it. */
export interface TradeInstance {
  id: number
  title?: string
  type: TradeTemplate['type']
  /** How far its approval has come. */
  status?: ApprovalProcess['status']
  creator?: string
  creatorId?: number
  createTime?: number
  settleDate?: number | null
  remark?: string
  documents?: Attachment[] | null
  items?: TradeInstanceItem[] | null
  /** Money that is paid out here has to come back. */
  needRepayment?: boolean
  process?: ApprovalProcess | null
  /** There is one as soon as the document needs no more agreement. */
  order?: TradeOrder | null
  /** Of a transfer: the amount, and both sides with their account. */
  amount?: number
  dataSetOut?: string
  accountOut?: string
  dataSetIn?: string
  accountIn?: string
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
  getTradeInstanceDetail: get<TradeInstance | null>('/v1/sheet/trade/instance/'), // id
  getTradeInstanceOrderDetail: get<TradeInstance | null>('/v1/sheet/trade/instance/order/'), // id
  writeoffMineBill: post<null, { sheetId: number; sheetItemId: number; invoiceIds: number[] }>(
    '/v1/sheet/trade/instance/invoice',
  ),
  saveContactBuyer: post('/v1/contact/buyer'),
}
