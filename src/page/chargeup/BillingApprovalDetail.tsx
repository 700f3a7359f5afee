/*
 * Shows one charge-up bill inside the approval page, with the bill's data as its single tab. The
 * bill is read optionally, so the title stays empty when the detail carries none.
 */
import { ApprovalPage } from '@/page/approval/ApprovalPage'
import { infoTab } from '@/page/approval/infoTab'
import { useApprovalDetail, useMayEdit } from '@/page/approval/useApprovalDetail'
import { deepCopy } from '@/service/deepCopy'
import type { ChargeUpAuditDetail } from '@/service/endpoints/chargeUpApi'
import { BillingBaseInfo } from './BillingBaseInfo'

/** A charge-up bill with its approval. */
export function BillingApprovalDetail() {
  const [{ approvalDetail }, screen] = useApprovalDetail<ChargeUpAuditDetail>()
  const bill = approvalDetail.chargeUpDetail?.chargeUp
  // The form gets its own deep copy, so what is changed there cannot alter the detail shown here.
  const edit = () => screen.navigation.push('EditBilling', { detailData: deepCopy(approvalDetail) })
  return (
    <ApprovalPage
      screen={screen}
      title={bill?.title}
      edit={useMayEdit(approvalDetail, bill?.creatorId) && edit}
      tabs={[infoTab(approvalDetail, <BillingBaseInfo screen={screen} payee="收款方" />)]}
    />
  )
}
