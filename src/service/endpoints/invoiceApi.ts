import { get, post, put } from '../endpoint'
import type { InvoiceProduct } from '../receiptItem'
import type { Attachment, StoredFile } from './fileApi'

type Amount = number | string | null

/** An invoice of the receipt folder and of the company's invoice lists. Times are milliseconds since the epoch. */
export interface ReceiptData {
  id?: number
  type?: string
  property?: string
  source?: string
  invoiceStatus?: string
  abandoned?: boolean
  number?: string
  code?: string
  checkCode?: string
  billDate?: number | ''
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
  /** Ticked in a list. */
  check?: boolean
}

/** An invoice read from a photo, with the photo as the service keeps it. */
export interface RecognizedInvoice {
  invoice: ReceiptData
  resource: StoredFile
}

/** The receipt folder, company invoices, and applications for invoices. */
export const invoiceApi = {
  createMineReceipt: post<ReceiptData[] | null, object[]>('/v1/invoice'),
  createMineReceiptCorp: post('/v1/invoice/corp'),
  checkInvoiceBatch: post('/v1/invoice/corp/valid/batch'),
  checkInvoiceSimple: post('/v1/invoice/corp/valid/simple'),
  getMineReceiptList: get('/v1/invoice/page'),
  getMineReceiptSearch: get('/v1/invoice/page/param'),
  checkFolderReceiptBatch: post<ReceiptData[] | null, object[]>('/v1/invoice/valid/batch'),
  checkFolderReceipt: post('/v1/invoice/valid/simple'),
  checkReallyInvoiceBatch: post('/ocr/ver/invoice/batch/v2'),
  checkReallyInvoiceSimple: post('/ocr/ver/invoice/v2'),
  getInvoiceCorpPage: get('/v1/invoice/corp/page'),
  getInvoiceCorpSearch: get('/v1/invoice/corp/page/param'),
  getInvoiceDetail: get('/v1/invoice/'), // id
  getInvoiceInfoList: get('/v1/invoice/bill/page'),
  getInvoiceRecordList: get('/v1/invoice/apply/page'),
  getInvoiceRecordCorpList: get('/v1/invoice/apply/page/corp'),
  getInvoiceCorpConfirm: post('/v1/invoice/corp/confirm/'), // id
  getInvoiceCorpReject: post('/v1/invoice/corp/reject/'),
  addInvoiceInfoApply: post('/v1/invoice/apply'),
  editInvoiceInfoApply: put('/v1/invoice/apply'),
  withdrawInvoiceInfoApply: post('/v1/invoice/apply/withdraw'), // ?id= + id
  getInvoiceInfoApplyDetail: get('/v1/invoice/apply/'), // id
  getInvoiceUnconfirmList: get('/v1/invoice/corp/page/wait'),
  getInvoiceUnconfirmAgree: post('/v1/invoice/corp/confirm/'), // id + ?sheetId= + sheet id
  getInvoiceUnconfirmReject: post('/v1/invoice/corp/reject/'), // id + ?sheetItemId= + sheet item id
  getInvoiceToBill: post('/v1/invoice/sheet'),
  getInvoiceToWriteoff: post('/v1/invoice/verification'),
  getInvoiceApplyReject: post('/v1/invoice/apply/reject'),
  getInvoiceApplyAgree: post('/v1/invoice/apply/confirm/'), // id
}
