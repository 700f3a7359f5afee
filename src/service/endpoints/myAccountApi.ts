import type { Id } from '../ApiReply'
import { get, post, put, remove } from '../endpoint'

/** An Alipay account or a bank card to which money is paid out. It belongs to a contact or to a user. */
export interface PayeeAccount {
  id: Id
  contactId?: Id
  accountType: 'ALIPAY' | 'BANK'
  accountNo: string
  /** The holder's name. */
  accountName: string
  /** The one that forms fill in; each owner has one of each type at most. */
  isDefault?: boolean
  // Bank cards only
  bank?: string
  bankId?: Id
  bankNo?: string
  /** The branch, and where it is. */
  subBranch?: string
  /** Nothing when the branch was typed. */
  subBranchId?: Id
  province?: string
  provinceId?: Id
  city?: string
  cityId?: Id
}

/** An owner's default account of each type, as far as there is one. */
export interface DefaultAccountPair {
  aliAccount?: PayeeAccount | null
  bankAccount?: PayeeAccount | null
}

/** What forms hear of an account that was edited or deleted on another page; `was` is the number that it had. */
export type AccountChange = (PayeeAccount | { delete: true; id: Id }) & { was?: string }

/** The user's own payee accounts. */
export const myAccountApi = {
  getMineAccountList: get<PayeeAccount[] | null, { type: PayeeAccount['accountType'] }>('/v1/my/accounts/list'),
  createMineAccount: post('/v1/my/accounts'),
  modifyMineAccount: put('/v1/my/accounts'),
  deleteAccount: remove('/v1/my/accounts/'), // id
  getMineDefaultAccount: get<DefaultAccountPair | null>('/v1/my/accounts/default'),
  setDefaultAccount: put('/v1/my/accounts/'), // id + /default
}
