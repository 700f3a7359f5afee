import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { SheetHeader } from '@/component/popup/SheetHeader'
import type { Positions, WheelRules } from './wheelPositions'
import { useWheels, Wheels } from './Wheels'

export interface WheelSheetHandle {
  /** Opens at these rows, without them where the wheels were left. */
  show(at?: Positions): void
  hide(): void
}

interface WheelSheetProps extends WheelRules {
  ref?: Ref<WheelSheetHandle>
  /** "确定" was pressed; the sheet is closed by then. */
  choose(at: Positions): void
  buttonSize?: number
}

/** A sheet with one to three wheels under "取消" and "确定". */
export function WheelSheet({ ref, choose, buttonSize, ...rules }: WheelSheetProps) {
  const popup = useRef<PopupHandle>(null)
  const wheels = useWheels(rules)
  const hide = () => popup.current?.hide()
  useImperativeHandle(ref, () => ({
    show(at) {
      if (at) wheels.put(at)
      popup.current?.show()
    },
    hide,
  }))
  const confirm = () => {
    const at = wheels.take()
    hide()
    choose(at)
  }
  return (
    <Popup ref={popup} {...popupRules.WheelSheet}>
      <View style={[styles.sheet, { paddingBottom: useBottomSpace() }]}>
        <SheetHeader cancel={hide} confirm={confirm} size={buttonSize} />
        <Wheels {...wheels.board} />
      </View>
    </Popup>
  )
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: 'white' },
})
