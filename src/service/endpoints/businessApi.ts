import { get, post, put, remove } from '../endpoint'
import type { AuditedDetail } from './approvalApi'

/** What money is paid for. */
export interface FeeLabel {
  id: number
  name: string
}

export interface FeeLabelGroup {
  parentName: string
  data: FeeLabel[] | null
}

/** Money that somebody asks the company for. */
export interface BusinessPayment {
  id: number
  /** "borrow", "expense" or "drawmoney". */
  label?: string
  /** The name of the fee label. */
  title?: string
  amount?: number
  creator?: string
  creatorId?: number
  createTime?: number
  /** The day of repayment, of the expense or of the payment. */
  day?: number | null
  proj?: string
  contr?: string
  contrPlan?: string
  /** Has to be written off against invoices later. */
  verifiable?: boolean
  verifiedAmount?: number
  /** The payee's name. */
  client?: string
  tradeType?: string
  payeeAccount?: string
  payeeBank?: string
  payeeBranch?: string
  remark?: string
}

export interface BusinessPayDetailData extends AuditedDetail {
  dealing: BusinessPayment
  /** The shop orders that it pays. */
  mallDetails?: { id: number; total: number }[] | null
}

/** Business payments and receipts, purchase payments, contract payments and receipts. */
export const businessApi = {
  reasonList: get('/v1/scattered/label/deal'),
  businessReason: get<string[] | null>('/v1/scattered/label/deal'),
  businessFeeLabel: get<FeeLabelGroup[] | null>('/v1/scattered/fee/label'),
  getBusinessContract: get('/v1/scattered/contract'),
  getBusinessContractPlan: get('/v1/scattered/contract/'), // id + /plan
  businessPayList: get('/v1/scattered/pay'),
  newBusinessPay: post('/v1/scattered/pay'),
  newBusinessWithFee: post('/v1/scattered/pay/v2'),
  modifyBusinessPay: put('/v1/scattered/pay'),
  modifyBusinessWithFee: put('/v1/scattered/pay/v2'),
  deleteBusinessPay: remove('/v1/scattered/'), // id
  businessPayDetail: get('/v1/scattered/'), // id
  businessGainList: get('/v1/scattered/gain'),
  getBusinessGainUrl: get('/v1/scattered/gain/'), // id
  businessApproval: get<BusinessPayDetailData>('/v1/scattered/'), // id + /audit or /audit/v2
  createBusinessGain: post('/v1/scattered/gain'),
  createBusinessGainOnline: post('/v1/scattered/gain/verifi/online'),
  createBusinessGainManual: post('/v1/scattered/gain/verifi/manual'),
  purchasePayList: get('/v1/purchase'),
  newPurchasePay: post('/v1/purchase'),
  deletePurchasePay: remove('/v1/purchase/'), // id
  modifyPurchasePay: put('/v1/purchase/v2'),
  purchasePayDetail: get('/v1/purchase/'),
  purchaseApprovalDetail: get<AuditedDetail>('/v1/purchase/'), // id + /audit
  contractPayList: get('/v1/contract/pay'),
  contractPayDetail: get('/v1/contract/balance/'), // id + /auditv3
  contractGainList: get('/v1/contract/gain'),
  getContractGainUrl: get('/v1/contract/balance/'), // id + /gain
  newContractPay: post('/v1/contract/pay'),
  newContractGain: post('/v1/contract/gain'),
  newContractGainOnline: post('/v1/contract/gain/online'),
  newContractGainManual: post('/v1/contract/gain/manual'),
  contractPayCondition: get('/v1/contract/'), // id + /plan
  checkFee: get('/v1/scattered/fee/standard/check'),
}
