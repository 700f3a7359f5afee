/*
 * Puts an expense claim into the approval frame, with its rows in the information tab and an edit
 * button for those who may change it.
 */
import { ClaimRows } from '@/page/expense/ClaimRows'
import type { ExpenseDetailData } from '@/service/endpoints/reimburseApi'
import { Tool } from '@/service/Tool'
import { ApprovalPage } from './ApprovalPage'
import { infoTab } from './infoTab'
import { useApprovalDetail, useMayEdit } from './useApprovalDetail'

/** An expense claim with its approval. */
export function ExpenseApprovalDetail() {
  const [{ approvalDetail }, screen] = useApprovalDetail<ExpenseDetailData>()
  const { reimbursableExpense: claim, receipts } = approvalDetail
  // A claim without `receipts` gets a message instead of the form. An empty list still opens the
  // form, since only a missing one is falsy.
  const edit = () =>
    receipts
      ? screen.navigation.push('EditExpense', { detailData: approvalDetail, refreshDetail: () => {} })
      : Tool.showToast('旧数据无法编辑，请重新提交')
  // `useMayEdit` stands left of `&&`, so the hook runs on every render.
  return (
    <ApprovalPage
      screen={screen}
      title={claim?.title}
      edit={useMayEdit(approvalDetail, claim?.creatorId) && edit}
      tabs={[
        infoTab(
          approvalDetail,
          <ClaimRows detail={approvalDetail} screen={screen} captions={['付款金额（元）', '报销人']} />,
        ),
      ]}
    />
  )
}
