/*
 * Lists the invoices of an entry for changing and hands the result back through setInvoices.
 * Deleted ones are hidden from the list but kept in a ref, so they go back together with the rest.
 */
import { useRef } from 'react'
import { EnteredInvoices } from '@/page/receipt/EnteredInvoices'
import { createMineReceipt } from '@/page/receipt/InvoiceSaveActions'
import { useScreen } from '@/screen/useScreen'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import type { ChosenInvoice, DocumentRoutes } from '../routes'
import { withInvoices } from './billEntry'

const routeName = 'SelectInvoiceDetail'

/** The invoices of an entry while its document is filed. */
export function SelectInvoiceDetail() {
  const [, screen] = useScreen<{ receiptList: ReceiptData[] }, Partial<DocumentRoutes['SelectInvoiceDetail']>>(
    ({ receiptList = [] }) => ({ receiptList: receiptList.filter(({ deleted }) => !deleted) }),
  )
  const { navigation, params } = screen
  /** Stored invoices that the entry has lost: the service has to hear of them. */
  const gone = useRef<ChosenInvoice[]>((params.receiptList ?? []).filter(({ deleted }) => deleted))
  // Only an invoice with an id is remembered, marked deleted; one that was never stored just
  // disappears.
  const lose = (invoices: ReceiptData[]) =>
    gone.current.push(...invoices.filter(({ id }) => id).map((invoice) => ({ ...invoice, deleted: true })))
  const handBack = (kept: ReceiptData[]) =>
    screen.params.setInvoices?.([...withInvoices({ invoices: gone.current }, kept)])
  // Leaving without saving still hands back the list as it stands, including removals made here.
  const back = () => {
    navigation.goBack()
    handBack(screen.state.receiptList)
  }
  const save = (chosen: ReceiptData[]) => {
    // Runs with the stored invoices. Anything on the list that was not chosen counts as lost, and
    // must be noted before handing back.
    const setInvoices = (stored: ReceiptData[]) => {
      lose(screen.state.receiptList.filter((invoice) => !chosen.includes(invoice)))
      handBack(stored)
    }
    return screen.dispatch(createMineReceipt(chosen, routeName, { navigation, params: { setInvoices } }))
  }
  return (
    <EnteredInvoices screen={screen} routeName={routeName} addTitle="添加发票" save={save} removed={lose} back={back} />
  )
}
