/*
 * Lets the user pick a first and a last day in a popup and hands both to the caller. The two days
 * live in the component's state; the rows open the calendars of useDayRange, which writes each
 * change back to that state. Confirming checks the days, passes them on and then closes the popup.
 */
import { useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { useDayRange } from '@/component/filter/useDayRange'
import { DialogCard } from '@/component/popup/DialogCard'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { FormRow } from '@/component/row/FormRow'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'

export interface ReportDateRangePickerProps {
  ref?: Ref<PopupHandle>
  /** Gets the first and the last day as any moment of them. */
  selectDate(first: number, last: number): void
}

/** Asks for a period of whole days. It opens again with the days that were picked last. */
export function ReportDateRangePicker({ ref, selectDate }: ReportDateRangePickerProps) {
  const { popup, hide } = usePopup(ref)
  // The state sits outside the Popup, and cancelling merely hides it, so days already picked are
  // not undone.
  const [[from, to], change] = useState<readonly [from: number | null, to: number | null]>([null, null])
  const { pickFrom, pickTo, calendars } = useDayRange({ from, to, change: (...days) => change(days) })

  // Each missing day gets its own toast and an early return, the start first. The popup then stays
  // open, and selectDate is not called with null.
  const confirm = () => {
    if (!from) return Tool.showToast('请选择开始时间')
    if (!to) return Tool.showToast('请选择截止时间')
    selectDate(from, to)
    hide()
  }
  return (
    <Popup ref={popup} {...popupRules.ReportDateRangePicker}>
      <DialogCard cancel={hide} confirm={confirm} style={styles.card}>
        <Text style={styles.title}>请选择时间范围</Text>
        <FormRow name="开始时间" isRequest isArrow value={dayText(from)} placeHolder="请选择" edit={pickFrom} />
        <FormRow name="截止时间" isRequest isArrow value={dayText(to)} placeHolder="请选择" edit={pickTo} />
      </DialogCard>
      {calendars}
    </Popup>
  )
}

/**
 * Null passes through for a day that is not picked yet, so the row gets no text beside its
 * placeholder.
 */
const dayText = (time: number | null) => time && Tool.getDate(time, 'yyyy-MM-dd')

const styles = StyleSheet.create({
  card: { marginHorizontal: 40 },
  title: { ...bold, marginVertical: 18, fontSize: 16, lineHeight: 23, textAlign: 'center', color: Color.rowText },
})
