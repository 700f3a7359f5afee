/** What a call carries: a record, a bare list or nothing. */
export type Params = object | undefined

/**
 * One operation of the service. `get<Paged<Notice>, { pageNum: number }>('/v1/bulletin')` says what it answers and
 * takes; an operation without these types takes anything and answers `unknown`. A comment behind an entry tells what
 * its callers append to the path.
 */
export interface ApiEndpoint<Data = unknown, Sent extends Params = Params> {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE'
  url: string
  /** Where a PUT carries its parameters: in the body unless it says "query". */
  paramsType?: 'query' | 'body'
  /** Never set: it hands the two types on to `Api`. */
  types?: [Data, Sent]
}

const endpoint =
  (method: ApiEndpoint['method']) =>
  <Data = unknown, Sent extends Params = Params>(
    url: string,
    paramsType?: ApiEndpoint['paramsType'],
  ): ApiEndpoint<Data, Sent> => ({ method, url, paramsType })

export const get = endpoint('GET')
export const post = endpoint('POST')
export const put = endpoint('PUT')
export const remove = endpoint('DELETE')
