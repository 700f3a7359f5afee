/*
 * Runs the accounting wizard for one invoice that was filed before. The route's detailData is used
 * twice: start builds the entry from it, and the component takes the saved files and the receipt's
 * status from it.
 */
import { useRoute } from '@react-navigation/native'
import { Constants } from '@/service/Constants/Constants'
import type { ReceiptItem } from '@/service/receiptItem'
import { savedAccountingEntry } from './accounting'
import { AccountingWizard } from './AccountingWizard'
import type { AccountingKind } from './AccountingWizard'
import { editReceiptInvoice } from './BookingActions'
import type { InvoiceRoutes } from './routes'

type Params = InvoiceRoutes['EditMiltipleInvoice']

const returned: (string | undefined)[] = [Constants.REJECT, Constants.WITHDRAW]

const kind: AccountingKind<Params> = {
  title: '编辑发票挂账',
  list: {
    collects: false,
    // A receipt without a status is not in the list either, so it cannot be changed.
    mayChange: ({ receipt }: ReceiptItem) => returned.includes(receipt.status),
    unknownPlace: '暂无',
  },
  start: ({ detailData }) => savedAccountingEntry(detailData),
  // The project switch follows the saved data: an entry with a projId starts with it on, one
  // without starts with it off.
  moveOn: (entries) => entries.map((entry) => ({ ...entry, withProject: !!entry.receipt.projId })),
  place: () => '',
  // Sends the first entry only.
  send: ([card], screen) => editReceiptInvoice(card!, screen),
}

/** Changes an invoice on account that came back, and files it again. */
export function EditMiltipleInvoice() {
  const { documents, receipt } = (useRoute().params as Params).detailData
  return (
    <AccountingWizard
      kind={kind}
      saved={{ documents: documents ?? [], keepsDocuments: receipt?.status === Constants.ACCEPT }}
    />
  )
}
