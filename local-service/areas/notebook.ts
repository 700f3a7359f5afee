import type { Call } from '../caller'
import type { FeeDiary } from '../data/feeDiaries'
import { feeDiaries, withInvoices } from '../data/feeDiaries'
import { invoices } from '../data/invoices'
import { holderOf } from '../data/noted'
import { shopOrders, shownOrder } from '../data/shopOrders'
import { travelOrders } from '../data/travelOrders'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers, creates, details, pages, reads } from '../routes'

/** A document that came back gives its records free: they can be chosen for it again. */
const withHolder = <Row extends { dealingId?: number; expenseId?: number }>(row: Row, { company }: Call) => ({
  ...row,
  dealingId: holderOf(company, row.dealingId),
  expenseId: holderOf(company, row.expenseId),
})

const shownFee = (record: FeeDiary, call: Call) => withHolder(withInvoices(record, call.company), call)

const isOwn = ({ creatorId }: { creatorId: number }, { user }: Call) => creatorId === user.id
function own<Row extends { creatorId: number }>(row: Row, call: Call) {
  return isOwn(row, call) ? row : refuse('记录不存在或已删除')
}

type Sent = Omit<FeeDiary, 'amount' | 'price'> & { amount: number | string; price?: number | string }

/** A record as it is kept, if it is whole. */
function check(sent: Sent, call: Call) {
  const { id: _, creatorId: __, title, day, invoiceIds = [] } = sent
  const amount = Number(sent.amount)
  if (!title || !(amount > 0) || !day) refuse('请填写完整信息')
  for (const id of invoiceIds) own(invoices.get(call.company, id), call)
  return {
    ...{ title, day, amount, invoiceIds, price: Number(sent.price) || undefined, remark: sent.remark ?? '' },
    ...{ quantity: sent.quantity, unit: sent.unit, brand: sent.brand, supplier: sent.supplier },
  }
}

function change(call: Call<Sent>) {
  const record = own(feeDiaries.get(call.company, call.body.id), call)
  const { dealingId, expenseId } = withHolder(record, call)
  if (dealingId || expenseId) refuse('记录已被单据使用，不能修改')
  Object.assign(record, check(call.body, call))
}

/** What the user has noted and ordered, to be imported into documents. */
export const notebook: Area = {
  name: 'notebook',
  routes: [
    pages('/v1/feediary/page', feeDiaries, { where: (record, call) => isOwn(record, call), show: shownFee }),
    reads('/v1/feediary/', () => null),
    details('/v1/feediary/:id', feeDiaries, (record, call) => shownFee(own(record, call), call)),
    creates('/v1/feediary', feeDiaries, (sent: Sent, call) => ({ ...check(sent, call), creatorId: call.user.id })),
    answers('PUT', '/v1/feediary', change),
    pages('/v1/mall/order/page', shopOrders, { where: (order, call) => isOwn(order, call), show: shownOrder }),
    details('/v1/mall/order/:id', shopOrders, shownOrder),
    pages('/v1/mall/trip/order/page', travelOrders, {
      where: (trip, call) => isOwn(trip, call),
      show: (trip, call) => withHolder(trip, call),
    }),
    details('/v1/mall/trip/order/:id', travelOrders, withHolder),
  ],
}
