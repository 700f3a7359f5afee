import type { Id, Paged } from '../ApiReply'
import { get, post, put } from '../endpoint'

/** Borrowed money with what has come back of it. */
export interface BorrowRecord {
  id: Id
  /** What it was borrowed for. */
  title?: string
  remark?: string
  amount: number
  /** Given back and confirmed. */
  verifiedAmount?: number
  /** Given back, but not confirmed yet. */
  verifyingAmount?: number
  /** Nothing is owed any more. */
  verified?: boolean
  createTime?: number
}

/** What is left out narrows nothing. */
export interface BorrowFilter {
  /** `EMP`: the user's own, `CORP`: those of the whole company. */
  searchGroup?: string
  /** "false": still owed, "true": settled. */
  verified?: string
  startAmount: string
  endAmount: string
}

/** Borrowings. They share their paths with business payments. */
export const borrowApi = {
  getBorrowList: get<Paged<BorrowRecord> | null, BorrowFilter & { pageNum: number; pageSize: number }>(
    '/v1/repayment/borrow/page',
  ),
  newBorrow: post('/v1/scattered/pay'),
  modifyBorrow: put('/v1/scattered/pay'),
  borrowSearch: get<BorrowRecord[] | null, { params: string }>('/v1/repayment/borrow/search'),
}
