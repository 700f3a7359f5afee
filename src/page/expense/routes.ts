/*
 * Types the parameters with which the expense screens are opened and merges them into the app's
 * shared route map. It holds types alone, so nothing of it runs.
 */
import type { DetailType } from '@/component/popup/DetailTypeMenu'
import type { Id } from '@/service/ApiReply'
import type { ExpenseDetailData } from '@/service/endpoints/reimburseApi'
import type { Receipt, ReceiptItem } from '@/service/receiptItem'
import type { ClaimedRecord } from './claim'

export interface ExpenseRoutes {
  /** `hasSelectBill`: the invoices with which the wizard begins. `selectedOrder`: what the first claim is made of. */
  NewMultipleExpense:
    | {
        hasSelectBill?: ReceiptItem[]
        selectedOrder?: readonly ClaimedRecord[]
        detailFlag?: Pick<DetailType, 'name' | 'value'> | null
      }
    | undefined
  EditExpense: { detailData: ExpenseDetailData; refreshDetail?: () => void }
  ExpenseList: undefined
  ExpenseDetail: { progressId: Id; approvalDetail: ExpenseDetailData }
  ExpenseDetailInvoiceList: { invoiceList?: Receipt[] }
}

/**
 * Interface merging needs the very path of the module that declares RouteParams; under another
 * path the shared map would not learn these routes.
 */
declare module '@/service/routes' {
  interface RouteParams extends ExpenseRoutes {}
}
