/*
 * Shows a seal request in the approval page as one tab, with its usage as the title.
 */
import { StampRows } from '@/page/stamp/StampRows'
import type { StampDetail } from '@/service/endpoints/stampApi'
import { ApprovalPage } from '../ApprovalPage'
import { infoTab } from '../infoTab'
import { useApprovalDetail, useMayEdit } from '../useApprovalDetail'

/** A seal request with its approval. */
export function StampApprovalDetail() {
  const [{ approvalDetail }, screen] = useApprovalDetail<StampDetail>()
  // May be missing, so title and creator are read with guards.
  const { stamp } = approvalDetail
  // Hands the loaded detail to the edit page, with a refresh callback that does nothing.
  const edit = () =>
    screen.navigation.push('EditStampApply', { detailData: approvalDetail, refreshStampDetail: () => {} })
  return (
    <ApprovalPage
      screen={screen}
      title={stamp?.usage}
      edit={useMayEdit(approvalDetail, stamp?.creatorId) && edit}
      tabs={[infoTab(approvalDetail, <StampRows detail={approvalDetail} />)]}
    />
  )
}
