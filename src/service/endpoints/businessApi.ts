import { get, post, put, remove } from '../endpoint'

/** What money is paid for. */
export interface FeeLabel {
  id: number
  name: string
}

export interface FeeLabelGroup {
  parentName: string
  data: FeeLabel[] | null
}

/** Business payments and receipts, purchase payments, contract payments and receipts. */
export const businessApi = {
  reasonList: get('/v1/scattered/label/deal'),
  businessReason: get('/v1/scattered/label/deal'),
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
  businessApproval: get('/v1/scattered/'), // id + /audit or /audit/v2
  createBusinessGain: post('/v1/scattered/gain'),
  createBusinessGainOnline: post('/v1/scattered/gain/verifi/online'),
  createBusinessGainManual: post('/v1/scattered/gain/verifi/manual'),
  purchasePayList: get('/v1/purchase'),
  newPurchasePay: post('/v1/purchase'),
  deletePurchasePay: remove('/v1/purchase/'), // id
  modifyPurchasePay: put('/v1/purchase/v2'),
  purchasePayDetail: get('/v1/purchase/'),
  purchaseApprovalDetail: get('/v1/purchase/'), // id + /audit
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
