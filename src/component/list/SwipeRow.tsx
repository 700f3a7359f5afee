import { useRef } from 'react'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { TextButton } from '@/component/base/TextButton'
import { useGestures } from '@/platform/useGestures'

interface SwipeAction {
  title: string
  /** Red when left out. */
  color?: string
  press: () => void
}

interface SwipeRowProps {
  /** The buttons behind the row, from left to right. */
  actions: readonly SwipeAction[]
  children: ReactNode
}

interface Opened {
  close(): void
}

/** One row stands open at most. */
let opened: Opened | null = null

/** A row that slides to the left and uncovers its buttons. */
export function SwipeRow({ actions, children }: SwipeRowProps) {
  const gestures = useGestures()
  const row = useRef<Opened>(null)
  if (!gestures) return children
  const { GestureHandlerRootView, Swipeable } = gestures
  const takeOver = () => {
    if (opened !== row.current) opened?.close()
    opened = row.current
  }
  const act = (press: () => void) => () => {
    row.current?.close()
    press()
  }
  return (
    <GestureHandlerRootView>
      <Swipeable
        // A plain object ref: the library's own type of it is not ours to name.
        ref={row as never}
        friction={1}
        overshootRight={false}
        rightThreshold={40}
        onSwipeableOpenStartDrag={takeOver}
        onSwipeableWillOpen={takeOver}
        renderRightActions={() => (
          <View style={styles.actions}>
            {actions.map(({ title, color = '#ff3a2f', press }) => (
              <TextButton
                key={title}
                title={title}
                onPress={act(press)}
                bgStyle={[styles.action, { backgroundColor: color }]}
                textStyle={styles.title}
              />
            ))}
          </View>
        )}
      >
        {children}
      </Swipeable>
    </GestureHandlerRootView>
  )
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row' },
  action: { width: 80, height: '100%' },
  title: { fontSize: 15, color: 'white' },
})
