import type { Id } from '../ApiReply'
import { get, post, put } from '../endpoint'
import type { Attachment } from './fileApi'
import type { Order } from './orderApi'

/** Money that somebody gives back to the company. */
export interface Repayment {
  id: Id
  /** The payment that is repaid. */
  objectId?: Id
  amount: number
  /** One of the `Repayment_` values of `Constants`. */
  status: string
  creator?: string
  createTime: number
  remark?: string
}

export interface RepaymentDetailData {
  repayment: Repayment
  documents?: Attachment[] | null
  order?: Order | null
  /** Who pays it back. */
  payee?: string
  usePay?: boolean
}

/** Repayments. */
export const repaymentApi = {
  createRepayment: post('/v1/repayment/batch'),
  repaymentDetail: get<RepaymentDetailData | null>('/v1/repayment/'), // id, or id + /v2
  closeRepayment: put('/v1/repayment/'), // id + /close/v2
  confirmRepayment: put('/v1/repayment/confirm/v2'),
}
