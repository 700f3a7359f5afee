/*
 * Shows one claim from the detail that comes in the route's parameters, so nothing is read on
 * opening. The detail is copied into the screen's state because refresh replaces it there, while
 * progressId stays in the parameters and says which claim to read anew.
 */
import { DocumentPage } from '@/page/approval/DocumentPage'
import { infoTab } from '@/page/approval/infoTab'
import { isReturned } from '@/page/approval/standing'
import { useScreen } from '@/screen/useScreen'
import { ClaimRows } from './ClaimRows'
import { editClaim } from './editClaim'
import { refreshExpenseDetail } from './ExpenseActions'
import type { ExpenseRoutes } from './routes'

/** A claim with its invoices, its files and the course of its approval. */
export function ExpenseDetail() {
  const [{ approvalDetail }, screen] = useScreen(({ approvalDetail }: ExpenseRoutes['ExpenseDetail']) => ({
    approvalDetail,
  }))
  const { reimbursableExpense: claim, process } = approvalDetail
  const refresh = () => screen.dispatch(refreshExpenseDetail(screen.params.progressId, screen))
  // edit is false unless the approval process counts as returned. Otherwise it is a function that
  // passes editClaim the detail now shown, together with refresh.
  return (
    <DocumentPage
      screen={screen}
      title={claim?.title}
      edit={isReturned(process) && (() => editClaim(approvalDetail, screen, refresh))}
      tabs={[
        infoTab(
          approvalDetail,
          <ClaimRows detail={approvalDetail} screen={screen} captions={['报销金额（元）', '收款方']} />,
        ),
      ]}
    />
  )
}
