/*
 * Starts a reload of four lists in one dispatch, pairing each reducer's name with the action that
 * fills it.
 */
import type { Thunk } from '@/store/createAppStore'
import { geMineApprovalList } from './ApprovalActions'
import { getMineCopyList } from './ApprovalCopyActions'
import { getMineHistoryList } from './ApprovalHistoryActions'
import { loadAgain } from './approvalPages'
import { geMineApplyList } from './MineApplyActions'

/** Loads all approval lists anew: something happened to an approval elsewhere. */
export const reloadApprovalLists = (): Thunk => (dispatch) => {
  // None of the four is awaited: they are started in turn, and the caller can't learn from this
  // thunk when they end.
  void dispatch(loadAgain('mineApplyReducer', geMineApplyList))
  void dispatch(loadAgain('mineApprovalReducer', geMineApprovalList))
  void dispatch(loadAgain('mineCopyReducer', getMineCopyList))
  void dispatch(loadAgain('mineHistoryReducer', getMineHistoryList))
}
