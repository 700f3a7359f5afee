import { useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import type { PopupHandle } from './Popup'

export interface TextPopupHandle {
  show(text?: string): void
  hide(): void
}

/** A pop-up that is told at each showing what to say. */
export function useTextPopup(ref?: Ref<TextPopupHandle>) {
  const popup = useRef<PopupHandle>(null)
  const [text, setText] = useState('')
  const hide = () => popup.current?.hide()
  useImperativeHandle(ref, () => ({
    show(shown = '') {
      setText(shown)
      popup.current?.show()
    },
    hide,
  }))
  return { popup, text, hide }
}
