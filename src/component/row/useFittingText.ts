import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { StyleProp, TextInputProps, TextStyle } from 'react-native'
import { fittingFontSize } from '@/component/base/FitText'
import { useTextScale } from '@/component/base/Text'

const smallest = 12

/** What makes the text of a one-line input smaller when it is too long: the last digits of an account count too. */
export function useFittingText(text: string, style: StyleProp<TextStyle>): Pick<TextInputProps, 'style' | 'onLayout'> {
  const [width, setWidth] = useState(Infinity)
  const scale = useTextScale()
  const look = StyleSheet.flatten(style) ?? {}
  const { fontSize = 14, padding = 0, paddingHorizontal = padding } = look
  const { paddingLeft = paddingHorizontal, paddingRight = paddingHorizontal } = look
  const room = width - Number(paddingLeft) - Number(paddingRight)
  const size = Math.max(Math.min(smallest, fontSize), fittingFontSize(text, room, fontSize, scale))
  return { style: { fontSize: size / scale }, onLayout: ({ nativeEvent }) => setWidth(nativeEvent.layout.width) }
}
