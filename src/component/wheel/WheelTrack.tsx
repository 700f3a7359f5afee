/*
 * Draws the native scrolling part of a wheel as a snapping ScrollView: offsets go out through
 * scrolled, the start and end of a drag through held, and the parent moves it through the ref.
 */
import { useImperativeHandle, useRef, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { rowHeight } from './wheelRows'
import type { WheelTrackProps } from './wheelRows'

export function WheelTrack({ ref, rows, startRow, height, scrolled, held, children }: WheelTrackProps) {
  const view = useRef<ScrollView>(null)
  // A new one would end the way to a tapped row at once.
  const [start] = useState({ x: 0, y: startRow * rowHeight })
  useImperativeHandle(
    ref,
    () => ({ scrollTo: (row, animated) => view.current?.scrollTo({ y: row * rowHeight, animated }) }),
    [],
  )
  // The content is sized so that the furthest offset is the last row: 12 rows at height 220 give
  // 11 * 44 + 220 = 704, and 704 - 220 = 484 is row 11.
  return (
    <ScrollView
      ref={view}
      style={{ height }}
      contentOffset={start}
      snapToInterval={rowHeight}
      decelerationRate="fast"
      showsVerticalScrollIndicator={false}
      overScrollMode="never"
      nestedScrollEnabled
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => scrolled(nativeEvent.contentOffset.y)}
      onScrollBeginDrag={() => held(true)}
      onScrollEndDrag={() => held(false)}
    >
      <View style={{ height: (rows - 1) * rowHeight + height }}>{children}</View>
    </ScrollView>
  )
}
