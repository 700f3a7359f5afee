import type { Paged } from '../ApiReply'
import { get, post, put } from '../endpoint'
import type { Receipt, ReceiptItem } from '../receiptItem'
import type { AuditedDetail } from './approvalApi'
import type { RecognizedInvoice } from './invoiceApi'

/** One picture, in base64. */
export interface Photo {
  base64: string
  document: true
}

/** An invoice on account with its approval. Very old records have no `receipt`. */
export interface ReceiptDetail extends AuditedDetail {
  receipt?: Receipt | null
}

interface Paging {
  pageNum: number
  pageSize: number
}
const rows = get<Paged<Receipt> | null, Paging>

/** Somebody to whom the use of an invoice was handed. */
export interface AuthedPerson {
  org?: string
  emp?: string
}

/** What the authenticity check says about an invoice. */
export interface AuthenticityResult {
  authenticity?: boolean
  msg?: string
}

/** Company invoices that go through an approval, photo recognition and the authenticity check. */
export const receiptApi = {
  multipleCreateinvoice: post('/v1/receipt/batch/v2'),
  editReceiptInvoice: put('/v1/receipt/v3'),
  getInvoiceList: rows('/v1/receipt/page/emp'),
  invoiceDetail: get('/v1/receipt/corp/'),
  invoiceApprovalDetail: get<ReceiptDetail>('/v1/receipt/'), // id + /audit
  getHasInvoiceList: get<Paged<Receipt> | null, Paging & { property: string }>('/v1/receipt/exists'),
  checkInvoice: post<AuthenticityResult[] | null, Receipt[]>('/ocr/ver/invoice/batch'),
  identifyInvoice: post<{ receipt?: Receipt | null } | null, Photo>('/ocr/vat'),
  multipleBillIndetify: post<ReceiptItem[] | null, Photo>('/ocr/finance'),
  invoiceAuthed: post('/v1/receipt/auth'),
  getAuthedObject: get<AuthedPerson[] | null>('/v1/receipt/'), // id + /auth
  multipleNewBillIndetify: post<RecognizedInvoice[] | null, Photo>('/ocr/finance/v2'),
}
