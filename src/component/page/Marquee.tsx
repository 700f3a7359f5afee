import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { FitText } from '@/component/base/FitText'
import { onNativeSide, useReducedMotion } from '@/component/base/motion'
import { Text } from '@/component/base/Text'

const unitsPerSecond = 60
const pause = 1000

/**
 * A title that can be too long for its box: it stands a moment, leaves to the left and comes in again from the right.
 * Where nothing may move it takes two lines.
 */
export function Marquee({
  text,
  style,
  box,
}: {
  text: string
  style: StyleProp<TextStyle>
  box?: StyleProp<ViewStyle>
}) {
  const [left] = useState(() => new Animated.Value(0))
  const [boxWidth, setBoxWidth] = useState(0)
  const [textWidth, setTextWidth] = useState(0)
  const still = useReducedMotion()

  useEffect(() => {
    if (!boxWidth || !textWidth) return
    if (textWidth <= boxWidth) return left.setValue((boxWidth - textWidth) / 2)
    const run = (from: number, to: number) => [
      Animated.timing(left, { toValue: from, duration: 0, ...onNativeSide }),
      Animated.timing(left, {
        toValue: to,
        duration: ((from - to) / unitsPerSecond) * 1000,
        easing: Easing.linear,
        ...onNativeSide,
      }),
    ]
    const round = Animated.loop(Animated.sequence([Animated.delay(pause), ...run(0, -textWidth), ...run(boxWidth, 0)]))
    left.setValue(0)
    round.start()
    return () => round.stop()
  }, [left, boxWidth, textWidth])

  if (still) {
    return (
      <View style={[styles.box, box]}>
        <FitText role="heading" style={[style, styles.still]} lines={2} smallest={11}>
          {text}
        </FitText>
      </View>
    )
  }
  return (
    <View style={[styles.box, box]} onLayout={({ nativeEvent }) => setBoxWidth(nativeEvent.layout.width)}>
      <Animated.View style={[styles.strip, { transform: [{ translateX: left }] }]}>
        <Text
          role="heading"
          style={style}
          numberOfLines={1}
          onLayout={({ nativeEvent }) => setTextWidth(nativeEvent.layout.width)}
        >
          {text}
        </Text>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  still: { flex: 1, fontSize: 15, lineHeight: 19, textAlign: 'center' },
  // Wider than any title: phones cut a text that is longer than what holds it.
  strip: { flexDirection: 'row', width: 4000 },
})
