import type { Id } from '../ApiReply'
import { get } from '../endpoint'
import type { ReportPeriod } from './companyReportApi'
import type { Bulletin } from './noticeApi'

/** What the home pages show of the company. */
export interface HomeData {
  /** The newest notices. */
  bulletins?: Bulletin[] | null
  /** The balance of all accounts; 0 when it is not known. */
  totalAssets?: number | null
  receiveAndPay?: { receivable?: number | null; payable?: number | null } | null
  /** The newest one. */
  cashFlowReport?: { id?: Id; weekly?: boolean; title?: string; date?: number } | null
}

/** What went out of the company, what came in, and the difference. */
export interface PeriodTotals {
  credit: number
  debit: number
  difference: number
}

type Figure = number | null

/** The company's key figures of one period. Rates are numbers of per cent. */
export interface FinanceSummary {
  income?: Figure
  netProfit?: Figure
  netProfitRate?: Figure
  manageFee?: Figure
  salesFee?: Figure
  financialFee?: Figure
  feeRate?: Figure
  receivable?: Figure
  payable?: Figure
  fundEarn?: Figure
  fundPay?: Figure
  /** What came in without what went out. */
  fund?: Figure
  tax?: Figure
  taxRate?: Figure
}

/** One line of a statement; pages show two levels of them. */
export interface StatementRow {
  id: Id
  title: string
  type?: string
  idx?: number
  isDivider?: boolean
  isFormula?: boolean
  children?: StatementRow[] | null
}

export interface StatementSheet {
  rows?: StatementRow[] | null
  /** The amounts by the ids of their lines; some lines have none. */
  rowAmount?: Record<string, { final: number }> | null
}

/** The home totals and the financial statements. */
export const homeApi = {
  getHomeInfo: get('/v1/personal/home'),
  getHomeData: get<HomeData | null>('/v1/personal/home/asset/info'),
  getHomeAssetInfoData: get<PeriodTotals | null, ReportPeriod>('/v1/personal/home/asset/info/time'),
  getCurrentFinanceDetail: get<FinanceSummary | null>('/v1/accounting/sheet/financial'),
  getYearFinanceDetail: get<FinanceSummary | null>('/v1/accounting/sheet/financial/year'),
  getCurrentProfitDetail: get<StatementSheet | null>('/v1/accounting/sheet/profit'),
  getYearProfitDetail: get<StatementSheet | null>('/v1/accounting/sheet/profit/year'),
  getAssetsDetail: get<StatementSheet | null>('/v1/accounting/sheet/balance/'), // ASSET or LIABILITY
  getTotalAsset: get<{ dataSetSummaryList: object[] } | null>('/v1/accounting/summary'),
}
