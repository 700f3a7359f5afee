/*
 * Shows a purchase with its tabs and offers to edit it. The detail arrives with the route params
 * and is copied into the state, which is what the page draws. When an edit has been sent, the form
 * calls back and the detail is read anew into that state.
 */
import { DocumentPage } from '@/page/approval/DocumentPage'
import { useMayEdit } from '@/page/approval/useApprovalDetail'
import { useScreen } from '@/screen/useScreen'
import type { PurchaseDetailData } from '@/service/endpoints/businessApi'
import { refreshPurchasePayDetail } from './PurchaseDetailActions'
import { purchaseTabs } from './purchaseTabs'
import type { PurchaseRoutes } from './routes'

/** A purchase with its materials and its payment. */
export function PurchasePayDetail() {
  // The params keep the detail as it was on opening, so after a refresh only the state is up to
  // date.
  const [{ approvalDetail }, screen] = useScreen<
    { approvalDetail: PurchaseDetailData },
    PurchaseRoutes['PurchasePayDetail']
  >(({ approvalDetail }) => ({ approvalDetail }))
  const { purchase } = approvalDetail
  const refreshDetail = () => screen.dispatch(refreshPurchasePayDetail(screen.params.progressId, screen))
  // The form gets the detail now shown and the callback to renew it. `edit` is offered only if
  // `useMayEdit` allows it; that hook stands left of the `&&`, so it runs at every render.
  const edit = () => screen.navigation.push('EditPurchasePay', { detailData: approvalDetail, refreshDetail })
  return (
    <DocumentPage
      screen={screen}
      title={purchase?.title}
      edit={useMayEdit(approvalDetail, purchase?.creatorId) && edit}
      alwaysTabs
      tabs={purchaseTabs(approvalDetail)}
    />
  )
}
