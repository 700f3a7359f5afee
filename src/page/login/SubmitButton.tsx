/*
 * Draws the button under a login form in two looks. `ready` alone decides: it enables the press
 * and picks the colours, so look and effect can't drift apart.
 */
import { StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { afterEditing } from '@/component/base/editing'
import { bold } from '@/component/base/fonts'
import { TextButton } from '@/component/base/TextButton'
import { Color } from '@/service/Color'

interface SubmitButtonProps {
  title: string
  /** Pale and without effect until the input is right. */
  ready: boolean
  onPress: () => void
  /**
   * Comes last in the list of styles, so it wins over the values below: the popup for joining a
   * company gets a top margin of 18 instead of 40.
   */
  style?: StyleProp<ViewStyle>
}

/** The button that sends what was typed on the pages of the login. */
export function SubmitButton({ title, ready, onPress, style }: SubmitButtonProps) {
  return (
    <TextButton
      title={title}
      disabled={!ready}
      activeOpacity={0.85}
      onPress={afterEditing(onPress)}
      bgStyle={[styles.button, ready ? styles.ready : styles.pale, style]}
      textStyle={[styles.title, !ready && styles.quiet]}
    />
  )
}

/**
 * The radius is half of the height, 24 of 48, which makes the ends round.
 */
const styles = StyleSheet.create({
  button: {
    height: 48,
    marginTop: 40,
    marginHorizontal: 25,
    borderRadius: 24,
  },
  ready: { backgroundColor: Color.themeColor, boxShadow: '0 6px 16px rgba(61, 94, 255, 0.28)' },
  pale: { backgroundColor: '#D9DFFF' },
  title: { ...bold, fontSize: 17, letterSpacing: 1, color: 'white' },
  quiet: { color: Color.themeColor },
})
