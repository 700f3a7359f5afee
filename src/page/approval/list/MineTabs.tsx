/*
 * Sets up `ApprovalTab` for three of the lists: filed, copied and decided. Each wrapper ties
 * together a store slice, the loader that fills it and the action for its footer, and these three
 * must belong to the same list. The caller supplies only the ref and whether the list is in sight;
 * its props are spread first, so the fixed settings win.
 */
import type { Ref } from 'react'
import { Constants } from '@/service/Constants/Constants'
import { getMineCopyList, setMineCopyListFooter } from './ApprovalCopyActions'
import { getMineHistoryList, setMineHistoryListFooter } from './ApprovalHistoryActions'
import { ApprovalTab } from './ApprovalTab'
import type { ApprovalTabHandle } from './ApprovalTab'
import { geMineApplyList, setMineApplyListFooter } from './MineApplyActions'

interface MineTabProps {
  ref?: Ref<ApprovalTabHandle>
  isShown: boolean
}

/** "我的申请" */
export const MineApplyTab = (props: MineTabProps) => (
  <ApprovalTab
    {...props}
    slice="mineApplyReducer"
    load={geMineApplyList}
    footer={setMineApplyListFooter}
    approvalType={Constants.Approval_Mine_Apply}
    pause={0}
  />
)

/** "抄送我的" */
export const MineCopyTab = (props: MineTabProps) => (
  <ApprovalTab
    {...props}
    slice="mineCopyReducer"
    load={getMineCopyList}
    footer={setMineCopyListFooter}
    approvalType={Constants.Approval_Other}
  />
)

/** "历史审批" */
export const MineHistoryTab = (props: MineTabProps) => (
  <ApprovalTab
    {...props}
    slice="mineHistoryReducer"
    load={getMineHistoryList}
    footer={setMineHistoryListFooter}
    approvalType={Constants.Approval_Other}
  />
)
