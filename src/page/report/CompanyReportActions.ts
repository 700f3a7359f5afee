import { Api } from '@/service/Api'
import { reportActions } from './reportActions'
import type { ReportLoads } from './reportActions'
import type { ReportType } from './reportKinds'

export const [getCompanyProjectReport, getCompanyProjectReportRank] = reportActions({
  kind: 'Report_Type_Project',
  pie: Api.getCompanyProjectReport,
  topFive: Api.getCompanyProjectReportList,
})

export const [getCompanyContractReport, getCompanyContractReportRank] = reportActions({
  kind: 'Report_Type_Contract',
  pie: Api.getCompanyContractReport,
  topFive: Api.getCompanyContractReportList,
  showsNothing: true,
})

export const [getCompanyPurchaseReport, getCompanyPurchaseReportRank] = reportActions({
  kind: 'Report_Type_Purchase',
  pie: Api.getCompanyPurchaseReport,
  topFive: Api.getCompanyPurchaseReportList,
  showsNothing: true,
})

export const [getCompanyBusinessReport, getCompanyBusinessReportRank] = reportActions({
  kind: 'Report_Type_Business',
  pie: Api.getCompanyBusinessReport,
  topFive: Api.getCompanyBusinessReportList,
})

export const [getCompanyInvoiceReport, getCompanyInvoiceReportRank] = reportActions({
  kind: 'Report_Type_Invoice',
  pie: Api.getCompanyInvoiceReport,
  topFive: Api.getCompanyInvoiceReportList,
  showsNothing: true,
})

export const companyReports: Record<ReportType, ReportLoads> = {
  Report_Type_Project: [getCompanyProjectReport, getCompanyProjectReportRank],
  Report_Type_Contract: [getCompanyContractReport, getCompanyContractReportRank],
  Report_Type_Purchase: [getCompanyPurchaseReport, getCompanyPurchaseReportRank],
  Report_Type_Business: [getCompanyBusinessReport, getCompanyBusinessReportRank],
  Report_Type_Invoice: [getCompanyInvoiceReport, getCompanyInvoiceReportRank],
}
