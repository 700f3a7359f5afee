import type { Id } from '../ApiReply'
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
  id: Id
  name: string
  /** The storage key of the picture; empty without one. */
  avatar?: string
  phone?: string
  org?: string
  email?: string
  qq?: string
  wechat?: string
  roleId?: Id
  roleName?: string
  /** The employee keeps contact details from colleagues. */
  hide?: boolean
  /** The index letter. */
  sort: string
}

/** A colleague's card. What they keep from colleagues is an empty text, but for themselves. */
export interface ColleagueCard extends Pick<RosterEntry, 'id' | 'name' | 'avatar' | 'phone' | 'hide'>, HiddenDetails {
  corp?: string
  role?: string
  email?: string
  qq?: string
  wechat?: string
}

/** Which of their contact details somebody keeps from colleagues. */
export interface HiddenDetails {
  hidePhone?: boolean
  hideEmail?: boolean
  hideQq?: boolean
  hideWechat?: boolean
}

/** An employee ("ROSTER") or a counterparty that was searched for. */
export interface FoundContact extends Pick<Counterparty, 'id' | 'name' | 'phone' | 'avatar'> {
  source: string
}

/** An account as a counterparty's form sends it: a new one has no id, one to be removed is marked. */
export type SentAccount = Omit<PayeeAccount, 'id'> & { id?: Id; delete?: boolean }

export type ContactBody = Omit<Counterparty, 'id'> & {
  id?: Id
  aliAccounts: SentAccount[]
  bankAccounts: SentAccount[]
}

/** A counterparty with its accounts. */
export interface ContactDetail {
  contact: Counterparty
  aliAccount?: PayeeAccount[] | null
  bankAccount?: PayeeAccount[] | null
}

/** Counterparties, the employee roster and the accounts of contacts. */
export const contactsApi = {
  SearchContacts: get<ContactSection<FoundContact>[] | null, { params: string }>('/v1/contact/result/'),
  GetContactsList: get<ContactSection<Counterparty>[] | null>('/v1/contact/list/v2'),
  AddContacts: post<null, ContactBody>('/v1/contact'),
  EditContacts: put<null, ContactBody>('/v1/contact'),
  DeleteContacts: remove('/v1/contact/'), // id
  GetContactsDetail: get<ContactDetail | null>('/v1/contact/'), // id
  GetRosterList: get<ContactSection[] | null>('/v1/employee/roster/v2'),
  GetRosterDetail: get<ColleagueCard | null>('/v1/employee/roster/'), // id
  getDefaultAccount: get<DefaultAccountPair | null, { contactId: Id }>('/v1/contact/account/default'),
  createContactAccount: post('/v1/contact/account'),
  deleteContactAccount: remove('/v1/contact/account/'), // id
  modifyContactAccount: put('/v1/contact/account'),
}
