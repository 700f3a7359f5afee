import { useRef } from 'react'
import type { ReactNode } from 'react'
import { AlertView } from '@/component/AlertView'
import type { TextPopupHandle } from '@/component/useTextPopup'
import { confirm } from '@/screen/forms'
import type { Screen } from '@/screen/useScreen'
import type { ApprovalProcess, Decision } from '@/service/endpoints/approvalApi'
import type { Thunk } from '@/store/createAppStore'
import type { ApprovalActionBarHandle, ApprovalActionBarProps } from './ApprovalActionBar'
import { progressCancel, progressHandle, progressRemind } from './ApprovalActions'
import { ApprovalOpinionPopup } from './ApprovalOpinionPopup'
import type { ApprovalOpinionPopupHandle } from './ApprovalOpinionPopup'
import { UrgeSuccessPopup } from './UrgeSuccessPopup'
import type { UrgeSuccessPopupHandle } from './UrgeSuccessPopup'

const withdrawing = '您确定要撤回本次申报吗？'

interface Decisions {
  /** For `<ApprovalActionBar {...bar} />`. */
  bar: ApprovalActionBarProps
  /** To be drawn anywhere on the page. */
  popups: ReactNode
}

/**
 * All that a page lets its user do with the run that it shows. `own` asks before a withdrawal with the app's own dialog
 * instead of the system's.
 */
export function useDecisions(
  screen: Pick<Screen, 'navigation' | 'dispatch' | 'later'> & { params?: unknown },
  run: ApprovalProcess | null | undefined,
  { own = false } = {},
): Decisions {
  const compareView = useRef<ApprovalActionBarHandle>(null)
  const remindAlert = useRef<UrgeSuccessPopupHandle>(null)
  const alert = useRef<ApprovalOpinionPopupHandle>(null)
  const question = useRef<TextPopupHandle>(null)
  // The user answers the run that was on show: a reload may bring another one while the pop-up is open.
  const pending = useRef<{ decision: Decision; runId: number }>(undefined)
  const isBusy = useRef(false)

  const once = async (action: (runId: number) => Thunk, runId = run?.id) => {
    if (isBusy.current || runId === undefined) return
    isBusy.current = true
    await screen.dispatch(action(runId))
    isBusy.current = false
  }
  const decide =
    (decision: Decision, text: string, need = true) =>
    () => {
      if (!run) return
      pending.current = { decision, runId: run.id }
      alert.current?.show(text, need)
    }
  const withdraw = () => void once((runId) => progressCancel(runId, screen))

  return {
    bar: {
      ref: compareView,
      progress: run,
      lastUrgeTime: run?.remindTime,
      cancelApproval: () => (own ? question.current?.show(withdrawing) : confirm(withdrawing, withdraw)),
      urgeApproval: () =>
        void once((runId) =>
          progressRemind(runId, {
            remindAlert: remindAlert.current ?? undefined,
            compareView: compareView.current ?? undefined,
          }),
        ),
      returnBackApproval: decide('REJECT', '您确定要退回本次申报吗？'),
      endApproval: decide('TERMINATE', '您确定要终止本次申报吗？'),
      agreeApproval: decide('ACCEPT', '您确定要同意本次申报吗？', false),
    },
    popups: (
      <>
        <ApprovalOpinionPopup
          ref={alert}
          compareReason={(reason, signUri) => {
            const { decision, runId } = pending.current!
            void once((id) => progressHandle(decision, reason, id, signUri, screen), runId)
          }}
        />
        <UrgeSuccessPopup ref={remindAlert} />
        {own && (
          <AlertView
            ref={question}
            save={() => {
              question.current?.hide()
              withdraw()
            }}
          />
        )}
      </>
    ),
  }
}
