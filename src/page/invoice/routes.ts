import type { ReceiptDetail } from '@/service/endpoints/receiptApi'
import type { InvoiceProduct, Receipt, ReceiptItem } from '@/service/receiptItem'
import type { InvoiceMoreInfo } from './goods/moreInfo'
import type { ClaimForm } from './wizard/ClaimEntrySheet'

export interface InvoiceRoutes {
  InvoiceList: undefined
  /** The form that the chosen invoice begins, and what it gets beside the invoice. */
  AlreadyHasInvoice: { page?: ClaimForm | ''; selectedOrder?: object[]; detailFlag?: object | null } | undefined
  InvoiceDetail: { approvalDetail: ReceiptDetail; type?: string; navTitle?: string }
  InvoiceProductList: { productList: InvoiceProduct[] }
  InvoiceProductDetail: { productData?: InvoiceProduct }
  /** `recepit`: the invoice whose use is handed to colleagues. */
  SelectAuthObject: { recepit: Receipt }
  /** `hasSelectBill`: the invoices with which the wizard begins. */
  NewMultipleInvoice: { hasSelectBill?: ReceiptItem[] } | undefined
  EditMiltipleInvoice: { detailData: ReceiptDetail; refreshDetail?: () => void }

  /** The record comes back when the user leaves the page. */
  MoreInfo: { moreInfo?: InvoiceMoreInfo; getMoreInfo?: (moreInfo: InvoiceMoreInfo) => void }
  MoreInfoWithReceipt: { moreInfo?: InvoiceMoreInfo; getMoreInfo?: (moreInfo: InvoiceMoreInfo) => void }
  /** Nothing comes back when the line has neither a name nor an amount. */
  AddInvoiceProduct: { item?: InvoiceProduct; getProduct: (line?: InvoiceProduct) => void }
  ProductInfoWithReceipt: { item: InvoiceProduct; getProduct?: (line?: InvoiceProduct) => void }
}

declare module '@/service/routes' {
  interface RouteParams extends InvoiceRoutes {}
}
