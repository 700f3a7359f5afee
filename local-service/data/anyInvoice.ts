import type { Collection } from '../collections'
import type { Invoice } from './invoices'
import { invoices } from './invoices'
import type { Receipt } from './receipts'
import { receipts } from './receipts'

/** An invoice on account as the others are told. */
const asInvoice = ({ billingDate, useDate, authedTo: _, documentId: __, ...receipt }: Receipt): Invoice => ({
  ...receipt,
  number: receipt.number ?? '',
  billDate: billingDate ?? useDate ?? undefined,
  total: receipt.total ?? 0,
  source: receipt.source || 'MANUAL',
  invoiceStatus: (receipt.invoiceStatus || 'NORMAL') as Invoice['invoiceStatus'],
})

/** The invoices of folders and of the company, and those that are booked on account. */
export const anyInvoice: Pick<Collection<Invoice>, 'name' | 'get'> = {
  name: invoices.name,
  get: (company, id) => invoices.find(company, id) ?? asInvoice(receipts.get(company, id)),
}
