import { useRoute } from '@react-navigation/native'
import { approvalState, progressText, splitTitle } from '@/component/list/rowTexts'
import { ThreeLineRow } from '@/component/list/ThreeLineRow'
import { getContractApprovalDetail } from '@/page/contract/ContractActions'
import type { Screen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { ApprovalListRow } from '@/service/endpoints/approvalApi'
import { getStampApproval } from '../ApprovalDetailActions'

interface ApprovalListItemProps {
  itemData: ApprovalListRow
  /** The user's relation to the runs of this list: one of the `Approval_` values of `Constants`. */
  approvalType: string
  /** A tap chooses the row in place of opening it. */
  isEidt?: boolean
  selectedApproval?: (row: ApprovalListRow) => void
  screen: Pick<Screen, 'navigation' | 'dispatch'>
}

/** A run in the approval lists. */
export function ApprovalListItem({ itemData, approvalType, isEidt, selectedApproval, screen }: ApprovalListItemProps) {
  const { name: routeName } = useRoute()
  const { objectId, type, title = '', selected = false } = itemData
  const open = () => {
    // The second tap of a double tap comes when the first has opened the page.
    if (!screen.navigation.isFocused()) return
    if (type === Constants.Progress_STAMP) screen.dispatch(getStampApproval(objectId, approvalType, title, screen))
    else if (type === Constants.Progress_Contract_New)
      screen.dispatch(getContractApprovalDetail(objectId, approvalType, title, screen))
    else screen.navigation.push('BillDetailPage', { id: objectId, routeName })
  }
  return (
    <ThreeLineRow
      {...titleOf(itemData)}
      amount={itemData.amount}
      person={itemData.starter}
      operator={itemData.currOperator}
      state={approvalState(itemData)}
      submitted={itemData.startTime}
      progress={progressText(itemData)}
      overlimit={itemData.overlimit}
      ticked={isEidt ? selected : undefined}
      onPress={isEidt ? () => selectedApproval?.(itemData) : open}
    />
  )
}

function titleOf({ type, title, proj = '' }: ApprovalListRow) {
  if (type === Constants.Progress_Contract_Plan) return { title: '合同预算审批' }
  if (type === Constants.Progress_Contract_New) return { title: '合同审批' }
  // An invoice is known by its project, as far as it has one.
  return type === Constants.Progress_Receipt && proj ? { title: proj } : splitTitle(title)
}
