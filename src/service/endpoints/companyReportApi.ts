import { get } from '../endpoint'

/** The company's income and expense by type. */
export const companyReportApi = {
  getCompanyProjectReport: get('/v1/report/project/list/corp'),
  getCompanyPeojectReportList: get('/v1/report/project/list/corp'),
  getCompanyContractReport: get('/v1/report/contract/list/corp'),
  getCompanyContractReportList: get('/v1/report/contract/page/corp'),
  getCompanyPurchaseReport: get('/v1/report/purchase/list/corp'),
  getCompanyPurchaseReportList: get('/v1/report/purchase/page/corp'),
  getCompanyBusinessReport: get('/v1/report/fee/list/corp'),
  getCompanyBusinessReportList: get('/v1/report/fee/page/corp'),
  getCompanyInvoiceReport: get('/v1/report/receipt/list/corp'),
  getCompanyInvoiceReportList: get('/v1/report/receipt/page/corp'),
  getCompanySourceReportList: get('/v1/report/order/page/corp'),
}
