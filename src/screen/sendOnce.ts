import type { ApiReply } from '@/service/ApiReply'
import { signedOut, TransportFailure } from '@/service/ApiReply'

/** The forms whose last answer got lost: nobody knows whether the service has what they sent. */
const uncertain = new WeakSet<object>()

/**
 * Sends what must arrive once, for `ask`. An answer that got lost is no refusal: the next try of the same form first asks
 * whether the service has it already.
 */
export async function sendOnce(
  form: object,
  send: () => Promise<ApiReply>,
  hasArrived: () => Promise<boolean>,
): Promise<ApiReply> {
  if (uncertain.has(form) && (await hasArrived())) return { code: 200, data: null }
  uncertain.delete(form)
  try {
    return await send()
  } catch (failure) {
    if (failure instanceof TransportFailure && !signedOut(failure)) uncertain.add(form)
    throw failure
  }
}
