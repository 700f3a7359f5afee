import type { Company } from '../companies'
import { bills } from './bills'
import { claims } from './claims'
import { contractBalances } from './contractBalances'
import { gains } from './gains'
import { payments } from './payments'
import { purchases } from './purchases'
import { repayments } from './repayments'

// The apps spell "PRUCHASE" so.
const kinds = [
  ['SCATTERED', payments],
  ['SCATTERED', gains],
  ['PRUCHASE', purchases],
  ['CONTRACT', contractBalances],
  ['CHARGE_UP', bills],
  ['EXPENSE', claims],
  ['REPAYMENT', repayments],
] as const

interface Kept {
  verifiable?: boolean
  /** The invoices of a claim. */
  uses?: object[]
}

/**
 * The kind of document behind an order, and whether invoices are to cover it; nothing for the types that the company
 * has configured itself.
 */
export function orderRecordOf(company: Company, sheetId: number) {
  for (const [kind, records] of kinds) {
    const record = records.find(company, sheetId) as Kept | undefined
    if (record) return { kind, needsInvoice: kind !== 'REPAYMENT' && (record.verifiable ?? !record.uses?.length) }
  }
  return undefined
}

export const orderKindOf = (company: Company, sheetId: number): string | undefined =>
  orderRecordOf(company, sheetId)?.kind
