import { TransportFailure } from './ApiReply'
import type { ApiReply } from './ApiReply'
import { deployment } from './deployment'
import { deliver } from './HttpClient'

type Answer = Record<string, unknown> & { errmsg?: string }

/**
 * Asks WeChat's open platform for one value, through the relay that knows this installation's secret. The platform has
 * none of our envelope and answers errors as successes: those reject with its own words. The query carries tokens, so
 * nothing of it is logged.
 */
export async function askWeChat(
  path: string,
  wanted: string,
  query: Record<string, string>,
): Promise<ApiReply<string>> {
  const parameters = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
  const address = `${deployment.weChatHost}/cgi-bin/${path}?${parameters.join('&')}`
  const { outcome } = await deliver(address, { method: 'GET' })
  // A host without a relay has neither the value nor a word about it.
  const isFailure = outcome instanceof TransportFailure
  if (isFailure && outcome.status !== 404) throw outcome
  const { [wanted]: value, errmsg = '尚未开通微信卡包导入' } = (isFailure ? {} : outcome) as Answer
  if (typeof value !== 'string' || !value) throw { msg: errmsg }
  return { code: 200, data: value }
}
