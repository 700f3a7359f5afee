/*
 * Moves the focus into what has opened and returns the way back.
 */
import type { View } from 'react-native'

/** Browser half: see the phone's. */
export function takeFocus(opened: View | null) {
  const box = opened as unknown as HTMLElement | null
  const before = document.activeElement as HTMLElement | null
  box?.focus({ preventScroll: true })
  return () => {
    const now = document.activeElement
    // Focus that has meanwhile gone elsewhere on the page stays there.
    if (!now || now === document.body || box?.contains(now)) before?.focus({ preventScroll: true })
  }
}
