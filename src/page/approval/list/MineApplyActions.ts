/*
 * Makes the loader for the applications the user has filed, using `approvalPages` for the paging
 * and filters, and the action that sets the list's footer.
 */
import { ActionTypes } from '@/service/ActionTypes'
import { Constants } from '@/service/Constants/Constants'
import type { FootState } from '@/store/pagedSlice'
import { approvalPages } from './approvalPages'

/** "我的申请": what the user has filed. */
export const geMineApplyList = approvalPages('mineApply', 'GetMineApplyList', {
  noList: { text: Constants.No_net, reload: true },
})

export const setMineApplyListFooter = (showFoot: FootState) => ({ type: ActionTypes.SetMineApplyListFooter, showFoot })
