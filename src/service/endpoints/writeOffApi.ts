import { get, post, put } from '../endpoint'
import type { AuditedDetail } from './approvalApi'

/** Write-offs. */
export const writeOffApi = {
  getWriteOffList: get('/v1/verfication/page'),
  newWriteOff: post('/v1/verfication/v2'),
  multipleNewWriteOff: post('/v1/verfication/batch/v2'),
  getWriteDetail: get<AuditedDetail>('/v1/verfication/'), // id + /audit
  modifyWriteOff: put('/v1/verfication/v3'),
  writeOffCheckInvoice: post('/v1/verfication/receipt/valid/v2'),
  writeOffModifyCheckInvoice: post('/v1/verfication/receipt/valid/modify'),
}
