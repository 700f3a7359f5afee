import type { Id, Paged } from '../ApiReply'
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
  id: Id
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
  id?: Id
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
  id: Id
  /** What the money is for. */
  fee?: string
  feeId?: Id
  /** The company's own unit that pays or receives it. */
  dataSet?: string
  dataSetId?: Id
  amount?: number
  /** Written off against invoices, and on the way there. */
  verifiedAmount?: number
  verifyingAmount?: number
  /** Nothing is left to write off. */
  verified?: boolean
  /** Which of the relations that follow applies. */
  attachType?: 'PROJECT' | 'CONTRACT' | 'NONE'
  project?: string
  projectId?: Id
  contract?: string
  contractId?: Id
  contractPlan?: string
  contractPlanId?: Id | null
  /** The kind of detail; it says which of the members that follow, or which statement, applies. */
  detailType?: string
  purchaseApplyItems?: PurchaseApplyItem[] | null
  empTripOrder?: TravelOrder | null
  empMallOrder?: ShopOrder | null
  empFeeDiaries?: FeeDiary[] | null
  empFeeDiaryIds?: Id[] | null
  empMallOrderId?: Id | null
  empTripOrderId?: Id | null
  invoiceCount?: number
  invoices?: ReceiptData[] | null
  /** The channel; `FIXED` for a counterparty that the document's type prescribes. */
  tradeType?: 'CASH' | 'BANK' | 'ALIPAY' | 'WECHAT' | 'FIXED'
  client?: string
  clientId?: Id
  hasFixedClient?: boolean
  account?: string
  province?: string
  city?: string
  bank?: string
  bankNo?: string
  branch?: string
  limitAmount?: Amount
  repayments?: Repayment[] | null
}

/** A document as its page reads it. */
export interface TradeInstance {
  id: Id
  templateId?: Id
  title?: string
  type: TradeTemplate['type']
  /** How far its approval has come. */
  status?: ApprovalProcess['status']
  creator?: string
  creatorId?: Id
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
  dataSetIdOut?: Id
  accountOut?: string
  accountIdOut?: Id
  dataSetIn?: string
  dataSetIdIn?: Id
  accountIn?: string
  accountIdIn?: Id
}

interface Named {
  id: Id
  name: string
}

interface Switch {
  enabled?: boolean
}

/** What a type of document asks for, and what it offers to choose from. */
export interface TradeConfig {
  templateId: Id
  type: TradeTemplate['type']
  fees: (Named & { shortName: string })[]
  /** The company's units. */
  dataSets: Named[]
  /** The company's money accounts: the sides of a transfer. */
  accounts: Named[]
  /** Counterparties that the type prescribes. */
  fixedClients: Named[]
  tradeTypes: { name: string; text: string }[]
  detailTypes: string[]
  /** Of a type that is settled at fixed times. */
  settleDate?: number | null
  /** For each node of the approval those who may approve there. */
  auditors: (Named & { org?: string })[][]
  /** The name of the approval flow. */
  processSetting?: string
  /** Money that is paid out has to come back. */
  repayment?: boolean
  /** Which rows the form has. */
  format?: {
    attach?: Switch
    detail?: Switch
    fixedClient?: Switch
    settle?: Switch & { periodic?: boolean }
    process?: Switch
  } | null
}

/** A row of the document lists. */
export interface BillListRow {
  id: Id
  title?: string
  type?: string
  amount?: number
  status: string
  creator?: string
  createTime?: number
  currOperator?: string
  currResult?: string
  overlimit?: boolean
}

export interface BillQuery {
  status?: string
  /** Of orders alone. */
  dealType?: string
  /** The amounts as they were typed. */
  minAmount?: string
  maxAmount?: string
  startTime?: number
  endTime?: number
  templateId: Id
  keyword: string
}

/** The seller of an invoice, as it is printed there, and the counterparty that the service makes of it. */
interface BuyerSent {
  name?: string
  extra?: string
  account?: string
}
interface Buyer {
  link: Named
  bankAccounts?: { accountNo?: string; bank?: string; subBranch?: string; province?: string; city?: string }[] | null
}

export type Paging = { pageNum: number; pageSize: number }

/** Configurable documents: their types, configurations and instances. */
export const tradeApi = {
  getTradeDetail: get('/v1/sheet/trade/'),
  getTradeList: get<TradeTemplate[] | null>('/v1/sheet/trade/list/emp'),
  getMineBillPage: get<Paged<BillListRow> | null, BillQuery & Paging & { verified: boolean | '' }>(
    '/v1/sheet/trade/instance/page/emp',
  ),
  getCompanyBillPage: get<Paged<BillListRow> | null, BillQuery & Paging>('/v1/sheet/trade/instance/page'),
  getTradePretreatment: get<TradeConfig | null>('/v1/sheet/trade/'), // id + /instance/pretreatment
  addTradeInstance: post('/v1/sheet/trade/instance'),
  editTradeInstance: put('/v1/sheet/trade/instance'),
  getTradeInstanceDetail: get<TradeInstance | null>('/v1/sheet/trade/instance/'), // id
  getTradeInstanceOrderDetail: get<TradeInstance | null>('/v1/sheet/trade/instance/order/'), // id
  writeoffMineBill: post<null, { sheetId: Id; sheetItemId: Id; invoiceIds: Id[] }>('/v1/sheet/trade/instance/invoice'),
  saveContactBuyer: post<Buyer | null, BuyerSent>('/v1/contact/buyer'),
}
