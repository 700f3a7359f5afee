/*
 * Declares what each report page is opened with and merges it into the `RouteParams` shared by all
 * routes.
 */
import type { DetailQuery, ReportQuery } from './reportKinds'

export interface ReportRoutes {
  CompanyTypeReport: undefined
  CompanySourceReport: undefined
  PersonalTypeReport: undefined
  RankingList: ReportQuery
  RankingDetail: undefined
  CompanyReportDetail: DetailQuery
  PersonalReportDetail: DetailQuery
}

declare module '@/service/routes' {
  interface RouteParams extends ReportRoutes {}
}
