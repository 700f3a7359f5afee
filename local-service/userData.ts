import type { Call } from './caller'
import type { Company } from './companies'
import type { Role } from './data/staff'
import { publicAddress } from './files'
import type { Account, Employee } from './people'
import { memberships, presentPeople } from './people'
import { refuse } from './refusal'
import type { Route } from './routes'
import { openSession } from './sessions'

const areas = ['employee', 'order', 'corpReport', 'corpDoc', 'stampManage', 'project', 'contract', 'invoice']
const readable: Record<Role, string[]> = {
  BOSS: areas,
  FINANCE: ['employee', 'order', 'corpReport', 'corpDoc', 'project', 'contract', 'invoice'],
  EMPLOYEE: ['project', 'contract'],
}
const writable: Record<Role, string[]> = {
  BOSS: areas,
  FINANCE: ['order', 'corpDoc', 'contract', 'invoice'],
  EMPLOYEE: [],
}

const rights = (role: Role) =>
  areas
    .filter((route) => readable[role].includes(route))
    .map((route) => ({ route, readable: true, writable: writable[role].includes(route) }))

/** Refuses somebody who may see such records but not change them. */
export function needsWriting({ type }: Employee, area: string) {
  if (!writable[type].includes(area)) refuse('您没有操作权限')
}

/** Who may see the records of an area. */
export const readersOf = (company: Company, area: string) =>
  presentPeople(company)
    .filter(({ type }) => readable[type].includes(area))
    .map(({ id }) => id)

/** Refuses somebody who must not even see such records. */
export function needsReading({ type }: Employee, area: string) {
  if (!readable[type].includes(area)) refuse('您没有查看权限')
}

const guarded = (check: typeof needsReading) => (area: string, routes: Route[]) =>
  routes.map((route): Route => ({
    ...route,
    answer(call) {
      check(call.user, area)
      return route.answer(call)
    },
  }))

/** Operations for those alone who may see the records of an area. */
export const forReaders = guarded(needsReading)
/** Operations for those alone who may change the records of an area. */
export const forWriters = guarded(needsWriting)

/** A company as lists and logins show it. */
export const corporation = (call: Call, { id, fullName, name, logo }: Company) => ({
  id,
  fullName,
  name,
  logo: publicAddress(call, logo),
})

/** The answer to a login: who it is and where they may go on, but in no company yet. */
export function loginData(call: Call, account: Account) {
  const { id, name, phone } = account
  const companies = memberships(account)
  return {
    id,
    userId: id,
    name,
    phone,
    avatar: companies[0]?.person.avatar ?? '',
    type: companies[0]?.person.type ?? 'EMPLOYEE',
    status: !name ? 'PERFECT' : companies.length ? 'OK' : 'NO_CORP',
    token: openSession(account),
    corporations: companies.map(({ company }) => corporation(call, company)),
    authes: [],
  }
}

/** The answer to entering a company: the person that the account is there, with a pair of tokens of its own. */
export function companyData(call: Call, account: Account, companyId: unknown) {
  const companies = memberships(account)
  const entered = companies.find(({ company }) => company.id === Number(companyId))
  if (!entered) return refuse('您不是该企业的成员')
  const { company, person } = entered
  const { id, name, phone, type, avatar } = person
  return {
    id,
    userId: account.id,
    name,
    phone,
    type,
    avatar,
    status: 'OK',
    token: openSession(account, company.id),
    corporations: companies.map((each) => corporation(call, each.company)),
    corp: { id: company.id, name: company.name, fullName: company.fullName },
    corpRegistTime: company.registTime,
    authes: rights(type),
  }
}
