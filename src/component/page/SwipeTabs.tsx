import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import type { ReactNode, Ref } from 'react'
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native'
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'
import { onNativeSide } from '@/component/base/motion'
import { outOfReach } from '@/component/base/outOfReach'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { guardPresses } from '@/platform/pressGuard'
import { useLatest } from '@/screen/useLatest'
import { Color } from '@/service/Color'

export interface SwipeTabsHandle {
  goTo(index: number): void
}

interface SwipeTabsProps {
  ref?: Ref<SwipeTabsHandle>
  tabs: readonly (readonly [label: string, content: ReactNode])[]
  /** The tab shown first. */
  first?: number
  changed?: (index: number) => void
  labelSize?: number
  /** The label in sight is dark, with a line under it. */
  underlined?: boolean
  /** `false`: only the labels and `goTo` lead to another page. */
  swipes?: boolean
  /** Only `goTo` leads to another page. */
  fixed?: boolean
}

const restsAfter = 150

/** Pages side by side under their labels, to be tapped or swiped. All of them are there from the start. */
export function SwipeTabs({
  ref,
  tabs,
  first = 0,
  changed,
  labelSize = 14,
  underlined = false,
  fixed = false,
  swipes = !fixed,
}: SwipeTabsProps) {
  const { width } = useWindowDimensions()
  const pager = useRef<ScrollView>(null)
  const [index, setIndex] = useState(first)
  const [offset] = useState(() => new Animated.Value(first * width))
  /** The tab that the pages are moving to by themselves: those on the way are not shown. */
  const target = useRef<number>(undefined)
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(resting.current), [])

  const show = (next: number) => {
    if (next === index) return
    setIndex(next)
    changed?.(next)
  }
  const goTo = (next: number) => {
    clearTimeout(resting.current)
    target.current = next
    pager.current?.scrollTo({ x: next * width })
    // The second tap of a double tap must not press what now stands under the finger.
    if (fixed && next !== index) guardPresses()
    show(next)
  }
  useImperativeHandle(ref, () => ({ goTo }))
  const follow = ({ nativeEvent: { contentOffset, layoutMeasurement } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The browser tells the end of a movement a moment later, and of a page that is covered by then it knows no place.
    if (!layoutMeasurement.width) return
    const reached = Math.max(0, Math.min(tabs.length - 1, Math.round(contentOffset.x / width)))
    const arrived = () => {
      target.current = undefined
      show(reached)
    }
    clearTimeout(resting.current)
    // The browser stops a movement to bring an input into sight: it is finished then.
    if (!swipes)
      resting.current = setTimeout(() => {
        if (reached !== latest.current) goTo(latest.current)
      }, restsAfter)
    else if (target.current === undefined || target.current === reached) arrived()
    // A trackpad or the keyboard can lead the pages elsewhere.
    else resting.current = setTimeout(arrived, restsAfter)
  }
  // In a window of another width the same page stays in sight.
  const latest = useLatest(index)
  useLayoutEffect(() => pager.current?.scrollTo({ x: latest.current * width, animated: false }), [latest, width])

  return (
    <View style={styles.tabs}>
      <TabBar
        labels={tabs.map(([label]) => label)}
        index={index}
        offset={offset}
        labelSize={labelSize}
        underlined={underlined}
        press={fixed ? undefined : goTo}
      />
      <Animated.ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        scrollEnabled={swipes}
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        contentOffset={{ x: first * width, y: 0 }}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
          ...onNativeSide,
          listener: follow,
        })}
        onTouchStart={() => {
          target.current = undefined
        }}
        style={styles.pager}
      >
        {tabs.map(([label, content], place) => (
          <View
            key={label}
            ref={outOfReach(place !== index)}
            aria-hidden={place !== index}
            style={[styles.page, { width }]}
          >
            {content}
          </View>
        ))}
      </Animated.ScrollView>
    </View>
  )
}

interface TabBarProps {
  labels: readonly string[]
  /** The tab in sight. */
  index: number
  /** How far the pages are scrolled; the line follows them. */
  offset: Animated.Value
  labelSize: number
  underlined: boolean
  /** Without it the labels only tell where one is. */
  press?: (index: number) => void
}

function TabBar({ labels, index, offset, labelSize, underlined, press }: TabBarProps) {
  const { width } = useWindowDimensions()
  return (
    <View role="tablist" style={styles.bar}>
      {labels.map((label, place) => (
        <PressArea
          key={label}
          role="tab"
          aria-selected={place === index}
          disabled={!press}
          style={styles.tab}
          onPress={() => press?.(place)}
        >
          <Text
            style={[
              styles.label,
              { fontSize: labelSize },
              place === index && { color: underlined ? Color.blackText : Color.themeColor },
            ]}
          >
            {label}
          </Text>
        </PressArea>
      ))}
      {underlined && (
        <Animated.View
          style={[
            styles.line,
            { width: width / labels.length - 40, transform: [{ translateX: Animated.divide(offset, labels.length) }] },
          ]}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  tabs: { flex: 1 },
  bar: {
    flexDirection: 'row',
    height: 50,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: 'rgba(133, 133, 133, 0.18)',
    backgroundColor: 'white',
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { color: Color.paleText },
  line: { position: 'absolute', left: 20, bottom: 0, height: 2, backgroundColor: Color.themeColor },
  pager: { flex: 1 },
  page: { flex: 1 },
})
