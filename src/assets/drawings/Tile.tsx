/*
 * Wraps an icon component in a centred disc and returns a component that fits a picture table. A
 * passed `color` repaints the disc, while the icon stays white.
 */
import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import type { Drawing } from '../pictureTable'

/** A white line icon on a coloured disc: the large entries of menus. */
export const tile = (Icon: ComponentType<Drawing>, colour: string) =>
  function Tile({
    width,
    height,
    color = colour,
    strokeWidth = 1.8,
    style,
  }: Drawing & { style?: StyleProp<ViewStyle> }) {
    // A 65 x 65 tile gets radius 32.5 and a 31.2 icon; unequal sides give no circle.
    const look = { width, height, borderRadius: height / 2, backgroundColor: color }
    return (
      <View style={[styles.tile, look, style]}>
        <Icon width={width * 0.48} height={height * 0.48} color="#fff" strokeWidth={strokeWidth} />
      </View>
    )
  }

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center' },
})
