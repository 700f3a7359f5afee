/*
 * Shows a contract inside the approval page, with its documents in the same column as its rows.
 * `InfoColumn` passes `bringEnd` on to `ContractRows`, which also gets the way to open a plan.
 */
import { InfoColumn } from '@/attachment/InfoColumn'
import { ContractRows } from '@/page/contract/ContractRows'
import { useUser } from '@/screen/useUser'
import { Constants } from '@/service/Constants/Constants'
import type { ContractAuditDetail, ContractPlan } from '@/service/endpoints/contractApi'
import { ApprovalPage } from '../ApprovalPage'
import { isSame } from '../standing'
import { useApprovalDetail } from '../useApprovalDetail'

/** A contract with its approval. */
export function ContractApprovalDetail() {
  const [{ approvalDetail }, screen] = useApprovalDetail<ContractAuditDetail>()
  const { contract, documents } = approvalDetail
  // Editing is decided here by creator and status, in place of the `useMayEdit` that sibling pages
  // use.
  const isMine = isSame(contract?.creatorId, useUser().id)
  // An approved contract can be changed as well, unlike other documents.
  const mayEdit = isMine && contract?.status !== Constants.AUDIT
  // The edit page gets the whole detail, and a refresh callback that does nothing.
  const edit = () =>
    screen.navigation.push('EditContract', { detailData: approvalDetail, refreshContractDetail: () => {} })
  // The plan page gets this page's `type` along with the plan and the contract's detail.
  const openPlan = (planItem: ContractPlan) =>
    screen.navigation.push('ContractPlanDetail', { type: screen.params.type, planItem, approvalDetail })
  return (
    <ApprovalPage
      screen={screen}
      title={contract?.shortName}
      edit={mayEdit && edit}
      tabs={[
        [
          '基本信息',
          <InfoColumn key="info" documents={documents}>
            {(bringEnd) => (
              <ContractRows detail={approvalDetail} screen={screen} openPlan={openPlan} bringEnd={bringEnd} />
            )}
          </InfoColumn>,
        ],
      ]}
    />
  )
}
