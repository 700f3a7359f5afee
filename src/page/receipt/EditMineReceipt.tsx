/*
 * Sets up the shared invoice form for correcting an invoice that is still in a list, and chooses
 * the check that the corrected one is sent to.
 */
import { isVat } from '@/service/invoiceTemplates'
import { checkFolderReceipt, checkInvoiceSimple, checkReallyInvoiceSimple, isCompanyList } from './InvoiceFolderActions'
import { InvoiceForm } from './InvoiceForm'
import type { InvoiceFormKind } from './InvoiceForm'
import type { ReceiptRoutes } from './routes'

const kind: InvoiceFormKind<ReceiptRoutes['EditMineReceipt']> = {
  title: '编辑发票',
  start: ({ receiptData }) => receiptData,
  send(invoice, screen) {
    const { routeName } = screen.params
    // The type decides before the list does: VAT invoices take this check wherever they came from,
    // and `routeName` separates only the others.
    if (isVat(invoice.type)) return checkReallyInvoiceSimple(invoice, routeName, screen)
    return (isCompanyList(routeName) ? checkInvoiceSimple : checkFolderReceipt)(invoice, screen)
  },
}

/** Corrects an invoice that is not saved yet. */
export const EditMineReceipt = () => <InvoiceForm kind={kind} />
