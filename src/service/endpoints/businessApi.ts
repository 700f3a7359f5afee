import type { Id, Paged } from '../ApiReply'
import { get, post, put, remove } from '../endpoint'
import type { AuditedDetail } from './approvalApi'
import type { Contract, ContractBalanceDetail, ContractPlan } from './contractApi'
import type { Attachment } from './fileApi'
import type { Order } from './orderApi'
import type { Repayment } from './repaymentApi'

/** What money is paid for. */
export interface FeeLabel {
  id: Id
  name: string
}

export interface FeeLabelGroup {
  parentName: string
  data: FeeLabel[] | null
}

/** Whether an amount is above the fee standard, and then refused. */
export interface FeeCheckResult {
  isExceed?: boolean
  isBlock?: boolean
  msg?: string
}

/** The id of something that a document is linked to; empty without it. */
type Link = Id | null

/** Money that somebody asks the company for. */
export interface BusinessPayment {
  id: Id
  /** "borrow", "expense" or "drawmoney". */
  label?: string
  /** The name of the fee label. */
  title?: string
  feeId?: Link
  amount?: number
  /** The accounting set that pays. */
  dataSetId?: Link
  creator?: string
  creatorId?: Id
  createTime?: number
  /** The state of the approval, and then that of the payment: none, `DEALING`, `DONE` or `CLOSED`. */
  status?: string
  dealStatus?: string | null
  /** Above the fee standard. */
  overlimit?: boolean
  /** The day of repayment, of the expense or of the payment. */
  day?: number | null
  proj?: string
  projId?: Link
  contr?: string
  contrId?: Link
  contrPlan?: string
  contrPlanId?: Link
  /** Has to be written off against invoices later. */
  verifiable?: boolean
  verifiedAmount?: number
  /** On its way to be written off or repaid. */
  verifyingAmount?: number
  /** The payee's name; without an id nothing else is known of them. */
  client?: string
  clientId?: Link
  tradeType?: string
  payeeAccount?: string
  payeeBank?: string
  payeeBranch?: string
  province?: string
  city?: string
  /** What it is made of: one of the `Pay_Detail_Type_` values of `Constants`. */
  detailType?: string
  remark?: string
}

export interface BusinessPayDetailData extends AuditedDetail {
  dealing: BusinessPayment
  /** The shop orders that it pays. */
  mallDetails?: { id: Id; total: number }[] | null
  /** The records of the notebook that it pays. */
  feeDetails?: { id: Id; amount: number }[] | null
  repayments?: Repayment[] | null
  /** Made from the approved payment. */
  order?: Order | null
  /** Who paid the order. */
  payer?: string
}

/** Money that the company collects outside of contracts. */
export interface BusinessGain {
  id: Id
  /** The name of the fee label. */
  title?: string
  amount?: number
  /** Who pays. */
  client?: string
  /** Has to be written off against invoices. */
  verifiable?: boolean
  verifiedAmount?: number
  proj?: string
  contr?: string
  contrPlan?: string
  remark?: string
  /** Collected by the code that the payer scans. */
  usePay?: boolean
  status?: string
  /** `DEALING`, `DONE`, or `CLOSED` when the code has ended. */
  dealStatus?: string | null
  creator?: string
  createTime?: number
}

interface BusinessGainDetailData {
  dealing: BusinessGain
  documents?: Attachment[] | null
  /** The name of the accounting set that gets the money. */
  dataSet?: string
}

/** What the payer scans, and when it ends. */
export interface PaymentCodeInfo {
  qrText: string
  closeTime: number
}

/** Money that a contract pays or brings in, in the lists. */
export interface ContractMoney {
  id: Id
  proj?: string
  /** The state of its approval. */
  status?: string
  /** The other side. */
  emp?: string
  amount?: number
  title?: string
  createTime?: number
}

type Paging = { pageNum: number; pageSize: number }

/** Something that is bought. */
export interface PurchaseItem {
  /** Name and specification. */
  specification?: string
  brand?: string
  supplier?: string
  unit?: string
  quantity?: number | string
  price?: number | string
  totalPrice?: number | string
  remark?: string
}

/** A purchase payment in the list of those who filed it. */
export interface PurchaseRow {
  id: Id
  title?: string
  /** What is bought first, and how many things in all. */
  name?: string
  total?: number
  amount?: number
  remark?: string | null
  status: string
  /** The state of its order. */
  dealStatus?: string | null
  overlimit?: boolean
  createTime?: number
}

interface PurchasePayment {
  id: Id
  title?: string
  /** The state of its approval. */
  status?: string
  /** When the materials are needed. */
  useDate?: number | null
  createTime?: number | null
  creator?: string
  creatorId?: Id
  remark?: string | null
  /** The part of the building that the materials are for. */
  part?: string | null
  proj?: string | null
  projId?: Id | null
  dataSetId?: Id | null
  client?: string
  clientId?: Id | null
  tradeType?: string
  province?: string
  city?: string
  clientBank?: string
  clientBranch?: string
  clientAccount?: string
  amount?: number
  verifiable?: boolean
  verifiedAmount?: number
}

export interface PurchaseDetailData extends AuditedDetail {
  purchase?: PurchasePayment | null
  items?: PurchaseItem[] | null
}

/** Business payments and receipts, purchase payments, contract payments and receipts. */
export const businessApi = {
  reasonList: get('/v1/scattered/label/deal'),
  businessReason: get<string[] | null>('/v1/scattered/label/deal'),
  businessFeeLabel: get<FeeLabelGroup[] | null>('/v1/scattered/fee/label'),
  getBusinessContract: get<Contract[] | null, { type: 'PAY' | 'GAIN' }>('/v1/scattered/contract'),
  getBusinessContractPlan: get<ContractPlan[] | null>('/v1/scattered/contract/'), // id + /plan
  businessPayList: get<Paged<BusinessPayment> | null, { pageNum: number; pageSize: number; label: string }>(
    '/v1/scattered/pay',
  ),
  newBusinessPay: post('/v1/scattered/pay'),
  newBusinessWithFee: post('/v1/scattered/pay/v2'),
  modifyBusinessPay: put('/v1/scattered/pay'),
  modifyBusinessWithFee: put('/v1/scattered/pay/v2'),
  deleteBusinessPay: remove('/v1/scattered/'), // id
  businessPayDetail: get<BusinessGainDetailData | null>('/v1/scattered/'), // id
  businessGainList: get<Paged<BusinessGain> | null, Paging>('/v1/scattered/gain'),
  getBusinessGainUrl: get<PaymentCodeInfo | null>('/v1/scattered/gain/'), // id
  businessApproval: get<BusinessPayDetailData>('/v1/scattered/'), // id + /audit or /audit/v2
  createBusinessGain: post('/v1/scattered/gain'),
  createBusinessGainOnline: post<PaymentCodeInfo | null>('/v1/scattered/gain/verifi/online'),
  createBusinessGainManual: post<null>('/v1/scattered/gain/verifi/manual'),
  purchasePayList: get<Paged<PurchaseRow>>('/v1/purchase'),
  newPurchasePay: post('/v1/purchase'),
  deletePurchasePay: remove('/v1/purchase/'), // id
  modifyPurchasePay: put('/v1/purchase/v2'),
  purchasePayDetail: get('/v1/purchase/'),
  purchaseApprovalDetail: get<PurchaseDetailData>('/v1/purchase/'), // id + /audit
  contractPayList: get<Paged<ContractMoney> | null, Paging>('/v1/contract/pay'),
  contractPayDetail: get<ContractBalanceDetail | null>('/v1/contract/balance/'), // id + /auditv3
  contractGainList: get<Paged<ContractMoney> | null, Paging>('/v1/contract/gain'),
  getContractGainUrl: get<PaymentCodeInfo | null>('/v1/contract/balance/'), // id + /gain
  newContractPay: post('/v1/contract/pay'),
  newContractGain: post<PaymentCodeInfo | null>('/v1/contract/gain'),
  newContractGainOnline: post<PaymentCodeInfo | null>('/v1/contract/gain/online'),
  newContractGainManual: post<null>('/v1/contract/gain/manual'),
  contractPayCondition: get<ContractPlan[] | null>('/v1/contract/'), // id + /plan
  checkFee: get<FeeCheckResult | null, { amount: string; docs: string; labelId: Id }>(
    '/v1/scattered/fee/standard/check',
  ),
}
