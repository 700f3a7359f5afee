/*
 * Draws one day of the month grid as a radio button and hands its `Date` back when tapped.
 * `MonthCalendar` decides whether it is today, chosen or out of bounds; the cell only turns that
 * into looks and a spoken label.
 */
import { StyleSheet, View } from 'react-native'
import { FitText } from '@/component/base/FitText'
import { PressArea } from '@/component/base/PressArea'
import { Color } from '@/service/Color'

/**
 * The order must match `getDay()`, where Sunday is 0; `MonthCalendar` builds its columns from it
 * too.
 */
export const weekdays = ['周日', '周一', '周二', '周三', '周四', '周五', '周六'] as const

interface DayCellProps {
  day: Date
  isToday: boolean
  chosen: boolean
  disabled: boolean
  press: (day: Date) => void
}

/** A day of the calendar. All of its cell can be tapped. */
export const DayCell = ({ day, isToday, chosen, disabled, press }: DayCellProps) => (
  <PressArea
    role="radio"
    aria-checked={chosen}
    aria-label={`${day.getFullYear()}年${day.getMonth() + 1}月${day.getDate()}日 ${weekdays[day.getDay()]}`}
    disabled={disabled}
    dimmed={0.4}
    style={styles.cell}
    onPress={() => press(day)}
  >
    <View style={[styles.circle, chosen && styles.filled]}>
      <FitText
        style={[styles.number, isToday && styles.today, disabled && styles.faded, chosen && styles.chosen]}
        room={size - 2}
      >
        {String(day.getDate())}
      </FitText>
    </View>
  </PressArea>
)

const size = 32

/**
 * In the number's style the later colour wins: today is blue, grey when disabled, and white on the
 * filled circle when chosen.
 */
const styles = StyleSheet.create({
  cell: { flex: 1, height: 46, alignItems: 'center', justifyContent: 'center' },
  circle: { width: size, height: size, borderRadius: size / 2, alignItems: 'center', justifyContent: 'center' },
  filled: { backgroundColor: Color.themeColor },
  number: { fontSize: 16, lineHeight: 20, color: Color.text },
  today: { color: Color.themeColor },
  faded: { color: '#cdd1da' },
  chosen: { color: 'white' },
})
