import { get } from '../endpoint'

/** What stands behind one entry of a report. */
export const reportDetailApi = {
  getCompanyProjectReportDetail: get('/v1/report/order/corp/details/page/v3'),
  getCompanyContractReportDetail: get('/v1/report/contract/corp/details/page'),
  getCompanyPurchaseReportDetail: get('/v1/report/purchase/corp/details/page'),
  getCompanyBusinessReportDetail: get('/v1/report/fee/page/corp/details/v3'),
  getCompanyInvoiceReportDetail: get('/v1/report/receipt/corp/details/page'),
  getCompanySourceReportDetail: get('/v1/report/order/corp/details/page/v3'),
  getPersonalProjectReportDetail: get('/v1/report/order/details/page/v3'),
  getPersonalContractReportDetail: get('/v1/report/contract/details/page'),
  getPersonalPurchaseReportDetail: get('/v1/report/purchase/details/page'),
  getPersonalBusinessReportDetail: get('/v1/report/fee/page/details/V3'),
  getPersonalInvoiceReportDetail: get('/v1/report/receipt/details/page'),
}
