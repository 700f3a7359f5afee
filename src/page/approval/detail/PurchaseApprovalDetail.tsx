/*
 * Shows a purchase in the approval page, with tabs built by `purchaseTabs` instead of `infoTab`.
 */
import { purchaseTabs } from '@/page/purchase/purchaseTabs'
import type { PurchaseDetailData } from '@/service/endpoints/businessApi'
import { ApprovalPage } from '../ApprovalPage'
import { useApprovalDetail, useMayEdit } from '../useApprovalDetail'

/** A purchase payment with its approval. */
export function PurchaseApprovalDetail() {
  const [{ approvalDetail }, screen] = useApprovalDetail<PurchaseDetailData>()
  // May be missing: title and creator are then undefined.
  const { purchase } = approvalDetail
  const edit = () => screen.navigation.push('EditPurchasePay', { detailData: approvalDetail, refreshDetail: () => {} })
  // Asks for the summary last and sets `alwaysTabs`, which the sibling pages leave out.
  return (
    <ApprovalPage
      screen={screen}
      title={purchase?.title}
      edit={useMayEdit(approvalDetail, purchase?.creatorId) && edit}
      alwaysTabs
      tabs={purchaseTabs(approvalDetail, { summaryLast: true })}
    />
  )
}
