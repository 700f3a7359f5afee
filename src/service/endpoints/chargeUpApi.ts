import type { Id, Paged } from '../ApiReply'
import { get, post, put } from '../endpoint'
import type { MaterialStatement, ParttimeStatement, ProjectStatement } from '../statements'
import type { AuditedDetail } from './approvalApi'
import type { FeeCheckResult } from './businessApi'
import type { Contract, ContractPlan } from './contractApi'

/** A cost that is booked now and paid later, as the service keeps it. */
export interface ChargeUp {
  id: Id
  /** The name of the fee label. */
  title?: string
  feeId?: Id | null
  dataSetId?: Id | null
  amount?: number
  verifiedAmount?: number
  client?: string
  clientId?: Id | null
  /** The unit of its statement. */
  institution?: string
  tradeType?: string
  payeeAccount?: string
  payeeAccountId?: Id | null
  payeeBank?: string
  payeeBranch?: string
  /** When it is to be paid. */
  day?: number | null
  /** The kind of its detail: one of the `Billing_Detail_Type_` values of `Constants`. */
  type?: string
  proj?: string
  projId?: Id | null
  contr?: string
  contrId?: Id | null
  contrPlan?: string | null
  contrPlanId?: Id | null
  remark?: string
  /** Has to be written off against invoices later. */
  verifiable?: boolean
  /** The state of its approval, and that of its order once there is one. */
  status?: string
  dealStatus?: string | null
  creator?: string
  creatorId?: Id
  createTime?: number
  overlimit?: boolean
}

export interface ChargeUpAuditDetail extends AuditedDetail {
  chargeUpDetail?: {
    chargeUp: ChargeUp
    projectStatement?: ProjectStatement | null
    parttimeStatement?: ParttimeStatement | null
    materialStatement?: MaterialStatement | null
  } | null
}

export interface ChargeUpContract extends Contract {
  proj?: string
}

export interface WorkTeam {
  id: Id
  name: string
}

/** Charge-up bills. */
export const chargeUpApi = {
  getBillingList: get<Paged<ChargeUp> | null, { pageNum: number; pageSize: number }>('/v1/charge/up/page'),
  getBillingContract: get<ChargeUpContract[] | null>('/v1/charge/up/contract'),
  getBillingContractPlan: get<ContractPlan[] | null>('/v1/charge/up/contract/'), // id + /plan
  checkBilling: get<FeeCheckResult | null, { amount: string; docs: string; labelId: Id }>(
    '/v1/charge/up/fee/standard/check',
  ),
  getWorkTeam: get<WorkTeam[] | null, { name: string }>('/v1/charge/up/workteams'),
  createBilling: post('/v1/charge/up/veri'),
  getBillingDetail: get<ChargeUpAuditDetail>('/v1/charge/up/'), // id + /audit
  modifyBilling: put('/v1/charge/up/v2'),
  getProduceBillingOrder: post('/v1/charge/up/order'), // ?id= + id
}
