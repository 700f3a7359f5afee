import { useImperativeHandle, useRef, useState } from 'react'
import type { ComponentType, Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { fetchCode } from '@/component/base/fetchCode'
import type { MonthCalendarProps } from './MonthCalendar'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import type { PopupRules } from '@/component/popup/popupRules'
import { TextButton } from '@/component/base/TextButton'

export type CalendarDay = Parameters<MonthCalendarProps['press']>[0]

export interface CalendarPickerProps {
  ref?: Ref<PopupHandle>
  /** The day that is chosen now, as any moment of it. */
  date: number | null | undefined
  /** Gets the tapped day; its `timestamp` is the day's local midnight. */
  selectDate: (day: CalendarDay) => void
  clearDate?: () => void
}

interface CalendarSheetProps extends CalendarPickerProps {
  rules: PopupRules
  /** The first and the last day that can be tapped, as any moment of it; 0 or nothing for no bound. */
  earliest?: number | null
  latest?: number | null
}

const dayText = (time: number | null | undefined) => (time ? Tool.getDate(time, 'yyyy-MM-dd') : undefined)

/** One month at a time, of which a day is tapped, and "清空". */
export function CalendarSheet({ ref, date, selectDate, clearDate, rules, earliest, latest }: CalendarSheetProps) {
  const popup = useRef<PopupHandle>(null)
  const [Month, setMonth] = useState<ComponentType<MonthCalendarProps>>()
  const hide = () => popup.current?.hide()
  useImperativeHandle(ref, () => ({
    async show() {
      if (!Month) {
        const file = await fetchCode(() => import('./MonthCalendar'))
        if (!file) return
        setMonth(() => file.MonthCalendar)
      }
      popup.current?.show()
    },
    hide,
  }))
  const press = (day: CalendarDay) => {
    selectDate(day)
    hide()
  }
  const clear = () => {
    clearDate?.()
    hide()
  }
  return (
    <Popup ref={popup} {...rules}>
      <View style={[styles.panel, { paddingBottom: 20 + useBottomSpace() }]}>
        <TextButton title="清空" onPress={clear} bgStyle={styles.clear} textStyle={styles.clearText} />
        {Month && <Month minDate={dayText(earliest)} maxDate={dayText(latest)} chosen={dayText(date)} press={press} />}
      </View>
    </Popup>
  )
}

const styles = StyleSheet.create({
  panel: { backgroundColor: 'white' },
  clear: { alignSelf: 'flex-end', width: 80, height: 45, backgroundColor: Color.themeColor },
  clearText: { fontSize: 14, color: 'white' },
})
