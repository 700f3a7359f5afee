import { useFocusEffect } from '@react-navigation/native'
import { Fragment, useCallback, useRef } from 'react'
import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { useReducedMotion } from '@/component/base/motion'

interface CarouselProps<Name> {
  width: number
  pictures: readonly Name[]
  draw(name: Name): ReactNode
  style?: StyleProp<ViewStyle>
}

/** Pictures that turn to the next one every three seconds while the page is in sight. */
export function Carousel<Name>({ width, pictures, draw, style }: CarouselProps<Name>) {
  const count = pictures.length
  const pager = useRef<ScrollView>(null)
  const page = useRef(0)
  const still = useReducedMotion()
  useFocusEffect(
    useCallback(() => {
      if (still || count < 2) return
      const turn = () => pager.current?.scrollTo({ x: (page.current + 1) * width, animated: true })
      const turning = setInterval(turn, 3000)
      return () => clearInterval(turning)
    }, [width, still, count]),
  )
  const follow = (left: number) => {
    page.current = Math.round(left / width)
    if (left > count * width - 1) pager.current?.scrollTo({ x: 0, animated: false })
  }
  // The first one stands once more behind the last: from there back to the start nothing seems to move.
  const pages = count > 1 ? [...pictures, ...pictures.slice(0, 1)] : pictures
  return (
    <ScrollView
      ref={pager}
      horizontal
      pagingEnabled
      style={style}
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
    >
      {pages.map((name, index) => (
        <Fragment key={index}>{draw(name)}</Fragment>
      ))}
    </ScrollView>
  )
}
