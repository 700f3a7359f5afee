import type { ApiReply, Paged } from '@/service/ApiReply'
import { isLost } from '@/service/ApiReply'

/** The forms whose last answer got lost, with what they held: nobody knows whether the service has it. */
const uncertain = new WeakMap<object, Content>()

/** The forms that were changed after the service had got them, which showed only later. */
const outrun = new WeakSet<object>()

/** What is said when the service has a form. When it has not got the latest changes, the user must know. */
export const arrivedText = <Text extends string | undefined>(form: object, text: Text, place = '') =>
  outrun.has(form) ? `网络中断前的内容已提交，之后的修改未提交，请${place}核对` : text

type Content = Readonly<Record<string, unknown>>
const contentOf = ({ state = {} }: { state?: Content }) => state
/** An input that is left hands over its text once more: a new state is no other content yet. */
const isAlike = (one: Content, other: Content) =>
  Object.keys({ ...one, ...other }).every((field) => Object.is(one[field], other[field]))

/**
 * Sends what must arrive once, for `ask`. An answer that got lost is no refusal: the service is asked whether it has the
 * matter already, at once and, as long as that is not known, before the next try of the same form.
 */
export async function sendOnce<Data>(
  form: object,
  send: () => Promise<ApiReply<Data>>,
  hasArrived: () => Promise<boolean>,
): Promise<ApiReply<Data | null>> {
  const arrived = async () => {
    const has = await hasArrived()
    if (has) uncertain.delete(form)
    return has
  }
  const sent = uncertain.get(form)
  if (sent && (await arrived())) {
    if (!isAlike(sent, contentOf(form))) outrun.add(form)
    return { code: 200, data: null }
  }
  uncertain.delete(form)
  outrun.delete(form)
  const content = contentOf(form)
  try {
    return await send()
  } catch (failure) {
    if (!isLost(failure)) throw failure
    uncertain.set(form, content)
    if (await arrived().catch(() => false)) return { code: 200, data: null }
    throw failure
  }
}

export type Listing = (paging: { pageNum: number; pageSize: number }) => Promise<ApiReply<Paged<{ id: number }> | null>>

/** How the lists stood in which the new records of forms appear, before these were first sent. */
const before = new WeakMap<object, string>()

/** Sends a new record once: it has arrived when the list in which it appears is no longer what it was. */
export async function addOnce(form: object, list: Listing, send: () => Promise<ApiReply>): Promise<ApiReply> {
  const look = async () => {
    const { data } = await list({ pageNum: 1, pageSize: 1 })
    return `${data?.total} ${data?.list?.[0]?.id}`
  }
  if (!before.has(form)) before.set(form, await look())
  const reply = await sendOnce(form, send, async () => (await look()) !== before.get(form))
  before.delete(form)
  return reply
}
