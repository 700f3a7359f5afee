import { get, post, put, remove } from '../endpoint'

/** The user's own payee accounts. */
export const myAccountApi = {
  getMineAccountList: get('/v1/my/accounts/list'),
  createMineAccount: post('/v1/my/accounts'),
  modifyMineAccount: put('/v1/my/accounts'),
  deleteAccount: remove('/v1/my/accounts/'), // id
  getMineDefaultAccount: get('/v1/my/accounts/default'),
  setDefaultAccount: put('/v1/my/accounts/'), // id + /default
}
