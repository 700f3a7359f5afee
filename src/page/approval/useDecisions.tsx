import { useRef } from 'react'
import type { ReactNode } from 'react'
import { AlertView } from '@/component/popup/AlertView'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { confirm, useOnce } from '@/screen/forms'
import type { Screen } from '@/screen/useScreen'
import type { ApprovalProcess, Decision } from '@/service/endpoints/approvalApi'
import type { Thunk } from '@/store/createAppStore'
import type { ApprovalActionBarHandle, ApprovalActionBarProps } from './ApprovalActionBar'
import { progressCancel, progressHandle, progressRemind } from './ApprovalActions'
import { ApprovalOpinionPopup } from './ApprovalOpinionPopup'
import type { ApprovalOpinionPopupHandle } from './ApprovalOpinionPopup'
import { UrgeSuccessPopup } from './UrgeSuccessPopup'

const withdrawing = '您确定要撤回本次申报吗？'

interface Decisions {
  /** For `<ApprovalActionBar {...bar} />`. */
  bar: ApprovalActionBarProps
  /** To be drawn anywhere on the page. */
  popups: ReactNode
}

interface Ways {
  own?: boolean
  asks?: boolean
  tellsUrge?: boolean
  decided?: () => void
}

/**
 * All that a page lets its user do with the run that it shows. `own` asks before a withdrawal with the app's own dialog
 * instead of the system's; without `asks` it does not ask at all. `tellsUrge`: an urge ends in a message. `decided`
 * runs when a decision or a withdrawal has been sent, whatever the service said to it.
 */
export function useDecisions(
  screen: Pick<Screen, 'navigation' | 'dispatch' | 'later'> & { params?: unknown },
  run: ApprovalProcess | null | undefined,
  { own = false, asks = true, tellsUrge = true, decided }: Ways = {},
): Decisions {
  const compareView = useRef<ApprovalActionBarHandle>(null)
  const remindAlert = useRef<TextPopupHandle>(null)
  const alert = useRef<ApprovalOpinionPopupHandle>(null)
  const question = useRef<TextPopupHandle>(null)
  /** What the open question is about: a reload may bring another run behind it, which the user has not seen. */
  const answered = useRef((_reason: string, _signUri: string) => {})
  const send = useOnce((action: Thunk) => screen.dispatch(action))
  const settle = async (action: Thunk) => {
    await send(action)
    decided?.()
  }

  const decide =
    (decision: Decision, text: string, need = true) =>
    () => {
      if (!run) return
      answered.current = (reason, signUri) => void settle(progressHandle(decision, reason, run, signUri, screen))
      alert.current?.show(text, need, [run.id, run.historyAudits?.length].join())
    }
  const cancelApproval = () => {
    if (!run) return
    const withdraw = () => void settle(progressCancel(run, screen))
    if (!asks) return withdraw()
    if (!own) return confirm(withdrawing, withdraw)
    answered.current = withdraw
    question.current?.show(withdrawing)
  }
  const urgeApproval = () => {
    const parts = { remindAlert: remindAlert.current ?? undefined, compareView: compareView.current ?? undefined }
    if (run) void send(progressRemind(run.id, parts))
  }

  return {
    bar: {
      ref: compareView,
      progress: run,
      lastUrgeTime: run?.remindTime,
      cancelApproval,
      urgeApproval,
      returnBackApproval: decide('REJECT', '您确定要退回本次申报吗？'),
      endApproval: decide('TERMINATE', '您确定要终止本次申报吗？'),
      agreeApproval: decide('ACCEPT', '您确定要同意本次申报吗？', false),
    },
    popups: (
      <>
        <ApprovalOpinionPopup ref={alert} compareReason={(...answer) => answered.current(...answer)} />
        {tellsUrge && <UrgeSuccessPopup ref={remindAlert} />}
        {own && (
          <AlertView
            ref={question}
            save={() => {
              question.current?.hide()
              answered.current('', '')
            }}
          />
        )}
      </>
    ),
  }
}
