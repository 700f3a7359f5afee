import { useEffect, useEffectEvent, useState } from 'react'
import type { ReactNode } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { onNativeSide, useReducedMotion } from '@/component/base/motion'

interface VerticalTickerProps<Item> {
  data: readonly Item[]
  renderContentItem: (item: Item, index: number) => ReactNode
  /** How long a line stands, and how long it takes to the next one, in ms. */
  delay?: number
  duration?: number
  scrollHeight?: number
  scrollStyle?: StyleProp<ViewStyle>
  enableAnimation?: boolean
  onChange?: (index: number) => void
}

/** Shows one line at a time and moves on to the next by itself, round and round. */
export function VerticalTicker<Item>({
  data,
  renderContentItem,
  delay = 500,
  duration = 500,
  scrollHeight = 32,
  scrollStyle,
  enableAnimation = true,
  onChange,
}: VerticalTickerProps<Item>) {
  const [top] = useState(() => new Animated.Value(0))
  const changed = useEffectEvent((index: number) => onChange?.(index))
  const moves = !useReducedMotion() && enableAnimation
  const count = data.length

  useEffect(() => {
    if (!moves || !count) return
    let line = 0
    let waiting = setTimeout(step, delay)
    function step() {
      line++
      changed(line % count)
      const toValue = -line * scrollHeight
      Animated.timing(top, { toValue, duration, easing: Easing.linear, ...onNativeSide }).start(({ finished }) => {
        if (!finished) return
        // The first line stands once more behind the last: from there back to the start nothing seems to move.
        if (line === count) {
          line = 0
          top.setValue(0)
        }
        waiting = setTimeout(step, delay)
      })
    }
    return () => {
      clearTimeout(waiting)
      top.stopAnimation()
      top.setValue(0)
    }
  }, [top, count, delay, duration, scrollHeight, moves])

  const lines = count ? [...data, data[0]!] : []
  return (
    <View style={[styles.window, { height: scrollHeight }]}>
      <Animated.View style={{ transform: [{ translateY: top }] }}>
        {lines.map((item, index) => (
          <View key={index} style={[{ height: scrollHeight }, scrollStyle]} aria-hidden={index === count}>
            {renderContentItem(item, index % count)}
          </View>
        ))}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
})
