/*
 * Builds the callable API from a table of endpoints, handing each call to
 * `HttpClient.sendRequest`.
 */
import type { ApiReply } from './ApiReply'
import type { ApiEndpoint, Params } from './endpoint'
import { HttpClient } from './HttpClient'

type Suffix = string | number
/**
 * `params` may be left out only where the endpoint's type allows undefined.
 */
type Call<Sent> = undefined extends Sent ? [params?: Sent, suffix?: Suffix] : [params: Sent, suffix?: Suffix]
type Operation<Endpoint> =
  Endpoint extends ApiEndpoint<infer Data, infer Sent> ? (...call: Call<Sent>) => Promise<ApiReply<Data>> : never

/** Turns a table of operations into one function for each, under the same name. */
export function createApi<Table extends Record<string, ApiEndpoint>>(table: Table) {
  // The suffix joins the path unchanged: `/v1/process/` and `7/remind` give
  // `/v1/process/7/remind`.
  const operations = Object.entries(table).map(([name, { method, url, paramsType }]) => [
    name,
    (params?: Params, suffix: Suffix = '') => HttpClient.sendRequest(`${url}${suffix}`, method, params, paramsType),
  ])
  // `Object.fromEntries` loses the link between name and endpoint; the cast restores it.
  return Object.fromEntries(operations) as { readonly [Name in keyof Table]: Operation<Table[Name]> }
}
