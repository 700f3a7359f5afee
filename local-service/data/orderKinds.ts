import type { Company } from '../companies'
import { bills } from './bills'
import { claims } from './claims'
import { contractBalances } from './contractBalances'
import { gains } from './gains'
import { payments } from './payments'
import { purchases } from './purchases'
import { repayments } from './repayments'

// The apps spell "PRUCHASE" so.
const kinds: [kind: string, records: { find(company: Company, id: unknown): unknown }][] = [
  ['SCATTERED', payments],
  ['SCATTERED', gains],
  ['PRUCHASE', purchases],
  ['CONTRACT', contractBalances],
  ['CHARGE_UP', bills],
  ['EXPENSE', claims],
  ['REPAYMENT', repayments],
]

/** The kind of document behind an order; none for the types that the company has configured itself. */
export const orderKindOf = (company: Company, sheetId: number) =>
  kinds.find(([, records]) => records.find(company, sheetId))?.[0]
