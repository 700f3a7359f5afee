import { useRef, useState } from 'react'
import type { ReactElement } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import type { GalleryRefType } from 'react-native-zoom-toolkit'
import { PageLoading } from '@/component/page/PageLoading'
import { ignoreRelease, useDeskTurning } from '@/platform/pageGestures'
import { useGestures } from '@/platform/useGestures'
import { useLatest } from '@/screen/useLatest'

export interface Size {
  width: number
  height: number
}

interface ZoomPagesProps<Page> {
  pages: Page[]
  /** Draws one page no larger than the given size. */
  draw: (page: Page, size: Size) => ReactElement
  start?: number
  vertical?: boolean
  /** Hears the place of the page in sight, also that of the first one. */
  turned?: (index: number) => void
  tap?: () => void
  hold?: () => void
}

/** One page at a time: swiped to the next, enlarged by two fingers or a double tap. */
export function ZoomPages<Page>({ pages, draw, start = 0, vertical, ...hears }: ZoomPagesProps<Page>) {
  const gallery = useRef<GalleryRefType>(null)
  const place = useRef(start)
  const latest = useLatest(hears)
  // A gesture on its way ends when the gallery gets new functions.
  const [steady] = useState(() => ({
    onTap: () => latest.current.tap?.(),
    onLongPress() {
      ignoreRelease()
      latest.current.hold?.()
    },
    onIndexChange(index: number) {
      place.current = index
      latest.current.turned?.(index)
    },
  }))
  const [size, setSize] = useState<Size | null>(null)
  useDeskTurning((step) => gallery.current?.setIndex(place.current + step))
  const gestures = useGestures()
  if (!gestures) {
    return (
      <Pressable style={styles.area} onPress={steady.onTap}>
        <PageLoading />
      </Pressable>
    )
  }
  const { GestureHandlerRootView, Gallery } = gestures
  return (
    <GestureHandlerRootView
      style={styles.area}
      // The gallery makes styles of it, to which the browser's further fields don't belong.
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      {size && (
        <Gallery
          {...steady}
          ref={gallery}
          data={pages}
          renderItem={(page) => draw(page, size)}
          initialIndex={start}
          windowSize={3}
          maxScale={3}
          gap={10}
          vertical={vertical}
          tapOnEdgeToItem={false}
        />
      )}
    </GestureHandlerRootView>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
})
