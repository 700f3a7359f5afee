/*
 * Shows a year wheel and a month wheel in a popup card and reports the choice. The lists and
 * starting rows are worked out once; after that useWheels holds the rows. Confirming and
 * cancelling both pass through close, which reads the wheels before hiding, and only confirming
 * goes on to selectDate.
 */
import { useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { DialogCard } from '@/component/popup/DialogCard'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { Tool } from '@/service/Tool'
import { useWheels, Wheels } from './Wheels'

const wholeYear = '全部'

interface YearMonthPickerProps {
  ref?: Ref<PopupHandle>
  /** When the company joined: its first year on offer. */
  corpRegistTime: number
  selectDate(isWholeYear: boolean, year: number, month: number | typeof wholeYear): void
}

/** Asks for a whole year or one month of it. The wheels stay where they were left, also by "取消". */
export function YearMonthPicker({ ref, corpRegistTime, selectDate }: YearMonthPickerProps) {
  const { popup, hide } = usePopup(ref)
  const [{ texts, start }] = useState(() => choices(corpRegistTime))
  // Turning the year leaves the month where it is, since every year offers the same 13 rows.
  const wheels = useWheels({ texts: () => texts, turned: (at) => at }, start)

  const close = () => {
    const [year = 0, month = 0] = wheels.take()
    hide()
    return { year: Number(texts[0][year]), month }
  }
  const confirm = () => {
    const { year, month } = close()
    // Row 0 is the whole year, so !month is true there and the text goes out in place of a number;
    // row 3 gives 3 for March.
    selectDate(!month, year, month || wholeYear)
  }
  return (
    <Popup ref={popup} {...popupRules.YearMonthPicker} close={close}>
      <DialogCard cancel={close} confirm={confirm} style={styles.card}>
        <View style={styles.head}>
          <Text style={styles.title}>年</Text>
          <Text style={styles.title}>月</Text>
        </View>
        <Wheels {...wheels.board} />
      </DialogCard>
    </Popup>
  )
}

function choices(corpRegistTime: number) {
  const today = new Date()
  const thisYear = today.getFullYear()
  // Capped at this year, so a later time still leaves one entry. From 2020 in 2025 there are 2025
  // - 2020 + 1 = 6 years, and the start is row 5.
  const first = Math.min(Number(Tool.getDate(corpRegistTime, 'yyyy')), thisYear)
  const years = Array.from({ length: thisYear - first + 1 }, (_, index) => String(first + index))
  const months = Array.from({ length: 12 }, (_, index) => String(index + 1))
  // getMonth() counts from 0 and the whole year takes row 0, so adding 1 lands on the current
  // month.
  return { texts: [years, [wholeYear, ...months]] as const, start: [years.length - 1, today.getMonth() + 1] }
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 40 },
  head: { flexDirection: 'row', height: 44, alignItems: 'center', backgroundColor: '#8197ff' },
  title: { ...bold, flex: 1, fontSize: 16, textAlign: 'center', color: 'white' },
})
