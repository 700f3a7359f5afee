import { get, post, put } from '../endpoint'

/** The receipt folder, company invoices, and applications for invoices. */
export const invoiceApi = {
  createMineReceipt: post('/v1/invoice'),
  createMineReceiptCorp: post('/v1/invoice/corp'),
  checkInvoiceBatch: post('/v1/invoice/corp/valid/batch'),
  checkInvoiceSimple: post('/v1/invoice/corp/valid/simple'),
  getMineReceiptList: get('/v1/invoice/page'),
  getMineReceiptSearch: get('/v1/invoice/page/param'),
  checkFolderReceiptBatch: post('/v1/invoice/valid/batch'),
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
