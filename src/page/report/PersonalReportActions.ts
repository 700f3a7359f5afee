/*
 * Pairs each type of document with the two endpoints for the user's own figures and has
 * reportActions make the loads for pie and top five. Pages take them by type from personalReports
 * or by their flat names.
 */
import { Api } from '@/service/Api'
import { reportActions } from './reportActions'
import type { ReportLoads } from './reportActions'
import type { ReportType } from './reportKinds'

/**
 * The project report alone sets a zeroColor and begins with isRefreshing true; the other four
 * leave both to reportActions. satisfies makes a missing ReportType a compile error.
 */
export const personalReports = {
  Report_Type_Project: reportActions({
    kind: 'Report_Type_Project',
    pie: Api.getPersonalProjectReport,
    topFive: Api.getPersonalPeojectReportList,
    zeroColor: '#5277d4',
    begins: { isRefreshing: true },
  }),
  Report_Type_Contract: reportActions({
    kind: 'Report_Type_Contract',
    pie: Api.getPersonalContractReport,
    topFive: Api.getPersonalContractReportList,
  }),
  Report_Type_Purchase: reportActions({
    kind: 'Report_Type_Purchase',
    pie: Api.getPersonalPurchaseReport,
    topFive: Api.getPersonalPurchaseReportList,
  }),
  Report_Type_Business: reportActions({
    kind: 'Report_Type_Business',
    pie: Api.getPersonalBusinessReport,
    topFive: Api.getPersonalBusinessReportList,
  }),
  Report_Type_Invoice: reportActions({
    kind: 'Report_Type_Invoice',
    pie: Api.getPersonalInvoiceReport,
    topFive: Api.getPersonalInvoiceReportList,
  }),
} satisfies Record<ReportType, ReportLoads>

/**
 * The names match the keys above one to one, with topFive renamed to end in Rank.
 */
export const {
  Report_Type_Project: { pie: getPersonalProjectReport, topFive: getPersonalProjectReportRank },
  Report_Type_Contract: { pie: getPersonalContractReport, topFive: getPersonalContractReportRank },
  Report_Type_Purchase: { pie: getPersonalPurchaseReport, topFive: getPersonalPurchaseReportRank },
  Report_Type_Business: { pie: getPersonalBusinessReport, topFive: getPersonalBusinessReportRank },
  Report_Type_Invoice: { pie: getPersonalInvoiceReport, topFive: getPersonalInvoiceReportRank },
} = personalReports
