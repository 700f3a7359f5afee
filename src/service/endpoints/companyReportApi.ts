import type { Id, Paged } from '../ApiReply'
import { get } from '../endpoint'

/**
 * One row of a report. What it is about stands in the field of its report: a project's and a contract's short name, a
 * purchase's specification, a fee's title, an invoice's other party, or whom the money came from or went to.
 */
export interface ReportItem {
  id?: Id
  shortName?: string
  specification?: string
  title?: string
  seller?: string
  buyer?: string
  creator?: string
  org?: string
  role?: string
  job?: string
  payee?: string
  payer?: string
  /** What the row comes to in the period; below zero after refunds. */
  sumAmount?: number
  sumTotalAmount?: number
  sumTotal?: number
}

export interface ReportPeriod {
  startTime: number
  endTime: number
}

/** Each report has its own word for the direction of the money. */
export interface ReportParams extends ReportPeriod {
  action?: string
  type?: string
  property?: string
  source?: string
}

/** All rows of a report; `total` is the money that they come to. */
export const report = get<Paged<ReportItem> | null, ReportParams>
export const reportPage = get<Paged<ReportItem> | null, ReportParams & { pageNum: number; pageSize: number }>

/** The company's income and expense by type. */
export const companyReportApi = {
  getCompanyProjectReport: report('/v1/report/project/list/corp'),
  getCompanyPeojectReportList: report('/v1/report/project/list/corp'),
  getCompanyContractReport: report('/v1/report/contract/list/corp'),
  getCompanyContractReportList: reportPage('/v1/report/contract/page/corp'),
  getCompanyPurchaseReport: report('/v1/report/purchase/list/corp'),
  getCompanyPurchaseReportList: reportPage('/v1/report/purchase/page/corp'),
  getCompanyBusinessReport: report('/v1/report/fee/list/corp'),
  getCompanyBusinessReportList: reportPage('/v1/report/fee/page/corp'),
  getCompanyInvoiceReport: report('/v1/report/receipt/list/corp'),
  getCompanyInvoiceReportList: reportPage('/v1/report/receipt/page/corp'),
  getCompanySourceReportList: reportPage('/v1/report/order/page/corp'),
}
