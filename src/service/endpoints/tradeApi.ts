import { get, post, put } from '../endpoint'
import type { ApprovalProcess } from './approvalApi'
import type { Attachment } from './fileApi'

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

/** One entry of a document: money for one purpose, from or to one side. */
export interface TradeInstanceItem {
  id: number
  /** What the money is for. */
  fee?: string
  /** The company's own unit that pays or receives it. */
  dataSet?: string
  amount?: number
  /** Written off against invoices, and on the way there. */
  verifiedAmount?: number
  verifyingAmount?: number
  /** Which of the relations that follow applies. */
  attachType?: 'PROJECT' | 'CONTRACT' | 'NONE'
  project?: string
  contract?: string
  contractPlan?: string
  detailType?: string
  invoiceCount?: number
  /** The channel; `FIXED` for a counterparty that the document's type prescribes. */
  tradeType?: 'CASH' | 'BANK' | 'ALIPAY' | 'WECHAT' | 'FIXED'
  client?: string
  account?: string
  province?: string
  city?: string
  bank?: string
  branch?: string
}

/** A document as its page reads it. */
export interface TradeInstance {
  id: number
  title?: string
  type: TradeTemplate['type']
  creator?: string
  creatorId?: number
  createTime?: number
  settleDate?: number | null
  remark?: string
  documents?: Attachment[] | null
  items?: TradeInstanceItem[] | null
  process?: ApprovalProcess | null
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
  writeoffMineBill: post('/v1/sheet/trade/instance/invoice'),
  saveContactBuyer: post('/v1/contact/buyer'),
}
