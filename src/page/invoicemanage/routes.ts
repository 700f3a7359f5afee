import type { Id } from '@/service/ApiReply'
import type { InvoiceApplication, InvoiceTitle, ReceiptData, WaitingInvoice } from '@/service/endpoints/invoiceApi'

interface ApplicationParams {
  receiptData: InvoiceApplication
  /** Called once the application is another. */
  refreshList?: () => void
}

export interface InvoiceManageRoutes {
  InvoiceInList: undefined
  InvoiceOutList: undefined
  InvoiceDetailPage: {
    id?: Id
    /** "IN" shows the invoice alone, anything else its application too. */
    Type?: string
    /** With `routeName` "InvoiceUnconfirmList" the invoice can be accepted and refused for its entry. */
    item?: WaitingInvoice
    routeName?: string
    refreshList?: () => void
  }
  InvoiceUnconfirmList: undefined
  InvoiceTempList: { receiptList?: ReceiptData[] } | undefined
  InvoiceInfoList: undefined
  InvoiceRecordList: undefined
  InvoiceApplyList: undefined
  NewInvoiceApply: { faceInfo: InvoiceTitle }
  EditInvoiceApply: ApplicationParams
  InvoiceApplyDetail: ApplicationParams
  InvoiceApplyManagerDetail: ApplicationParams
  NewOpenInvoiceInfo: undefined
}

declare module '@/service/routes' {
  interface RouteParams extends InvoiceManageRoutes {}
}
