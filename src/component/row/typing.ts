import { useEffect, useRef } from 'react'
import { Platform } from 'react-native'
import { useLatest } from '@/screen/useLatest'

/** The piece that was typed into a text, with what stands before and behind it. */
export function typedInto(held: string, text: string) {
  let start = 0
  while (start < text.length && text[start] === held[start]) start++
  let kept = 0
  const most = Math.min(held.length, text.length) - start
  while (kept < most && text.at(-1 - kept) === held.at(-1 - kept)) kept++
  const end = text.length - kept
  return [text.slice(0, start), text.slice(start, end), text.slice(end)] as const
}

/**
 * iPhones write pinyin into the text itself, and don't tell that it is still to become characters, which are far fewer.
 * On other phones and in browsers only whole characters arrive.
 */
export const mayBePinyin = (held: string, text: string) =>
  Platform.OS === 'ios' && /^[a-z'\s]+$/i.test(typedInto(held, text)[1])

/**
 * Hands on what is looked for while it is typed: letters after a pause, else each of a pinyin would be searched for.
 */
export function useSearchedText(hear?: (text: string) => void) {
  const latest = useLatest(hear)
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined)
  const stop = () => clearTimeout(waiting.current)
  useEffect(() => stop, [])
  const search = (held: string, text: string) => {
    stop()
    if (mayBePinyin(held, text)) waiting.current = setTimeout(() => latest.current?.(text), 400)
    else hear?.(text)
  }
  return { search, stop }
}
