/*
 * Supplies InvoiceForm with what is particular to entering by hand: the title, a blank invoice and
 * the sending. An entered invoice gets the manual source and the property that belongs to the
 * route, then goes as a batch of one to the check for VAT types or to the one for other types.
 */
import { Constants } from '@/service/Constants/Constants'
import { isVat, newInvoice } from '@/service/invoiceTemplates'
import { checkNewInvoices, checkReallyInvoiceBatch, listProperty } from './InvoiceFolderActions'
import { InvoiceForm } from './InvoiceForm'
import type { InvoiceFormKind } from './InvoiceForm'
import type { ReceiptRoutes } from './routes'

const { Invoice_Source_MANUAL: source } = Constants

/**
 * In send, isContinueAdd is split off from the params because the check takes it as an argument of
 * its own; left out, it counts as false.
 */
const kind: InvoiceFormKind<ReceiptRoutes['NewMineReceipt']> = {
  title: '手动录入发票',
  start: () => newInvoice(Constants.Invoice_Type_DEDICATED),
  send(invoice, { navigation, params: { isContinueAdd = false, ...params } }) {
    const { routeName = '' } = params
    const check = isVat(invoice.type) ? checkReallyInvoiceBatch : checkNewInvoices
    const entered = { ...invoice, source, property: listProperty(routeName) ?? '' }
    return check([entered], routeName, isContinueAdd, source, { navigation, params })
  },
}

/** Enters an invoice by hand. */
export const NewMineReceipt = () => <InvoiceForm kind={kind} />
