import { useLayoutEffect, useRef } from 'react'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { PressRow } from '@/component/base/PressArea'
import { TextButton } from '@/component/base/TextButton'
import { guardPresses } from '@/platform/pressGuard'
import { useGestures } from '@/platform/useGestures'

interface SwipeAction {
  title: string
  /** Red when left out. */
  color?: string
  press: () => void
}

interface SwipeRowProps {
  /** The buttons behind the row, from left to right; without any it stays where it is. */
  actions?: readonly SwipeAction[]
  /** A tap on the row while its buttons are covered. */
  onPress?: () => void
  /** The name of a row that holds another button: it is no button itself. */
  group?: string
  /** As high as what holds it, in place of its content. */
  fills?: boolean
  children: ReactNode
}

interface Slider {
  close(): void
}

/** One row stands open at most. */
let opened: Slider | null = null

/** A button behind a row was pressed, and the rows have not moved yet. */
let acted = false

/**
 * The row that moves up lies under the finger that has just deleted the one before: its second tap must hit nothing, also
 * a slow one, which would choose another payee or another address.
 */
function useGuardedMove() {
  useLayoutEffect(
    () => () => {
      if (acted) guardPresses(600)
      acted = false
    },
    [],
  )
}

/** A row that slides to the left and uncovers its buttons. */
export function SwipeRow({ actions = [], onPress, group, fills, children }: SwipeRowProps) {
  const gestures = useGestures()
  const slider = useRef<Slider>(null)
  const released = useRef(0)
  useGuardedMove()
  const place = fills ? styles.fills : styles.asHigh
  const row = (press = onPress) => (
    <PressRow role={group ? 'group' : 'button'} aria-label={group} style={[styles.row, place]} onPress={press}>
      {children}
    </PressRow>
  )
  if (!gestures || !actions.length) return row()
  const { GestureHandlerRootView, Swipeable } = gestures

  const takeOver = () => {
    if (opened !== slider.current) opened?.close()
    opened = slider.current
  }
  const close = () => {
    slider.current?.close()
    if (opened === slider.current) opened = null
  }
  const press = () => {
    // In the browser the end of a slide also counts as a press, which a busy one tells late.
    if (Date.now() - released.current < 300) return
    if (opened === slider.current) close()
    else onPress?.()
  }
  return (
    <GestureHandlerRootView style={place}>
      <Swipeable
        // The library's own type of it is not ours to name.
        ref={slider as never}
        containerStyle={place}
        childrenContainerStyle={place}
        overshootRight={false}
        rightThreshold={40}
        onSwipeableOpenStartDrag={takeOver}
        onSwipeableWillOpen={() => {
          released.current = Date.now()
          takeOver()
        }}
        renderRightActions={() => (
          <View style={styles.actions}>
            {actions.map(({ title, color = '#ff3a2f', press }) => (
              <TextButton
                key={title}
                title={title}
                onPress={() => {
                  // The buttons still take the second tap of a double tap while the row slides back.
                  if (opened !== slider.current) return
                  close()
                  acted = true
                  // The row itself comes under the finger until it has gone.
                  released.current = Date.now() + 1500
                  press()
                }}
                bgStyle={[styles.action, { backgroundColor: color }]}
                textStyle={styles.title}
              />
            ))}
          </View>
        )}
      >
        {row(onPress && press)}
      </Swipeable>
    </GestureHandlerRootView>
  )
}

const styles = StyleSheet.create({
  row: { backgroundColor: 'white' },
  fills: { flex: 1 },
  asHigh: { flexGrow: 0 },
  actions: { flexDirection: 'row' },
  action: { width: 80, height: '100%' },
  title: { fontSize: 15, color: 'white' },
})
