import type { FeeDiary } from '@/service/endpoints/feeDiaryApi'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import type { PurchaseApplyItem, TradeInstance } from '@/service/endpoints/tradeApi'
import type { ProjectStatement } from '@/service/statements'

interface EditParams {
  billData: TradeInstance
  refreshList?: () => void
}

/** The parameters of this area's pages. */
export interface DocumentRoutes {
  BillDetailPage: {
    /** The document, or its order when an order was what the user tapped. */
    id: number
    /** The page that opened this one: some are about the order of the document. */
    routeName?: string
    /** The kind of notification that opened the page. */
    pushType?: string
    /** `invoices` are written off against an entry of the document: nothing is decided. */
    isWriteOff?: boolean
    invoices?: ReceiptData[]
    /** Loads the page that opened this one anew, once the document was edited or its order closed. */
    refreshList?: () => void
  }
  EditBill: EditParams
  EditTransferBill: EditParams

  /** What an entry is made of, to be read. */
  SubcontractorDetail: { navTitle: string; parttimeStatement: ProjectStatement }
  QuotalaborDetail: { navTitle: string; projectStatement: ProjectStatement }
  PurchaseDailyList: { isEdit: boolean; productList: PurchaseApplyItem[] }
  FeeDetailedList: { detailIdList: FeeDiary[] }
}

declare module '@/service/routes' {
  interface RouteParams extends DocumentRoutes {}
}
