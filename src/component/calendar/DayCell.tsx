import { StyleSheet, View } from 'react-native'
import type { DateData } from 'react-native-calendars'
import { FitText } from '@/component/base/FitText'
import { PressArea } from '@/component/base/PressArea'
import { Color } from '@/service/Color'

export const weekdays = ['周日', '周一', '周二', '周三', '周四', '周五', '周六'] as const

interface DayCellProps {
  date?: DateData
  state?: string
  marking?: { selected?: boolean }
  onPress?: (day?: DateData) => void
}

/** A day of the calendar. All of its cell can be tapped. */
export function DayCell({ date, state, marking, onPress }: DayCellProps) {
  if (!date) return null
  const { year, month, day } = date
  const chosen = marking?.selected === true
  const disabled = state === 'disabled'
  return (
    <PressArea
      role="radio"
      aria-checked={chosen}
      aria-label={`${year}年${month}月${day}日 ${weekdays[new Date(year, month - 1, day).getDay()]}`}
      disabled={disabled}
      dimmed={0.4}
      style={styles.cell}
      onPress={() => onPress?.(date)}
    >
      <View style={[styles.circle, chosen && styles.filled]}>
        <FitText
          style={[styles.number, state === 'today' && styles.today, disabled && styles.faded, chosen && styles.chosen]}
          room={size - 2}
        >
          {String(day)}
        </FitText>
      </View>
    </PressArea>
  )
}

const size = 32

const styles = StyleSheet.create({
  cell: { alignSelf: 'stretch', height: 46, alignItems: 'center', justifyContent: 'center' },
  circle: { width: size, height: size, borderRadius: size / 2, alignItems: 'center', justifyContent: 'center' },
  filled: { backgroundColor: Color.themeColor },
  number: { fontSize: 16, lineHeight: 20, color: '#333333' },
  today: { color: Color.themeColor },
  faded: { color: '#cdd1da' },
  chosen: { color: 'white' },
})
