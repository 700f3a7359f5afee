import { get } from '../endpoint'

/** The home totals and the financial statements. */
export const homeApi = {
  getHomeInfo: get('/v1/personal/home'),
  getHomeData: get('/v1/personal/home/asset/info'),
  getHomeAssetInfoData: get('/v1/personal/home/asset/info/time'),
  getCurrentFinanceDetail: get('/v1/accounting/sheet/financial'),
  getYearFinanceDetail: get('/v1/accounting/sheet/financial/year'),
  getCurrentProfitDetail: get('/v1/accounting/sheet/profit'),
  getYearProfitDetail: get('/v1/accounting/sheet/profit/year'),
  getAssetsDetail: get('/v1/accounting/sheet/balance/'), // ASSET or LIABILITY
  getTotalAsset: get('/v1/accounting/summary'),
}
