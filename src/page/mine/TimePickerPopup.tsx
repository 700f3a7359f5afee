/*
 * Asks for an hour and a minute on two wheels in a popup. The caller opens it through the ref and
 * says which end of a range is meant; that end is kept in state and goes back to `selectTime` with
 * the chosen texts, so one popup can serve both ends.
 */
import { useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { DialogCard, DialogTitle } from '@/component/popup/DialogCard'
import { Popup } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { useWheels, Wheels } from '@/component/wheel/Wheels'

type End = 'start' | 'end'

export interface TimePickerHandle {
  show(type: End): void
  hide(): void
}

interface TimePickerPopupProps {
  ref?: Ref<TimePickerHandle>
  selectTime: (type: End, hour: string, mins: string) => void
}

/**
 * Two-digit texts from zero, without the count itself: `upTo(24)` gives '00' to '23', so a
 * position on a wheel is also its number.
 */
const upTo = (count: number) => Array.from({ length: count }, (_, index) => String(index).padStart(2, '0'))
const hours = upTo(24)
const minutes = upTo(60)
const width = 300

/** An hour and a minute. It opens where its wheels were left. */
export function TimePickerPopup({ ref, selectTime }: TimePickerPopupProps) {
  const [type, setType] = useState<End>('start')
  const wheels = useWheels({ texts: () => [hours, minutes], turned: (at) => at })
  const { popup, hide } = usePopup(ref, setType)
  const confirm = () => {
    // The wheels give positions, not texts: 7 and 5 become '07' and '05'. A position that is
    // missing counts as 0.
    const [hour = 0, minute = 0] = wheels.take()
    hide()
    selectTime(type, hours[hour]!, minutes[minute]!)
  }
  return (
    <Popup ref={popup} {...popupRules.TimePickerPopup}>
      <DialogCard style={styles.card} cancel={hide} confirm={confirm}>
        <DialogTitle>设置时间</DialogTitle>
        <View style={styles.wheels}>
          <Wheels {...wheels.board} room={width} height={180} />
        </View>
      </DialogCard>
    </Popup>
  )
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', width },
  wheels: { marginBottom: 12 },
})
