import { useState } from 'react'
import { systemAlert } from '@/platform/systemAlert'
import { Tool } from '@/service/Tool'
import { isHudHeld } from './holdHud'
import type { Screen } from './useScreen'

/** Toasts the first check that is wrong. Only when none is, a form may be sent. */
export function passes(checks: readonly (readonly [wrong: boolean, text: string])[]): boolean {
  for (const [wrong, text] of checks) {
    if (!wrong) continue
    Tool.showToast(text)
    return false
  }
  return true
}

/** Asks before something that cannot be taken back. */
export function confirm(text: string, agreed: () => void) {
  systemAlert('提示', text, [
    { text: '取消', style: 'cancel' },
    { text: '确定', onPress: agreed },
  ])
}

/** What a form hands to the loaders of its defaults: a late one does not take the place of what the user has chosen. */
export const preset = <State extends object, Field extends keyof State>(
  screen: Pick<Screen<State>, 'state' | 'setState'>,
  field: Field,
) => ({
  setState(patch: Pick<State, Field>) {
    if (!screen.state[field]) screen.setState(patch as Partial<State>)
  },
})

/** How many actions of `once` are under way. */
let actions = 0

/** Asks this question before a form closes with what was typed into it. */
export function askToLeave(question: () => void) {
  // While it is being sent the back key waits like the arrow, which can't be pressed under the progress mark.
  if (!(actions && isHudHeld())) question()
}

export const confirmLeave = (leave: () => void, text = '信息未保存，确定离开吗？') =>
  askToLeave(() => confirm(text, leave))

/** An action that does nothing while it is still under way: a double tap sends once. */
export function once<Given extends unknown[]>(act: (...given: Given) => unknown) {
  let isBusy = false
  return async (...given: Given) => {
    if (isBusy) return
    isBusy = true
    actions++
    try {
      await act(...given)
    } finally {
      actions--
      isBusy = false
    }
  }
}

/** `once` for a page's button. It keeps the function of the first drawing: what changes later is read from `screen`. */
export function useOnce<Given extends unknown[]>(act: (...given: Given) => unknown) {
  const [steady] = useState(() => once(act))
  return steady
}
