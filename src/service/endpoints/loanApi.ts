import { get, post } from '../endpoint'

/** Loans. */
export const loanApi = {
  getVarloPage: get('/v1/loan/page'),
  getVarloBannar: get('/v1/loan/index'),
  applyLoan: post('/v1/loan'),
  getApplyDetail: get('/v1/loan/'), // id
  getLoanCreditList: get('/v1/loan/credit'),
  getVarloShare: get('/v1/loan/share'),
}
