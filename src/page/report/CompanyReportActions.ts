/*
 * Pairs each type of document with the two company endpoints that feed its report, one for the pie
 * and one for the top five. reportActions turns each pair into loads, which pages pick by type
 * from companyReports or import by name.
 */
import { Api } from '@/service/Api'
import { reportActions } from './reportActions'
import type { ReportLoads } from './reportActions'
import type { ReportType } from './reportKinds'

/**
 * Key and kind repeat the same string and have to agree. satisfies makes the compiler demand an
 * entry for every ReportType while keeping the exact type of each.
 */
export const companyReports = {
  Report_Type_Project: reportActions({
    kind: 'Report_Type_Project',
    pie: Api.getCompanyProjectReport,
    topFive: Api.getCompanyProjectReportList,
  }),
  Report_Type_Contract: reportActions({
    kind: 'Report_Type_Contract',
    pie: Api.getCompanyContractReport,
    topFive: Api.getCompanyContractReportList,
    showsNothing: true,
  }),
  Report_Type_Purchase: reportActions({
    kind: 'Report_Type_Purchase',
    pie: Api.getCompanyPurchaseReport,
    topFive: Api.getCompanyPurchaseReportList,
    showsNothing: true,
  }),
  Report_Type_Business: reportActions({
    kind: 'Report_Type_Business',
    pie: Api.getCompanyBusinessReport,
    topFive: Api.getCompanyBusinessReportList,
  }),
  Report_Type_Invoice: reportActions({
    kind: 'Report_Type_Invoice',
    pie: Api.getCompanyInvoiceReport,
    topFive: Api.getCompanyInvoiceReportList,
    showsNothing: true,
  }),
} satisfies Record<ReportType, ReportLoads>

/**
 * These are the same functions under flat names; topFive becomes the one ending in Rank.
 */
export const {
  Report_Type_Project: { pie: getCompanyProjectReport, topFive: getCompanyProjectReportRank },
  Report_Type_Contract: { pie: getCompanyContractReport, topFive: getCompanyContractReportRank },
  Report_Type_Purchase: { pie: getCompanyPurchaseReport, topFive: getCompanyPurchaseReportRank },
  Report_Type_Business: { pie: getCompanyBusinessReport, topFive: getCompanyBusinessReportRank },
  Report_Type_Invoice: { pie: getCompanyInvoiceReport, topFive: getCompanyInvoiceReportRank },
} = companyReports
