import type { Id } from '@/service/ApiReply'
import type { UserData } from '@/service/UserData'
import type { LoginRoutes } from './routes'

export type LoginWay = 'phone' | 'account' | 'weChat'

/** What comes after a login reply: a page to open, or the one company of the user, which is entered at once. */
export type LoginStep =
  | { to: 'MessageAuthed' | 'LoginWithPhone' | 'CompareLogined' }
  | { to: 'FinishLoginInfo'; params: LoginRoutes['FinishLoginInfo'] }
  | { to: 'ChooseCompany'; params: LoginRoutes['ChooseCompany'] }
  | { to: 'company'; phone: string; corpId: Id }

export function nextLoginStep(way: LoginWay, reply: UserData, phone: string): LoginStep {
  const { status, userId, name = '' } = reply
  if (status === 'NO_CORP') return { to: 'CompareLogined' }
  if (status === 'CAPTCHA' && way === 'account') return { to: 'MessageAuthed' }
  if (status === 'NONE' && way === 'weChat') return { to: 'LoginWithPhone' }
  if (status === 'PERFECT') {
    return way === 'account' ? { to: 'LoginWithPhone' } : { to: 'FinishLoginInfo', params: { phone, userId, name } }
  }
  return companyStep(reply, phone)
}

/** The way into a company, for a user whose login is complete. */
export function companyStep({ corporations }: UserData, phone: string): LoginStep {
  const companyList = corporations ?? []
  const [first, ...others] = companyList
  if (!first) return { to: 'CompareLogined' }
  if (others.length) return { to: 'ChooseCompany', params: { phone, companyList } }
  return { to: 'company', phone, corpId: first.id }
}
