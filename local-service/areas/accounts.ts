import type { Call } from '../caller'
import type { Contact } from '../data/contacts'
import { contacts, noDetails } from '../data/contacts'
import type { PayeeAccount } from '../data/payeeAccounts'
import { payeeAccounts, withBankNo } from '../data/payeeAccounts'
import type { Employee } from '../people'
import { contactDetails, employees, postOf, presentPeople } from '../people'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers, details, reads } from '../routes'
import { sections } from '../sections'

type Owner = Pick<PayeeAccount, 'contactId' | 'employeeId'>
type Sent = PayeeAccount & { accountId?: number; business?: boolean }

const me = ({ user }: Call): Owner => ({ employeeId: user.id })
const contact = ({ company }: Call, id: unknown): Owner => ({ contactId: contacts.get(company, id).id })

const accountsOf = ({ company }: Call, { contactId, employeeId }: Owner, type?: string) =>
  payeeAccounts
    .rows(company)
    .filter((account) => account.contactId === contactId && account.employeeId === employeeId)
    .filter(({ accountType }) => !type || accountType === type)

/** Nobody touches another person's own accounts. */
function accountWith(call: Call, id: unknown) {
  const account = payeeAccounts.get(call.company, id)
  return account.employeeId && account.employeeId !== call.user.id ? refuse('记录不存在或已删除') : account
}

function defaults(call: Call, owner: Owner) {
  const of = (type: string) => accountsOf(call, owner, type).find(({ isDefault }) => isDefault)
  return { aliAccount: of('ALIPAY'), bankAccount: of('BANK') }
}

/** Each owner has one default account of each type at most. */
function makeDefault(call: Call, chosen: PayeeAccount) {
  for (const account of accountsOf(call, chosen, chosen.accountType)) account.isDefault = account === chosen
}

function save(call: Call<Sent>, put: (sent: Omit<PayeeAccount, 'id'>) => PayeeAccount) {
  const { id, accountId, contactId, employeeId, business, ...sent } = call.body
  if (!sent.accountNo?.trim()) refuse('请填写账号')
  if (!sent.accountName?.trim()) refuse('请填写户名')
  const account = put(withBankNo(sent))
  if (account.isDefault) makeDefault(call, account)
}
const adds = (path: string, owner: (call: Call<Sent>) => Owner) =>
  answers<Sent>('POST', path, (call) =>
    save(call, (sent) => payeeAccounts.add(call.company, { ...sent, ...owner(call) })),
  )
const changes = (path: string) =>
  answers<Sent>('PUT', path, (call) =>
    save(call, (sent) => Object.assign(accountWith(call, call.body.accountId ?? call.body.id), sent)),
  )
const deletes = (path: string) =>
  answers('DELETE', path, (call) => payeeAccounts.remove(call.company, accountWith(call, call.params.id).id))

interface SentAccount extends Partial<PayeeAccount> {
  delete?: boolean
}
type SentContact = Partial<Contact> & { aliAccounts?: SentAccount[]; bankAccounts?: SentAccount[] }

/** Saves what was sent of a counterparty and of its accounts; what is missing stays. */
function saveContact(call: Call<SentContact>) {
  const { company, body } = call
  const { id, aliAccounts = [], bankAccounts = [], ...texts } = body
  const fields: Partial<Contact> = Object.fromEntries(Object.entries(texts).map(([field, text]) => [field, text ?? '']))
  if ('name' in fields || !id) if (!fields.name?.trim()) refuse('请输入姓名')
  const accounts = [...aliAccounts, ...bankAccounts]
  const kept = accounts.filter((account) => !account.delete)
  if (kept.some(({ accountName, accountNo }) => !accountName?.trim() || !accountNo?.trim())) refuse('请填写账户信息')
  const row = id
    ? Object.assign(contacts.get(company, id), fields)
    : contacts.add(company, { name: '', ...noDetails, ...fields })

  const owner = { contactId: row.id }
  for (const { delete: isDeleted, id, ...sent } of accounts) {
    const stored = accountsOf(call, owner).find((account) => account.id === id)
    if (isDeleted) {
      if (stored) payeeAccounts.remove(company, stored.id)
    } else if (stored) Object.assign(stored, withBankNo({ ...stored, ...sent }))
    else {
      const account = { ...sent, ...owner } as Omit<PayeeAccount, 'id'>
      const isDefault = !accountsOf(call, owner, account.accountType).some((each) => each.isDefault)
      payeeAccounts.add(company, withBankNo({ ...account, isDefault }))
    }
  }
}

/** Colleagues and counterparties whose name or phone holds a text. */
function search({ company, user, query }: Call) {
  const { params: text = '' } = query
  const people = presentPeople(company).map((person) => ({
    id: person.id,
    name: person.name,
    avatar: person.avatar,
    source: 'ROSTER',
    phone: contactDetails(person, user).phone,
  }))
  const firms = contacts
    .rows(company)
    .map(({ id, name, avatar, phone }) => ({ id, name, avatar, phone, source: 'CONTACT' }))
  return sections([...people, ...firms].filter(({ name, phone }) => name.includes(text) || phone.includes(text)))
}

/** Contacts with their accounts, and the user's own. */
export const accounts: Area = {
  name: 'accounts',
  routes: [
    reads('/v1/contact/list/v2', ({ company }) =>
      sections(contacts.rows(company).map(({ id, name, avatar, phone }) => ({ id, name, avatar, phone }))),
    ),
    details('/v1/contact/:id', contacts, (row, call) => {
      const owner = { contactId: row.id }
      return {
        contact: row,
        aliAccount: accountsOf(call, owner, 'ALIPAY'),
        bankAccount: accountsOf(call, owner, 'BANK'),
      }
    }),
    answers('POST', '/v1/contact', saveContact),
    answers('PUT', '/v1/contact', saveContact),
    reads('/v1/contact/result/', search),
    details('/v1/employee/roster/:id', employees, (person, { company, user }) => ({
      id: person.id,
      name: person.name,
      avatar: person.avatar,
      corp: company.name,
      role: postOf(company, person),
      ...contactDetails(person, user),
      hidePhone: person.hidePhone,
      hideEmail: person.hideEmail,
      hideQq: person.hideQq,
      hideWechat: person.hideWechat,
    })),
    answers('PUT', '/v1/personal/hide', ({ company, user, body }: Call<Partial<Employee>>) => {
      const { hidePhone = false, hideEmail = false, hideQq = false, hideWechat = false } = body
      Object.assign(user, { hidePhone, hideEmail, hideQq, hideWechat })
      employees.changed(company, user)
    }),
    reads('/v1/contact/account/list/:id', (call) => accountsOf(call, contact(call, call.params.id))),
    reads('/v1/contact/account/default', (call) => defaults(call, contact(call, call.query.contactId))),
    adds('/v1/contact/account', (call) => contact(call, call.body.contactId)),
    changes('/v1/contact/account'),
    deletes('/v1/contact/account/:id'),

    reads('/v1/my/accounts/list', (call) => accountsOf(call, me(call), call.query.type)),
    reads('/v1/my/accounts/default', (call) => defaults(call, me(call))),
    adds('/v1/my/accounts', me),
    changes('/v1/my/accounts'),
    deletes('/v1/my/accounts/:id'),
    // A contact's account becomes the default this way too.
    answers('PUT', '/v1/my/accounts/:id/default', (call) => makeDefault(call, accountWith(call, call.params.id))),
  ],
}
