import { report, reportPage } from './companyReportApi'

/** The user's own income and expense by type. */
export const personalReportApi = {
  getPersonalProjectReport: report('/v1/report/project/list'),
  getPersonalPeojectReportList: reportPage('/v1/report/project/page'),
  getPersonalContractReport: report('/v1/report/contract/list'),
  getPersonalContractReportList: reportPage('/v1/report/contract/page'),
  getPersonalPurchaseReport: report('/v1/report/purchase/list'),
  getPersonalPurchaseReportList: reportPage('/v1/report/purchase/page'),
  getPersonalBusinessReport: report('/v1/report/fee/list'),
  getPersonalBusinessReportList: reportPage('/v1/report/fee/page'),
  getPersonalInvoiceReport: report('/v1/report/receipt/list'),
  getPersonalInvoiceReportList: reportPage('/v1/report/receipt/page'),
}
