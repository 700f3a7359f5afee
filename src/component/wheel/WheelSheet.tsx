import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { Popup } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { SheetHeader } from '@/component/popup/SheetHeader'
import { usePopup } from '@/component/popup/usePopup'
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
  const wheels = useWheels(rules)
  const { popup, hide } = usePopup(ref, (at) => {
    if (at) wheels.put(at)
  })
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
