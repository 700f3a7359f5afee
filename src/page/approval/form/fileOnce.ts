import { sendOnce } from '@/screen/sendOnce'
import { Api } from '@/service/Api'
import type { ApiReply } from '@/service/ApiReply'
import { isLost } from '@/service/ApiReply'

/** What the user had filed last when a form was first sent. */
const newestBefore = new WeakMap<object, number | undefined>()

const newestApproval = async () => (await Api.mineApply({ pageNum: 1, pageSize: 1 })).data?.list?.[0]?.id

/**
 * Sends a document to its approvers once: after an answer that got lost, "我的申请" tells whether it has arrived. What
 * needs no approval is looked for in a list of its own: `newest` reads the id of its first row.
 */
export async function fileOnce(
  form: object,
  send: () => Promise<ApiReply<unknown>>,
  newest: () => Promise<number | undefined> = newestApproval,
): Promise<ApiReply<unknown>> {
  if (!newestBefore.has(form)) newestBefore.set(form, await newest())
  try {
    const reply = await sendOnce(form, send, async () => (await newest()) !== newestBefore.get(form))
    newestBefore.delete(form)
    return reply
  } catch (failure) {
    if (!isLost(failure)) newestBefore.delete(form)
    throw failure
  }
}
