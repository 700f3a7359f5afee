import { useRef, useState } from 'react'
import type { ReactElement } from 'react'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { Gallery } from 'react-native-zoom-toolkit'
import type { GalleryRefType } from 'react-native-zoom-toolkit'
import { useDeskTurning } from '@/platform/deskTurning'

export interface Size {
  width: number
  height: number
}

export interface ZoomPagesProps<Page> {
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

/** One page at a time: swiped to the next, enlarged by two fingers or a double tap. Loads much code: import it late. */
export function ZoomPages<Page>({ pages, draw, start = 0, vertical, turned, tap, hold }: ZoomPagesProps<Page>) {
  const gallery = useRef<GalleryRefType>(null)
  const place = useRef(start)
  const [size, setSize] = useState<Size | null>(null)
  useDeskTurning((step) => gallery.current?.setIndex(place.current + step))
  return (
    <GestureHandlerRootView style={styles.area} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      {size && (
        <Gallery
          ref={gallery}
          data={pages}
          renderItem={(page) => draw(page, size)}
          initialIndex={start}
          windowSize={3}
          maxScale={3}
          gap={10}
          vertical={vertical}
          tapOnEdgeToItem={false}
          onIndexChange={(index) => {
            place.current = index
            turned?.(index)
          }}
          onTap={tap}
          onLongPress={hold}
        />
      )}
    </GestureHandlerRootView>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
})
