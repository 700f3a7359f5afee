import type { Id, Paged } from '../ApiReply'
import { get } from '../endpoint'
import type { ReportPeriod } from './companyReportApi'

export interface AccountBalance {
  accountId: Id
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

/** What stands open under one name. */
export interface OpenAmount {
  name: string
  amount: number
}

/** A document that is not paid yet, or money that has not come back. */
export interface OpenDocument {
  title?: string
  amount?: number
  remark?: string
  createTime?: number
  /** The kind of the document, with its id. */
  source?: string
  sourceId: Id
}

/** Asset accounts and their trend, receivables and payables. */
export const assetApi = {
  getTotalAssetsAccounts: get<AssetOverview | null>('/v1/accounting/asset'),
  getTotalAssetsTendency: get<AssetTrend | null, ReportPeriod & { accountId: Id }>('/v1/accounting/tendency'),
  getTarapCircleData: get<{ total: number; list: OpenAmount[] } | null, { action: string }>('/v1/arap/summary/list'),
  getTarapRankList: get<Paged<OpenAmount> | null, { action: string; pageNum: number; pageSize: number }>(
    '/v1/arap/summary/page',
  ),
  getTarapRankDetail: get<
    Paged<OpenDocument> | null,
    { action: string; name: string; pageNum: number; pageSize: number }
  >('/v1/arap/page'),
}
