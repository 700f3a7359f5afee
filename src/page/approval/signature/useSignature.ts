import { useState } from 'react'
import { useSelector } from 'react-redux'
import type { RootState } from '@/store/createAppStore'

/** Whether a decision is signed, and with what: the user's saved signature or a new drawing. */
export function useSignature() {
  const profile = useSelector(({ userReducer }: RootState) => userReducer.userInfo?.signUri ?? '')
  const [isCleared, setCleared] = useState(false)
  const [chosen, setChosen] = useState<boolean>()
  const [isDrawn, setDrawn] = useState(false)
  /** The drawing of an answer that may still fail. */
  const [uploaded, setUploaded] = useState('')
  // The profile may come later than the page. It counts until the user decides otherwise.
  const saved = isDrawn ? '' : uploaded || (isCleared ? '' : profile)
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
    keep(drawing: string) {
      setUploaded(drawing)
      setDrawn(false)
    },
    forgetDrawing() {
      setUploaded('')
      setDrawn(false)
    },
    clear() {
      setCleared(true)
      setChosen(true)
      setUploaded('')
      setDrawn(false)
    },
  }
}

export type SignatureChoice = ReturnType<typeof useSignature>
