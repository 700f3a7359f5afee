import { useState } from 'react'
import { useSelector } from 'react-redux'
import type { RootState } from '@/store/createAppStore'

/** Whether a decision is signed, and with what: the user's saved signature or a new drawing. */
export function useSignature() {
  const profile = useSelector(({ userReducer }: RootState) => userReducer.userInfo?.signUri ?? '')
  const [isCleared, setCleared] = useState(false)
  const [chosen, setChosen] = useState<boolean>()
  const [isDrawn, setDrawn] = useState(false)
  // The profile may come later than the page. It counts until the user decides otherwise.
  const saved = isCleared || isDrawn ? '' : profile
  return {
    /** The storage key of the signature to use again, or an empty text. */
    saved,
    isOn: chosen ?? saved !== '',
    turn(on: boolean) {
      setChosen(on)
      setDrawn(false)
    },
    isDrawn,
    began: () => setDrawn(true),
    forgetStrokes: () => setDrawn(false),
    clear() {
      setCleared(true)
      setChosen(true)
      setDrawn(false)
    },
  }
}

export type SignatureChoice = ReturnType<typeof useSignature>
