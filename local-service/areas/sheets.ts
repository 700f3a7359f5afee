/*
 * Shows one document of whatever kind with its entries, invoices, approval and order, and lets
 * invoices be set against one of its entries later. Both reading routes end in instance; the one
 * for orders first looks up the order's sheetId. writeOff checks the document, the entry and the
 * invoices, shares out the amounts, and records the uses last. Reading and writing both ask
 * takenOf what is still open.
 */
import type { Call } from '../caller'
import type { Company } from '../companies'
import { anyInvoice } from '../data/anyInvoice'
import { feeDiaries } from '../data/feeDiaries'
import { withInvoices } from '../data/feeInvoices'
import '../data/instances'
import { numberOf } from '../data/invoiceFaces'
import type { Invoice } from '../data/invoices'
import { invoiceData, invoices, invoicesOf, invoiceUses } from '../data/invoices'
import { opened } from '../data/readers'
import { repayments } from '../data/repayments'
import { checkFolder } from '../data/sentReceipts'
import { shopOrders, shownOrder } from '../data/shopOrders'
import { travelOrders } from '../data/travelOrders'
import { orderOf, orders, tradeOrder } from '../orders'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers, reads } from '../routes'
import { processOf, runOf, standOf } from '../runs'
import type { Entry, Sheet } from '../sheets'
import { sheetOf } from '../sheets'
import { takenOf } from '../taken'

/**
 * The stored verifiedAmount goes to takenOf as a starting value and is replaced in the answer by
 * what takenOf reports as used. An entry counts as verified only when nothing is left and nothing
 * is still held.
 */
function entryData(call: Call, { verifiedAmount: before, receiptIds = [], ...entry }: Entry) {
  const { empFeeDiaryIds, empMallOrderId, empTripOrderId } = entry
  const { company } = call
  const { held, used, left } = takenOf(company, entry, before)
  const onAccount = receiptIds.map((id) => invoiceData(company, anyInvoice.get(company, id)))
  const found = [...invoicesOf(company, entry.id), ...onAccount]
  return {
    ...entry,
    invoices: found,
    invoiceCount: found.length,
    verifiedAmount: used,
    verifyingAmount: held,
    verified: left === 0 && held === 0,
    repayments: repayments.rows(company).filter(({ sheetItemId }) => sheetItemId === entry.id),
    empFeeDiaries: empFeeDiaryIds?.map((id) => withInvoices(feeDiaries.get(company, id), company)),
    empMallOrder: empMallOrderId && shownOrder(shopOrders.get(company, empMallOrderId), call),
    empTripOrder: empTripOrderId && travelOrders.get(company, empTripOrderId),
  }
}

const found = (call: Call, id: unknown) => opened(sheetOf(call.company, id) ?? refuse('单据不存在或已删除'), call)
/**
 * A document without a run counts as NO_NEED_AUDIT, which writeOff accepts just like ACCEPT.
 */
const statusOf = (company: Company, { id }: Sheet) => runOf(company, id)?.status ?? 'NO_NEED_AUDIT'

/** A document of any kind, for the page that opens them all. */
function instance(call: Call, id: unknown) {
  const { company } = call
  const sheet = found(call, id)
  const [run, order] = [runOf(company, id), orderOf(company, id)]
  return {
    ...sheet,
    items: sheet.items.map((entry) => entryData(call, entry)),
    status: statusOf(company, sheet),
    process: run && processOf(run),
    order: order && tradeOrder(company, order),
  }
}

interface WriteOff {
  sheetId: number
  sheetItemId: number
  invoiceIds: number[]
}

/** The entry holds what the invoices have left, up to its own rest. */
function writeOff(call: Call<WriteOff>) {
  const { company, body } = call
  const { sheetId, sheetItemId, invoiceIds = [] } = body
  const sheet = found(call, sheetId)
  const entry = sheet.items.find(({ id }) => id === Number(sheetItemId)) ?? refuse('单据条目不存在')
  if (!['ACCEPT', 'NO_NEED_AUDIT'].includes(statusOf(company, sheet))) refuse('单据审批通过后才能核销')
  if (standOf(company, sheet.id, entry.id) === 'free') refuse('该单据条目已关闭，无需核销')
  if (!invoiceIds.length) refuse('请选择发票')
  checkFolder(call, invoiceIds)
  // An invoice sent twice must count once: leftOf doesn't know of the uses planned in this
  // request, so its rest would be given out twice.
  const chosen = [...new Set(invoiceIds)].map((id) => invoices.get(company, id))
  const leftOf = ({ id, total }: Invoice) => takenOf(company, { id, amount: total }).left
  const covering = invoicesOf(company, entry.id).map(({ id }) => id)
  // What this very entry has used up doesn't hinder the others.
  const fresh = chosen.filter((invoice) => leftOf(invoice) || !covering.includes(invoice.id))
  // With 100 open and two invoices that have 60 and 70 left, the first gives 60 and the second 40.
  // A third would be refused, as the rest is then 0.
  let rest = takenOf(company, entry, entry.verifiedAmount).left
  if (!rest) refuse('该单据条目已无待核销金额')
  // If the entry itself has used up every chosen invoice, fresh is empty. Going through chosen
  // instead leads to a refusal with a reason, where an empty list would record nothing and say
  // nothing.
  const uses = (fresh.length ? fresh : chosen).map((invoice) => {
    const { id: invoiceId } = invoice
    const amount = Math.min(rest, leftOf(invoice))
    if (!amount) refuse(`发票${numberOf(invoice)}${rest ? '已无可核销金额' : '无需选择，其他发票已足够核销'}`)
    // Rounding to cents keeps the rest exact: 0.3 - 0.1 gives 0.19999999999999998, which becomes
    // 0.2.
    rest = Math.round((rest - amount) * 100) / 100
    return { invoiceId, sheetId: sheet.id, sheetItemId: entry.id, amount, status: 'DEALING' as const }
  })
  // The uses are added after the last invoice has passed, so a refusal halfway leaves none behind.
  for (const use of uses) invoiceUses.add(company, use)
}

/** Documents of every kind on the page that opens them all. */
export const sheets: Area = {
  name: 'sheets',
  routes: [
    reads('/v1/sheet/trade/instance/:id', (call) => instance(call, call.params.id)),
    reads('/v1/sheet/trade/instance/order/:id', (call) =>
      instance(call, (orders.find(call.company, call.params.id) ?? refuse('订单不存在')).sheetId),
    ),
    answers('POST', '/v1/sheet/trade/instance/invoice', writeOff),
  ],
}
