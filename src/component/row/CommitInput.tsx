import { useContext, useEffect, useRef, useState } from 'react'
import type { RefObject } from 'react'
import { Platform, StyleSheet } from 'react-native'
import type { TextInputProps } from 'react-native'
import { editing } from '@/component/base/editing'
import { TextInput } from '@/component/base/Text'
import type { TextInputHandle } from '@/component/base/Text'
import { useLatest } from '@/screen/useLatest'
import { Color } from '@/service/Color'
import { withPoint } from './decimalComma'
import { RequiredRow } from './RowFrame'
import { useEndOnTap } from './useEndOnTap'
import { useFittingText } from './useFittingText'
import { useTextLimit } from './useTextLimit'
import type { TextLimit } from './useTextLimit'

type Own = 'value' | 'onChangeText' | 'onChange' | 'onFocus' | 'onBlur' | 'onEndEditing' | 'defaultValue'

export interface CommitInputProps extends Omit<TextInputProps, Own>, TextLimit {
  value: string
  /** Hears whole texts only: what an input method is still composing comes when it is done. */
  onChangeText: (text: string) => void
  onFocus?: (input: TextInputHandle | null) => void
  /** The input lost the focus. */
  onBlur?: () => void
  /** The editing ended: once for each editing, after `onBlur`. */
  onEndEditing?: () => void
}

/**
 * A text input that shows `value` and nothing else: a text that its holder does not take is gone at once.
 * The browser has no end of editing, phones report it in differing order: both ends are made from the loss of focus.
 */
export function CommitInput({
  value,
  onChangeText,
  onFocus,
  onBlur,
  onEndEditing,
  maxNum,
  placeholderTextColor = Color.paleText,
  style,
  ...look
}: CommitInputProps) {
  const input = useRef<TextInputHandle>(null)
  const left = useRef(false)
  const limit = useTextLimit(value, { maxNum })
  const latest = useLatest({ onBlur, onEndEditing, leaveLimit: limit.leave })
  const [leave] = useState(() => () => {
    editing.end(leave)
    if (left.current) return
    left.current = true
    latest.current.leaveLimit()
    latest.current.onBlur?.()
    latest.current.onEndEditing?.()
  })
  useEffect(() => () => editing.end(leave), [leave])
  const isDecimal = look.keyboardType === 'decimal-pad' || look.keyboardType === 'numeric'
  const take = (typed: string) => {
    const taken = limit.fit(isDecimal ? withPoint(typed, value) : typed)
    if (taken !== undefined) onChangeText(taken)
  }
  const draft = useDraft(input, take)
  const text = draft.text ?? limit.pinyin ?? value
  const taps = useEndOnTap(input, text, style)
  const isRequired = useContext(RequiredRow)
  const fitting = useFittingText(text || (look.placeholder ?? ''), style)

  return (
    <TextInput
      autoComplete="off"
      spellCheck={false}
      {...(isRequired && required)}
      {...taps}
      {...look}
      placeholderTextColor={placeholderTextColor}
      style={[styles.input, style, !look.multiline && fitting.style]}
      onLayout={fitting.onLayout}
      ref={input}
      value={text}
      onChangeText={(typed) => {
        left.current = false
        if (!draft.take(typed)) take(typed)
      }}
      onFocus={() => {
        left.current = false
        editing.begin(leave)
        onFocus?.(input.current)
      }}
      onBlur={leave}
    />
  )
}

/** The browser has a word for it, phones read the hint. */
const required = { 'aria-required': true, accessibilityHint: '必填' }

/** Keeps what an input method is composing in the browser, which tells of it on the element alone. */
function useDraft(input: RefObject<TextInputHandle | null>, composed: (text: string) => void) {
  const [text, setText] = useState<string>()
  const composing = useRef(false)
  const latest = useLatest(composed)
  useEffect(() => {
    if (Platform.OS !== 'web') return
    const element = input.current as unknown as HTMLInputElement
    const start = () => {
      composing.current = true
    }
    const end = () => {
      composing.current = false
      setText(undefined)
      latest.current(element.value)
    }
    element.addEventListener('compositionstart', start)
    element.addEventListener('compositionend', end)
    return () => {
      element.removeEventListener('compositionstart', start)
      element.removeEventListener('compositionend', end)
    }
  }, [latest, input])
  const take = (drafted: string) => {
    if (composing.current) setText(drafted)
    return composing.current
  }
  return { text, take }
}

const styles = StyleSheet.create({
  // Without it the browser sets digits higher than Chinese characters.
  input: Platform.OS === 'web' ? { lineHeight: 22 } : {},
})
