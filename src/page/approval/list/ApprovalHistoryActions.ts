/*
 * Binds the shared `approvalPages` loader to the `mineHistory` slice, with a `noList` option of
 * its own, beside a plain action for this list's footer state.
 */
import { ActionTypes } from '@/service/ActionTypes'
import type { FootState } from '@/store/pagedSlice'
import { approvalPages } from './approvalPages'

/** "历史审批": what the user has decided before. */
export const getMineHistoryList = approvalPages('mineHistory', 'GetMineHistoryList', { noList: { reload: true } })

export const setMineHistoryListFooter = (showFoot: FootState) => ({
  type: ActionTypes.SetMineHistoryListFooter,
  showFoot,
})
