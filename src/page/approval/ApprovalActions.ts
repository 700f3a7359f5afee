import { ask, readErrors } from '@/screen/ask'
import { overtake } from '@/screen/loadPage'
import type { Place } from '@/screen/questions'
import { grows, submitOnce } from '@/screen/submitOnce'
import { unseen } from '@/screen/unseen'
import type { Screen } from '@/screen/useScreen'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { ApiReply, Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { ApprovalListRow, ApprovalProcess, Decision } from '@/service/endpoints/approvalApi'
import { deviceEvents } from '@/service/events'
import { session } from '@/service/session'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import { getMineHistoryList } from './list/ApprovalHistoryActions'
import { approvalPages, loadAgain } from './list/approvalPages'
import type { ApprovalListLoad } from './list/approvalPages'
import { isSame } from './standing'

/** Counts what waits for the user's approval. A failure leaves the old count. */
export const getMineApprovalCount = (): Thunk => (dispatch) => {
  const isNewest = overtake(getMineApprovalCount)
  return Api.approvalCount().then(
    ({ data }) => {
      if (!data || !isNewest()) return
      const mineApprovalCount = data.audit ?? 0
      dispatch({ type: ActionTypes.SetMineApprovalCount, mineApprovalCount })
      deviceEvents.emit('Notify_MineApproval_Count', mineApprovalCount)
    },
    () => {},
  )
}

const unticked = (rows: ApprovalListRow[]) => rows.map((row) => ({ ...row, selected: false }))

/** "我的审批": what waits for the user's decision. Every load unticks all rows. */
export const geMineApprovalList: ApprovalListLoad =
  (page, held, ...filters) =>
  (dispatch) => {
    const load = approvalPages('mineApproval', 'GetMineApprovalList', {
      noList: { text: Constants.No_net, icon: 'no_net', reload: true },
      take: unticked,
      then(rows) {
        void dispatch(getMineApprovalCount())
        deviceEvents.emit('Notify_Refresh_Batch_Approval', rows.length > 0)
      },
      otherwise: () => deviceEvents.emit('Notify_Refresh_Batch_Approval', false),
    })
    return dispatch(load(page, unticked(held), ...filters))
  }

export const setMineApprovalListFooter = (showFoot: FootState) => ({
  type: ActionTypes.SetMineApprovalListFooter,
  showFoot,
})

/** An answer that never came leaves the user in doubt: it is never passed over in silence. */
export const decisionErrors = { failed: Constants.Net_Err, timedOut: readErrors.timedOut }

type Leaver = Pick<Screen, 'navigation'>
const readFor = 200

/** A run as the user saw it when answering: read anew, it is another one. */
type SeenRun = Pick<ApprovalProcess, 'id'>

/**
 * Where the user's answers to these runs show: nobody who approves at two nodes in a row answers the next one unseen.
 */
const answersTo = (...runIds: Id[]): Place => ({
  name: '审批流程',
  // What is decided has left the list in which the user found it.
  lookIn: '历史审批',
  records: runIds,
  watch: grows(async () => {
    const runs = await Promise.all(runIds.map((id) => Api.approvalDetail(undefined, id)))
    const answers = runs.flatMap(({ data }) => data?.historyAudits ?? [])
    return answers.filter(({ auditorId }) => isSame(auditorId, session.userId)).length
  }),
  refresh() {
    deviceEvents.emit('Notify_Refresh_Billing_Detail')
    deviceEvents.emit('Notify_Refresh_Approval_List')
  },
})

/** Answers a run, for the page that shows it. Where nobody knows how the run stands then, it is read anew. */
async function answer(call: () => Promise<ApiReply>, done: () => void) {
  const outcome = await ask(call, { ...decisionErrors, done })
  if (outcome === 'lost') unseen(() => deviceEvents.emit('Notify_Refresh_Billing_Detail'))
}

/** Takes back what the user has filed. */
export const progressCancel =
  (run: SeenRun, screen: Leaver & { params?: unknown }): Thunk =>
  () =>
    answer(
      () =>
        submitOnce(
          run,
          { ...answersTo(run.id), lookIn: '我的申请' },
          Api.progressCancel,
          undefined,
          `${run.id}/withdraw`,
        ),
      () => {
        Tool.showToast('已撤回')
        const { refreshApprovalDetail } = (screen.params ?? {}) as { refreshApprovalDetail?: () => void }
        refreshApprovalDetail?.()
        unseen(() => {
          deviceEvents.emit('Notify_Refresh_Approval_List')
          deviceEvents.emit('Notify_Refresh_Purchase_Pay_List')
          deviceEvents.emit('Notify_Refresh_Business_Pay_List')
        })
        screen.navigation.goBackAfter(readFor)
      },
    )

interface UrgeParts {
  remindAlert?: { show(phone?: string): void }
  compareView?: { setLastRemindTime(time: number): void }
}

/** Reminds the approver at whom the run stands. */
export const progressRemind =
  (runId: Id, screen: UrgeParts): Thunk =>
  () =>
    ask(() => Api.progressRemind(undefined, `${runId}/remind`), {
      ...decisionErrors,
      done(phone) {
        screen.remindAlert?.show(phone ?? undefined)
        screen.compareView?.setLastRemindTime(Date.now())
      },
    })

/** Agrees, rejects or ends a run. */
export const progressHandle =
  (audit: Decision, auditResult: string, run: SeenRun, signUri: string, screen: Leaver): Thunk =>
  (dispatch) => {
    const decision = { audit, auditResult, processId: run.id, signUri }
    return answer(
      () => submitOnce(run, answersTo(run.id), Api.progressHandle, decision),
      () => {
        Tool.showToast('操作成功')
        unseen(() => deviceEvents.emit('Notify_Refresh_Approval_List'))
        void dispatch(getMineApprovalCount())
        screen.navigation.goBackAfter(readFor)
        setTimeout(() => unseen(() => dispatch(loadAgain('mineHistoryReducer', getMineHistoryList))), 500)
      },
    )
  }

interface BatchScreen {
  setState(patch: { selectArray: [] }): void
  /** Turns the choosing of several rows on and off. */
  batchApproval(): void
}

/** Decides several runs alike. */
export const progressBatchHandle =
  (audit: Decision, auditResult: string, processIds: Id[], signUri: string, screen: BatchScreen): Thunk =>
  async () => {
    const decision = { audit, auditResult, processIds, signUri }
    const send = () => submitOnce(processIds, answersTo(...processIds), Api.progressBatchHandle, decision)
    const outcome = await ask(send, {
      ...decisionErrors,
      done() {
        Tool.showToast('操作成功')
        screen.setState({ selectArray: [] })
        screen.batchApproval()
        unseen(() => deviceEvents.emit('Notify_Refresh_Approval_List'))
      },
    })
    // Nobody knows which of them are decided: only rows that are read anew can be chosen again.
    if (outcome === 'lost') deviceEvents.emit('Notify_Refresh_Approval_List')
  }
