import type { View } from 'react-native'

/** Moves the keyboard on to what has just opened. Answers how it goes back. Phones do this by themselves. */
export const takeFocus = (_opened: View | null): (() => void) | undefined => undefined
