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
}

/** What went out of the company, what came in, and the difference. */
export interface PeriodTotals {
  credit: number
  debit: number
  difference: number
}

/** The home totals and the financial statements. */
export const homeApi = {
  getHomeInfo: get('/v1/personal/home'),
  getHomeData: get<HomeData | null>('/v1/personal/home/asset/info'),
  getHomeAssetInfoData: get<PeriodTotals | null, ReportPeriod>('/v1/personal/home/asset/info/time'),
  getCurrentFinanceDetail: get('/v1/accounting/sheet/financial'),
  getYearFinanceDetail: get('/v1/accounting/sheet/financial/year'),
  getCurrentProfitDetail: get('/v1/accounting/sheet/profit'),
  getYearProfitDetail: get('/v1/accounting/sheet/profit/year'),
  getAssetsDetail: get('/v1/accounting/sheet/balance/'), // ASSET or LIABILITY
  getTotalAsset: get('/v1/accounting/summary'),
}
