import type { ReportQuery } from './reportKinds'

/** The parameters of this area's pages. */
export interface ReportRoutes {
  RankingList: ReportQuery
  /** 0 opens the payables, 1 the receivables. */
  ReceiveAndPayable: { index: number }
}

declare module '@/service/routes' {
  interface RouteParams extends ReportRoutes {}
}
