import { get } from '../endpoint'
import type { ReportPeriod } from './companyReportApi'

export interface AccountBalance {
  accountId: number
  accountName: string
  /** Below zero when the account is overdrawn. */
  sum: number
}

/** The company's accounts and what lies on them. */
export interface AssetOverview {
  sum: number
  bankSum: number
  cashSum: number
  bankList: AccountBalance[]
  cashList: AccountBalance[]
  pieChart?: AccountBalance[] | null
}

export interface TrendPoint {
  date: number
  amount: number
}

export interface AssetTrend {
  sum: TrendPoint[]
  income: TrendPoint[]
  expend: TrendPoint[]
}

/** Asset accounts and their trend, receivables and payables. */
export const assetApi = {
  getTotalAssetsAccounts: get<AssetOverview | null>('/v1/accounting/asset'),
  getTotalAssetsTendency: get<AssetTrend | null, ReportPeriod & { accountId: number | '' }>('/v1/accounting/tendency'),
  getTarapCircleData: get('/v1/arap/summary/list'),
  getTarapRankList: get('/v1/arap/summary/page'),
  getTarapRankDetail: get('/v1/arap/page'),
}
