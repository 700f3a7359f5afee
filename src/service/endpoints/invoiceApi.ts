import type { Id, Paged } from '../ApiReply'
import { get, post, put } from '../endpoint'
import type { InvoiceProduct } from '../receiptItem'
import type { Attachment, StoredFile } from './fileApi'

type Amount = number | string | null

/** An invoice of the receipt folder and of the company's invoice lists. Times are milliseconds since the epoch. */
export interface ReceiptData {
  id?: Id
  type?: string
  property?: string
  source?: string
  invoiceStatus?: string
  abandoned?: boolean
  number?: string
  code?: string
  checkCode?: string
  billDate?: number | ''
  /** The day of a journey, where a record has one of its own. */
  useDate?: number
  amount?: Amount
  total?: Amount
  taxRate?: Amount
  taxAmount?: Amount
  buyer?: string
  buyerTin?: string
  /** Address and phone. */
  buyerExtra?: string
  /** Bank and account. */
  buyerAccount?: string
  seller?: string
  sellerTin?: string
  sellerExtra?: string
  sellerAccount?: string
  items?: InvoiceProduct[]
  documents?: Attachment[]
  person?: string
  shiftNo?: string
  seatRank?: string
  fromAddr?: string
  toAddr?: string
  remark?: string
  deducted?: unknown
  authenticity?: unknown
  /** What the authenticity check said. */
  authenticTip?: string
  /** Why the invoice can't be used. */
  validMsg?: string
  /** Read from a photo. */
  indetify?: boolean
  /** Can only be looked at. */
  readonly?: boolean

  // What stored invoices bring as well.
  invoiceTypeText?: string
  invoiceSourceText?: string
  invoiceStatusText?: string
  createTime?: number
  creator?: string
  /** What documents have used of the total, and what those hold that are not decided yet. */
  usedAmount?: number
  usingAmount?: number
  /** Nothing more can be written off against it. */
  used?: boolean
  /** Above the fee standard. */
  overlimit?: boolean
}

/** An invoice that was handed in for the entry of a document and waits for the company's decision. */
export interface WaitingInvoice extends ReceiptData {
  id: Id
  sheetItemId: Id
  status?: string
}

/** An application for an invoice to a customer. */
export interface ReceiptApplyData {
  id?: Id
  /** The title under which it is to be issued. */
  invoiceBillId?: Id
  invoiceType?: string
  /** The amounts include tax. */
  isTax?: boolean
  method?: string
  amount?: Amount
  buyer?: string
  buyerTin?: string
  /** Address and phone. */
  buyerExtra?: string
  /** Bank and account. */
  buyerAccount?: string
  buyerType?: string
  seller?: string
  sellerTin?: string
  sellerExtra?: string
  sellerAccount?: string
  /** Where a paper invoice goes, and to whom. */
  addr?: string
  extra?: string
  email?: string
  items?: InvoiceProduct[]
  documents?: Attachment[]
  remark?: string
}

/** An application as the service lists it. */
export interface InvoiceApplication extends ReceiptApplyData {
  id: Id
  status?: string
  /** Why it was rejected. */
  reason?: string
  invoiceTypeText?: string
  creator?: string
  createTime?: number
}

/**
 * An invoice with the application for which it was issued, or an application with the invoice that was issued for it.
 */
export interface InvoiceDetailData {
  title?: string
  invoice?: ReceiptData
  apply?: InvoiceApplication
  /** The files of the application. */
  documents?: Attachment[]
}

/** A name under which the company issues invoices. */
export interface InvoiceTitle {
  id: Id
  name: string
  tin?: string
  /** Address and phone. */
  extra?: string
  /** Bank and account. */
  bankAccount?: string
  /** The kinds of invoices that can be issued, in words. */
  supportTxt?: string
  isDedicated?: boolean
  isGeneral?: boolean
}

/** What a list of the company is narrowed by. */
export interface InvoiceFilters {
  status?: string
  minAmount?: string
  maxAmount?: string
  startTime?: number | null
  endTime?: number | null
}
export interface CorpInvoiceFilters extends InvoiceFilters {
  /** "true": written off, "false": not yet. */
  isUsed?: string
  type?: string
}

/** What the folder is narrowed by. What was not chosen goes as an empty text. */
export interface FolderQuery {
  queryStatus: string
  source: string
  startAmount: string
  endAmount: string
  startTime: number | ''
  endTime: number | ''
  type: string
}

interface Paging {
  pageNum: number
  pageSize: number
}
type Rows = ReceiptData[] | null
/** Invoices come back as they were sent, with what the service found. */
const batch = post<Rows, object[]>
const single = post<ReceiptData | null, object>

/** An invoice read from a photo, with the photo as the service keeps it. */
export interface RecognizedInvoice {
  invoice: ReceiptData
  resource: StoredFile
}

/** The receipt folder, company invoices, and applications for invoices. */
export const invoiceApi = {
  createMineReceipt: batch('/v1/invoice'),
  createMineReceiptCorp: batch('/v1/invoice/corp'),
  checkInvoiceBatch: batch('/v1/invoice/corp/valid/batch'),
  checkInvoiceSimple: single('/v1/invoice/corp/valid/simple'),
  getMineReceiptList: get<Paged<ReceiptData> | null, FolderQuery & Paging>('/v1/invoice/page'),
  getMineReceiptSearch: get<Paged<ReceiptData> | null, Paging & { param: string }>('/v1/invoice/page/param'),
  checkFolderReceiptBatch: batch('/v1/invoice/valid/batch'),
  checkFolderReceipt: single('/v1/invoice/valid/simple'),
  checkReallyInvoiceBatch: batch('/ocr/ver/invoice/batch/v2'),
  checkReallyInvoiceSimple: single('/ocr/ver/invoice/v2'),
  getInvoiceCorpPage: get<
    Paged<ReceiptData> | null,
    CorpInvoiceFilters & Paging & { property: string; keyword: string }
  >('/v1/invoice/corp/page'),
  getInvoiceCorpSearch: get<Paged<ReceiptData> | null, Paging & { property: string; param: string }>(
    '/v1/invoice/corp/page/param',
  ),
  getInvoiceDetail: get<InvoiceDetailData | null>('/v1/invoice/'), // id
  getInvoiceInfoList: get<Paged<InvoiceTitle> | null, Paging & { invoiceType: string }>('/v1/invoice/bill/page'),
  getInvoiceRecordList: get<Paged<InvoiceApplication> | null, Paging>('/v1/invoice/apply/page'),
  getInvoiceRecordCorpList: get<Paged<InvoiceApplication> | null, InvoiceFilters & Paging & { keyword: string }>(
    '/v1/invoice/apply/page/corp',
  ),
  getInvoiceCorpConfirm: post('/v1/invoice/corp/confirm/'), // id
  getInvoiceCorpReject: post('/v1/invoice/corp/reject/'),
  addInvoiceInfoApply: post<null, ReceiptApplyData>('/v1/invoice/apply'),
  editInvoiceInfoApply: put<null, ReceiptApplyData>('/v1/invoice/apply'),
  withdrawInvoiceInfoApply: post<null>('/v1/invoice/apply/withdraw'), // ?id= + id
  getInvoiceInfoApplyDetail: get<InvoiceDetailData | null>('/v1/invoice/apply/'), // id
  getInvoiceUnconfirmList: get<Paged<WaitingInvoice> | null, Paging>('/v1/invoice/corp/page/wait'),
  getInvoiceUnconfirmAgree: post<null>('/v1/invoice/corp/confirm/'), // id + ?sheetId= + sheet item id
  getInvoiceUnconfirmReject: post<null>('/v1/invoice/corp/reject/'), // id + ?sheetItemId= + sheet item id
  getInvoiceToBill: batch('/v1/invoice/sheet'),
  getInvoiceToWriteoff: batch('/v1/invoice/verification'),
  getInvoiceApplyReject: post<null, { id: Id; reason: string }>('/v1/invoice/apply/reject'),
  getInvoiceApplyAgree: post<null, object>('/v1/invoice/apply/confirm/'), // id
}
