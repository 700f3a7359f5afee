export interface FinanceRoutes {
  FinanceDetail: undefined
  ProfitFrom: undefined
  AssetsDetail: undefined
  TotalAssetsDetail: undefined
  /** `sum`: what lies on the account. */
  AccountTrendDetail: { title: string; sum: number; accountId: number }
  CashFlowPage: undefined
  CashFlowDailyDetail: { id: number }
  CashFlowWeeklyDetail: { id: number }
}

declare module '@/service/routes' {
  interface RouteParams extends FinanceRoutes {}
}
