/*
 * Lets the user open approvals one by one, or tick several and decide them together. The parent
 * turns ticking on through `batchApproval`; ticked rows gather in `selectArray`. A button of the
 * bar goes through `ask`, which stores the decision and shows the popup, and the popup's answer
 * goes through `decide`, which sends the ids. Both steps filter the ticks against the rows now in
 * the store, as the list may be loaded anew in between.
 */
import { useImperativeHandle } from 'react'
import type { Ref } from 'react'
import { useSelector, useStore } from 'react-redux'
import { useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { ApprovalListRow, Decision } from '@/service/endpoints/approvalApi'
import { Tool } from '@/service/Tool'
import type { RootState, Thunk } from '@/store/createAppStore'
import { DecisionBar as BatchApprovalBar } from '../ApprovalActionBar'
import { geMineApprovalList, progressBatchHandle, setMineApprovalListFooter } from '../ApprovalActions'
import { ApprovalOpinionPopup } from '../ApprovalOpinionPopup'
import type { ApprovalOpinionPopupHandle } from '../ApprovalOpinionPopup'
import { TipsBar } from '../TipsBar'
import { ApprovalTab } from './ApprovalTab'

interface BatchState {
  /** Rows are chosen in place of opened. */
  isEidt: boolean
  /**
   * May hold rows that a later load has replaced; read it through `stillThere`, which drops them.
   */
  selectArray: ApprovalListRow[]
  decision: Decision
}

export interface MineApprovalTabHandle {
  /** Turns the choosing of several rows on and off. */
  batchApproval(): void
}

const nothingSelected = '请选择需要操作的审批'
/**
 * One shared array, so that the selector returns the same reference each time and causes no
 * needless drawing.
 */
const noRows: ApprovalListRow[] = []
/** None while they are hidden or about to be replaced: nobody decides on what cannot be seen. */
const rowsInSight = ({ mineApprovalReducer: { mineApprovalList, isRefresh, showException } }: RootState) =>
  isRefresh || showException ? noRows : mineApprovalList
/** Every load brings new rows: what was ticked before is ticked no more. */
const stillThere = (ticked: ApprovalListRow[], rows: ApprovalListRow[]) => ticked.filter((row) => rows.includes(row))

/** "我的审批", where several runs can be decided at once. */
export function MineApprovalTab({ ref, isShown }: { ref?: Ref<MineApprovalTabHandle>; isShown: boolean }) {
  const [{ isEidt, selectArray }, screen] = useScreen<BatchState, object, { alert: ApprovalOpinionPopupHandle }>({
    isEidt: false,
    selectArray: [],
    decision: 'ACCEPT',
  })
  // Flips the current state, not the drawn one. The ticks in `selectArray` are not touched.
  const batchApproval = () => screen.setState({ isEidt: !screen.state.isEidt })
  useImperativeHandle(ref, () => ({ batchApproval }))

  const { getState } = useStore<RootState>()
  const selected = stillThere(selectArray, useSelector(rowsInSight))
  /** As it is now: the list may have been loaded anew since it was drawn. */
  const selection = () => stillThere(screen.state.selectArray, rowsInSight(getState()))
  // Rows are compared as objects, not by id. Ticking A, then B, then A again gives [A], [A, B],
  // [B]; ticks on replaced rows are dropped on the way, because `now` is already filtered.
  const select = (row: ApprovalListRow) => {
    const now = selection()
    screen.setState({ selectArray: now.includes(row) ? now.filter((one) => one !== row) : [...now, row] })
  }

  // Returns the press handler for one decision. The decision must be in the state before the popup
  // answers, since `decide` reads it from there. The sorted ids give one text for one selection
  // whatever the order of ticking: 7 then 3 and 3 then 7 both give "3,7".
  const ask = (decision: Decision, question: string) => () => {
    const chosen = selection()
    if (!chosen.length) return Tool.showToast(nothingSelected)
    screen.setState({ decision })
    screen.alert.show(
      question,
      decision !== 'ACCEPT',
      chosen
        .map(({ id }) => id)
        .sort()
        .join(),
    )
  }
  // All sending goes through this one `useOnce` wrapper, which guards against a repeated tap.
  const send = useOnce((action: Thunk) => screen.dispatch(action))
  // The selection is taken again, as rows may have gone while the popup was open; if none is left,
  // a toast shows and nothing is sent. The `Set` sends an id once even if two ticked rows share
  // it.
  const decide = (reason: string, signUri: string) => {
    const ids = [...new Set(selection().map(({ id }) => id))]
    if (!ids.length) return Tool.showToast(nothingSelected)
    const { state, setState, alert } = screen
    // Handed on as `batchApproval` for the batch action to call. It closes the popup, then flips
    // the ticking mode, which is on while the bar can be pressed.
    const decided = () => {
      alert.hide()
      batchApproval()
    }
    void send(progressBatchHandle(state.decision, reason, ids, signUri, { setState, batchApproval: decided }))
  }
  return (
    <>
      <ApprovalTab
        isShown={isShown}
        slice="mineApprovalReducer"
        load={geMineApprovalList}
        footer={setMineApprovalListFooter}
        approvalType={Constants.Approval_Mine_Self}
        isEidt={isEidt}
        selected={selected}
        selectedApproval={select}
      />
      {selected.some(({ overlimit }) => overlimit) && <TipsBar tips="有单据超出费用标准，请谨慎审批!" />}
      {isEidt && (
        <BatchApprovalBar
          endApproval={ask('TERMINATE', '您确定要终止本次申报吗？')}
          returnBackApproval={ask('REJECT', '您确定要驳回本次申报吗？')}
          agreeApproval={ask('ACCEPT', '您确定要同意本次申报吗？')}
        />
      )}
      <ApprovalOpinionPopup ref={screen.part('alert')} compareReason={decide} />
    </>
  )
}
