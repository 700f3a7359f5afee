import { emptyText, isLost, refusalText, signedOut, timedOut as isTimeout, TransportFailure } from '@/service/ApiReply'
import type { ApiReply } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import { log } from '@/service/log'
import { Tool } from '@/service/Tool'
import { holdHud } from './holdHud'
import { isUnseen } from './unseen'

export interface Asking<Data> {
  /** Takes the answer; `msg` is what the service said with it. */
  done(data: Data, msg?: string): void
  /** Without data `done` does not run, and the service's words or this text are shown. */
  needsData?: boolean | string
  hud?: false
  /** Shows what went wrong: `Tool.showToast`, or `Tool.showErrorToast` in many edits. */
  toast?: (text: string | undefined) => void
  /** The text of a failure that the service said nothing about. */
  failed?: string
  /** The text when the service took too long, where it differs from `failed`. */
  timedOut?: string
  /** The text when `done` threw, in place of the error's own. */
  fault?: string
}

/** What most pages say when one record can't be read. */
export const readErrors = { needsData: true, timedOut: '请求超时，请检查网络', fault: Constants.Net_Err } as const

/** For a form that fills in its defaults: without them the user does it by hand, and no failure is worth a message. */
export const noErrors = { toast: () => {} } as const

/** How a request ended. Of a lost one nobody knows whether the service has done what it was asked. */
export type Outcome = 'done' | 'refused' | 'lost'

/**
 * The frame of nearly every action: shows the progress, asks the service once, and hands on the answer or tells the
 * user what went wrong. It never rejects: what has to follow in any case stands after `await ask(…)`.
 */
export async function ask<Data>(call: () => Promise<ApiReply<Data>>, how: Asking<Data>): Promise<Outcome> {
  const { done, needsData, hud = true } = how
  const { toast = Tool.showToast } = isUnseen() ? noErrors : how
  const answered = hud ? holdHud() : Tool.hideHud
  let outcome: Outcome = 'refused'
  try {
    const { data, msg } = await call()
    outcome = 'done'
    answered()
    if (needsData && isMissing(data)) toast(needsData === true ? (emptyText(msg) ?? '未查询到相关数据') : needsData)
    else await done(data, msg)
  } catch (failure) {
    answered()
    if (isLost(failure)) outcome = 'lost'
    if (!signedOut(failure)) toast(explain(failure, how))
  }
  return outcome
}

/** Asks for rows to choose from. When there are none, the user is told so in this text. */
export const askRows = <Row>(
  call: () => Promise<ApiReply<Row[] | null>>,
  none: string,
  take: (rows: Row[]) => void,
  how: Omit<Asking<never>, 'done'> = {},
) => ask(call, { ...how, done: (rows) => (rows?.length ? take(rows) : Tool.showToast(none)) })

const isMissing = (data: unknown) => data === null || data === undefined || data === ''

function explain(failure: unknown, { hud, fault, ...how }: Asking<never>) {
  // Whoever saw the progress is told how it ended, also when the service said nothing.
  const { failed = hud === false ? undefined : Constants.Net_Err, timedOut = failed } = how
  if (isFault(failure)) return fault ?? failure.message
  return refusalText(failure) ?? (isTimeout(failure) ? timedOut : failed)
}

/** Whether our own code failed, not the service or the way to it. Such a fault is logged. */
export function isFault(failure: unknown): failure is Error {
  const ours = failure instanceof Error && !(failure instanceof TransportFailure)
  if (ours) log('处理结果出错: ', failure)
  return ours
}
