/*
 * Builds banner components from two texts, two shades and an icon. The returned component layers
 * two things in one clipped strip: an Svg with the ground, circles and words, and above it an
 * ordinary view that holds the icon. The Svg has no viewBox, so its coordinates are layout units
 * and do not scale with the strip.
 */
import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import Svg, { Circle, Path, Rect, Text } from 'react-native-svg'
import type { Drawing } from '../pictureTable'
import { useGradient } from './gradient'

/** A strip that speaks for one side of the app: words on the left, a sign on a sheet of glass on the right. */
export const banner = (title: string, line: string, shades: [from: string, to: string], Icon: ComponentType<Drawing>) =>
  function Banner({ width, height, style }: Drawing & { style?: StyleProp<ViewStyle> }) {
    const [shade, fill] = useGradient(...shades)
    // The wave is drawn to x 351 and y 80, while the circles keep their distance from the right
    // edge.
    return (
      <View style={[styles.strip, { width, height }, style]}>
        <Svg width={width} height={height}>
          {shade}
          <Rect width={width} height={height} fill={fill} />
          <Circle cx={width - 51} cy={92} r={76} fill="#fff" opacity={0.08} />
          <Circle cx={width - 101} cy={-26} r={62} fill="#fff" opacity={0.08} />
          <Path d="M0 68c44-20 82 6 134 0s92-30 217-14v26H0Z" fill="#fff" opacity={0.06} />
          <Text x={18} y={36} fontSize={18} fontWeight="bold" fill="#fff">
            {title}
          </Text>
          <Text x={18} y={57} fontSize={12} fill="#fff" opacity={0.85}>
            {line}
          </Text>
        </Svg>
        <View style={styles.glass}>
          <Icon width={30} height={30} color="#fff" strokeWidth={1.7} />
        </View>
      </View>
    )
  }

/**
 * In a strip 80 high, 13 above and 54 of glass leave 13 below. Its centre lies 24 + 27 = 51 from
 * the right, the same as the first circle's, so move both together.
 */
const styles = StyleSheet.create({
  strip: { borderRadius: 10, overflow: 'hidden' },
  glass: {
    position: 'absolute',
    top: 13,
    right: 24,
    width: 54,
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.35)',
    backgroundColor: 'rgba(255, 255, 255, 0.18)',
    transform: 'rotate(8deg)',
  },
})
