import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { StyleProp, TextStyle } from 'react-native'
import { Text } from './Text'

/** How wide a character is, measured in its height. */
const widthOf = (sign: string) => (/[.,:]/.test(sign) ? 0.3 : sign > '\u2e80' ? 1 : 0.6)

/**
 * One line that gets smaller when the text is too long for its place, so that no digit of an amount is lost. Its width
 * must not depend on the text: let it stretch.
 */
export function FitText({ style, children }: { style?: StyleProp<TextStyle>; children: string }) {
  const [room, setRoom] = useState(Infinity)
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {}
  const width = [...children].reduce((sum, sign) => sum + widthOf(sign), 0)
  return (
    <Text
      style={[style, { fontSize: Math.min(fontSize, room / width) }]}
      numberOfLines={1}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
    >
      {children}
    </Text>
  )
}
