import type { New } from './collections'
import { collection } from './collections'
import type { Company } from './companies'
import { companies } from './companies'
import { departments, posts } from './data/organization'
import type { Job, Role } from './data/staff'
import { demoLogins, demoPassword, staff, withParticulars } from './data/staff'
import { daysAgo } from './demo'
import { kept, newId, now } from './memory'
import { refuse } from './refusal'

/** A person's way into the system, whatever companies they belong to. */
export interface Account {
  id: number
  phone: string
  password: string
  /** Empty as long as the account is half made. */
  name: string
  /** A password login of this account also asks for an SMS code. */
  secondFactor: boolean
  openid: string
  unionid: string
  /** On which it has logged in last; tests don't name any. */
  device?: string
}

/** A person inside one company. */
export interface Employee {
  id: number
  /** The account behind this person. */
  userId: number
  type: Role
  phone: string
  status: 'OK' | 'DISABLED'
  empNo: string
  name: string
  gender: 'MALE' | 'FEMALE'
  orgId?: number
  org: string
  registTime: number
  empStatus: 'WORKING' | 'DISSMISSION' | 'RETIRE'
  job: Job
  roleIds: number[]
  email: string | null
  identityNo: string | null
  qq: string | null
  wechat: string | null
  /** Storage key of a public picture, or an empty text. */
  avatar: string
  corpAdmin: boolean
  hidePhone: boolean
  hideEmail: boolean
  hideQq: boolean
  hideWechat: boolean
  /** Storage key of the saved handwritten signature. */
  signUri?: string
}

export const jobTexts: Record<Job, string> = {
  BOARD: '董事级',
  DIRECTOR: '总监级',
  MANAGER: '经理级',
  SUPERVISOR: '主管级',
  ORDINARY: '普通级',
}

export const accounts = kept<number, Account>()

export function addAccount(phone: string, more: Partial<Account> = {}): Account {
  const added = { phone, password: '', name: '', secondFactor: false, openid: '', unionid: '', ...more, id: newId() }
  accounts.set(added.id, added)
  return added
}

export const accountOf = (phone: unknown) => [...accounts.values()].find((account) => account.phone === phone)

/** A new person of a company, by department and posts; what is not given is as for a plain employee. */
export function employee(
  company: Company,
  account: Account,
  { org = '总经办', post = '行政专员', ...more }: Partial<Employee> & { post?: string },
): New<Employee> {
  return {
    userId: account.id,
    type: 'EMPLOYEE',
    phone: account.phone,
    status: 'OK',
    empNo: '',
    name: account.name,
    gender: 'MALE',
    org,
    orgId: departments.rows(company).find(({ name }) => name === org)?.id,
    registTime: now(),
    empStatus: 'WORKING',
    job: 'ORDINARY',
    roleIds: post.split(' ').flatMap((each) => posts.rows(company).find(({ name }) => name === each)?.id ?? []),
    email: null,
    identityNo: null,
    qq: null,
    wechat: null,
    avatar: '',
    corpAdmin: false,
    hidePhone: false,
    hideEmail: false,
    hideQq: false,
    hideWechat: false,
    ...more,
  }
}

export const employees = collection<Employee>('employee', (company) =>
  (staff[company.code] ?? []).map(([name, phone, type, org, job, post, gender, avatar = ''], index) => {
    const secondFactor = demoLogins.some((each) => each.phone === phone && each.ends === 'second factor')
    const account = accountOf(phone) ?? addAccount(phone, { name, password: demoPassword, secondFactor })
    const mail = `${phone.slice(-4)}@${company.code}.example`
    return employee(company, account, {
      type,
      org,
      job,
      post,
      gender,
      avatar,
      corpAdmin: type === 'BOSS',
      email: mail,
      empNo: `${company.code.slice(0, 2).toUpperCase()}${String(index + 1).padStart(4, '0')}`,
      registTime: daysAgo(900 - index * 31, '00:00'),
      hidePhone: name === '曾雅琪',
      signUri: name === '陈志远' ? 'signature.png' : undefined,
      ...withParticulars[phone],
    })
  }),
)

/** Those who are in the company now: demo documents are theirs. */
export const presentPeople = (company: Company) => employees.rows(company).filter(({ status }) => status === 'OK')

/** A colleague whom a form names. Forms remember whom they named last time, and people leave. */
export function colleague(company: Company, id: unknown): Employee {
  const person = employees.find(company, id) ?? refuse('所选人员不存在，请重新选择')
  return person.status === 'OK' ? person : refuse(`${person.name}已离开公司，请重新选择人员`)
}

/** Somebody's contact details for one of the colleagues, who don't get to see what is hidden. */
export function contactDetails(person: Employee, viewer: Employee) {
  const { hidePhone, hideEmail, hideQq, hideWechat } = person
  const isOwn = person === viewer
  const seen = (hidden: boolean, text: string | null) => (hidden && !isOwn ? '' : (text ?? ''))
  return {
    phone: seen(hidePhone, person.phone),
    email: seen(hideEmail, person.email),
    qq: seen(hideQq, person.qq),
    wechat: seen(hideWechat, person.wechat),
    hide: !isOwn && (hidePhone || hideEmail || hideQq || hideWechat),
  }
}

export const postOf = (company: Company, { roleIds }: Employee) => posts.find(company, roleIds[0])?.name ?? ''

/** The companies that an account may enter, with the person that it is there. */
export const memberships = (account: Account) =>
  [...companies.values()].flatMap((company) => {
    const person = employees.rows(company).find(({ userId, status }) => userId === account.id && status === 'OK')
    return person ? [{ company, person }] : []
  })

/** The id under which an account goes: another one in each company, and its own before it has entered any. */
export function personIdOf(accountId: number, companyId = 0) {
  const company = companies.get(companyId)
  return (company && employees.rows(company).find(({ userId }) => userId === accountId)?.id) ?? accountId
}

/** A person of a demo company by role or name: who files and who approves in demo data. */
export function someone(company: Company, who: string): Employee {
  const found = presentPeople(company).find(({ type, name }) => type === who || name === who)
  if (!found) throw new Error(`Nobody in ${company.name} is ${who}`)
  return found
}
