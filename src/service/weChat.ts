import { TransportFailure } from './ApiReply'
import type { ApiReply } from './ApiReply'
import { deployment } from './deployment'
import { exchange } from './HttpClient'

type Answer = Record<string, unknown> & { errmsg?: string }

/**
 * Asks WeChat's open platform for one value. It knows none of our envelope and answers errors as successes: those
 * reject with WeChat's own words. The query carries secrets, so nothing of it is logged.
 */
export async function askWeChat(
  path: string,
  wanted: string,
  query: Record<string, string>,
): Promise<ApiReply<string>> {
  const parameters = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
  const answer = await exchange(`${deployment.weChatHost}/cgi-bin/${path}?${parameters.join('&')}`, { method: 'GET' })
  if (answer instanceof TransportFailure) throw answer
  const { [wanted]: value, errmsg } = answer as unknown as Answer
  if (typeof value !== 'string' || !value) throw { msg: errmsg }
  return { code: 200, data: value }
}
