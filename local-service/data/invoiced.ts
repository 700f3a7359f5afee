import type { Company } from '../companies'
import { sheetOf } from '../sheets'
import { takings } from '../taken'
import type { Payment } from './ledger'
import { repayments } from './repayments'

const cents = (amount: number) => Math.round(amount * 100) / 100

/** What came back of an entry: it settles the entry like an invoice, but is none. */
const repaidOf = (company: Company, entryId: number) =>
  repayments
    .rows(company)
    .reduce(
      (sum, { sheetItemId, status, amount }) => (sheetItemId === entryId && status === 'DONE' ? sum + amount : sum),
      0,
    )

/**
 * Tells what invoices cover of a payment, and what is still without one. They come before the money or long after it,
 * and each part of an entry has its share of them.
 */
export function invoicing(company: Company, taken = takings(company)) {
  return (payment: Payment) => {
    const { sheetId, itemId, amount, invoiced } = payment
    const entry = sheetId && sheetOf(company, sheetId)?.items.find(({ id }) => id === itemId)
    if (!entry) return taken(payment, invoiced ? amount : 0)
    const { used, left } = taken(entry, entry.verifiedAmount)
    const share = amount / entry.amount
    return { used: cents((used - repaidOf(company, entry.id)) * share), left: cents(left * share) }
  }
}

/** What invoices cover of some payments. */
export function invoicedSum(company: Company, payments: readonly Payment[]) {
  const coverOf = invoicing(company)
  return cents(payments.reduce((sum, payment) => sum + coverOf(payment).used, 0))
}
