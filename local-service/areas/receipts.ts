import type { Company } from '../companies'
import type { Receipt } from '../data/receipts'
import { receipts } from '../data/receipts'
import type { Area } from '../routes'
import { details } from '../routes'
import { approvalOf, audited } from '../runs'

const withState = (company: Company, receipt: Receipt) => ({ ...receipt, status: approvalOf(company, receipt) })

/** Invoices that employees book on account. */
export const bookedInvoices: Area = {
  name: 'receipts',
  routes: [
    details('/v1/receipt/:id/audit', receipts, (receipt, { company }) => ({
      ...{ receipt: withState(company, receipt), ...audited(company, receipt) },
    })),
    details('/v1/receipt/corp/:id', receipts, (receipt, { company }) => withState(company, receipt)),
  ],
}
