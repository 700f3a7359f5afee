import type { ApiReply } from './ApiReply'
import { TransportFailure } from './ApiReply'
import { Constants } from './Constants/Constants'
import type { ApiEndpoint, Params } from './endpoint'
import { deviceEvents } from './events'
import { log } from './log'
import { Push } from './push'
import { session } from './session'

const timeout = 45_000

/** The one way to the remote service. Nothing is sent twice. */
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

    const { accessToken } = session
    const outcome = await exchange(address, { method, headers: headersFor(path, address), body })
    deviceEvents.emit(Constants.Hud_Hide_Listen, '')
    // A late answer to a token that has been replaced says nothing about the new one.
    const isLate = accessToken !== session.accessToken
    if (outcome instanceof TransportFailure) {
      log('请求出错了: ', outcome)
      Constants.Token_Valid = outcome.status !== 401 || isLate
      if (!Constants.Token_Valid) {
        deviceEvents.emit(Constants.Refresh_Token, '')
        Push.deletePushAlias()
      }
      throw outcome
    }

    Constants.Token_Valid = true
    const { code, msg, data } = outcome
    log('请求结果: ', code, { msg, data })
    if (Number(code) === Constants.HttpSuc) return outcome
    // A refused token refresh ends the session by itself, and on a page of its own.
    const answered = isLate || path.startsWith('/v1/pub/token/')
    if (code === Constants.NotLogin && !answered) deviceEvents.emit(Constants.Login_Listen, '')
    throw outcome
  },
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

/** The token goes to our own host only, and not to the operations that need no login. */
function headersFor(path: string, address: string): Record<string, string> {
  const headers = { 'Content-Type': 'application/json;charset=UTF-8' }
  const open = /pub|gatewa/.test(path.replace(/\?.*/s, ''))
  const ours = address.startsWith(`${Constants.GateWayUrl}/`)
  if (!session.accessToken || !Constants.Token_Valid || open || !ours) return headers
  return { ...headers, authorization: `Bearer ${session.accessToken}` }
}

/** Sends a request as it stands. Any JSON record counts as a reply. */
export async function exchange(address: string, request: RequestInit): Promise<ApiReply | TransportFailure> {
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
    const reply: unknown = JSON.parse(text)
    return typeof reply === 'object' && !Array.isArray(reply) ? ((reply as ApiReply | null) ?? undefined) : undefined
  } catch {
    return undefined
  }
}
