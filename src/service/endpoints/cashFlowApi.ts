import { get, post } from '../endpoint'

/** Cash-flow reports and their forecast setting. */
export const cashFlowApi = {
  getCashFlowDailyPage: get('/v1/cashflow/daily/page'),
  getCashFlowWeeklyPage: get('/v1/cashflow/weekly/page'),
  getCashFlowDailySingle: get('/v1/cashflow/daily/'), // id
  getCashFlowWeeklySingle: get('/v1/cashflow/weekly/'), // id
  getCashFlowSource: get('/v1/cashflow/source'),
  setCashFlowSource: post('/v1/cashflow/source'),
}
