import type { Id } from '../ApiReply'
import { get } from '../endpoint'
import type { PayeeAccount } from './myAccountApi'

/** An outside payee or payer that the company keeps. */
export interface Counterparty {
  id: Id
  name: string
  phone?: string
  /** The storage key of the picture; empty without one. */
  avatar?: string
  corp?: string
  role?: string
  address?: string
  email?: string
  qq?: string
  wechat?: string
}

/** The contact search of the payment forms, and the accounts of one contact. */
export const contactSearchApi = {
  searchContact: get<Counterparty[] | null, { name: string }>('/v1/contact/list'),
  /** Both types together. */
  getContactAccountInfo: get<PayeeAccount[] | null>('/v1/contact/account/list/'), // id
}
