import { useImperativeHandle, useRef, useState } from 'react'
import type { ReactNode, Ref } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { onNativeSide } from '@/component/base/motion'
import { guardPresses } from '@/platform/pressGuard'
import { Popup } from './Popup'
import type { PopupHandle } from './Popup'
import type { PopupRules } from './popupRules'

export interface SlideSheetHandle {
  /** Does nothing while the sheet is in sight, also when it is just leaving; answers whether it opened. */
  show(): boolean
  hide(): void
}

interface SlideSheetProps extends PopupRules {
  ref?: Ref<SlideSheetHandle>
  /** How far the sheet moves into its place: mostly its height. */
  travel: number
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A white sheet that slides up from the lower edge in 200 ms, over a backdrop that stands at once. */
export function SlideSheet({ ref, travel, style, children, ...rules }: SlideSheetProps) {
  const popup = useRef<PopupHandle>(null)
  const phase = useRef<'hidden' | 'shown' | 'leaving'>('hidden')
  const [leaving, setLeaving] = useState(false)
  const [place] = useState(() => new Animated.Value(0))

  const slide = (toValue: number, then?: () => void) =>
    Animated.timing(place, {
      toValue,
      duration: 200,
      easing: Easing.linear,
      ...onNativeSide,
    }).start(then)
  const hide = () => {
    if (phase.current !== 'shown') return
    phase.current = 'leaving'
    setLeaving(true)
    guardPresses()
    slide(0, () => {
      phase.current = 'hidden'
      popup.current?.hide()
    })
  }
  useImperativeHandle(ref, () => ({
    show() {
      if (phase.current !== 'hidden') return false
      phase.current = 'shown'
      setLeaving(false)
      popup.current?.show()
      slide(1)
      return true
    },
    hide,
  }))

  const translateY = place.interpolate({ inputRange: [0, 1], outputRange: [travel, 0] })
  return (
    <Popup ref={popup} {...rules} still close={hide}>
      <Animated.View style={[styles.sheet, style, leaving && styles.leaving, { transform: [{ translateY }] }]}>
        {children}
      </Animated.View>
    </Popup>
  )
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: 'white' },
  // The second tap of a double tap must not choose again.
  leaving: { pointerEvents: 'none' },
})
