import { get } from '../endpoint'

/** Asset accounts and their trend, receivables and payables. */
export const assetApi = {
  getTotalAssetsAccounts: get('/v1/accounting/asset'),
  getTotalAssetsTendency: get('/v1/accounting/tendency'),
  getTarapCircleData: get('/v1/arap/summary/list'),
  getTarapRankList: get('/v1/arap/summary/page'),
  getTarapRankDetail: get('/v1/arap/page'),
}
