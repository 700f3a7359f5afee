import type { Id, Paged } from '../ApiReply'
import { get, post } from '../endpoint'
import type { Receipt } from '../receiptItem'
import type { PurchaseItem } from './businessApi'
import type { Contract, ContractPlan } from './contractApi'
import type { Attachment } from './fileApi'
import type { Project } from './projectApi'

/** Anybody as forms keep and send them. */
export interface Person {
  id: Id
  name: string
}

/** A template of the approval of one kind of document, as the list of templates names it. */
export interface ProcessName {
  id: Id
  name: string
}

/** The same template with its nodes, in the order in which they approve. */
export interface ProcessSetting extends ProcessName {
  auditors: ProcessNode[]
}

export interface ProcessNode {
  id: Id
  /** Shown as the node's name; `job` and `orgId` only find its candidates. */
  org: string
  job: string
  orgId: Id
}

/** The member `audit` of every request that files a document for approval. */
export interface ApprovalChoice {
  auditors: { auditor: string; auditorId: Id; idx: number }[]
  refers: { cc: string; ccId: Id }[]
  settingId: Id
}

/** How an approver answers. */
export type Decision = 'ACCEPT' | 'REJECT' | 'TERMINATE'

/** One node of a run. */
export interface ApprovalStep {
  /** `AUDIT` as long as nobody has answered here. */
  audit: Decision | 'AUDIT' | 'WITHDRAW' | 'NO_NEED_AUDIT'
  /** The run stands here. */
  active?: boolean
  auditor?: string
  auditorId?: Id
  startTime?: number | null
  endTime?: number | null
  /** The opinion, or the reason of a refusal. */
  result?: string | null
  /** The storage key of the handwritten signature in the public file store. */
  signUri?: string | null
}

/** The way of one document through its approvers. */
export interface ApprovalProcess {
  id: Id
  objectId: Id
  /** The kind of document: one of the `Progress_` values of `Constants`, or one that this app has no name for. */
  type: string
  /** The template's name. */
  name?: string
  title?: string
  status: Decision | 'AUDIT' | 'WITHDRAW' | 'NO_NEED_AUDIT'
  starter?: string
  starterId?: Id
  startTime?: number
  /** The nodes that have answered, in the order of their answers. */
  historyAudits?: ApprovalStep[] | null
  /** The others; the run stands at the first. Nodes that an ended run never reached stay here. */
  futureAudits?: ApprovalStep[] | null
  refers?: { cc: string; ccId: Id }[] | null
  /** What the run itself tells about the document; it depends on the kind. */
  object?: unknown
  proj?: string
  projId?: Id
  /** The document is above the fee standard, `limitAmount`. */
  overlimit?: boolean
  amount?: number
  limitAmount?: number
  /** When the approver was last urged. */
  remindTime?: number | null
}

/** A document with its approval; each kind adds its own members. */
export interface AuditedDetail {
  /** Missing when the document was never filed for approval. */
  process?: ApprovalProcess | null
  documents?: Attachment[] | null
  /** The name of the accounting set. */
  dataSet?: string
}

/** A run in the approval lists. */
export interface ApprovalListRow {
  id: Id
  /** The id of the document. */
  objectId: Id
  type: string
  /** The form's name, "-" and the subject. */
  title?: string
  proj?: string
  amount?: number
  /** The state of the approval, then that of the order behind the document. */
  status: string
  starter?: string
  /** The approver at whom the run stands. */
  currOperator?: string
  /** Why it was rejected or ended. */
  currResult?: string
  startTime?: number
  overlimit?: boolean
  /** Chosen to be decided with others; only this app knows it. */
  selected?: boolean
}

/** What narrows an approval list. An empty text filters nothing, and is sent. */
export interface ApprovalFilters {
  status?: string
  type?: string
  startTime?: number | null
  endTime?: number | null
}

const rows = get<Paged<ApprovalListRow> | null, ApprovalFilters & { pageNum: number; pageSize: number }>

/** One condition of a contract. */
interface ContractBudget {
  /** The name of the contract. */
  contract?: string
  plan?: ContractPlan | null
}

/** What a project is to buy. */
interface PurchaseBudget {
  plan?: { proj?: string; org?: string; creator?: string; totalPrice?: number; status?: string } | null
  items?: PurchaseItem[] | null
  documents?: Attachment[] | null
}

/** A company invoice as only its approval shows it. */
interface InvoiceBudget extends Receipt {
  taxRate?: number
  contr?: string
}

interface Answer {
  audit: Decision
  auditResult: string
  signUri: string
}

/** Approval lists, counts, process templates, decisions, and the searches of the pickers. */
export const approvalApi = {
  getApplyList: get('/v1/process/page/auditing'),
  approvalCount: get<{ audit?: number }>('/v1/process/count'),
  availableProgressList: get<ProcessName[] | null, { type: string }>('/v1/process/setting'),
  progressDetail: get<ProcessSetting | null>('/v1/process/setting/'), // id
  approvalDetail: get<ApprovalProcess>('/v1/process/'), // id
  progressStepPerson: get<Person[] | null, { job: string; orgId: Id }>('/v1/process/setting/auditor'),
  progressRemind: post<string | null>('/v1/process/'), // id + /remind
  progressCancel: post('/v1/process/'), // id + /withdraw
  progressHandle: post<unknown, Answer & { processId: Id }>('/v1/process/audit'),
  progressBatchHandle: post<unknown, Answer & { processIds: Id[] }>('/v1/process/audit/batch'),
  searchEployee: get('/v1/employee/search'),
  searchProject: get<Project[] | null, { name: string } | undefined>('/v1/project/search'),
  searchContract: get<Contract[] | null, { name: string; type: string }>('/v1/contract/search'),
  mineApply: rows('/v1/process/page/starterv2'),
  mineApproval: rows('/v1/process/page/auditor'),
  mineCopy: rows('/v1/process/page/referv2'),
  mineHistory: rows('/v1/process/page/auditor/historyv2'),
  contractBudgetDetail: get<ContractBudget | null>('/v1/contract/plan/'), // id
  purchaseBudgetDetail: get<PurchaseBudget | null>('/v1/purchase/plan/'), // id
  invoiceBudgetDetail: get<InvoiceBudget | null>('/v1/receipt/corp/'), // id
}
