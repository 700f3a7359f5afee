/*
 * Covers listed orders with the amount of an invoice, and lists and shows what was covered. Filing
 * and changing take the same path: ordersFor checks the lines against what is left of the orders
 * and of the invoice, fill keeps the invoice and puts the lines on the write-off, and fileWriteOff
 * takes it on with the chosen audit. The check has to run for the whole batch before the first
 * fill, because fill already stores. Amounts are compared in whole cents and kept in yuan.
 */
import type { Call } from '../caller'
import { withChanges } from '../changes'
import type { Listed } from '../data/listedOrders'
import { listedOrders } from '../data/listedOrders'
import { mayOpenOrder, privateDetails } from '../data/readers'
import type { Receipt } from '../data/receipts'
import { receipts } from '../data/receipts'
import type { SentReceipt } from '../data/sentReceipts'
import { checkReceipts, keepReceipts, leftOf, withState } from '../data/sentReceipts'
import type { WriteOff } from '../data/writeOffs'
import { filesOf, fileWriteOff, isOpenToWriteOff, lineOf, sideOf, sumOf, writeOffs } from '../data/writeOffs'
import { newId, now } from '../memory'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers, newestFirst, page, reads } from '../routes'
import type { Choice } from '../runs'
import { approvalOf, audited, isReturned, runOf } from '../runs'

interface SentLine {
  orderId: number
  verifiedAmount: number | string
}

interface Sent {
  id?: number
  audit?: Partial<Choice>
  orders: SentLine[]
  receipt: SentReceipt
  remark?: string
}

interface Stored {
  filePath?: string
}

/**
 * Rounding is needed because 0.29 * 100 gives 28.999999999999996, which becomes 29 here. Text that
 * is no number becomes NaN, which the check for amounts above 0 refuses.
 */
const cents = (amount: unknown) => Math.round(Number(amount) * 100)

function check(call: Call<SentReceipt[]>) {
  checkReceipts(call, call.body)
}

/** Finds the orders of all write-offs, and refuses the first one that can't be covered like this. */
function ordersFor(call: Call, sent: readonly Sent[]) {
  const { company } = call
  checkReceipts(
    call,
    sent.map(({ receipt }) => receipt),
  )
  const all = new Map(listedOrders(company).map((order) => [order.id, order]))
  // Holds what is left of an order after the lines seen so far, across the whole batch, since none
  // of them is stored yet. With 100 yuan waiting, a line of 60 in one write-off leaves 40, so a
  // line of 50 in the next one is refused.
  const rests = new Map<number, number>()
  return sent.map(({ receipt, orders }) => {
    const stored = receipt.id ? receipts.get(company, receipt.id) : undefined
    // A known invoice without a documentId counts with its stored total, whatever total was sent.
    // In the other cases the sent total counts, and for a known invoice leftOf gets a copy that
    // carries it.
    const total = stored && !stored.documentId ? stored.total : Number(receipt.total)
    let rest = stored ? cents(leftOf(company, { ...stored, total })) : cents(total)
    if (!orders?.length) refuse('请选择单据')
    return orders.map(({ orderId, verifiedAmount }): [Listed, number] => {
      const order = all.get(Number(orderId))
      if (!order || !mayOpenOrder(order, call)) return refuse('订单不存在')
      const amount = cents(verifiedAmount)
      const title = `单据“${order.title}”`
      if (order.action !== sideOf(receipt)) refuse(`${title}与发票性质不符`)
      // Written as a negation so that NaN is refused too; amount <= 0 would let it through.
      if (!(amount > 0)) refuse(`${title}核销金额必须大于0`)
      // With ?? a rest of 0 is kept, so an order that is used up isn't looked up afresh.
      const left = rests.get(order.id) ?? (isOpenToWriteOff(company, order) ? cents(order.waitVerifiedAmount) : 0)
      if (amount > left) refuse(`${title}待核销金额仅剩${(left / 100).toFixed(2)}元`)
      if (amount > rest) refuse(`${title}核销金额超出发票可用金额`)
      rests.set(order.id, left - amount)
      rest -= amount
      return [order, amount / 100]
    })
  })
}

/** Keeps the invoice, the orders and the files of a write-off. The files of an invoice on account stay its own. */
function fill(call: Call, writeOff: WriteOff, { receipt: sent, remark = '' }: Sent, orders: [Listed, number][]) {
  const { company } = call
  // The invoice is kept under the id of the write-off, so that id has to exist before this call.
  const [receipt] = keepReceipts(call, writeOff.id, [sent]) as [Receipt]
  const isLinked = !receipt.documentId
  const kept = (receipt.documents as Stored[]).map(({ filePath }) => filePath)
  // Files the invoice already has, told by their path, are not added to the write-off a second
  // time.
  const added = ((sent.documents ?? []) as Stored[]).filter(({ filePath }) => !kept.includes(filePath))
  const lines = orders.map(([order, amount]) => lineOf(company, writeOff.id, order, amount))
  // Changes the given object and returns it, which is why an edit doesn't add it to writeOffs
  // again.
  return Object.assign(writeOff, {
    receiptId: receipt.id,
    orders: lines,
    amount: sumOf(lines),
    remark,
    title: `${lines[0]?.title}${lines.length > 1 ? `等${lines.length}笔` : ''}`,
    documents: isLinked ? withChanges(writeOff.documents, added) : writeOff.documents,
  })
}

/** Files all write-offs of a batch, or none. */
function create(call: Call, sent: Sent[]) {
  const { company, user } = call
  if (!Array.isArray(sent) || !sent.length) refuse('请添加发票')
  const orders = ordersFor(call, sent)
  sent.forEach((each, index) => {
    const chosen = orders[index]!
    const filed = { id: newId(), creator: user.name, creatorId: user.id, createTime: now() }
    const empty = { ...filed, title: '', amount: 0, remark: '', receiptId: 0, orders: [], documents: [] }
    fileWriteOff(call, writeOffs.add(company, fill(call, empty, each, chosen)), each.audit)
  })
}

function change(call: Call<Sent>) {
  const { company, user, body } = call
  const writeOff = writeOffs.get(company, body.id)
  if (writeOff.creatorId !== user.id) refuse('只有申请人可以修改')
  if (!isReturned(runOf(company, writeOff.id))) refuse('只有已驳回或已撤回的核销单可以修改')
  const [chosen = []] = ordersFor(call, [body])
  fileWriteOff(call, fill(call, writeOff, body, chosen), body.audit)
}

function detail(writeOff: WriteOff, { company }: Call) {
  // The files leave the sheet here and come back through audited, with what filesOf finds for the
  // write-off.
  const { documents: _, receiptId, orders, ...sheet } = writeOff
  const receipt = receipts.find(company, receiptId)
  return {
    sheet: { ...sheet, orders: orders.map(({ covers: _, ...line }) => line) },
    receipt: receipt && withState(company, receipt),
    ...audited(company, { id: writeOff.id, documents: filesOf(company, writeOff) }),
  }
}

/** The user's own, newest first. */
function own({ company, user, query }: Call) {
  const filed = writeOffs.rows(company).filter(({ creatorId }) => creatorId === user.id)
  return newestFirst(filed, query, ({ id, title, amount, remark, createTime }) => ({
    id,
    title,
    amount,
    remark,
    createTime,
    status: approvalOf(company, { id }),
    overlimit: !!runOf(company, id)?.overlimit,
  }))
}

/** Orders that are covered by invoices. */
export const writingOff: Area = {
  name: 'writeOffs',
  routes: [
    reads('/v1/verfication/page', own),
    privateDetails('/v1/verfication/:id/audit', writeOffs, detail),
    reads('/v1/verfication/order', (call) => {
      const { company, query } = call
      const side = sideOf({ property: query.receiptProperty })
      // Rights are applied after this filter but before paging, so a page is filled only with
      // orders this user may open.
      const open = listedOrders(company).filter((order) => order.action === side && isOpenToWriteOff(company, order))
      return page(
        open.filter((order) => mayOpenOrder(order, call)),
        query,
      )
    }),
    answers('POST', '/v1/verfication/receipt/valid/v2', check),
    answers('POST', '/v1/verfication/receipt/valid/modify', check),
    answers('POST', '/v1/verfication/v2', (call: Call<Sent>) => create(call, [call.body])),
    answers('POST', '/v1/verfication/batch/v2', (call: Call<Sent[]>) => create(call, call.body)),
    answers('PUT', '/v1/verfication/v3', change),
  ],
}
