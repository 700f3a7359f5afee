import { useRef } from 'react'
import type { ScrollView } from 'react-native'

/** A block at the end of a page comes into sight when it unfolds: `bringEnd` is its `onExpanded`. */
export function useEndInSight() {
  const scroller = useRef<ScrollView>(null)
  const bringEnd = () => void setTimeout(() => scroller.current?.scrollToEnd(), 200)
  return { scroller, bringEnd }
}
