import { loadContractsAgain } from '@/page/contract/ContractActions'
import type { Thunk } from '@/store/createAppStore'
import { geMineApprovalList } from '../ApprovalActions'
import { getMineCopyList } from './ApprovalCopyActions'
import { getMineHistoryList } from './ApprovalHistoryActions'
import { loadAgain } from './approvalPages'
import { geMineApplyList } from './MineApplyActions'

/** Loads all approval lists anew, and the contracts that were listed: something happened to an approval elsewhere. */
export const reloadApprovalLists = (): Thunk => (dispatch, getState) => {
  void dispatch(loadAgain('mineApplyReducer', geMineApplyList))
  void dispatch(loadAgain('mineApprovalReducer', geMineApprovalList))
  void dispatch(loadAgain('mineCopyReducer', getMineCopyList))
  void dispatch(loadAgain('mineHistoryReducer', getMineHistoryList))
  if (getState().contractReducer.contractList.length) void dispatch(loadContractsAgain())
}
