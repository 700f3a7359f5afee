import type { Id, Paged } from '../ApiReply'
import { get, post, put } from '../endpoint'
import type { Amount } from '../money'
import type { Receipt } from '../receiptItem'
import type { ApprovalChoice, AuditedDetail } from './approvalApi'
import type { Attachment } from './fileApi'
import type { OrderSource } from './orderApi'
import type { Paging } from './tradeApi'

/** An order that a write-off covers, wholly or in part. */
export interface WriteOffOrderLine extends OrderSource {
  /** The line's own id, which new lines don't have. */
  id?: Id
  orderId?: Id
  /** The write-off that it belongs to. */
  verificationId?: Id
  amount?: number
  /** What the order had left when it was chosen. */
  waitVerifiedAmount?: number
  /** What this write-off takes. */
  verifiedAmount?: Amount
}

/** A write-off as requests carry it. */
export interface WriteOffDocument {
  /** Of one that is changed. */
  id?: Id
  audit: ApprovalChoice
  orders: WriteOffOrderLine[]
  /** The invoice that covers them. */
  receipt: Partial<Omit<Receipt, 'documents'>> & { documents: Partial<Attachment>[] }
  remark: string
}

export interface WriteOffRow {
  id: Id
  title?: string
  /** The state of its approval. */
  status?: string
  amount?: number
  remark?: string
  createTime?: number
  /** Above the fee standard. */
  overlimit?: boolean
}

export interface WriteOffRecord extends AuditedDetail {
  sheet?: {
    id?: Id
    title?: string
    createTime?: number
    amount?: number
    creator?: string
    creatorId?: Id
    remark?: string
    orders?: WriteOffOrderLine[] | null
  } | null
  receipt?: (Receipt & { id: Id }) | null
}

/** Write-offs. */
export const writeOffApi = {
  getWriteOffList: get<Paged<WriteOffRow> | null, Paging>('/v1/verfication/page'),
  newWriteOff: post<null, WriteOffDocument>('/v1/verfication/v2'),
  multipleNewWriteOff: post<null, WriteOffDocument[]>('/v1/verfication/batch/v2'),
  getWriteDetail: get<WriteOffRecord>('/v1/verfication/'), // id + /audit
  modifyWriteOff: put<null, WriteOffDocument>('/v1/verfication/v3'),
  writeOffCheckInvoice: post<null, Receipt[]>('/v1/verfication/receipt/valid/v2'),
  writeOffModifyCheckInvoice: post<null, Receipt[]>('/v1/verfication/receipt/valid/modify'),
}
