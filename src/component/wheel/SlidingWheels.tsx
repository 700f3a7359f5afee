/*
 * Joins the wheels of `useWheels` with a sliding sheet and a head with two buttons. The positions
 * live in `useWheels`, not here: "取消" merely hides the sheet, while "确定" takes the positions,
 * hands them to `choose` and then hides it. The props that aren't named go on to `useWheels` as
 * the rules for texts and turning.
 */
import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { TextButton } from '@/component/base/TextButton'
import type { PopupHandle } from '@/component/popup/Popup'
import type { PopupRules } from '@/component/popup/popupRules'
import { SlideSheet } from '@/component/popup/SlideSheet'
import type { SlideSheetHandle } from '@/component/popup/SlideSheet'
import { Color } from '@/service/Color'
import type { Positions, WheelRules } from './wheelPositions'
import { useWheels, Wheels } from './Wheels'

interface SlidingWheelsProps extends WheelRules {
  ref?: Ref<PopupHandle>
  rules: PopupRules
  /** "确定" was pressed. */
  choose(at: Positions): void
  /**
   * Colours "取消" alone; "确定" keeps the theme colour.
   */
  cancelColor?: string
}

/**
 * The heights of head and wheels are also added up for `travel`, so they have to match what is
 * drawn: 50 + 130 and, with a bottom space of 34, 214 in all. A part added to the sheet has to be
 * added there too.
 */
const headHeight = 50
const wheelHeight = 130

/** Low wheels in a sheet that slides up. It opens where it was left. */
export function SlidingWheels({ ref, rules, choose, cancelColor = Color.themeColor, ...turning }: SlidingWheelsProps) {
  const sheet = useRef<SlideSheetHandle>(null)
  const wheels = useWheels(turning)
  const hide = () => sheet.current?.hide()
  // `void` drops what the sheet's own `show` returns, so callers of the handle get nothing back.
  useImperativeHandle(ref, () => ({ show: () => void sheet.current?.show(), hide }))
  const confirm = () => {
    // Read at the press through `take`, not from a rendered value, and before the sheet is told to
    // hide.
    choose(wheels.take())
    hide()
  }
  const bottom = useBottomSpace()
  return (
    <SlideSheet ref={sheet} {...rules} travel={headHeight + wheelHeight + bottom}>
      <View style={styles.head}>
        <TextButton
          title="取消"
          onPress={hide}
          bgStyle={styles.button}
          textStyle={[styles.text, { color: cancelColor }]}
        />
        <TextButton title="确定" onPress={confirm} bgStyle={styles.button} textStyle={styles.text} />
      </View>
      <Wheels {...wheels.board} height={wheelHeight} />
      <View style={{ height: bottom }} />
    </SlideSheet>
  )
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: headHeight,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#e3e5ea',
  },
  button: { width: 60, height: headHeight },
  text: { fontSize: 16, color: Color.themeColor },
})
