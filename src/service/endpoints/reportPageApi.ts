import { reportPage } from './companyReportApi'

/** Paged reports of the company and of the user. */
export const reportPageApi = {
  getPersonalProjectReportList: reportPage('/v1/report/project/page'),
  getCompanyProjectReportList: reportPage('/v1/report/project/page/corp'),
  getPersonalReceiptReportList: reportPage('/v1/report/receipt/page'),
  getCompanyReceiptReportList: reportPage('/v1/report/receipt/page/corp'),
  getPersonalScatteredReportList: reportPage('/v1/report/fee/page'),
  getCompanyScatteredReportList: reportPage('/v1/report/fee/page/corp'),
  getPersonalOrderReportList: reportPage('/v1/report/order/page'),
  getCompanyOrderReportList: reportPage('/v1/report/order/page/corp'),
}
