import { report, reportPage } from './companyReportApi'

/** The company's income and expense by source and by counterparty. */
export const sourceReportApi = {
  getCompanySourceReport: report('/v1/report/order/list/corp'),
  getCompanySourceContactList: report('/v1/report/payerorpayee/list/corp'),
  getCompanySourceContactPage: reportPage('/v1/report/payerorpayee/page/corp'),
}
