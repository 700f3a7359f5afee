/*
 * Draws a pill-shaped button with a gradient that runs from left to right. The gradient view
 * carries the shape and the caller's style, while the `PressArea` inside fills it, lines up icon
 * and title and takes the press. Only that inner area dims, so the background keeps its full
 * colour under a finger.
 */
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { bold } from './fonts'
import { PressArea } from './PressArea'
import { Text } from './Text'

interface GradientButtonProps {
  title: string
  /** Stands before the title. */
  icon?: ReactNode
  onPress: () => void
  /**
   * Comes after the button's own style and so overrides its margins or height.
   */
  style?: StyleProp<ViewStyle>
}

const shades = ['rgb(105,126,255)', 'rgb(61,94,255)'] as const

/** The one button of a notice, 32 from both edges of its card. */
export function GradientButton({ title, icon, onPress, style }: GradientButtonProps) {
  return (
    <LinearGradient colors={shades} start={[0, 0]} end={[1, 0]} style={[styles.button, style]}>
      <PressArea style={styles.fill} dimmed={0.9} onPress={onPress}>
        {icon}
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
      </PressArea>
    </LinearGradient>
  )
}

/**
 * The radius is half of the height 36, which makes the ends full half circles.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', height: 36, marginHorizontal: 32, borderRadius: 18, overflow: 'hidden' },
  fill: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  title: { ...bold, fontSize: 18, color: 'white' },
})
