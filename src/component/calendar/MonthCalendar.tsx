import { Calendar, LocaleConfig } from 'react-native-calendars'
import type { DateData } from 'react-native-calendars'
import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/common'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'

const months = Array.from({ length: 12 }, (_, month) => `${month + 1}月`)
const days = ['周日', '周一', '周二', '周三', '周四', '周五', '周六']
LocaleConfig.locales.zh = {
  monthNames: months,
  monthNamesShort: months,
  dayNames: days,
  dayNamesShort: days,
  today: '今天',
}
LocaleConfig.defaultLocale = 'zh'

export interface MonthCalendarProps {
  /** The first and the last day that can be tapped, as "yyyy-MM-dd". */
  minDate?: string
  maxDate?: string
  /** `timestamp` is the day's local midnight. */
  press: (day: DateData) => void
}

/** Opens in this month, or in the nearest one that has a day to tap. */
function firstShown(minDate = '', maxDate = '9999') {
  const today = Tool.getDate(Date.now(), 'yyyy-MM-dd')
  if (today < minDate) return minDate
  return today > maxDate ? maxDate : today
}

export function MonthCalendar({ minDate, maxDate, press }: MonthCalendarProps) {
  return (
    <Calendar
      minDate={minDate}
      maxDate={maxDate}
      initialDate={firstShown(minDate, maxDate)}
      monthFormat="yyyy年M月"
      hideExtraDays
      style={styles.calendar}
      renderArrow={(side: 'left' | 'right') => (
        <Picture
          name={side === 'left' ? 'nav_back_black' : 'right_arrow'}
          width={9}
          height={16}
          color={Color.themeColor}
        />
      )}
      theme={{
        textDayFontWeight: '400',
        textMonthFontWeight: '700',
        textMonthFontSize: 17,
        monthTextColor: '#333333',
        dayTextColor: '#333333',
        textSectionTitleColor: '#999999',
        textDisabledColor: '#cdd1da',
        todayTextColor: Color.themeColor,
      }}
      // The calendar counts its days from midnight in Greenwich.
      onDayPress={(day) => press({ ...day, timestamp: new Date(day.year, day.month - 1, day.day).getTime() })}
    />
  )
}

const styles = StyleSheet.create({
  // Room for six weeks: the arrows stay in their place from month to month.
  calendar: { minHeight: 362 },
})
