import { useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { ReasonCard } from '@/component/popup/ReasonCard'

export interface RejectReasonDialogHandle {
  /** `need` only says in the input that a reason is expected. */
  show(title: string, need: boolean): void
  hide(): void
}

interface RejectReasonDialogProps {
  ref?: Ref<RejectReasonDialogHandle>
  compareReason: (reason: string) => void
}

/** Confirms a refusal and takes its reason. One that did not get through is offered again. */
export function RejectReasonDialog({ ref, compareReason }: RejectReasonDialogProps) {
  const popup = useRef<PopupHandle>(null)
  const [{ title, need }, setQuestion] = useState({ title: '', need: false })
  const [reason, setReason] = useState('')
  const hide = () => {
    popup.current?.hide()
    setReason('')
  }
  useImperativeHandle(ref, () => ({
    show(title, need) {
      setQuestion({ title, need })
      popup.current?.show()
    },
    hide,
  }))
  const confirm = () => {
    popup.current?.hide()
    compareReason(reason)
  }
  return (
    <Popup ref={popup} {...popupRules.RejectReasonDialog} close={hide}>
      <ReasonCard title={title} need={need} reason={reason} cancel={hide} confirm={confirm} change={setReason} />
    </Popup>
  )
}
