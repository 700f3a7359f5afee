import { get, post, put } from '../endpoint'
import type { AuditedDetail } from './approvalApi'
import type { OrderSource } from './orderApi'

/** An order that a write-off covers, wholly or in part. */
export interface WriteOffOrderLine extends OrderSource {
  id: number
  waitVerifiedAmount?: number
  /** What this write-off takes. */
  verifiedAmount?: number
}

export interface WriteOffDetail extends AuditedDetail {
  sheet?: {
    title?: string
    createTime?: number
    amount?: number
    creator?: string
    creatorId?: number
    remark?: string
    orders?: WriteOffOrderLine[] | null
  } | null
  /** The invoice that covers them. */
  receipt?: { id: number } | null
}

/** Write-offs. */
export const writeOffApi = {
  getWriteOffList: get('/v1/verfication/page'),
  newWriteOff: post('/v1/verfication/v2'),
  multipleNewWriteOff: post('/v1/verfication/batch/v2'),
  getWriteDetail: get<WriteOffDetail>('/v1/verfication/'), // id + /audit
  modifyWriteOff: put('/v1/verfication/v3'),
  writeOffCheckInvoice: post('/v1/verfication/receipt/valid/v2'),
  writeOffModifyCheckInvoice: post('/v1/verfication/receipt/valid/modify'),
}
