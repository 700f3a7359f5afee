/*
 * Draws a rounded button in the theme colour, or in white with coloured edge and title when
 * outlined. Presses pass through afterEditing before they reach the caller.
 */
import { StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { afterEditing } from '@/component/base/editing'
import { bold } from '@/component/base/fonts'
import { TextButton } from '@/component/base/TextButton'
import { Color } from '@/service/Color'

interface PillButtonProps {
  title: string
  /** White with a blue edge: the less likely of two. */
  outlined?: boolean
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

export const PillButton = ({ title, outlined, onPress, style }: PillButtonProps) => (
  <TextButton
    title={title}
    onPress={afterEditing(onPress)}
    bgStyle={[styles.button, outlined && styles.outlined, style]}
    textStyle={[styles.title, outlined && styles.blue]}
  />
)

/**
 * Later styles win: outlined changes only the background and so keeps the blue edge, and the
 * caller's style comes last. A height of 36 from the applicants' rows thus replaces the 40 here.
 */
const styles = StyleSheet.create({
  button: {
    height: 40,
    borderWidth: 1,
    borderColor: Color.themeColor,
    borderRadius: 20,
    backgroundColor: Color.themeColor,
  },
  outlined: { backgroundColor: 'white' },
  title: { ...bold, fontSize: 15, color: 'white' },
  blue: { color: Color.themeColor },
})
