import { get, post, put, remove } from '../endpoint'
import type { AuditedDetail } from './approvalApi'

export interface Contract {
  id: number
  name: string
  shortName: string
  projId?: number
}

/** A budget or payment condition of a contract. */
export interface ContractPlan {
  /** Nothing for the choice of no condition. */
  id: number | null
  title: string
  amount: number | string
  /** Title and amount in one text, where a form holds the condition. */
  name?: string
}

/** Contracts: lists, details, payment plans, follows, labels and change records. */
export const contractApi = {
  getFollowContractList: get('/v1/personal/follow'),
  getContractList: get('/v1/contract/progress/page'),
  getContractListWithLabel: get('/v1/contract/page/common'),
  getContractDetail: get('/v1/contract/'),
  getContractApprovalDetail: get<AuditedDetail>('/v1/contract/'), // id + /audit
  getContractPayApprovalDetail: get<AuditedDetail>('/v1/contract/balance/'), // id + /auditv3
  getContractPlan: get<ContractPlan[] | null>('/v1/contract/'), // id + /plan
  getContractPlanUserInfo: get('/v1/scattered/contr'),
  followContract: post('/v1/contract/'), // id + /follow
  unFollowContract: remove('/v1/contract/'), // id + /follow
  modifyContract: put('/v1/contract'),
  contractLabel: get('/v1/contract/label'),
  createContractLabel: post('/v1/contract/label/label'),
  getAllContractLabel: get('/v1/contract/label/type'),
  newContract: post('/v1/contract'),
  contractPlanBalance: get('/v1/contract/plan/'), // id + /balancev2
  getContractChangeLog: get('/v1/contract/'), // id + /log/page
}
