/*
 * Opens a list of choices beside a button and closes it before the chosen one acts. `show`
 * measures the button, stores its box and shows the `Popup`. The menu is first drawn invisibly,
 * `onLayout` reports its size, and `popoverPlace` then works out from both where menu and arrow
 * go. The size outlives a showing, so a later one starts from the last measure.
 */
import { useImperativeHandle, useRef, useState } from 'react'
import type { ReactNode, Ref } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { guardPresses } from '@/platform/pressGuard'
import { Color } from '@/service/Color'
import { popoverMargin, popoverPlace } from './popoverPlace'
import { Popup } from './Popup'
import type { PopupHandle } from './Popup'
import { popupRules } from './popupRules'

export interface PopoverMenuHandle {
  /** Opens at the button, which is a view that `collapsable={false}` keeps. */
  show(button: View | null): void
  hide(): void
}

interface PopoverItem {
  /**
   * Also the React key of its row, so the texts within one menu must differ.
   */
  text: string
  icon?: ReactNode
  choose: () => void
}

const none = { x: 0, y: 0, width: 0, height: 0 }

/** A short menu that opens at a button: `onPress={() => menu.current?.show(button.current)}`. */
export function PopoverMenu({ ref, items }: { ref?: Ref<PopoverMenuHandle>; items: readonly PopoverItem[] }) {
  const popup = useRef<PopupHandle>(null)
  const { width, height } = useWindowDimensions()
  const window = { width, height: height - useBottomSpace() }
  const [button, setButton] = useState(none)
  const [size, setSize] = useState({ width: 0, height: 0 })

  const hide = () => {
    // `still` keeps `Popup` from guarding presses when it hides, so this does it, also for the
    // closing that `Popup` starts through `close`.
    guardPresses()
    popup.current?.hide()
  }
  // Needs no dependencies: both methods use just a ref, a state setter and an import, which stay
  // the same between renders.
  useImperativeHandle(
    ref,
    () => ({
      show: (from) =>
        from?.measureInWindow((x, y, width, height) => {
          setButton({ x, y, width, height })
          popup.current?.show()
        }),
      hide,
    }),
    [],
  )
  const choose = (item: PopoverItem) => {
    hide()
    item.choose()
  }

  // Until `onLayout` has run the size is zero and this place goes unused: a zero width selects
  // `unmeasured`.
  const { left, top, arrow, isAbove } = popoverPlace(button, size, window)
  // A window of 375 by 812 allows 359 by 796; a longer list scrolls inside that.
  const most = { maxWidth: window.width - 2 * popoverMargin, maxHeight: window.height - 2 * popoverMargin }
  return (
    <Popup ref={popup} {...popupRules.PopoverMenu} still close={hide}>
      <View
        role="menu"
        // Beside its button the browser would measure it too narrow.
        style={[styles.menu, most, size.width ? { left, top } : styles.unmeasured]}
        onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
      >
        <View style={[styles.arrow, { left: arrow - 6 }, isAbove ? styles.below : styles.above]} />
        <ScrollView style={styles.rows} bounces={false}>
          {items.map((item, index) => (
            <PressRow
              key={item.text}
              role="menuitem"
              style={[styles.row, index > 0 && styles.line]}
              onPress={() => choose(item)}
            >
              {item.icon}
              <Text style={styles.text}>{item.text}</Text>
            </PressRow>
          ))}
        </ScrollView>
      </View>
    </Popup>
  )
}

/**
 * The arrow is a 12-point square on its corner, hence `arrow - 6` to centre it. Offset by -5, its
 * tip stands about 7.5 outside the menu, within the gap of 8, and the rows, drawn later, cover its
 * inner part.
 */
const styles = StyleSheet.create({
  menu: { position: 'absolute', minWidth: 110 },
  unmeasured: { left: 0, opacity: 0 },
  arrow: { position: 'absolute', width: 12, height: 12, backgroundColor: 'white', transform: [{ rotate: '45deg' }] },
  above: { top: -5 },
  below: { bottom: -5 },
  rows: { flexGrow: 0, flexShrink: 1, borderRadius: 8, backgroundColor: 'white' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 42,
    paddingHorizontal: 18,
    paddingVertical: 8,
  },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Color.line },
  text: { fontSize: 14, lineHeight: 20, color: Color.text },
})
