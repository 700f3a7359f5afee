import { get, post, put } from '../endpoint'

/** Repayments. */
export const repaymentApi = {
  createRepayment: post('/v1/repayment/batch'),
  repaymentDetail: get('/v1/repayment/'), // id, or id + /v2
  closeRepayment: put('/v1/repayment/'), // id + /close/v2
  confirmRepayment: put('/v1/repayment/confirm/v2'),
}
