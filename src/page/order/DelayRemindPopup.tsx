/*
 * Lets the user pick a day in a calendar opened from a small dialog, and passes it on as text. The
 * day is held as a timestamp, which the calendar takes and gives back. The text is derived from it
 * at each render, so the row and `delayPay` can't disagree.
 */
import { useRef, useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/component/base/Text'
import { CalendarSheet } from '@/component/calendar/CalendarSheet'
import { DialogCard } from '@/component/popup/DialogCard'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { FormRow } from '@/component/row/FormRow'
import { Color } from '@/service/Color'
import { DateTool } from '@/service/DateTool'
import { Tool } from '@/service/Tool'

interface DelayRemindPopupProps {
  ref?: Ref<PopupHandle>
  /** Gets the day: "2024-05-10". */
  delayPay: (day: string) => void
}

/** Asks for the day on which finance staff are reminded of a payment, tomorrow at the earliest. */
export function DelayRemindPopup({ ref, delayPay }: DelayRemindPopupProps) {
  const { popup, hide } = usePopup(ref)
  const calendar = useRef<PopupHandle>(null)
  // The initialiser runs once, at the first render, so the bound keeps still while the calendar is
  // in use. Mounted on 2024-05-09, it gives a moment on 2024-05-10.
  const [earliest] = useState(() => DateTool.AddDays(Date.now(), 1).getTime())
  // Begins at the bound itself, so confirming without opening the calendar yields the earliest
  // day. A chosen day is kept for the next showing, since usePopup gets no callback to reset it.
  const [day, setDay] = useState(earliest)
  const text = Tool.getDate(day, 'yyyy-MM-dd')
  // Nothing has to be checked: `day` has a value from the start, and the calendar can just replace
  // it by another one.
  const confirm = () => {
    hide()
    delayPay(text)
  }
  return (
    <Popup ref={popup} {...popupRules.DelayRemindPopup}>
      <DialogCard cancel={hide} confirm={confirm} style={styles.card}>
        <Text style={styles.prompt}>请选择提示时间，系统将在改时间提醒您付款</Text>
        <FormRow name="提醒日期" value={text} isArrow edit={() => calendar.current?.show()} />
      </DialogCard>
      <CalendarSheet
        ref={calendar}
        date={day}
        earliest={earliest}
        rules={popupRules.BoundedCalendarPicker}
        mustChoose
        selectDate={({ timestamp }) => setDay(timestamp)}
      />
    </Popup>
  )
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 40 },
  prompt: { margin: 20, fontSize: 15, lineHeight: 22, textAlign: 'center', color: Color.rowText },
})
