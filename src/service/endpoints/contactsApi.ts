import { get, post, put, remove } from '../endpoint'
import type { Counterparty } from './contactSearchApi'
import type { DefaultAccountPair, PayeeAccount } from './myAccountApi'

/** The people or counterparties under one index letter. */
export interface ContactSection<Row = RosterEntry> {
  key: string
  data: Row[]
}

/** An employee as colleagues see it. */
export interface RosterEntry {
  id: number
  name: string
  /** The storage key of the picture; empty without one. */
  avatar?: string
  phone?: string
  org?: string
  roleId?: number
  roleName?: string
  /** The employee keeps contact details from colleagues. */
  hide?: boolean
  /** The index letter. */
  sort: string
}

/** A counterparty with its accounts. */
export interface ContactDetail {
  contact: Counterparty
  aliAccount?: PayeeAccount[] | null
  bankAccount?: PayeeAccount[] | null
}

/** Counterparties, the employee roster and the accounts of contacts. */
export const contactsApi = {
  SearchContacts: get('/v1/contact/result/'), // ?params= + search text
  GetContactsList: get<ContactSection<Counterparty>[] | null>('/v1/contact/list/v2'),
  AddContacts: post('/v1/contact'),
  EditContacts: put('/v1/contact'),
  DeleteContacts: remove('/v1/contact/'), // id
  GetContactsDetail: get<ContactDetail | null>('/v1/contact/'), // id
  GetRosterList: get<ContactSection[] | null>('/v1/employee/roster/v2'),
  GetRosterDetail: get('/v1/employee/roster/'), // id
  getDefaultAccount: get<DefaultAccountPair | null, { contactId: number }>('/v1/contact/account/default'),
  createContactAccount: post('/v1/contact/account'),
  deleteContactAccount: remove('/v1/contact/account/'), // id
  modifyContactAccount: put('/v1/contact/account'),
}
