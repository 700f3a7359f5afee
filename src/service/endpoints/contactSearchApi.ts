import { get } from '../endpoint'

/** The contact search of the payment forms, and the accounts of one contact. */
export const contactSearchApi = {
  searchContact: get('/v1/contact/list'),
  getContactAccountInfo: get('/v1/contact/account/list/'), // id
}
