import { Api } from '@/service/Api'
import { reportActions } from './reportActions'
import type { ReportLoads } from './reportActions'
import type { ReportType } from './reportKinds'

export const [getPersonalProjectReport, getPersonalProjectReportRank] = reportActions({
  kind: 'Report_Type_Project',
  pie: Api.getPersonalProjectReport,
  topFive: Api.getPersonalPeojectReportList,
  zeroColor: '#5277d4',
  begins: { isRefreshing: true },
})

export const [getPersonalContractReport, getPersonalContractReportRank] = reportActions({
  kind: 'Report_Type_Contract',
  pie: Api.getPersonalContractReport,
  topFive: Api.getPersonalContractReportList,
})

export const [getPersonalPurchaseReport, getPersonalPurchaseReportRank] = reportActions({
  kind: 'Report_Type_Purchase',
  pie: Api.getPersonalPurchaseReport,
  topFive: Api.getPersonalPurchaseReportList,
})

export const [getPersonalBusinessReport, getPersonalBusinessReportRank] = reportActions({
  kind: 'Report_Type_Business',
  pie: Api.getPersonalBusinessReport,
  topFive: Api.getPersonalBusinessReportList,
})

export const [getPersonalInvoiceReport, getPersonalInvoiceReportRank] = reportActions({
  kind: 'Report_Type_Invoice',
  pie: Api.getPersonalInvoiceReport,
  topFive: Api.getPersonalInvoiceReportList,
})

export const personalReports: Record<ReportType, ReportLoads> = {
  Report_Type_Project: [getPersonalProjectReport, getPersonalProjectReportRank],
  Report_Type_Contract: [getPersonalContractReport, getPersonalContractReportRank],
  Report_Type_Purchase: [getPersonalPurchaseReport, getPersonalPurchaseReportRank],
  Report_Type_Business: [getPersonalBusinessReport, getPersonalBusinessReportRank],
  Report_Type_Invoice: [getPersonalInvoiceReport, getPersonalInvoiceReportRank],
}
