/*
 * Shows full-window pages side by side, with marks for the current page and a button on the last
 * one. Scrolling is the single source of the position: `follow` turns the offset into `shown`, and
 * a pressed mark merely scrolls the pager, which reports back through `follow`. On the last page
 * the marks give way to the button, which calls `enter`.
 */
import { useRef, useState } from 'react'
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { TextButton } from '@/component/base/TextButton'
import { Color } from '@/service/Color'

interface GuidePagerProps {
  pages: readonly ReactNode[]
  /** Leaves the guide by the button on its last page. */
  enter: () => void
}

/** Pages as large as the window, to be swiped through. */
export function GuidePager({ pages, enter }: GuidePagerProps) {
  const [shown, setShown] = useState(0)
  const pager = useRef<ScrollView>(null)
  const { width, height } = useWindowDimensions()
  // With a single page this is 0, so the button shows at once and the marks never do. With no
  // pages it is -1, and neither appears.
  const last = pages.length - 1
  // Rounds to the nearest page, so the mark changes halfway through a swipe. At a width of 400, an
  // offset of 590 gives floor(1.975) = 1 and 610 gives floor(2.025) = 2. The bounds keep the
  // result on an existing page if the offset overshoots.
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setShown(Math.max(0, Math.min(last, Math.floor(nativeEvent.contentOffset.x / width + 0.5))))
  // Shared by the marks and the button, so that both sit at the same height, 48 above the space
  // kept free at the bottom.
  const lower = { bottom: 48 + useBottomSpace() }
  return (
    <View role="main" style={styles.window}>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
      >
        {pages.map((page, index) => (
          <View key={index} style={{ width, height }}>
            {page}
            {index === last && (
              <TextButton
                title="立即体验"
                onPress={enter}
                bgStyle={[styles.control, styles.enter, lower]}
                textStyle={styles.enterTitle}
              />
            )}
          </View>
        ))}
      </ScrollView>
      {shown < last && (
        <View style={[styles.control, styles.bars, lower]}>
          {pages.map((_, index) => (
            <PressArea
              key={index}
              aria-label={`第${index + 1}页`}
              aria-current={index === shown}
              style={styles.bar}
              onPress={() => pager.current?.scrollTo({ x: index * width })}
            >
              <View style={[styles.mark, index === shown && styles.marked]} />
            </PressArea>
          ))}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: 'white' },
  control: { position: 'absolute', alignSelf: 'center', height: 44 },
  enter: {
    width: 176,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: Color.themeColor,
    backgroundColor: 'white',
  },
  enterTitle: { ...bold, fontSize: 17, letterSpacing: 1, color: Color.themeColor },
  bars: { flexDirection: 'row' },
  bar: { justifyContent: 'center', paddingHorizontal: 4 },
  mark: { width: 22, height: 4, borderRadius: 2, backgroundColor: '#d9dfff' },
  marked: { backgroundColor: Color.themeColor },
})
