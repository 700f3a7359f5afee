import type { InvoicePayee } from '@/page/document/routes'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'

/** The entry of a document against which new invoices are written off. */
export interface InvoicedEntry {
  sheetId?: number
  sheetItemId?: number
}

/** What a form that is being filled in takes of the invoices that are entered for it. */
export interface InvoiceTaker {
  /** The type of document prescribes its payees: none is made of an invoice. */
  fixedClient?: boolean
  billType?: string
  setInvoices?: (invoices: ReceiptData[]) => void
  setPayeeInfo?: (payee: InvoicePayee) => void
}

/** Where the user began to enter invoices. */
interface Beginning extends InvoicedEntry, InvoiceTaker {
  routeName?: string
}

/** The parameters of this area's pages. */
export interface ReceiptRoutes {
  /** `isWriteOff`: invoices are chosen in place of looked after. */
  MineReceipt: ({ isWriteOff?: boolean } & Beginning) | undefined
  /** `isContinueAdd`: the invoice joins those of a list. */
  NewMineReceipt: { isContinueAdd: boolean } & Beginning
  /** Invoices that were checked and are not saved yet, or those of an entry. */
  ReceiptAddList: { receiptList: ReceiptData[] } & Beginning
  ReceiptCheckList: { receiptList: ReceiptData[] } & Beginning
}

declare module '@/service/routes' {
  interface RouteParams extends ReceiptRoutes {}
}
