import { get, post, put } from '../endpoint'
import type { AuditedDetail } from './approvalApi'

/** Charge-up bills. */
export const chargeUpApi = {
  getBillingList: get('/v1/charge/up/page'),
  getBillingContract: get('/v1/charge/up/contract'),
  getBillingContractPlan: get('/v1/charge/up/contract/'), // id + /plan
  checkBilling: get('/v1/charge/up/fee/standard/check'),
  getWorkTeam: get('/v1/charge/up/workteams'),
  createBilling: post('/v1/charge/up/veri'),
  getBillingDetail: get<AuditedDetail>('/v1/charge/up/'), // id + /audit
  modifyBilling: put('/v1/charge/up/v2'),
  getProduceBillingOrder: post('/v1/charge/up/order'), // ?id= + id
}
