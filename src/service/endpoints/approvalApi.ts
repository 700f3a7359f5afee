import { get, post } from '../endpoint'

/** Approval lists, counts, process templates, decisions, and the searches of the pickers. */
export const approvalApi = {
  getApplyList: get('/v1/process/page/auditing'),
  approvalCount: get<{ audit?: number }>('/v1/process/count'),
  availableProgressList: get('/v1/process/setting'),
  progressDetail: get('/v1/process/setting/'), // id
  approvalDetail: get('/v1/process/'), // id
  progressStepPerson: get('/v1/process/setting/auditor'),
  progressRemind: post('/v1/process/'), // id + /remind
  progressCancel: post('/v1/process/'), // id + /withdraw
  progressHandle: post('/v1/process/audit'),
  progressBatchHandle: post('/v1/process/audit/batch'),
  searchEployee: get('/v1/employee/search'),
  searchProject: get('/v1/project/search'),
  searchContract: get('/v1/contract/search'),
  mineApply: get('/v1/process/page/starterv2'),
  mineApproval: get('/v1/process/page/auditor'),
  mineCopy: get('/v1/process/page/referv2'),
  mineHistory: get('/v1/process/page/auditor/historyv2'),
  contractBudgetDetail: get('/v1/contract/plan/'), // id
  purchaseBudgetDetail: get('/v1/purchase/plan/'), // id
  invoiceBudgetDetail: get('/v1/receipt/corp/'), // id
}
