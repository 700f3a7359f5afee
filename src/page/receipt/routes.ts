import type { InvoicePayee } from '@/page/document/routes'
import type { Id } from '@/service/ApiReply'
import type { FeeDiary } from '@/service/endpoints/feeDiaryApi'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'

/** The entry of a document against which new invoices are written off. */
export interface InvoicedEntry {
  sheetId?: Id
  sheetItemId?: Id
}

/** What a form that is being filled in takes of the invoices that are entered for it. */
export interface InvoiceTaker {
  /** The type of document prescribes its payees: none is made of an invoice. */
  fixedClient?: boolean
  billType?: string
  setInvoices?: (invoices: ReceiptData[]) => void
  setPayeeInfo?: (payee: InvoicePayee) => void
}

/** Where the user began to enter invoices. It goes with them from page to page. */
export interface Beginning extends InvoicedEntry, InvoiceTaker {
  routeName?: string
}

/** What the check of new invoices asks of the page that they come from. */
export interface Entering extends Beginning {
  /** The application for which an invoice is issued. */
  id?: Id
  /** Gets the invoices as the service has checked them. */
  refreshList?: (invoices: ReceiptData[]) => void
}

export interface ReceiptRoutes {
  /** `isWriteOff`: invoices are chosen in place of looked after. */
  MineReceipt: ({ isWriteOff?: boolean } & Beginning) | undefined
  /** `isContinueAdd`: the invoice joins those of a list. */
  NewMineReceipt: { isContinueAdd: boolean } & Entering
  /** `refreshItem` takes the corrected invoice in place of the old one. */
  EditMineReceipt: { receiptData: ReceiptData; refreshItem: (invoice: ReceiptData) => void; routeName?: string }
  /** Invoices that were checked and are not saved yet, or those of an entry. */
  ReceiptAddList: { receiptList: ReceiptData[] } & Beginning
  ReceiptCheckList: { receiptList: ReceiptData[] }
  SearchReceipt: { routeName?: string } | undefined
  /** A new document starts with the invoices, or with the notebook's records. */
  SelectBillType: { invoices?: ReceiptData[]; empFeeDiary?: FeeDiary[] } | undefined
}

declare module '@/service/routes' {
  interface RouteParams extends ReceiptRoutes {}
}
