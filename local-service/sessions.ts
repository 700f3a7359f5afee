import { randomBytes } from 'node:crypto'
import { kept } from './memory'
import type { Account } from './people'
import { refuse } from './refusal'

const accessHours = 2

interface Session {
  accountId: number
  /** The company that was entered; none between the login and the choice of a company. */
  companyId?: number
  device?: string
  accessToken: string
  refreshToken: string
  expires: number
  /** Ended from elsewhere: the person is told why instead of being refreshed. */
  ended?: string
}

const byAccess = kept<string, Session>()
const byRefresh = kept<string, Session>()

const token = () => randomBytes(20).toString('hex')

export function openSession(account: Account, companyId?: number) {
  const session: Session = {
    accountId: account.id,
    companyId,
    device: account.device,
    accessToken: token(),
    refreshToken: token(),
    expires: Date.now() + accessHours * 3_600_000,
  }
  byAccess.set(session.accessToken, session)
  byRefresh.set(session.refreshToken, session)
  return { accessToken: session.accessToken, refreshToken: session.refreshToken }
}

/** An account is signed in on one device: the sessions on others end. */
export function moveTo(device: string, account: Account) {
  account.device = device
  for (const session of sessionsOf(account.id)) if (session.device !== device) session.ended = movedAway
}

/** The person leaves a company: the apps that have entered it are sent back to the login. */
export function endSessions(accountId: number, companyId: number) {
  for (const session of sessionsOf(accountId)) if (session.companyId === companyId) session.ended = removed
}

export const movedAway = '您的账号已在其他设备登录，请重新登录'
export const removed = '您已被移出该企业，请重新登录'

/** Refuses somebody whose session was ended from elsewhere. */
export const endedElsewhere = (reason: string) => refuse(reason, 'E10001')

/** A new pair of tokens for a refresh token; the old pair is void from then on. */
export function refreshSession(refreshToken: string, accountById: (id: number) => Account | undefined) {
  const session = byRefresh.get(refreshToken)
  const account = session && accountById(session.accountId)
  if (!session || !account) return refuse('登录已过期，请重新登录')
  if (session.ended) return endedElsewhere(session.ended)
  byAccess.delete(session.accessToken)
  byRefresh.delete(refreshToken)
  return openSession(account, session.companyId)
}

/** The session of an access token, also a revoked one; none when the token is unknown or has expired. */
export function sessionOf(accessToken: string | null): Session | undefined {
  const session = accessToken ? byAccess.get(accessToken) : undefined
  return session && session.expires > Date.now() ? session : undefined
}

export const sessionsOf = (accountId: number) =>
  [...byRefresh.values()].filter((session) => session.accountId === accountId)
