/*
 * Turns a picked kind of detail into a change of the entry being edited. A table maps some kinds
 * to their own way: one resets the entry at once, the others push a page for picking items or
 * records. A kind without a row in the table goes on to openStatement. All ways end in the same
 * callback, which writes the patch and the kind together, so the two cannot drift apart.
 */
import { openStatement } from '@/page/chargeup/openStatement'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { PurchaseApplyItem } from '@/service/endpoints/tradeApi'
import { add, toDecimal2 } from '@/service/money'
import { bookedAmount } from '@/service/statements'
import { StatusTool } from '@/service/StatusTool'
import { cleared, entryProject, invoicesOf, keptInvoices, withInvoices } from './billEntry'
import type { BillEntry } from './billEntry'
import type { EntryScreen } from './billForm'

/**
 * An order that was not chosen yet has an empty id, which must become an empty list and not a list
 * holding an empty id.
 */
const listed = (id: Id) => (id ? [id] : [])

/**
 * The page hands over its whole list after each change, so the amount is totalled from 0 every
 * time and never added to the old one; an empty list gives a total of 0.
 */
const sumOf = (items: readonly PurchaseApplyItem[]) =>
  toDecimal2(items.reduce((sum, { totalPrice }) => add(sum, totalPrice), 0))

/** Each kind of detail takes effect only when its page hands something back. */
const ways: Record<string, ((entry: EntryScreen, take: (patch: Partial<BillEntry>) => void) => void) | undefined> = {
  [Constants.Billing_Detail_Type_NONE]: ({ state }, take) => take(cleared(state)),
  [Constants.Billing_Detail_Type_PURCHASE_DAILY]: (entry, take) =>
    entry.navigation.push('PurchaseDailyList', {
      isEdit: true,
      productList: entry.state.purchaseApplyItems ?? [],
      selectDetail: (items) => take({ ...cleared(entry.state), purchaseApplyItems: items, amount: sumOf(items) }),
    }),
  [Constants.Billing_Detail_Type_EXPENSE]: (entry, take) =>
    entry.navigation.push('SelectFeeDetail', {
      detailIdList: entry.state.empFeeDiaryIds,
      heldIds: entry.others.flatMap(({ empFeeDiaryIds }) => empFeeDiaryIds),
      selectDetail(records) {
        const before = cleared(entry.state)
        const held = keptInvoices(before)
        const known = new Set(held.map(({ id }) => id))
        // An invoice that the entry keeps anyway must not come in twice: if 5 is held and the
        // records bring 5 and 8, recordInvoiceIds becomes [8] and withInvoices gets 5 and 8.
        const fresh = invoicesOf(records).filter(({ id }) => !known.has(id))
        take({
          ...before,
          empFeeDiaryIds: records.map(({ id }) => id),
          recordInvoiceIds: fresh.map(({ id }) => id),
          invoices: withInvoices(before, [...held, ...fresh]),
        })
      },
    }),
  [Constants.Billing_Detail_Type_TRIP_ORDER]: (entry, take) =>
    entry.navigation.push('SelectTravelOrder', {
      detailIdList: listed(entry.state.empTripOrderId),
      heldIds: entry.others.map(({ empTripOrderId }) => empTripOrderId),
      // Only the first order counts. An empty choice stores '', which listed turns back into an
      // empty list when the page is opened again.
      selectDetail: ([order]) => take({ ...cleared(entry.state), empTripOrderId: order?.id ?? '' }),
    }),
  [Constants.Billing_Detail_Type_MALL_ORDER]: (entry, take) =>
    entry.navigation.push('SelectShopOrder', {
      detailIdList: listed(entry.state.empMallOrderId),
      heldIds: entry.others.map(({ empMallOrderId }) => empMallOrderId),
      selectDetail: ([order]) => take({ ...cleared(entry.state), empMallOrderId: order?.id ?? '' }),
    }),
}

/** Opens the page on which that kind of detail is filled in or chosen. */
export function chooseDetail(detailType: string, entry: EntryScreen) {
  // The kind stands after the patch, so it wins over a kind that the patch carries along from the
  // old entry.
  const take = (patch: Partial<BillEntry>) => entry.setState({ ...patch, detailType })
  const way = ways[detailType]
  if (way) return way(entry, take)
  openStatement(entry, {
    flag: { name: StatusTool.getBillingType(detailType), value: detailType, feeType: '' },
    held: entry.state,
    project: entryProject(entry.state),
    amount: entry.state.amount,
    // The order of the spreads matters: the statement overrides the reset fields, and the booked
    // amount overrides any amount within the statement. For other kinds the last spread is of
    // false, which adds nothing.
    take: (statement) =>
      take({
        ...cleared(entry.state),
        ...statement,
        amount: toDecimal2(bookedAmount(detailType, statement, 'entry')),
        ...(detailType === Constants.Billing_Detail_Type_MATERIAL_RAND && { purchaseApplyItems: [] }),
      }),
  })
}
