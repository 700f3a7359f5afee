import { get, post, put, remove } from '../endpoint'
import type { AuditedDetail } from './approvalApi'

/** Seal requests. */
export const stampApi = {
  getStampApplyList: get('/v1/stamp/page'),
  getAllStampApplyList: get('/v1/stamp/corp/page'),
  stampApply: post('/v1/stamp'),
  stampDetail: get('/v1/stamp/'),
  modifyStampApply: put('/v1/stamp/v2'),
  deleteStampApply: remove('/v1/stamp/'), // id
  stampApprovalDetail: get<AuditedDetail>('/v1/stamp/'), // id + /audit
}
