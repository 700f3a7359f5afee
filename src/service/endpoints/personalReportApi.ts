import { get } from '../endpoint'

/** The user's own income and expense by type. */
export const personalReportApi = {
  getPersonalProjectReport: get('/v1/report/project/list'),
  getPersonalPeojectReportList: get('/v1/report/project/page'),
  getPersonalContractReport: get('/v1/report/contract/list'),
  getPersonalContractReportList: get('/v1/report/contract/page'),
  getPersonalPurchaseReport: get('/v1/report/purchase/list'),
  getPersonalPurchaseReportList: get('/v1/report/purchase/page'),
  getPersonalBusinessReport: get('/v1/report/fee/list'),
  getPersonalBusinessReportList: get('/v1/report/fee/page'),
  getPersonalInvoiceReport: get('/v1/report/receipt/list'),
  getPersonalInvoiceReportList: get('/v1/report/receipt/page'),
}
