import { get } from '../endpoint'

/** An outside payee or payer that the company keeps. */
export interface Counterparty {
  id: number
  name: string
}

/** The contact search of the payment forms, and the accounts of one contact. */
export const contactSearchApi = {
  searchContact: get<Counterparty[] | null, { name: string }>('/v1/contact/list'),
  getContactAccountInfo: get('/v1/contact/account/list/'), // id
}
