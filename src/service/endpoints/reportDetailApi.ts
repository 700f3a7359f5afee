import type { Id, Paged } from '../ApiReply'
import { get } from '../endpoint'
import type { ReportParams } from './companyReportApi'

/** One document behind a row of a report. Which fields it has depends on the report. */
export interface ReportDocument {
  id?: Id
  /** The document behind a payment. */
  objectId?: Id
  /** The kind of document, as orders name it. */
  type?: string
  title?: string
  specification?: string
  creator?: string
  updateTime?: number
  day?: number
  totalAmount?: number
  remark?: string
  property?: string
  seller?: string
  buyer?: string
  billingDate?: number
  /** What an invoice comes to. */
  total?: number
}

/** What selects the documents of one row. */
export interface RowParams {
  projectId?: Id
  contrId?: Id
  specification?: string
  title?: string
  name?: string
  creator?: string
  org?: string
  role?: string
  job?: string
  payerOrPayee?: string
  type?: string
}

const documents = get<Paged<ReportDocument> | null, ReportParams & RowParams & { pageNum: number; pageSize: number }>

/** What stands behind one entry of a report. */
export const reportDetailApi = {
  getCompanyProjectReportDetail: documents('/v1/report/order/corp/details/page/v3'),
  getCompanyContractReportDetail: documents('/v1/report/contract/corp/details/page'),
  getCompanyPurchaseReportDetail: documents('/v1/report/purchase/corp/details/page'),
  getCompanyBusinessReportDetail: documents('/v1/report/fee/page/corp/details/v3'),
  getCompanyInvoiceReportDetail: documents('/v1/report/receipt/corp/details/page'),
  getCompanySourceReportDetail: documents('/v1/report/order/corp/details/page/v3'),
  getCompanySourceContactReportDetail: documents('/v1/report/payerorpayee/page/corp/details'),
  getPersonalProjectReportDetail: documents('/v1/report/order/details/page/v3'),
  getPersonalContractReportDetail: documents('/v1/report/contract/details/page'),
  getPersonalPurchaseReportDetail: documents('/v1/report/purchase/details/page'),
  getPersonalBusinessReportDetail: documents('/v1/report/fee/page/details/V3'),
  getPersonalInvoiceReportDetail: documents('/v1/report/receipt/details/page'),
}
