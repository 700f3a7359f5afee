/*
 * Merges orders and ledger payments into one list of rows of the same shape. The kind of a
 * document decides the path: with a kind its order becomes a row through ownOrder, otherwise each
 * of its payments becomes one through paidOrder. Both paths read what is used and left from one
 * shared takings result, ownOrder directly and paidOrder through invoicing.
 */
import type { Company } from '../companies'
import type { Order } from '../orders'
import { orderOf, orders, singleOrder, tradeOrder } from '../orders'
import { employees } from '../people'
import { sheetOf } from '../sheets'
import { takings } from '../taken'
import { cashAccounts } from './cashAccounts'
import { linksOf } from './entryLinks'
import { invoicing } from './invoiced'
import type { Payment } from './ledger'
import { ledger } from './ledger'
import { orderKindOf } from './orderKinds'
import { projects } from './projects'

type Taken = ReturnType<typeof takings>

/** The order of a document of the older kinds, with all that its page tells. */
function ownOrder(company: Company, order: Order, taken: Taken) {
  // Only the first entry of the document counts for the project and the verified amounts. Where
  // there is no entry, the document's own id is looked up without an amount.
  const { sheetId: objectId } = order
  const single = singleOrder(company, order)
  const sheet = sheetOf(company, objectId)
  const [entry] = sheet?.items ?? []
  const { used, left } = taken(entry ?? { id: objectId }, entry?.verifiedAmount)
  return {
    ...single,
    type: orderKindOf(company, objectId),
    objectId,
    objectTitle: single.title,
    source: single.title,
    verifiedAmount: used,
    waitVerifiedAmount: left,
    proj: entry && projects.find(company, linksOf(company, entry).projId)?.shortName,
    remark: sheet?.remark,
    org: employees.find(company, single.creatorId)?.org,
  }
}

/** A payment of a document whose type the company has configured, or one from before there were orders. */
function paidOrder(
  company: Company,
  payment: Payment,
  { used, left }: ReturnType<ReturnType<typeof invoicing>>,
): ReturnType<typeof ownOrder> {
  // Older payments have no document, so the payment stands in for it: payment 12 gets sheetId 12,
  // type RAW and order number DR12. The action follows the type and not the sign, so a refund of
  // -500 on a PAY payment is still an EXPENSE.
  const { id, type, amount, title, time, contact, creatorId, projId, sheetId } = payment
  const isPaid = type === 'PAY'
  const [sheet, order] = sheetId ? [sheetOf(company, sheetId), orderOf(company, sheetId)] : []
  const item = order && tradeOrder(company, order).items.find((each) => each.id === payment.itemId)
  const creator = employees.find(company, creatorId)
  return {
    id,
    sheetId: sheet?.id ?? id,
    objectId: sheet?.id ?? id,
    type: sheet ? 'SHEET' : 'RAW',
    orderNo: item?.orderNo ?? `DR${id}`,
    status: 'SUCCESS',
    fee: 0,
    action: isPaid ? 'EXPENSE' : 'INCOME',
    title,
    objectTitle: sheet?.title ?? title,
    source: sheet?.title ?? title,
    remark: sheet?.remark ?? '',
    amount,
    totalAmount: amount,
    verifiedAmount: used,
    waitVerifiedAmount: left,
    usePay: item?.usePay ?? false,
    payee: item?.payee ?? (isPaid ? contact : company.fullName),
    payer: item?.payer ?? (isPaid ? company.fullName : contact),
    tradeType: item?.tradeType,
    clientAccount: item?.account,
    clientBank: item?.bank,
    clientBranch: item?.branch,
    cashAccount: cashAccounts.find(company, payment.accountId)?.name,
    createTime: time,
    updateTime: time,
    creator: creator?.name,
    creatorId,
    org: creator?.org,
    proj: projects.find(company, projId)?.shortName,
    closeReason: undefined,
    remindTime: undefined,
  }
}

export type Listed = ReturnType<typeof ownOrder>

/** Newest first. Together the finished ones are the payments of the ledger. */
export function listedOrders(company: Company): Listed[] {
  const taken = takings(company)
  const coverOf = invoicing(company, taken)
  // This filter and the next must stay exact opposites. A payment whose document has a kind is
  // left out below because its order is listed here; if both let it through, the same money would
  // stand in the list twice.
  const own = orders.rows(company).filter(({ sheetId }) => orderKindOf(company, sheetId))
  const others = ledger.rows(company).filter(({ sheetId }) => !sheetId || !orderKindOf(company, sheetId))
  return [
    ...own.map((order) => ownOrder(company, order, taken)),
    ...others.map((payment) => paidOrder(company, payment, coverOf(payment))),
  ].sort((one, other) => other.createTime - one.createTime)
}
