/*
 * Shows an expense claim in the approval page, as a single tab made of `ClaimRows`.
 */
import { ClaimRows } from '@/page/expense/ClaimRows'
import { editClaim } from '@/page/expense/editClaim'
import type { ExpenseDetailData } from '@/service/endpoints/reimburseApi'
import { ApprovalPage } from '../ApprovalPage'
import { infoTab } from '../infoTab'
import { useApprovalDetail, useMayEdit } from '../useApprovalDetail'

/** An expense claim with its approval. */
export function ExpenseApprovalDetail() {
  const [{ approvalDetail }, screen] = useApprovalDetail<ExpenseDetailData>()
  // The claim may be missing, hence the guarded title and creator below.
  const claim = approvalDetail.reimbursableExpense
  // Editing goes through `editClaim` with the whole detail and the screen, not by a push from
  // here. The captions name the amount and the person for this page.
  return (
    <ApprovalPage
      screen={screen}
      title={claim?.title}
      edit={useMayEdit(approvalDetail, claim?.creatorId) && (() => editClaim(approvalDetail, screen))}
      tabs={[
        infoTab(
          approvalDetail,
          <ClaimRows detail={approvalDetail} screen={screen} captions={['付款金额（元）', '报销人']} />,
        ),
      ]}
    />
  )
}
