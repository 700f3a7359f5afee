/*
 * Serves each user's messages: home page, message centre, unread count and deletion. The lists
 * start from own, which keeps the caller's messages, while routes that fetch one by id compare
 * empId themselves. Reading has effects here: opening a message, or calling the viewed/all route,
 * sets viewed on the stored rows, and the unread count follows from that.
 */
import type { Call } from '../caller'
import { joinApplications } from '../data/joinApplications'
import type { Message } from '../data/messages'
import { groups, messages } from '../data/messages'
import { listIn } from '../forms'
import { orders } from '../orders'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers, details, page, reads } from '../routes'
import { presentApprover, runs } from '../runs'

const own = ({ company, user }: Call) => messages.rows(company).filter(({ empId }) => empId === user.id)

/** A kind of messages with its newest one, where there is any. */
const group = (category: Message['category'], rows: Message[]) => {
  // Takes the first match, so the rows have to come newest first.
  const newest = rows.find((message) => message.category === category)
  // The number is the place in groups counted from 1, and /v1/notify subtracts 1 to get back to
  // the category. Reordering groups therefore changes what a number means.
  return {
    title: category,
    categoryDid: groups.indexOf(category) + 1,
    ...(newest && { empNotify: { createTime: newest.createTime, content: newest.content } }),
  }
}

/** Whether the reader still has to do what a message asks for: by scene, with the value that names the matter. */
const waits: Record<string, ((call: Call, of: Record<string, string>) => boolean) | undefined> = {
  AUDIT_REMIND({ company, user }, { processId }) {
    const run = runs.find(company, processId)
    // A run that is gone, or that now waits for somebody else, asks nothing more of the reader.
    return !!run && presentApprover(run)?.auditorId === user.id
  },
  ORDER_PAY_REMIND: ({ company }, { orderId }) => orders.find(company, orderId)?.status === 'DEALING',
  CORP_JOIN: ({ company }) => joinApplications.rows(company).some(({ result }) => result === 'WAIT'),
}

/** The home page tells what is so now; what has been done stands in the message centre alone. */
function isCurrent(call: Call, { parameters }: Message) {
  const of = Object.fromEntries(parameters.map(({ key, value }) => [key, value]))
  // Scenes without an entry in waits, and messages without a scene, count as current. The ?? lets
  // a false from waits stand, where || would turn it into true.
  return waits[of.scene ?? '']?.(call, of) ?? true
}

export const messageCentre: Area = {
  name: 'messages',
  routes: [
    reads('/v1/personal/home/notify', (call) =>
      own(call)
        .filter((message) => isCurrent(call, message))
        .slice(0, 2),
    ),
    reads('/v1/notify', (call) => {
      // A missing or unknown categoryDid finds no category, and then all messages are listed.
      const category = groups[Number(call.query.categoryDid) - 1]
      const rows = own(call)
      return page(category ? rows.filter((message) => message.category === category) : rows, call.query)
    }),
    reads('/v1/notify/newest', (call) => {
      const rows = own(call)
      return rows[0] && group(rows[0].category, rows)
    }),
    reads('/v1/notify/group', (call) => groups.map((category) => group(category, own(call)))),
    reads('/v1/notify/unread', (call) => own(call).filter(({ viewed }) => !viewed).length),
    reads('/v1/notify/viewed/all', (call) => {
      for (const message of own(call)) message.viewed = true
    }),
    details('/v1/notify/:id', messages, (message, call) => {
      // Must stay before the assignment, or opening somebody else's message would mark it as
      // viewed.
      if (message.empId !== call.user.id) refuse('消息不存在')
      return Object.assign(message, { viewed: true })
    }),
    reads('/v1/notify/:id/audit', (call) => {
      const message = messages.get(call.company, call.params.id)
      const runId = message.parameters.find(({ key }) => key === 'processId')?.value
      if (message.empId !== call.user.id || !runId) return refuse('单据不存在')
      const { objectId, type } = runs.get(call.company, runId)
      return { objectId, type }
    }),
    answers('POST', '/v1/notify/trash', (call) => {
      const ids = listIn(call)
      // Ids that are not among the caller's own messages are passed over without an error.
      const chosen = own(call).filter(({ id }) => ids.includes(id))
      for (const { id } of chosen) messages.remove(call.company, id)
    }),
  ],
}
