import type { ApiReply } from './ApiReply'
import { TransportFailure } from './ApiReply'
import { Constants } from './Constants/Constants'
import type { ApiEndpoint, Params } from './endpoint'
import { deviceEvents } from './events'
import { log } from './log'
import { Push } from './push'
import { login, session } from './session'
import { tidy } from './tidy'

const timeout = 45_000

/** The one way to the remote service. Only a call that was turned down for its token is sent twice. */
export const HttpClient = {
  /**
   * Resolves with the reply when the service reports success. Rejects with the reply when the service refuses, and
   * with a `TransportFailure` when there is no usable reply.
   */
  async sendRequest(
    path: string,
    method: ApiEndpoint['method'],
    params?: Params,
    paramsType?: ApiEndpoint['paramsType'],
  ): Promise<ApiReply> {
    const inQuery = method === 'GET' || (method === 'PUT' && paramsType === 'query')
    const address = addressOf(inQuery ? withQuery(path, params) : path)
    const body = inQuery || !params ? undefined : JSON.stringify(params)
    // The caller may still be about to set a new token: the request leaves after its current step.
    await Promise.resolve()
    log('请求地址：', address)

    const { outcome, sentWith } = await deliver(address, { method, body }, isSigned(path, address))
    deviceEvents.emit(Constants.Hud_Hide_Listen, '')
    if (!isTurnedDown(outcome)) Constants.Token_Valid = true
    if (outcome instanceof TransportFailure) {
      log('请求出错了: ', outcome)
      throw outcome
    }

    const { code, msg, data } = outcome
    log(`请求结果: ${method} ${path} ${code}`, { msg, data })
    if (Number(code) === Constants.HttpSuc) return outcome
    // A late answer to a token that has been replaced says nothing about the new one.
    // A refused token refresh ends the session by itself, and on a page of its own.
    const answered = sentWith !== session.accessToken || path.startsWith('/v1/pub/token/')
    if (code === Constants.NotLogin && !answered) deviceEvents.emit(Constants.Login_Listen, msg ?? '')
    throw outcome
  },
}

/** Sends a request with the token of the session, and once more when that had run out. */
export async function deliver(address: string, request: RequestInit, signed = true) {
  const { number } = login
  let sentWith = ''
  const send = async () => {
    if (signed) await login.renewal
    if (signed && number !== login.number) return new TransportFailure('signedOut')
    sentWith = session.accessToken
    return exchange(address, { ...request, headers: headersFor(signed) })
  }
  let outcome = await send()
  if (signed && isTurnedDown(outcome)) {
    if (sentWith === session.accessToken) renewToken()
    await login.renewal
    if (sentWith !== session.accessToken) outcome = await send()
  }
  return { outcome, sentWith }
}

/** The service has not even looked at such a call. */
const isTurnedDown = (outcome: unknown) => outcome instanceof TransportFailure && outcome.status === 401

/** Whoever renews the session hears the event and sets `login.renewal` at once. */
function renewToken() {
  Constants.Token_Valid = false
  deviceEvents.emit(Constants.Refresh_Token, '')
  Push.deletePushAlias()
}

/** Base and path join with exactly one "/"; a whole address stays as it is. */
function addressOf(path: string) {
  return /^https?:\/\//i.test(path) ? path : `${Constants.HeadUrl}/${path.replace(/^\//, '')}`
}

function withQuery(path: string, params: Params) {
  const query = Object.entries(params ?? {})
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`)
  if (query.length === 0) return path
  return `${path}${path.includes('?') ? '&' : '?'}${query.join('&')}`
}

/** They stand among the logins, but go on from one: the token tells whose. */
const afterLogin = /^\/?v1\/pub\/(login\/corp|perfect|corp\/join)$/

/** The token goes to our own host only, and not to the operations that need no login. */
function isSigned(path: string, address: string) {
  const operation = path.replace(/^https?:\/\/[^/]*|\?.*/gis, '')
  const open = /pub|gatewa/.test(operation) && !afterLogin.test(operation)
  return !open && address.startsWith(`${Constants.GateWayUrl}/`)
}

function headersFor(signed: boolean): Record<string, string> {
  const headers = { 'Content-Type': 'application/json;charset=UTF-8' }
  if (!signed || !session.accessToken || !Constants.Token_Valid) return headers
  return { ...headers, authorization: `Bearer ${session.accessToken}` }
}

/** Sends a request as it stands. Any JSON record counts as a reply. */
async function exchange(address: string, request: RequestInit): Promise<ApiReply | TransportFailure> {
  const stop = new AbortController()
  const timer = setTimeout(() => stop.abort(), timeout)
  try {
    const answer = await fetch(address, { ...request, signal: stop.signal })
    if (!answer.ok) return new TransportFailure('status', answer.status)
    const text = await answer.text()
    return replyIn(text) ?? new TransportFailure('unreadable', answer.status)
  } catch {
    return new TransportFailure(stop.signal.aborted ? 'timeout' : 'unreachable')
  } finally {
    clearTimeout(timer)
  }
}

function replyIn(text: string): ApiReply | undefined {
  try {
    const reply = JSON.parse(text) as ApiReply | null
    if (typeof reply !== 'object' || Array.isArray(reply) || !reply) return undefined
    tidy(reply.data)
    return reply
  } catch {
    return undefined
  }
}
