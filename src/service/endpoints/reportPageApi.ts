import { get } from '../endpoint'

/** Paged reports of the company and of the user. */
export const reportPageApi = {
  getPersonalProjectReportList: get('/v1/report/project/page'),
  getCompanyProjectReportList: get('/v1/report/project/page/corp'),
  getPersonalReceiptReportList: get('/v1/report/receipt/page'),
  getCompanyReceiptReportList: get('/v1/report/receipt/page/corp'),
  getPersonalScatteredReportList: get('/v1/report/fee/page'),
  getCompanyScatteredReportList: get('/v1/report/fee/page/corp'),
  getPersonalOrderReportList: get('/v1/report/order/page'),
  getCompanyOrderReportList: get('/v1/report/order/page/corp'),
}
