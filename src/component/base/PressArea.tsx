import { Pressable } from 'react-native'
import type { PressableProps, StyleProp, ViewStyle } from 'react-native'

interface PressAreaProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>
  /** How much of it is seen while it is pressed. */
  dimmed?: number
}

/** A touch area that dims while it is pressed. Its role reaches screen readers on every platform. */
export const PressArea = ({ style, dimmed = 0.85, role = 'button', ...area }: PressAreaProps) => (
  <Pressable role={role} style={({ pressed }) => [style, pressed && { opacity: dimmed }]} {...area} />
)
