import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { StyleProp, TextProps, TextStyle } from 'react-native'
import { Text, useTextScale } from './Text'

interface FitTextProps extends Pick<TextProps, 'role'> {
  'aria-level'?: number
  style?: StyleProp<TextStyle>
  /** The width of its place. Left out it is measured, and must not depend on the text: let it stretch. */
  room?: number
  /** What doesn't fit at this size is cut off. */
  smallest?: number
  /** The texts of its column, in places of the same width: all get the size of the longest. */
  column?: readonly string[]
  /** Two lines have the height that their unenlarged text needs. */
  lines?: 1 | 2
  /** Records can lack a name: that must not break the page that lists them. */
  children?: string | null
}

/** A text that gets smaller when it is too long for its place, so that no digit of an amount is lost. */
export function FitText({ room, smallest = 0, column = [], lines = 1, style, children, ...spoken }: FitTextProps) {
  const [measured, setMeasured] = useState(Infinity)
  const scale = useTextScale()
  const { fontSize = 14, lineHeight } = StyleSheet.flatten(style) ?? {}
  const sizes = [children ?? '', ...column].map((text) =>
    fittingFontSize(text, room ?? measured, fontSize, scale, lines),
  )
  const size = Math.max(smallest, Math.min(...sizes))
  const height = lineHeight && (lineHeight * Math.max(1, size / fontSize)) / scale
  return (
    <Text
      {...spoken}
      style={[style, { fontSize: size / scale, lineHeight: height }]}
      numberOfLines={lines}
      onLayout={room === undefined ? ({ nativeEvent }) => setMeasured(nativeEvent.layout.width) : undefined}
    >
      {children}
    </Text>
  )
}

/** How wide a character is, measured in its height. */
const widthOf = (sign: string) => (/[.,:]/.test(sign) ? 0.3 : /[A-Z]/.test(sign) ? 0.75 : sign > '\u2e80' ? 1 : 0.6)

/** The size at which the text is drawn: larger than `fontSize` where the system enlarges texts and there is room. */
export function fittingFontSize(text: string, room: number, fontSize: number, scale = 1, lines = 1) {
  const width = [...text].reduce((sum, sign) => sum + widthOf(sign), 0)
  // Measured widths are rounded: half a unit more than there is would cut off the last sign.
  const inOneLine = Math.min(fontSize * scale, (room - 1) / width)
  return lines === 1 ? inOneLine : Math.max(inOneLine, Math.min(fontSize, room / Math.ceil(width / lines)))
}
