/*
 * Shows four approval lists as swipeable tabs and tells each whether it is the one in sight. The
 * index is kept here: `SwipeTabs` reports a change, `change` stores it, passes it on to the parent
 * and sends a device event. The parent moves the tabs through `ref`, and reaches the first two
 * lists through refs of their own.
 */
import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import type { Ref } from 'react'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import type { SwipeTabsHandle } from '@/component/page/SwipeTabs'
import { deviceEvents } from '@/service/events'
import type { ApprovalTabHandle } from './ApprovalTab'
import { MineApprovalTab } from './MineApprovalTab'
import type { MineApprovalTabHandle } from './MineApprovalTab'
import { MineApplyTab, MineCopyTab, MineHistoryTab } from './MineTabs'

interface ApprovalTabsProps {
  ref?: Ref<SwipeTabsHandle>
  first: number
  changed?: (index: number) => void
  mineApply?: Ref<ApprovalTabHandle>
  mineApproval?: Ref<MineApprovalTabHandle>
}

/** The four approval lists side by side. */
export function ApprovalTabs({ ref, first, changed, mineApply, mineApproval }: ApprovalTabsProps) {
  // `first` counts only at the first drawing; a later value of the prop leaves the index as it is.
  const [index, setIndex] = useState(first)
  const isFocused = useIsFocused()
  // With index 1 and the screen in focus only place 1 gets true; once another screen covers this
  // one, all four get false.
  const isShown = (place: number) => isFocused && place === index
  const change = (next: number) => {
    setIndex(next)
    changed?.(next)
    deviceEvents.emit('Notify_Hide_Approval_Selecter')
  }
  return (
    <SwipeTabs
      ref={ref}
      underlined
      first={first}
      changed={change}
      tabs={[
        ['我的申请', <MineApplyTab key={0} ref={mineApply} isShown={isShown(0)} />],
        ['我的审批', <MineApprovalTab key={1} ref={mineApproval} isShown={isShown(1)} />],
        ['抄送我的', <MineCopyTab key={2} isShown={isShown(2)} />],
        ['历史审批', <MineHistoryTab key={3} isShown={isShown(3)} />],
      ]}
    />
  )
}
