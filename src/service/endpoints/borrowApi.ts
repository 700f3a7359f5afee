import { get, post, put } from '../endpoint'

/** Borrowings. They share their paths with business payments. */
export const borrowApi = {
  getBorrowList: get('/v1/repayment/borrow/page'),
  newBorrow: post('/v1/scattered/pay'),
  modifyBorrow: put('/v1/scattered/pay'),
  borrowSearch: get('/v1/repayment/borrow/search'), // ?params= + search text
}
