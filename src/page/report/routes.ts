import type { ReportQuery } from './reportKinds'

/** The parameters of this area's pages. */
export interface ReportRoutes {
  RankingList: ReportQuery
}

declare module '@/service/routes' {
  interface RouteParams extends ReportRoutes {}
}
