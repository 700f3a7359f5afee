import { get, post, put, remove } from '../endpoint'

/** Counterparties, the employee roster and the accounts of contacts. */
export const contactsApi = {
  SearchContacts: get('/v1/contact/result/'), // ?params= + search text
  GetContactsList: get('/v1/contact/list/v2'),
  AddContacts: post('/v1/contact'),
  EditContacts: put('/v1/contact'),
  DeleteContacts: remove('/v1/contact/'), // id
  GetContactsDetail: get('/v1/contact/'), // id
  GetRosterList: get('/v1/employee/roster/v2'),
  GetRosterDetail: get('/v1/employee/roster/'), // id
  getDefaultAccount: get('/v1/contact/account/default'),
  createContactAccount: post('/v1/contact/account'),
  deleteContactAccount: remove('/v1/contact/account/'), // id
  modifyContactAccount: put('/v1/contact/account'),
}
