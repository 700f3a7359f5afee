import type { Id, Paged } from '../ApiReply'
import { get, post } from '../endpoint'

/** What came in and went out on one day, or is expected to. */
export interface CashFlowDay {
  day: number
  income: number
  expense: number
}

export interface RankedAmount {
  title: string
  amount: number
}

/**
 * The company's cash flow of a day or a week, with what the next days are expected to bring. Lists hold its head only.
 */
export interface CashFlowReport {
  id?: Id
  title?: string
  createTime?: number
  /** Of a daily report: the day that it covers. */
  day?: number
  /** Of a weekly report: the week that it covers. */
  startDay?: number
  endDay?: number
  /** Of the day, or of the last day of the week. */
  income?: number
  expense?: number
  incomeWeek?: number
  expenseWeek?: number
  expenseRankData?: { feeRank?: RankedAmount[] | null; contactRank?: RankedAmount[] | null } | null
  occurredData?: CashFlowDay[] | null
  predicatedData?: CashFlowDay[] | null
  expensePredicated?: number
  incomePredicated?: number
  /** What falls due in the days ahead. */
  payable?: number
  receivable?: number
  /** On all accounts together. */
  balance?: number
  /** What the company should raise. */
  financingAdvise?: number | null
}

/** What forecasts are based on: "order" or "diary". */
export interface CashFlowSourceSetting {
  daily: string
  weekly: string
}

type Page = { pageNum: number; pageSize: number }
type Reports = Paged<CashFlowReport> | null

/** Cash-flow reports and their forecast setting. */
export const cashFlowApi = {
  getCashFlowDailyPage: get<Reports, Page>('/v1/cashflow/daily/page'),
  getCashFlowWeeklyPage: get<Reports, Page>('/v1/cashflow/weekly/page'),
  getCashFlowDailySingle: get<CashFlowReport | null>('/v1/cashflow/daily/'), // id
  getCashFlowWeeklySingle: get<CashFlowReport | null>('/v1/cashflow/weekly/'), // id
  getCashFlowSource: get<CashFlowSourceSetting | null>('/v1/cashflow/source'),
  setCashFlowSource: post<null, CashFlowSourceSetting>('/v1/cashflow/source'),
}
