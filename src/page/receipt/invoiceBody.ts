import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import { InvoiceTemplates } from '@/service/invoiceTemplates'

const fields = Object.entries(InvoiceTemplates.ReceiptData) as [keyof ReceiptData, unknown][]

/** Some requests have names of their own for two fields. */
const body =
  (names: Partial<Record<keyof ReceiptData, string>>) =>
  (invoice: ReceiptData): object =>
    Object.fromEntries(fields.map(([field, empty]) => [names[field] ?? field, invoice[field] || empty]))

/** An invoice as the service takes it for a check. What else the app keeps with it stays here. */
export const checkBody = body({})
/** The same as it is stored. */
export const saveBody = body({ type: 'invoiceType', property: 'invoiceProperty' })
