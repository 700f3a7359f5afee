import { get, post } from '../endpoint'
import type { Contract } from './contractApi'
import type { Project } from './projectApi'

/** Anybody as forms keep and send them. */
export interface Person {
  id: number
  name: string
}

/** A template of the approval of one kind of document, as the list of templates names it. */
export interface ProcessName {
  id: number
  name: string
}

/** The same template with its nodes, in the order in which they approve. */
export interface ProcessSetting extends ProcessName {
  auditors: ProcessNode[]
}

export interface ProcessNode {
  id: number
  /** Shown as the node's name; `job` and `orgId` only find its candidates. */
  org: string
  job: string
  orgId: number
}

/** The member `audit` of every request that files a document for approval. */
export interface ApprovalChoice {
  auditors: { auditor: string; auditorId: number; idx: number }[]
  refers: { cc: string; ccId: number }[]
  settingId: number | ''
}

/** Approval lists, counts, process templates, decisions, and the searches of the pickers. */
export const approvalApi = {
  getApplyList: get('/v1/process/page/auditing'),
  approvalCount: get<{ audit?: number }>('/v1/process/count'),
  availableProgressList: get<ProcessName[] | null, { type: string }>('/v1/process/setting'),
  progressDetail: get<ProcessSetting | null>('/v1/process/setting/'), // id
  approvalDetail: get('/v1/process/'), // id
  progressStepPerson: get<Person[] | null, { job: string; orgId: number }>('/v1/process/setting/auditor'),
  progressRemind: post('/v1/process/'), // id + /remind
  progressCancel: post('/v1/process/'), // id + /withdraw
  progressHandle: post('/v1/process/audit'),
  progressBatchHandle: post('/v1/process/audit/batch'),
  searchEployee: get('/v1/employee/search'),
  searchProject: get<Project[] | null, { name: string } | undefined>('/v1/project/search'),
  searchContract: get<Contract[] | null, { name: string; type: string }>('/v1/contract/search'),
  mineApply: get('/v1/process/page/starterv2'),
  mineApproval: get('/v1/process/page/auditor'),
  mineCopy: get('/v1/process/page/referv2'),
  mineHistory: get('/v1/process/page/auditor/historyv2'),
  contractBudgetDetail: get('/v1/contract/plan/'), // id
  purchaseBudgetDetail: get('/v1/purchase/plan/'), // id
  invoiceBudgetDetail: get('/v1/receipt/corp/'), // id
}
