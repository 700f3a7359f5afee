import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import { Platform, ScrollView, StyleSheet } from 'react-native'
import type { ScrollViewProps } from 'react-native'
import { focusedInput } from '@/component/base/Text'

/** Scrolls rows and inputs as a whole. A tap beside an input reaches what it meets, with the keyboard still up. */
export function FormScroll({ ref, ...scroll }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const view = useRef<ScrollView>(null)
  useImperativeHandle(ref, () => view.current!)
  // By themselves iPhones bring only inputs of one line into sight.
  const bringInput = Platform.OS === 'ios' ? () => showInput(view.current) : undefined
  return (
    <ScrollView
      ref={view}
      style={styles.scroll}
      keyboardShouldPersistTaps="always"
      // The browser also scrolls by itself, to bring an input into sight.
      keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
      onFocus={bringInput}
      // The keyboard takes its room from the rows.
      onLayout={bringInput}
      {...scroll}
    />
  )
}

/** Scrolls to the input that has the focus, when its end lies below the rows in sight. */
function showInput(view: ScrollView | null) {
  const rows = view?.getNativeScrollRef()
  const input = focusedInput()
  if (!rows || !input) return
  input.measureLayout(rows, (_left, place, _width, height) =>
    input.measureInWindow((_x, top) =>
      rows.measureInWindow((_x, start, _width, room) => {
        if (top + height > start + room) view?.scrollTo({ y: Math.min(place, place + height - room) })
      }),
    ),
  )
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
})
