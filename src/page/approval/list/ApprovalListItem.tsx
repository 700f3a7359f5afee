import { useRoute } from '@react-navigation/native'
import { documentState, progressText, splitTitle } from '@/component/list/rowTexts'
import { ThreeLineRow } from '@/component/list/ThreeLineRow'
import type { Screen } from '@/screen/useScreen'
import type { ApprovalListRow } from '@/service/endpoints/approvalApi'
import { documentKinds, openApproval } from '../documentKinds'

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
  const open = () => {
    // The second tap of a double tap comes when the first has opened the page.
    if (!screen.navigation.isFocused()) return
    openApproval(itemData, approvalType, screen, { routeName })
  }
  return (
    <ThreeLineRow
      {...titleOf(itemData)}
      amount={itemData.amount}
      person={itemData.starter}
      operator={itemData.currOperator}
      state={documentState(itemData)}
      submitted={itemData.startTime}
      progress={progressText(itemData)}
      overlimit={itemData.overlimit}
      ticked={isEidt ? !!itemData.selected : undefined}
      onPress={isEidt ? () => selectedApproval?.(itemData) : open}
    />
  )
}

function titleOf(row: ApprovalListRow) {
  const title = documentKinds[row.type]?.rowTitle?.(row)
  return title ? { title } : splitTitle(row.title)
}
