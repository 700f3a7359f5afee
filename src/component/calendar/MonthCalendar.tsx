import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import { DayCell, weekdays } from './DayCell'

interface MonthCalendarProps {
  /** The first and the last day that can be tapped, as "yyyy-MM-dd". */
  minDate?: string
  maxDate?: string
  /** The chosen day, written alike. */
  chosen?: string
  press: (day: Date) => void
}

/** Without a choice it opens in this month, or in the nearest one that has a day to tap. */
function firstShown(minDate: string, maxDate: string) {
  const today = dayText(new Date())
  if (today < minDate) return minDate
  return today > maxDate ? maxDate : today
}

const dayText = (day: Date) => Tool.getDate(day.getTime(), 'yyyy-MM-dd')

/** The days of a month, one row for each week; the places before the first and after the last day are empty. */
function weeksOf(year: number, month: number) {
  const before = new Date(year, month, 1).getDay()
  const count = new Date(year, month + 1, 0).getDate()
  return Array.from({ length: Math.ceil((before + count) / 7) }, (_week, week) =>
    weekdays.map((_name, place) => {
      const day = week * 7 + place - before + 1
      return day > 0 && day <= count ? new Date(year, month, day) : null
    }),
  )
}

export function MonthCalendar({ minDate = '', maxDate = '9999', chosen, press }: MonthCalendarProps) {
  const [[year, month], show] = useState(() => {
    const [year = 0, month = 0] = (chosen ?? firstShown(minDate, maxDate)).split('-').map(Number)
    return [year, month - 1]
  })
  const today = dayText(new Date())
  const turn = (by: number) => {
    const next = new Date(year, month + by)
    show([next.getFullYear(), next.getMonth()])
  }
  return (
    <View style={styles.calendar}>
      <View style={styles.head}>
        <PressArea aria-label="上个月" style={styles.arrow} onPress={() => turn(-1)}>
          <Picture name="nav_back_black" width={9} height={16} color={Color.themeColor} />
        </PressArea>
        <Text role="heading" aria-level={2} style={styles.month}>{`${year}年${month + 1}月`}</Text>
        <PressArea aria-label="下个月" style={styles.arrow} onPress={() => turn(1)}>
          <Picture name="right_arrow" width={9} height={16} color={Color.themeColor} />
        </PressArea>
      </View>
      <View style={styles.week}>
        {weekdays.map((name) => (
          <Text key={name} style={styles.weekday} numberOfLines={1}>
            {name}
          </Text>
        ))}
      </View>
      {weeksOf(year, month).map((week, index) => (
        <View key={index} style={styles.week}>
          {week.map((day, place) => {
            if (!day) return <View key={place} style={styles.place} />
            const text = dayText(day)
            return (
              <DayCell
                key={place}
                day={day}
                isToday={text === today}
                chosen={text === chosen}
                disabled={text < minDate || text > maxDate}
                press={press}
              />
            )
          })}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  // Room for six weeks: the arrows stay in their place from month to month.
  calendar: { minHeight: 362, paddingHorizontal: 5 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 56 },
  arrow: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  month: { ...bold, fontSize: 17, color: Color.text },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, paddingVertical: 6, fontSize: 13, lineHeight: 18, textAlign: 'center', color: Color.quietGray },
  place: { flex: 1 },
})
