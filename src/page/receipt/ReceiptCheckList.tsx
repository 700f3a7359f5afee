/*
 * Takes invoices from the route parameters through a choice into a new document or a write-off.
 * CheckedInvoices passes the chosen ones to the menu, and the menu's answer dispatches the
 * matching action with this screen.
 */
import { useScreen } from '@/screen/useScreen'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import { CheckedInvoices } from './CheckedInvoices'
import { getInvoiceToBill, getInvoiceToWriteoff } from './InvoiceSaveActions'
import { InvoiceUseMenu } from './InvoiceUseMenu'
import type { InvoiceUseMenuHandle } from './InvoiceUseMenu'
import type { ReceiptRoutes } from './routes'

/** The invoices that were read on the home page, on their way into a document. */
export function ReceiptCheckList() {
  // The third type argument declares the menu's handle, which screen.part('uses') fills and the
  // main button calls as screen.uses.
  const [, screen] = useScreen<
    { receiptList: ReceiptData[] },
    ReceiptRoutes['ReceiptCheckList'],
    { uses: InvoiceUseMenuHandle }
  >(({ receiptList = [] }) => ({ receiptList }))
  return (
    <CheckedInvoices screen={screen} main={['操作', (chosen) => screen.uses.show(chosen)]}>
      <InvoiceUseMenu
        ref={screen.part('uses')}
        toBill={(invoices) => screen.dispatch(getInvoiceToBill(invoices, screen))}
        toWriteOff={(invoices) => screen.dispatch(getInvoiceToWriteoff(invoices, screen))}
      />
    </CheckedInvoices>
  )
}
