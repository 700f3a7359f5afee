/*
 * Shows a contract payment as one tab of the approval page, with a way to the contract only if the
 * route asks for it.
 */
import { getContracDetail } from '@/page/contract/ContractDetailActions'
import { useScreen } from '@/screen/useScreen'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import { ApprovalPage } from '../ApprovalPage'
import type { ApprovalRoutes } from '../routes'
import { ContractPayInfoTab } from './ContractPayInfoTab'

/** A payment for a contract with its approval. */
export function ContractPayApprovalDetail() {
  const [{ approvalDetail, showContract }, screen] = useScreen(
    ({ approvalDetail, showContract }: ApprovalRoutes['ContractPayApprovalDetail']) => ({
      approvalDetail,
      showContract,
    }),
  )
  // A detail without a balance gives an empty title, which serves both the page and
  // `openContract`.
  const { title = '' } = approvalDetail.balance ?? {}
  // Goes through a thunk instead of a plain push, and passes the payment's title along with the
  // contract's id.
  const openContract = (id: Id) =>
    screen.dispatch(getContracDetail(id, Constants.Approval_Mine_Apply, title, false, screen))
  return (
    <ApprovalPage
      screen={screen}
      title={title}
      tabs={[
        [
          '付款信息',
          <ContractPayInfoTab
            key="info"
            detail={approvalDetail}
            openContract={showContract ? openContract : undefined}
          />,
        ],
      ]}
    />
  )
}
