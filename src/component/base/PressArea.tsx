import type { ReactNode } from 'react'
import { Platform, Pressable, StyleSheet, View } from 'react-native'
import type { PressableProps, StyleProp, ViewStyle } from 'react-native'

interface PressRowProps extends Omit<PressableProps, 'style' | 'children'> {
  style?: StyleProp<ViewStyle>
  /** It stands for the present choice. */
  isChosen?: boolean
  children?: ReactNode
}

interface PressAreaProps extends Omit<PressRowProps, 'isChosen'> {
  /** How much of it is seen while it is pressed. */
  dimmed?: number
}

/** A button that dims while it is pressed. Its role reaches screen readers on every platform. */
export const PressArea = ({ style, dimmed = 0.85, role = 'button', hitSlop, children, ...area }: PressAreaProps) => (
  <Pressable role={role} hitSlop={hitSlop} style={({ pressed }) => [style, pressed && { opacity: dimmed }]} {...area}>
    {Platform.OS === 'web' && !!hitSlop && <Surroundings reach={hitSlop} />}
    {children}
  </Pressable>
)

/**
 * The same for rows, cards and the lines of menus. They turn grey, for dimming hardly shows on white. Without something
 * to do it is no button.
 */
export function PressRow({ style, role = 'button', isChosen = false, 'aria-label': label, ...row }: PressRowProps) {
  if (!row.onPress) return <View style={style}>{row.children}</View>
  return (
    <Pressable
      role={role}
      // In a browser a group needs a name; a phone would read nothing else of it.
      aria-label={role === 'group' && Platform.OS !== 'web' ? undefined : label}
      // The browser's buttons know no selection.
      aria-current={isChosen}
      accessibilityState={{ selected: isChosen }}
      style={({ pressed }) => [style, pressed && styles.pressed]}
      {...row}
    />
  )
}

/** The browser knows no `hitSlop`: there an unseen layer takes the presses beside a small button. */
function Surroundings({ reach }: { reach: NonNullable<PressableProps['hitSlop']> }) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof reach === 'number' ? { top: reach, right: reach, bottom: reach, left: reach } : reach
  return <View style={[styles.surroundings, { top: -top, right: -right, bottom: -bottom, left: -left }]} />
}

const styles = StyleSheet.create({
  pressed: { backgroundColor: '#ececec' },
  surroundings: { position: 'absolute' },
})
