import { Calendar, LocaleConfig } from 'react-native-calendars'
import type { DateData } from 'react-native-calendars'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import { DayCell, weekdays } from './DayCell'

const months = Array.from({ length: 12 }, (_, month) => `${month + 1}月`)
LocaleConfig.locales.zh = {
  monthNames: months,
  monthNamesShort: months,
  dayNames: [...weekdays],
  dayNamesShort: [...weekdays],
  today: '今天',
}
LocaleConfig.defaultLocale = 'zh'

export interface MonthCalendarProps {
  /** The first and the last day that can be tapped, as "yyyy-MM-dd". */
  minDate?: string
  maxDate?: string
  /** The chosen day, written alike. */
  chosen?: string
  /** `timestamp` is the day's local midnight. */
  press: (day: DateData) => void
}

/** Opens in this month, or in the nearest one that has a day to tap. */
function firstShown(minDate = '', maxDate = '9999') {
  const today = Tool.getDate(Date.now(), 'yyyy-MM-dd')
  if (today < minDate) return minDate
  return today > maxDate ? maxDate : today
}

export function MonthCalendar({ minDate, maxDate, chosen, press }: MonthCalendarProps) {
  return (
    <Calendar
      minDate={minDate}
      maxDate={maxDate}
      initialDate={chosen ?? firstShown(minDate, maxDate)}
      markedDates={chosen ? { [chosen]: { selected: true } } : undefined}
      dayComponent={DayCell}
      monthFormat="yyyy年M月"
      hideExtraDays
      style={styles.calendar}
      renderArrow={(side: 'left' | 'right') => (
        <View role="img" aria-label={side === 'left' ? '上个月' : '下个月'}>
          <Picture
            name={side === 'left' ? 'nav_back_black' : 'right_arrow'}
            width={9}
            height={16}
            color={Color.themeColor}
          />
        </View>
      )}
      theme={{
        textMonthFontWeight: '700',
        textMonthFontSize: 17,
        monthTextColor: '#333333',
        textSectionTitleColor: Color.quietGray,
        weekVerticalMargin: 0,
        // Large enough for a finger, at the old place.
        arrowStyle: { paddingHorizontal: 16, paddingVertical: 12, marginHorizontal: -6 },
      }}
      // The calendar counts its days from midnight in Greenwich.
      onDayPress={(day) => press({ ...day, timestamp: new Date(day.year, day.month - 1, day.day).getTime() })}
    />
  )
}

const styles = StyleSheet.create({
  // Room for six weeks: the arrows stay in their place from month to month.
  calendar: { minHeight: 366 },
})
