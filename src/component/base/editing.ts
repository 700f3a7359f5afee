import { Keyboard } from 'react-native'

/** Ends the editing of the input that has the focus. */
let finish: (() => void) | undefined

export const editing = {
  begin(end: () => void) {
    finish = end
  },
  end(end: () => void) {
    if (finish === end) finish = undefined
  },
}

/**
 * For buttons that leave the input in peace. On phones all do; in the browser a pressed button takes the focus away,
 * and what then happens in the input comes before the press counts.
 */
export const keepsFocus = { onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() }

/**
 * Leaves the input that has the focus and hides the keyboard. The phone tells an input of that only later:
 * whoever acts next, a button that submits for example, must find the finished text.
 */
export function endEditing() {
  finish?.()
  Keyboard.dismiss()
}

/** What a button does, once the input is left. */
export const afterEditing = (act: () => void) => () => {
  endEditing()
  act()
}
