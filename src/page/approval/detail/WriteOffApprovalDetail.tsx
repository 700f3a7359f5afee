/*
 * Shows a write-off in the approval page, as one tab of `WriteOffRows`.
 */
import { WriteOffRows } from '@/page/writeoff/WriteOffRows'
import type { WriteOffRecord } from '@/service/endpoints/writeOffApi'
import { ApprovalPage } from '../ApprovalPage'
import { infoTab } from '../infoTab'
import { useApprovalDetail, useMayEdit } from '../useApprovalDetail'

/** A write-off with its approval. */
export function WriteOffApprovalDetail() {
  const [{ approvalDetail }, screen] = useApprovalDetail<WriteOffRecord>()
  // `sheet` may be missing, which leaves title and creator undefined.
  const { sheet } = approvalDetail
  // The edit page gets the whole record, not just the sheet, and a refresh callback without
  // effect.
  const edit = () => screen.navigation.push('EidtWriteOff', { detailData: approvalDetail, refreshDetail: () => {} })
  return (
    <ApprovalPage
      screen={screen}
      title={sheet?.title}
      edit={useMayEdit(approvalDetail, sheet?.creatorId) && edit}
      tabs={[infoTab(approvalDetail, <WriteOffRows detail={approvalDetail} screen={screen} />)]}
    />
  )
}
