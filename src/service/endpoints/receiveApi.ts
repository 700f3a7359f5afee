import { get, post, put } from '../endpoint'

/** Receive requests. They share their paths with business payments. */
export const receiveApi = {
  getReceiveList: get('/v1/scattered/pay'),
  newReceive: post('/v1/scattered/pay'),
  modifyReceive: put('/v1/scattered/pay'),
}
