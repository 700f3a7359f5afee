import { get } from '../endpoint'

/** The company's income and expense by source and by counterparty. */
export const sourceReportApi = {
  getCompanySourceReport: get('/v1/report/order/list/corp'),
  getCompanySourceContactList: get('/v1/report/payerorpayee/list/corp'),
  getCompanySourceContactPage: get('/v1/report/payerorpayee/page/corp'),
  getCompanySourceContactReportDetail: get('/v1/report/payerorpayee/page/corp/details'),
}
