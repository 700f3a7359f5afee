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
  content?: string
  planDate?: number | null
  remark?: string
  verifiedAmount?: number
}

/** Who may read a contract: a department or a person. */
interface RestrictEntry {
  id?: number
  org: string
  orgId: number
  target: 'ORG' | 'EMP'
}

export interface ContractRecord extends Contract {
  /** The name of its category. */
  label?: string
  code?: string
  partya?: string
  partyaPrincipal?: string
  partyb?: string
  partybPrincipal?: string
  amount?: number | null
  signDate?: number | null
  proj?: string
  creator?: string
  creatorId?: number
  /** The state of its approval. */
  status?: string
  /** The summary. */
  remark?: string | null
  restricts?: RestrictEntry[] | null
}

/** What a contract was to cost or bring, and what it has. */
export interface ContractSettlement {
  budgetAmount?: number
  settleAmount?: number
  diffAmount?: number
  /** In per cent. */
  rates?: number | string
  invoiceAmount?: number
  noRequiredInvoiceAmount?: number | string | null
  invoiceRemain?: number
  settleProgressList?: object[] | null
}

export interface ContractAuditDetail extends AuditedDetail {
  contract?: ContractRecord | null
  plans?: ContractPlan[] | null
  settle?: ContractSettlement | null
}

/** Money that a contract pays or brings in. */
export interface ContractBalanceDetail extends AuditedDetail {
  balance?: {
    title?: string
    createTime?: number
    amount?: number
    verifiedAmount?: number
    creator?: string
    client?: string
    tradeType?: string
    payeeBank?: string
    payeeBranch?: string
    payeeAccount?: string
    contrId: number
    /** Collected online, through the app. */
    usePay?: boolean
  } | null
  contract?: string
  terms?: string
  termsAmount?: number
}

/** Contracts: lists, details, payment plans, follows, labels and change records. */
export const contractApi = {
  getFollowContractList: get('/v1/personal/follow'),
  getContractList: get('/v1/contract/progress/page'),
  getContractListWithLabel: get('/v1/contract/page/common'),
  getContractDetail: get('/v1/contract/'),
  getContractApprovalDetail: get<ContractAuditDetail>('/v1/contract/'), // id + /audit
  getContractPayApprovalDetail: get<ContractBalanceDetail>('/v1/contract/balance/'), // id + /auditv3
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
