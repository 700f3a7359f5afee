/*
 * Scrolls a column of rows natively and reports each offset and the start and end of a drag; which
 * row is meant is left to the holder.
 */
import { useImperativeHandle, useRef } from 'react'
import { ScrollView, View } from 'react-native'
import { rowHeight } from './wheelRows'
import type { WheelTrackProps } from './wheelRows'

export function WheelTrack({ ref, rows, startRow, height, scrolled, held, children }: WheelTrackProps) {
  const view = useRef<ScrollView>(null)
  useImperativeHandle(
    ref,
    () => ({ scrollTo: (row, animated) => view.current?.scrollTo({ y: row * rowHeight, animated }) }),
    [],
  )
  // The content is one view height plus all rows but one, so the furthest offset is (rows - 1) *
  // rowHeight: with 5 rows the last stop is row 4, counted from 0.
  return (
    <ScrollView
      ref={view}
      style={{ height }}
      contentOffset={{ x: 0, y: startRow * rowHeight }}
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
