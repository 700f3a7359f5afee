import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import { fileStore } from '@/attachment/fileStore'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { ReasonCard } from '@/component/popup/ReasonCard'
import { ask } from '@/screen/ask'
import { Tool } from '@/service/Tool'
import { decisionErrors } from './ApprovalActions'
import type { SignaturePadHandle } from './signature/signature'
import { SignaturePanel } from './signature/SignaturePanel'
import { useSignature } from './signature/useSignature'

export interface ApprovalOpinionPopupHandle {
  /** Asks the question about these runs. With `need` the answer has to give a reason. */
  show(question: string, need: boolean, about: string): void
  /** Closes it and forgets the answer, which is otherwise offered again to the same question about the same runs. */
  hide(): void
}

interface ApprovalOpinionPopupProps {
  ref?: Ref<ApprovalOpinionPopupHandle>
  /** Takes the reason and the storage key of the signature; each may be empty. */
  compareReason: (reason: string, signUri: string) => void
}

/** Confirms a decision, with an opinion and a handwritten signature. */
export function ApprovalOpinionPopup({ ref, compareReason }: ApprovalOpinionPopupProps) {
  const popup = useRef<PopupHandle>(null)
  const pad = useRef<SignaturePadHandle>(null)
  const [{ title, need, about }, setQuestion] = useState({ title: '', need: false, about: '' })
  const [reason, setReason] = useState('')
  const signature = useSignature()
  /** One press, one decision: a question takes one answer, and none while its signature is on the way. */
  const asks = useRef<'nothing' | 'an answer' | 'the file store'>('nothing')

  const close = () => {
    asks.current = 'nothing'
    popup.current?.hide()
  }
  const forget = () => {
    setReason('')
    signature.forgetDrawing()
  }
  const hide = () => {
    close()
    forget()
  }
  useImperativeHandle(ref, () => ({
    show(question, need, runs) {
      // The same question again: the answer did not get through, and need not be written twice.
      if (question !== title || runs !== about) forget()
      setQuestion({ title: question, need, about: runs })
      asks.current = 'an answer'
      popup.current?.show()
    },
    hide,
  }))
  useEffect(
    () => () => {
      asks.current = 'nothing'
    },
    [],
  )
  const answer = (signUri: string) => {
    if (asks.current === 'nothing') return
    close()
    compareReason(reason, signUri)
  }

  const upload = async () => {
    asks.current = 'the file store'
    const drawing = await pad.current?.read()
    if (!drawing) Tool.showToast('请先绘制手写签名')
    else {
      await ask(() => fileStore.public.uploadOne({ ...drawing, filename: 'signature.png' }), {
        ...decisionErrors,
        needsData: true,
        done({ resource }) {
          signature.keep(resource)
          answer(resource)
        },
      })
    }
    if (asks.current === 'the file store') asks.current = 'an answer'
  }
  const confirm = () => {
    if (asks.current !== 'an answer') return
    if (need && Tool.isEmptyString(reason)) Tool.showToast('请填写原因')
    else if (!signature.isOn) answer('')
    else if (signature.isDrawn) void upload()
    else if (signature.saved) answer(signature.saved)
    else Tool.showToast('请先绘制手写签名')
  }

  return (
    <Popup
      ref={popup}
      {...popupRules.ApprovalOpinionPopup}
      place={signature.isOn ? 'bottom' : 'centre'}
      // Nothing can be pressed either while the signature is on its way.
      close={() => {
        if (asks.current !== 'the file store') hide()
      }}
    >
      <ReasonCard title={title} need={need} reason={reason} confirm={confirm} change={setReason} cancel={hide} />
      <SignaturePanel signature={signature} pad={pad} />
    </Popup>
  )
}
