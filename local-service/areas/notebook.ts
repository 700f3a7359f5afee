/*
 * Keeps the fee records that users note down and lists their shop and travel orders beside them.
 * create and change both pass the body through check before they store anything, then attach the
 * invoices to the stored record. Reading goes through shownFee, which adds the invoices and the
 * ids of the documents that hold the record.
 */
import type { Call } from '../caller'
import type { FeeDiary } from '../data/feeDiaries'
import { feeDiaries } from '../data/feeDiaries'
import { attachInvoices, withInvoices } from '../data/feeInvoices'
import { holderOf } from '../data/holders'
import { invoices } from '../data/invoices'
import { privateDetails } from '../data/readers'
import { shopOrders, shownOrder } from '../data/shopOrders'
import { travelOrders } from '../data/travelOrders'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers, details, pages, reads } from '../routes'

/**
 * Both ids go through holderOf, so readers, and the test in change, see its answer and not the id
 * stored on the row. The result is a copy; the stored row keeps its own values.
 */
const withHolder = <Row extends { id: number; dealingId?: number; expenseId?: number }>(
  row: Row,
  { company }: Call,
) => ({
  ...row,
  dealingId: holderOf(company, row.dealingId, row.id),
  expenseId: holderOf(company, row.expenseId, row.id),
})

const shownFee = (record: FeeDiary, call: Call) => withHolder(withInvoices(record, call.company), call)

const isOwn = ({ creatorId }: { creatorId: number }, { user }: Call) => creatorId === user.id
function own<Row extends { creatorId: number }>(row: Row, call: Call) {
  return isOwn(row, call) ? row : refuse('记录不存在或已删除')
}

type Sent = Omit<FeeDiary, 'amount' | 'price' | 'creatorId'> & {
  amount: number | string
  price?: number | string
  invoiceIds?: number[]
}

/** A record as it is kept, if it is whole. */
function check(call: Call<Sent>) {
  // Only the fields returned below reach the record. Anything else in the body, such as a
  // dealingId or creatorId, ends up in sent and is ignored.
  const { title, day, quantity, unit, brand, supplier, remark = '', invoiceIds = [], ...sent } = call.body
  const amount = Number(sent.amount)
  // Written as a negation so that NaN fails too: '12.50' becomes 12.5 and passes, while '0', 'abc'
  // and a missing amount are refused.
  if (!title || !(amount > 0) || !day) refuse('请填写完整信息')
  for (const id of invoiceIds) own(invoices.get(call.company, id), call)
  const price = Number(sent.price) || undefined
  return { title, day, amount, price, quantity, unit, brand, supplier, remark }
}

function create(call: Call<Sent>) {
  const record = feeDiaries.add(call.company, { ...check(call), creatorId: call.user.id })
  attachInvoices(call.company, record, call.body.invoiceIds ?? [])
}

function change(call: Call<Sent>) {
  const record = own(feeDiaries.get(call.company, call.body.id), call)
  // A record that a document holds must not change beneath it, so this comes before the
  // assignment.
  const { dealingId, expenseId } = withHolder(record, call)
  if (dealingId || expenseId) refuse('记录已被单据使用，不能修改')
  // Fields left out of the body arrive as undefined and clear the old value, so the client has to
  // send the whole record.
  Object.assign(record, check(call))
  attachInvoices(call.company, record, call.body.invoiceIds ?? [])
}

/** What the user has noted and ordered, to be imported into documents. */
export const notebook: Area = {
  name: 'notebook',
  routes: [
    pages('/v1/feediary/page', feeDiaries, { where: (record, call) => isOwn(record, call), show: shownFee }),
    reads('/v1/feediary/', () => null),
    details('/v1/feediary/:id', feeDiaries, (record, call) => shownFee(own(record, call), call)),
    answers('POST', '/v1/feediary', create),
    answers('PUT', '/v1/feediary', change),
    pages('/v1/mall/order/page', shopOrders, { where: (order, call) => isOwn(order, call), show: shownOrder }),
    privateDetails('/v1/mall/order/:id', shopOrders, shownOrder),
    pages('/v1/mall/trip/order/page', travelOrders, {
      where: (trip, call) => isOwn(trip, call),
      show: (trip, call) => withHolder(trip, call),
    }),
    privateDetails('/v1/mall/trip/order/:id', travelOrders, withHolder),
  ],
}
