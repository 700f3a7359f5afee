import { get, post, put } from '../endpoint'

/** Money that somebody gives back to the company. */
export interface Repayment {
  id: number
  amount: number
  /** One of the `Repayment_` values of `Constants`. */
  status: string
  creator?: string
  createTime: number
  remark?: string
}

/** Repayments. */
export const repaymentApi = {
  createRepayment: post('/v1/repayment/batch'),
  repaymentDetail: get('/v1/repayment/'), // id, or id + /v2
  closeRepayment: put('/v1/repayment/'), // id + /close/v2
  confirmRepayment: put('/v1/repayment/confirm/v2'),
}
