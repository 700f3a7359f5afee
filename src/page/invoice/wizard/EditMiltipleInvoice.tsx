/*
 * Sets up the invoice wizard for a single invoice on account that is changed and filed again.
 * `changing` takes the common `accounting` kind and replaces what differs; the entries after the
 * spread win, so their order matters. The `detailData` of the route supplies both the saved files
 * and, through `start`, the values to begin with.
 */
import { useRoute } from '@react-navigation/native'
import { Constants } from '@/service/Constants/Constants'
import type { ReceiptDetail } from '@/service/endpoints/receiptApi'
import type { ReceiptItem } from '@/service/receiptItem'
import type { InvoiceRoutes } from '../routes'
import { savedAccountingEntry } from './accounting'
import type { AccountingEntry } from './accounting'
import { accounting } from './accountingKind'
import { editReceiptInvoice } from './BookingActions'
import { InvoiceWizard } from './InvoiceWizard'
import type { InvoiceWizardKind } from './InvoiceWizard'

type Params = InvoiceRoutes['EditMiltipleInvoice']

const returned: (string | undefined)[] = [Constants.REJECT, Constants.WITHDRAW]

const changing = ({ documents, receipt }: ReceiptDetail): InvoiceWizardKind<AccountingEntry, Params> => ({
  ...accounting({
    place: () => '',
    saved: { documents: documents ?? [], keepsDocuments: receipt?.status === Constants.ACCEPT },
  }),
  title: '编辑发票挂账',
  list: {
    collects: false,
    // `mayComplete` isn't given, so this answer also decides whether the further information can
    // be changed.
    mayChange: ({ receipt }: ReceiptItem) => returned.includes(receipt.status),
    unknownPlace: '暂无',
  },
  start: ({ detailData }) => savedAccountingEntry(detailData),
  // Nothing has to be fetched between the steps, so the promise is fulfilled at once.
  // `withProject` follows the receipt: true with a `projId`, false when it is empty or missing.
  moveOn: () => Promise.resolve((entry) => ({ ...entry, withProject: !!entry.receipt.projId })),
  // Only the first card is sent; `collects: false` leaves out the button that adds further
  // invoices.
  send: ([card], screen) => editReceiptInvoice(card!, screen),
})

/** Changes an invoice on account that came back, and files it again. */
export const EditMiltipleInvoice = () => <InvoiceWizard kind={changing((useRoute().params as Params).detailData)} />
