import { useEffect, useRef } from 'react'
import type { RefObject } from 'react'
import { Platform, StyleSheet } from 'react-native'
import type { StyleProp, TextInputProps, TextStyle } from 'react-native'
import type { TextInputHandle } from '@/component/base/Text'

/**
 * In a text that is set to the right, a tap beside it means its end. Phones and browsers put the caret before its first
 * character, where a 5 makes 5300 of 300.
 */
export function useEndOnTap(
  input: RefObject<TextInputHandle | null>,
  text: string,
  style: StyleProp<TextStyle>,
): Pick<TextInputProps, 'onPressIn' | 'onSelectionChange'> {
  const isRight = StyleSheet.flatten(style)?.textAlign === 'right'
  const tapped = useRef(false)
  useEffect(() => {
    if (Platform.OS !== 'web' || !isRight) return
    const element = input.current as unknown as HTMLInputElement
    const toEnd = () => {
      const { selectionEnd, value } = element
      if (selectionEnd === 0) element.setSelectionRange(value.length, value.length)
    }
    element.addEventListener('click', toEnd)
    return () => element.removeEventListener('click', toEnd)
  }, [input, isRight])
  if (Platform.OS === 'web' || !isRight) return {}
  return {
    onPressIn() {
      tapped.current = true
    },
    onSelectionChange({ nativeEvent: { selection } }) {
      if (tapped.current && selection.end === 0) input.current?.setSelection(text.length, text.length)
      tapped.current = false
    },
  }
}
