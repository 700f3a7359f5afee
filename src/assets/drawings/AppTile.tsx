/*
 * Builds tile components from an icon and the name of a shade. The outer call fixes both, and the
 * component it returns takes size and style at render time. Call it at module level: a call during
 * a render would make a new component type and remount the tile.
 */
import { LinearGradient } from 'expo-linear-gradient'
import type { ComponentType } from 'react'
import { StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import type { Drawing } from '../pictureTable'

const shades = {
  blue: ['#7396ff', '#3d5eff'],
  sky: ['#5cc4f2', '#1f8fe0'],
  green: ['#5fd0a6', '#1ea97c'],
  orange: ['#ffb964', '#f5862b'],
  red: ['#ff9a8b', '#ee5a5f'],
  violet: ['#a78bfa', '#6f4fe8'],
} as const

/** A white icon on a rounded tile whose colour deepens downwards: the picture of an app. */
export const appTile = (Icon: ComponentType<Drawing & { fill: string }>, shade: keyof typeof shades) =>
  function AppTile({ width, height, style }: Drawing & { style?: StyleProp<ViewStyle> }) {
    // Sizes follow the given box: at 50 by 50 the corner radius is 16 and the icon 31 by 31. The
    // style comes last, so it can override them.
    return (
      <LinearGradient
        colors={shades[shade]}
        start={[0.2, 0]}
        end={[0.8, 1]}
        style={[styles.tile, { width, height, borderRadius: height * 0.32 }, style]}
      >
        <Icon
          width={width * 0.62}
          height={height * 0.62}
          color="#fff"
          strokeWidth={2}
          fill="rgba(255, 255, 255, 0.28)"
        />
      </LinearGradient>
    )
  }

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center' },
})
