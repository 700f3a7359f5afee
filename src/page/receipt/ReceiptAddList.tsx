/*
 * Shows the invoices handed over in the route parameters and saves those chosen in
 * EnteredInvoices. The save actions receive the same screen on which the payee question and the
 * success pop-up are registered as parts, and the way back from the success pop-up runs
 * endWriteOff.
 */
import { SubmitSuccessPopup } from '@/component/popup/SubmitSuccessPopup'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { useScreen } from '@/screen/useScreen'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import { EnteredInvoices } from './EnteredInvoices'
import { isCompanyList } from './InvoiceFolderActions'
import { createMineReceipt, createMineReceiptCorp, endWriteOff } from './InvoiceSaveActions'
import { PayeeQuestion } from './PayeeQuestion'
import type { PayeeQuestionHandle } from './PayeeQuestion'
import type { ReceiptRoutes } from './routes'

interface Parts {
  completionAlert: PayeeQuestionHandle
  submitSucMenu: TextPopupHandle
}

/** Invoices that were just entered: the chosen ones are saved, and go where the user began. */
export function ReceiptAddList() {
  // The parameters only give the starting state; without a receiptList the page begins with an
  // empty array.
  const [, screen] = useScreen<{ receiptList: ReceiptData[] }, ReceiptRoutes['ReceiptAddList'], Parts>(
    ({ receiptList = [] }) => ({ receiptList }),
  )
  const { routeName = '' } = screen.params
  // The route name tells whether the invoices go to a company list or to the user's own. Only
  // createMineReceipt is given the name as an argument; the company action gets just the invoices
  // and the screen.
  const save = (chosen: ReceiptData[]) =>
    screen.dispatch(
      isCompanyList(routeName) ? createMineReceiptCorp(chosen, screen) : createMineReceipt(chosen, routeName, screen),
    )
  return (
    <EnteredInvoices screen={screen} routeName={routeName} addTitle="继续添加" save={save}>
      <PayeeQuestion ref={screen.part('completionAlert')} screen={screen} />
      <SubmitSuccessPopup ref={screen.part('submitSucMenu')} backWithSuc={() => endWriteOff(screen)} />
    </EnteredInvoices>
  )
}
