import type { Id } from '@/service/ApiReply'
import type { PurchaseDetailData, PurchaseItem } from '@/service/endpoints/businessApi'

export interface PurchaseRoutes {
  PurchasePayList: undefined
  NewPurchasePay: undefined
  EditPurchasePay: {
    detailData: PurchaseDetailData
    /** Called once the change is filed. */
    refreshDetail: () => void
  }
  PurchasePayDetail: { type: string; navTitle: string; progressId: Id; approvalDetail: PurchaseDetailData }
  AddProduct: (
    | {
        isEdit: true
        /** The name of this parameter is what all its openers use. */
        prodcutItem: PurchaseItem
      }
    | { isEdit: false; prodcutItem?: undefined }
  ) & { addProduct: (item: PurchaseItem) => void }
  ProductItemDetail: { productItemData: PurchaseItem }
}

declare module '@/service/routes' {
  interface RouteParams extends PurchaseRoutes {}
}
