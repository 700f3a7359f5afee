import { useLayoutEffect, useRef } from 'react'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { FocusEvent } from 'react-native'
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
  /** What the row stands for, as its buttons call it. */
  name: string
  /** It holds another button: it is no button itself. */
  group?: boolean
  /** A line of an `IndexedList`: as high as that has it, and its buttons keep clear of the letters. */
  fills?: boolean
  children: ReactNode
}

interface Slider {
  openRight(): void
  close(): void
}

/** One row stands open at most. */
let opened: Slider | null = null

/** A button behind a row was pressed, and the rows have not moved yet. */
let acted = false

/**
 * The row that moves up lies under the finger that has just deleted the one before: its second tap must hit nothing,
 * also a slow one, which would choose another payee or another address.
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
export function SwipeRow({ actions = [], onPress, name, group, fills, children }: SwipeRowProps) {
  const gestures = useGestures()
  const slider = useRef<Slider>(null)
  const released = useRef(0)
  useGuardedMove()
  const place = fills ? styles.fills : styles.asHigh
  const row = (press = onPress) => (
    <PressRow
      role={group ? 'group' : 'button'}
      aria-label={group ? name : undefined}
      style={[styles.row, place]}
      onPress={press}
      // The screen readers of phones don't see what lies behind it.
      accessibilityActions={actions.map(({ title }) => ({ name: title, label: title }))}
      onAccessibilityAction={({ nativeEvent }) =>
        actions.find(({ title }) => title === nativeEvent.actionName)?.press()
      }
    >
      {children}
    </PressRow>
  )
  if (!gestures || !actions.length) return row()
  const { GestureHandlerRootView, Swipeable } = gestures

  const takeOver = () => {
    if (opened !== slider.current) opened?.close()
    opened = slider.current
  }
  const open = () => {
    takeOver()
    slider.current?.openRight()
  }
  /** Whoever gets there by keyboard has to see it. A press by hand moves the focus, too. */
  const focused = ({ target }: FocusEvent) => {
    if ((target as unknown as Partial<Element>).matches?.(':focus-visible') !== false) open()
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
          <View style={[styles.actions, fills && styles.besideLetters]}>
            {actions.map(({ title, color = '#ff3a2f', press }) => (
              <TextButton
                key={title}
                title={title}
                aria-label={title + name}
                onFocus={focused}
                onBlur={close}
                onPress={() => {
                  if (opened !== slider.current) {
                    // The second tap of a double tap comes while the row slides back, a screen reader at any time.
                    if (Date.now() > released.current) open()
                    return
                  }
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
  besideLetters: { paddingRight: 26, backgroundColor: 'white' },
  action: { width: 80, height: '100%' },
  title: { fontSize: 15, color: 'white' },
})
