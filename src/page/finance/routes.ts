/*
 * Names the finance screens and the parameters each one takes, and merges them into the app-wide
 * RouteParams, so that navigation calls are type-checked.
 */
import type { Id } from '@/service/ApiReply'

export interface FinanceRoutes {
  FinanceDetail: undefined
  ProfitFrom: undefined
  AssetsDetail: undefined
  TotalAssetsDetail: undefined
  /** `sum`: what lies on the account. */
  AccountTrendDetail: { title: string; sum: number; accountId: Id }
  CashFlowPage: undefined
  CashFlowDailyDetail: { id: Id }
  CashFlowWeeklyDetail: { id: Id }
}

/**
 * Interfaces of one name merge, so these routes join those that other modules declare.
 */
declare module '@/service/routes' {
  interface RouteParams extends FinanceRoutes {}
}
