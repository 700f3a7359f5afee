import { useState } from 'react'

export type GivenText = string | number | null

/** The text that an input holds: a new `defaultValue` of its holder takes its place. */
export function useHeldText(defaultValue: GivenText = '') {
  const [text, setText] = useState(String(defaultValue ?? ''))
  const [given, setGiven] = useState(defaultValue)
  if (!Object.is(defaultValue, given)) {
    setGiven(defaultValue)
    setText(String(defaultValue ?? ''))
  }
  return [text, setText] as const
}
