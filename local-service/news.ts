/*
 * Turns changes of records into events and messages. On loading it registers a follower with each
 * collection, so importing it is enough. Followers send events through `tell`, and some also write
 * messages; each new message sets off the follower of `messages`, which sends the reader fresh
 * unread counts. That is why no other follower sends `notify.update` itself.
 */
import type { New } from './collections'
import type { Company } from './companies'
import { joinApplications } from './data/joinApplications'
import { ledger } from './data/ledger'
import type { Message } from './data/messages'
import { aboutApplicant, aboutOrder, aboutRun, groups, messages } from './data/messages'
import { tell } from './live'
import { orders, tradeOrder } from './orders'
import { employees } from './people'
import { runs } from './runs'
import { readersOf } from './userData'

// What people hear and read of a change the moment it happens. It follows the records: no area has to think of it.

const write = (company: Company, about: New<Message>[]) => about.forEach((message) => messages.add(company, message))

/** An order that is paid in part, or put off, has no news for those who know that it waits. */
const isTold = (company: Company, { empId, title, createTime, parameters }: New<Message>) =>
  messages
    .rows(company)
    .some(
      (old) =>
        old.empId === empId &&
        old.title === title &&
        old.createTime === createTime &&
        old.parameters.every(({ value }, index) => value === parameters[index]?.value),
    )

// Those who have decided and those still to come both hear of it; somebody who is starter and
// approver too is told once, as `tell` drops repeats. A run that is gone writes no message.
runs.follow((company, run, change) => {
  const { id: processId, type: processType, starterId, historyAudits, futureAudits, refers } = run
  const approvers = [...historyAudits, ...futureAudits].map(({ auditorId }) => auditorId)
  tell([starterId, ...approvers, ...refers.map(({ ccId }) => ccId)], 'audit.update', { processId, processType })
  if (change !== 'gone') write(company, aboutRun(run))
})

// `aboutOrder` is worked out anew at each change, so messages already there are filtered out;
// without that, a delay would repeat old news.
orders.follow((company, order, change) => {
  const { creatorId = 0 } = tradeOrder(company, order)
  tell([creatorId, ...readersOf(company, 'order')], change === 'new' ? 'order.new' : 'order.update')
  write(
    company,
    aboutOrder(company, order).filter((message) => !isTold(company, message)),
  )
})

joinApplications.follow((company, application) => write(company, aboutApplicant(company, application)))

messages.follow((company, { empId }, change) => {
  // Changes to an existing message send nothing.
  if (change !== 'new') return
  const unread = messages.rows(company).filter((message) => message.empId === empId && !message.viewed)
  // Groups with nothing unread are sent too, with count 0.
  const sub = groups.map((title) => ({ title, count: unread.filter(({ category }) => category === title).length }))
  tell([empId], 'notify.update', { count: unread.length, sub })
})

ledger.follow((company) => tell(readersOf(company, 'corpReport'), 'asset.update'))

employees.follow((_company, { id }, change) => {
  // Somebody just added is not told; later changes ask that person's client to refresh.
  if (change !== 'new') tell([id], 'user.refresh')
})
