import type { ReceiptData } from '@/service/endpoints/invoiceApi'

/** The parameters of this area's pages. */
export interface InvoiceManageRoutes {
  InvoiceTempList: { receiptList: ReceiptData[] }
}

declare module '@/service/routes' {
  interface RouteParams extends InvoiceManageRoutes {}
}
