/*
 * Lays a `TextButton` without a background of its own over a gradient that gives the button its
 * shape and colour.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { bold } from './fonts'
import { TextButton } from './TextButton'

interface GradientButtonProps {
  title: string
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * `as const` keeps this a tuple of two colours, where a plain array would be typed as one of
 * unknown length.
 */
const shades = ['rgb(105,126,255)', 'rgb(61,94,255)'] as const

/** The one button of a notice, 32 from both edges of its card. */
export function GradientButton({ title, onPress, style }: GradientButtonProps) {
  // From x = 0 to x = 1 at the same y, the shades run from left to right.
  return (
    <LinearGradient colors={shades} start={[0, 0]} end={[1, 0]} style={[styles.button, style]}>
      <TextButton title={title} onPress={onPress} bgStyle={styles.fill} textStyle={styles.title} />
    </LinearGradient>
  )
}

/**
 * The radius is half the height, which makes round ends; a `style` with another height needs its
 * own radius.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', height: 36, marginHorizontal: 32, borderRadius: 18, overflow: 'hidden' },
  fill: { flex: 1 },
  title: { ...bold, fontSize: 18, color: 'white' },
})
