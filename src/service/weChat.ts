import { TransportFailure } from './ApiReply'
import type { ApiReply } from './ApiReply'
import { deployment } from './deployment'
import { deliver } from './HttpClient'
import { session } from './session'

type Answer = Record<string, unknown> & { errmsg?: string }

/**
 * Asks WeChat's open platform, through the relay that knows this installation's secret. The platform has none of our
 * envelope. The query carries tokens, so nothing of it is logged.
 */
async function ask(path: string, query: Record<string, string>, request: RequestInit): Promise<Answer> {
  const parameters = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
  const { outcome } = await deliver(`${deployment.weChatHost}/${path}?${parameters.join('&')}`, request)
  if (!(outcome instanceof TransportFailure)) return outcome as unknown as Answer
  // A host without a relay has neither the value nor a word about it.
  if (outcome.status !== 404) throw outcome
  return { errmsg: '尚未开通微信卡包导入' }
}

/** Asks for one value. The platform answers errors as successes: those reject with its own words. */
export async function askWeChat(
  path: string,
  wanted: string,
  query: Record<string, string>,
): Promise<ApiReply<string>> {
  const { [wanted]: value, errmsg } = await ask(`cgi-bin/${path}`, query, { method: 'GET' })
  if (typeof value !== 'string' || !value) throw { msg: errmsg }
  return { code: 200, data: value }
}

/** An invoice of the card bag. Amounts are in fen, times in seconds. */
export interface CardInvoice {
  /** What kind of invoice it is, in words. */
  type: string
  /** The seller. */
  payee?: string
  user_info: Record<string, unknown>
}

/** Asks for the invoices that the user has chosen in the card bag. */
export async function weChatInvoices(chosen: unknown): Promise<ApiReply<CardInvoice[]>> {
  const query = { access_token: session.wx_access_token }
  const { item_list } = await ask('card/invoice/reimburse/getinvoicebatch', query, {
    method: 'POST',
    body: JSON.stringify({ item_list: chosen }),
  })
  return { code: 200, data: (item_list ?? []) as CardInvoice[] }
}
