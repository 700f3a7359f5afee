/*
 * Ties records of the notebook to invoices by rows that hold nothing but the two ids. Attaching
 * replaces the rows of a record, and reading a record looks its invoices up again through them.
 */
import { collection } from '../collections'
import type { Company } from '../companies'
import { someone } from '../people'
import type { FeeDiary } from './feeDiaries'
import { feeDiaries } from './feeDiaries'
import { invoiceData, invoices } from './invoices'

/** Says that a record of the notebook has an invoice of its creator's folder. */
interface FeeInvoice {
  id: number
  feeId: number
  invoiceId: number
}

const feeInvoices = collection<FeeInvoice>('feeInvoice', (company) => {
  const employee = someone(company, 'EMPLOYEE')
  const own = ({ creatorId }: { creatorId: number }) => creatorId === employee?.id
  const fee = feeDiaries.rows(company).filter(own)[7]
  const held = invoices.rows(company).filter((invoice) => own(invoice) && !invoice.isCompanys)
  // The employee's eighth record gets the first three invoices that are their own and not the
  // company's. With fewer than eight records there are no links.
  return fee ? held.slice(0, 3).map(({ id: invoiceId }) => ({ feeId: fee.id, invoiceId })) : []
})

/** From now on the record has these invoices and no others. */
export function attachInvoices(company: Company, { id: feeId }: FeeDiary, invoiceIds: number[]) {
  // The filter has built its own list before the first row goes, so removing does not disturb the
  // loop. An empty list of ids leaves the record without invoices.
  for (const { id } of feeInvoices.rows(company).filter((each) => each.feeId === feeId)) feeInvoices.remove(company, id)
  for (const invoiceId of invoiceIds.toReversed()) feeInvoices.add(company, { feeId, invoiceId })
}

export const withInvoices = (record: FeeDiary, company: Company) => ({
  ...record,
  invoices: feeInvoices
    .rows(company)
    .filter(({ feeId }) => feeId === record.id)
    .flatMap(({ invoiceId }) => {
      const invoice = invoices.find(company, invoiceId)
      // A link whose invoice is not found adds nothing, as flatMap drops the empty list.
      return invoice ? invoiceData(company, invoice) : []
    }),
})
