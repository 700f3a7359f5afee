import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Picture } from '@/assets/home'
import { useReducedMotion } from '@/component/base/motion'

const pictures = ['banner_1', 'banner_2', 'banner_3', 'banner_4', 'banner_5', 'banner_6', 'banner_7'] as const
// The first one stands once more behind the last: from there back to the start nothing seems to move.
const pages = [...pictures, pictures[0]]

/** Pictures that turn to the next one every three seconds while the page is in sight. */
export function HomeBanner() {
  const width = useWindowDimensions().width - 24
  const pager = useRef<ScrollView>(null)
  const page = useRef(0)
  const still = useReducedMotion()
  useFocusEffect(
    useCallback(() => {
      if (still) return
      const turn = () => pager.current?.scrollTo({ x: (page.current + 1) * width, animated: true })
      const turning = setInterval(turn, 3000)
      return () => clearInterval(turning)
    }, [width, still]),
  )
  const follow = (left: number) => {
    page.current = Math.round(left / width)
    if (left > pictures.length * width - 1) pager.current?.scrollTo({ x: 0, animated: false })
  }
  return (
    <View style={[styles.block, { width }]}>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        style={styles.pager}
        tabIndex={0}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      >
        {pages.map((name, index) => (
          <Picture key={index} name={name} width={width} height={80} />
        ))}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { alignSelf: 'center', height: 90, paddingTop: 10 },
  pager: { borderRadius: 10 },
})
