/**
 * The id of a record, as the service sent it: a long one comes as a text, which keeps all its digits. It is handed on
 * and compared as it is, never turned into a number.
 */
export type Id = number | string

/** The body of every reply of the service. */
export interface ApiReply<Data = unknown> {
  code: number | string
  msg?: string
  data: Data
}

export interface Paged<Row> {
  list?: Row[]
  total?: number
}

type FailureKind = 'timeout' | 'unreachable' | 'status' | 'unreadable' | 'signedOut' | 'unsure'

/** A call that got no usable reply. It has a `msg` only where the user has to know more than that the line failed. */
export class TransportFailure extends Error {
  constructor(
    readonly kind: FailureKind,
    readonly status?: number,
    readonly msg?: string,
  ) {
    super(status ? `${kind} ${status}` : kind)
  }
}

/** The service's own words about a failed call, or nothing when it said none. */
export function refusalText(failure: unknown): string | undefined {
  const text = (failure as { msg?: unknown } | null | undefined)?.msg
  return typeof text === 'string' && text.trim() ? text : undefined
}

/** Why a successful call brought nothing. The words that the service has for every success are no reason. */
export const emptyText = (msg?: string) => (msg === '操作成功' ? undefined : refusalText({ msg }))

/** The session ended before the call could leave. The login page says it all: no page adds a word. */
export const signedOut = (failure: unknown) => failure instanceof TransportFailure && failure.kind === 'signedOut'

/** Nobody knows whether the service has done what it was asked. */
export const isLost = (failure: unknown): failure is TransportFailure =>
  failure instanceof TransportFailure && !signedOut(failure)

export const timedOut = (failure: unknown) => failure instanceof TransportFailure && failure.kind === 'timeout'
