import { get } from '../endpoint'

/** Project and contract ledgers. */
export const ledgerApi = {
  getProjectLederInvoiceTotalSum: get('/v1/project/receipt/standingbook/sum'),
  getProjectLederInvoiceList: get('/v1/project/receipt/standingbook/page'),
  getProjectLederSettleSum: get('/v1/project/standingbook/sum'),
  getProjectLederSettleList: get('/v1/project/standingbook/page'),
  getProjectLederDetailCircleList: get('/v1/project/standingbook/details/list'),
  getProjectLederDetailPageList: get('/v1/project/standingbook/details/page'),
  getContractLederInvoiceTotalSum: get('/v1/contract/receipt/standingbook/sum'),
  getContractLederInvoiceList: get('/v1/contract/receipt/standingbook/page'),
  getContractLederSettleSum: get('/v1/contract/standingbook/sum'),
  getContractLederSettleList: get('/v1/contract/standingbook/page'),
  getProjectLederRankDetailPage: get('/v1/project/standingbook/details/info/page/v2'),
}
