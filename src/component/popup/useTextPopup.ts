import { useState } from 'react'
import type { Ref } from 'react'
import { usePopup } from './usePopup'

export interface TextPopupHandle {
  show(text?: string): void
  hide(): void
}

/** A pop-up that is told at each showing what to say. */
export function useTextPopup(ref?: Ref<TextPopupHandle>) {
  const [text, setText] = useState('')
  return { text, ...usePopup(ref, (shown = '') => setText(shown)) }
}
