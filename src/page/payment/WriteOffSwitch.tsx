/*
 * A labelled switch whose value belongs to the parent, together with the caution that appears when
 * it is turned off.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { PopupHandle } from '@/component/popup/Popup'
import { RowFrame } from '@/component/row/RowFrame'
import { ToggleSwitch } from '@/component/base/ToggleSwitch'
import { WriteOffCautionModal } from '@/component/popup/WriteOffCautionModal'

const name = '是否需要核销'

/** Whether the money has to be written off against invoices later. Who turns it off is warned. */
export function WriteOffSwitch({ value, change }: { value: boolean; change: (value: boolean) => void }) {
  const caution = useRef<PopupHandle>(null)
  // The parent learns of the change before the caution opens. The caution is given no callback, so
  // closing it does not turn the switch back on.
  const turn = (isOn: boolean) => {
    change(isOn)
    if (!isOn) caution.current?.show()
  }
  return (
    <RowFrame name={name}>
      <View style={styles.switch}>
        <ToggleSwitch label={name} value={value} onValueChange={turn} />
      </View>
      <WriteOffCautionModal ref={caution} />
    </RowFrame>
  )
}

const styles = StyleSheet.create({
  switch: { flex: 1, alignItems: 'flex-end' },
})
