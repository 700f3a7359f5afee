import type { Paged } from '../ApiReply'
import { get, post, put } from '../endpoint'
import type { BusinessPayment } from './businessApi'

/** Receive requests. They share their paths with business payments. */
export const receiveApi = {
  getReceiveList: get<Paged<BusinessPayment> | null, { pageNum: number; pageSize: number; label: string }>(
    '/v1/scattered/pay',
  ),
  newReceive: post('/v1/scattered/pay'),
  modifyReceive: put('/v1/scattered/pay'),
}
