import { get, post } from '../endpoint'

/** The message centre. */
export const messageApi = {
  getMessageList: get('/v1/notify'),
  getMessageDetial: get('/v1/notify/'), // id
  getUnReadCount: get('/v1/notify/unread'),
  deleteMessage: post('/v1/notify/trash'),
  allReadMessage: get('/v1/notify/viewed/all'),
  getMessageFrom: get('/v1/notify/'), // id + /audit
  getHomeMessage: get('/v1/personal/home/notify'),
  getMessageNewest: get('/v1/notify/newest'),
  getMessageGroup: get('/v1/notify/group'),
}
