import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { TextButton } from '@/component/base/TextButton'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import type { PopupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import { MonthCalendar } from './MonthCalendar'

export interface CalendarDay {
  /** The local midnight with which it begins. */
  timestamp: number
}

export interface CalendarPickerProps {
  ref?: Ref<PopupHandle>
  /** The day that is chosen now, as any moment of it. */
  date: number | null | undefined
  selectDate: (day: CalendarDay) => void
  clearDate?: () => void
}

interface CalendarSheetProps extends CalendarPickerProps {
  rules: PopupRules
  /** The first and the last day that can be tapped, as any moment of it; 0 or nothing for no bound. */
  earliest?: number | null
  latest?: number | null
  /** A day has to stay chosen: there is no "清空". */
  mustChoose?: boolean
}

const dayText = (time: number | null | undefined) => (time ? Tool.getDate(time, 'yyyy-MM-dd') : undefined)

/** One month at a time, of which a day is tapped, and "清空". */
export function CalendarSheet(props: CalendarSheetProps) {
  const { ref, date, selectDate, clearDate, rules, earliest, latest, mustChoose } = props
  const { popup, hide } = usePopup(ref)
  const press = (day: Date) => {
    selectDate({ timestamp: day.getTime() })
    hide()
  }
  const clear = () => {
    clearDate?.()
    hide()
  }
  return (
    <Popup ref={popup} {...rules}>
      <View style={[styles.panel, { paddingBottom: 20 + useBottomSpace() }]}>
        {!mustChoose && <TextButton title="清空" onPress={clear} bgStyle={styles.clear} textStyle={styles.clearText} />}
        <MonthCalendar minDate={dayText(earliest)} maxDate={dayText(latest)} chosen={dayText(date)} press={press} />
      </View>
    </Popup>
  )
}

const styles = StyleSheet.create({
  panel: { backgroundColor: 'white' },
  clear: { alignSelf: 'flex-end', width: 80, height: 45, backgroundColor: Color.themeColor },
  clearText: { fontSize: 14, color: 'white' },
})
