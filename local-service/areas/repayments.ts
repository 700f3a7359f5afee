/*
 * Follows money that was paid out and has to come back. An employee files a repayment against a
 * paid entry; it then waits as 'DEALING' until somebody with the right to write orders confirms or
 * closes it. Confirming opens an order for the repayment and pays it into the chosen account. The
 * borrowings are not stored but worked out at each read from successful orders, their sheets and
 * what is already taken from each entry.
 */
import type { Call } from '../caller'
import { cashAccounts } from '../data/cashAccounts'
import { sumOf } from '../data/ledger'
import { privateDetails } from '../data/readers'
import type { Repayment } from '../data/repayments'
import { repayments } from '../data/repayments'
import { now } from '../memory'
import { openOrder, orderOf, orders, paidItems, singleOrder } from '../orders'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { acts, answers, page, reads } from '../routes'
import { pay } from '../settlement'
import { sheetOf } from '../sheets'
import { takenOf, takings } from '../taken'
import { needsReading, needsWriting, readersOf } from '../userData'

const detail = privateDetails('/v1/repayment/:id', repayments, (repaid, { company }) => {
  const { documents, ...repayment } = repaid
  const order = orderOf(company, repaid.id)
  return {
    repayment,
    documents,
    payee: repaid.creator,
    usePay: false,
    order: order && singleOrder(company, order),
  }
})

interface Sent {
  /**
   * Unknown in type, since it is handed to `sheetOf` as it was sent.
   */
  sheetId: unknown
  items: { amount: string; sheetItemId?: number; remark?: string; documents?: object[] }[]
}

/** Files what somebody gives back. Nobody gives back more than they still have. */
function repay({ company, user, body: { sheetId, items = [] } }: Call<Sent>) {
  const sheet = sheetOf(company, sheetId) ?? refuse('单据不存在或已删除')
  if (!sheet.needRepayment) refuse('该单据无需还款')
  if (sheet.creatorId !== user.id) refuse('只有申请人可以还款')
  const order = orderOf(company, sheet.id)
  // Money that has not been paid can't be given back, so an order must exist and have succeeded.
  if (order?.status !== 'SUCCESS') refuse('该单据尚未付款')
  // An order can succeed with some entries unpaid, so each entry is looked up in here too.
  const paid = paidItems(company, order)
  for (const { amount: typed, sheetItemId, remark = '', documents = [] } of items) {
    // Without an entry the whole document is repaid: it has but one.
    const entry = sheet.items.find(({ id }) => id === Number(sheetItemId ?? sheet.id)) ?? refuse('单据条目不存在')
    const amount = Number(typed)
    if (!paid.has(entry.id)) refuse('该单据条目尚未付款')
    if (!(amount > 0)) refuse('金额必须大于0')
    // Asked anew for each item, right before its repayment is added. With 80 left, 80 is accepted
    // and 100 is refused with 80.00 in the message.
    const { left } = takenOf(company, entry, entry.verifiedAmount)
    if (amount > left) refuse(`还款金额不能大于待还金额${left.toFixed(2)}元`)
    repayments.add(company, {
      objectId: sheet.id,
      sheetItemId: entry.id,
      amount,
      remark,
      documents,
      status: 'DEALING',
      creator: user.name,
      creatorId: user.id,
      createTime: now(),
    })
  }
}

/**
 * Guards both ways out of 'DEALING', so a repayment is confirmed or closed once; a second attempt
 * throws.
 */
const waiting = ({ status }: Repayment) => status === 'DEALING' || refuse('该还款单已处理')

function confirm({ company, user, body }: Call<{ accountId: number; repaymentId: number }>) {
  needsWriting(user, 'order')
  const repaid = repayments.get(company, body.repaymentId)
  waiting(repaid)
  // Looked up before the status moves, because the payment below needs the account's id.
  const account = cashAccounts.get(company, body.accountId)
  repaid.status = 'DONE'
  repayments.changed(company, repaid)
  // The map assigns the account by the repayment's own id, which is also the id the order is
  // opened for.
  pay(company, openOrder(company, repaid.id), {
    accounts: new Map([[repaid.id, account.id]]),
    operator: user.name,
  })
}

/** Money that was paid out and has to come back, with what has: of every kind of document that lends some. */
function borrowings({ company, user }: Call, ofCompany: boolean) {
  // Fetched once and then used for each entry of each order.
  const taken = takings(company)
  return orders
    .rows(company)
    .filter(({ status }) => status === 'SUCCESS')
    .flatMap((order) => {
      const sheet = sheetOf(company, order.sheetId)
      // An order yields no row if its sheet is gone, needs no repayment, or belongs to somebody
      // else while only the caller's own are wanted.
      if (!sheet?.needRepayment || !(ofCompany || sheet.creatorId === user.id)) return []
      const paid = paidItems(company, order)
      // Unpaid entries were never lent, so they count in none of the sums.
      const lent = sheet.items.filter(({ id }) => paid.has(id))
      const parts = lent.map((entry) => ({ amount: entry.amount, ...taken(entry, entry.verifiedAmount) }))
      const sum = (part: 'amount' | 'used' | 'held' | 'left') => sumOf(parts.map((each) => ({ amount: each[part] })))
      // The title joins the different fees, each once. `verified` needs both sums at zero: with
      // nothing left but 300 still held, the borrowing is not settled until those 300 are
      // confirmed.
      return {
        id: sheet.id,
        title: [...new Set(lent.map(({ fee }) => fee))].join('、'),
        remark: sheet.remark,
        amount: sum('amount'),
        createTime: sheet.createTime,
        creator: sheet.creator,
        verifiedAmount: sum('used'),
        verifyingAmount: sum('held'),
        verified: sum('left') === 0 && sum('held') === 0,
      }
    })
    .sort((one, other) => other.createTime - one.createTime)
}

/** What the caller's borrowings wait for: what is on its way back is none of it, here as in their list. */
export const leftToRepay = (call: Call) =>
  borrowings(call, false).reduce(
    (cents, { amount, verifiedAmount, verifyingAmount }) =>
      cents + Math.round((amount - verifiedAmount - verifyingAmount) * 100),
    0,
  ) / 100

const readsAll = ({ company, user }: Call) => readersOf(company, 'corpDoc').includes(user.id)

function borrowPage(call: Call) {
  const { searchGroup, verified, startAmount, endAmount } = call.query
  // Asking for the company's view without the right is refused. With no group given, a reader gets
  // everybody's borrowings and others quietly get their own; 'EMP' limits a reader to their own
  // too.
  if (searchGroup === 'CORP') needsReading(call.user, 'corpDoc')
  // `verified` is compared as text, 'true' or 'false'. Both bounds are inclusive: from 100 to 200
  // keeps rows of exactly 100 and 200, and an empty bound is skipped.
  const rows = borrowings(call, searchGroup !== 'EMP' && readsAll(call)).filter(
    (row) =>
      (!verified || String(row.verified) === verified) &&
      !(startAmount && row.amount < Number(startAmount)) &&
      !(endAmount && row.amount > Number(endAmount)),
  )
  return page(rows, call.query)
}

/** What people give back of the money that they got. */
export const repaying: Area = {
  name: 'repayments',
  routes: [
    detail,
    { ...detail, path: '/v1/repayment/:id/v2' },
    answers('POST', '/v1/repayment/batch', repay),
    answers('PUT', '/v1/repayment/confirm/v2', confirm),
    acts('PUT', '/v1/repayment/:id/close/v2', repayments, (repaid, { user }) => {
      needsWriting(user, 'order')
      // Comes before the status is set, so a confirmed repayment, whose money is booked, can't be
      // closed.
      waiting(repaid)
      repaid.status = 'CLOSED'
    }),
    reads('/v1/repayment/borrow/page', borrowPage),
    reads('/v1/repayment/borrow/search', (call) => {
      const text = call.query.params?.trim()
      // An empty or blank search finds nothing rather than everything. Amounts are searched as
      // text, so '50' also finds 150.
      const has = (value?: string) => !!text && !!value?.includes(text)
      return borrowings(call, readsAll(call)).filter(
        ({ title, remark, creator, amount }) => has(title) || has(remark) || has(creator) || has(String(amount)),
      )
    }),
  ],
}
