import type { Id, Paged } from '../ApiReply'
import { get, post, put, remove } from '../endpoint'
import type { ApprovalChoice, AuditedDetail } from './approvalApi'
import type { Attachment } from './fileApi'
import type { FollowedContract } from './userApi'

/** Whether money goes out by a contract or comes in. */
export type ContractType = 'PAY' | 'GAIN'

/** Each direction has its own categories. */
export interface ContractCategory {
  id: Id
  name: string
}

export interface Contract {
  id: Id
  name: string
  shortName: string
  projId?: Id
}

/** A budget or payment condition of a contract. */
export interface ContractPlan {
  /** Nothing for the choice of no condition. */
  id: Id | null
  title: string
  amount: number | string
  /** Title and amount in one text, where a form holds the condition. */
  name?: string
  content?: string
  planDate?: number | null
  remark?: string
  verifiedAmount?: number
  /** A stored condition that an edit takes away. */
  deleted?: boolean
}

/** Who may read a contract: a department or a person. */
export interface RestrictEntry {
  id?: Id
  org: string
  orgId: Id
  target: 'ORG' | 'EMP'
  /** A stored entry that an edit takes away. */
  deleted?: boolean
}

export interface ContractRecord extends Contract {
  type?: ContractType
  /** The name of its category. */
  label?: string
  labelId?: Id
  code?: string
  partya?: string
  partyaPrincipal?: string
  partyb?: string
  partybPrincipal?: string
  amount?: number | null
  signDate?: number | null
  proj?: string
  creator?: string
  creatorId?: Id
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
  settleProgressList?: SettleProgressEntry[] | null
}

/** How far one condition is settled. */
export interface SettleProgressEntry {
  title: string
  budgetAmount: number
  settleAmount: number
  notSettleAmount: number
  /** In per cent. */
  progress: number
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
    contrId: Id
    /** Collected online, through the app. */
    usePay?: boolean
  } | null
  contract?: string
  terms?: string
  termsAmount?: number
}

/** A payment or receipt that is booked under a condition. */
export interface PlanBalance {
  id: Id
  title: string
  amount: number
  type: ContractType
}

/** Who changed which fields of a contract, and when. */
export interface ContractChangeLogEntry {
  modified?: string
  emp?: string
  createTime?: number
  originText?: string | null
  modText?: string | null
}

/** What both contract forms send. */
interface ContractSent {
  name: string
  shortName: string
  code: string
  partya: string
  partyaPrincipal: string
  partyb: string
  partybPrincipal: string
  /** As it was typed, or as the record has it. */
  amount: string | number
  signDate: number | '' | null
  remark: string
  label: string
  labelId: Id
  /** New ones have no id. */
  plans: (Omit<ContractPlan, 'id'> & { id?: Id })[]
  restricts: RestrictEntry[]
  audit: ApprovalChoice
}
type FileSent = Pick<Attachment, 'fileName' | 'filePath' | 'fileType'>
export interface NewContractSent extends ContractSent {
  type: ContractType
  documents: FileSent[]
  proj?: string
  projId?: Id
}
export interface ContractChangesSent extends ContractSent {
  id: Id
  addDocuments: FileSent[]
  delDocuments: Attachment['id'][]
}

interface ContractQuery {
  pageNum: number
  pageSize: number
  type?: ContractType
  labelId?: Id
  beginTime?: number | null
  endTime?: number | null
}

/** Contracts: lists, details, payment plans, follows, labels and change records. */
export const contractApi = {
  getFollowContractList: get('/v1/personal/follow'),
  getContractList: get('/v1/contract/progress/page'),
  getContractListWithLabel: get<Paged<FollowedContract>, ContractQuery>('/v1/contract/page/common'),
  getContractDetail: get('/v1/contract/'),
  getContractApprovalDetail: get<ContractAuditDetail>('/v1/contract/'), // id + /audit
  getContractPayApprovalDetail: get<ContractBalanceDetail>('/v1/contract/balance/'), // id + /auditv3
  getContractPlan: get<ContractPlan[] | null>('/v1/contract/'), // id + /plan
  getContractPlanUserInfo: get('/v1/scattered/contr'),
  followContract: post('/v1/contract/'), // id + /follow
  unFollowContract: remove('/v1/contract/'), // id + /follow
  modifyContract: put<null, ContractChangesSent>('/v1/contract'),
  contractLabel: get<ContractCategory[] | null, { type: ContractType }>('/v1/contract/label'),
  createContractLabel: post<ContractCategory | null, { type: ContractType; name: string }>('/v1/contract/label/label'),
  getAllContractLabel: get<{ payList?: ContractCategory[]; gainList?: ContractCategory[] } | null>(
    '/v1/contract/label/type',
  ),
  newContract: post<null, NewContractSent>('/v1/contract'),
  contractPlanBalance: get<PlanBalance[] | null>('/v1/contract/plan/'), // id + /balancev2
  getContractChangeLog: get<Paged<ContractChangeLogEntry>, { contrId: Id; pageNum: number; pageSize: number }>(
    '/v1/contract/',
  ), // id + /log/page
}
