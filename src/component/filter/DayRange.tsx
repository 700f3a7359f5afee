/*
 * Shows a period as two tappable fields and leaves the choosing to the calendars of `useDayRange`.
 * A tap opens one of them, the chosen day goes out through `change` together with the untouched
 * other end, and the fields follow once the owner passes new `from` and `to`. No day is kept here.
 */
import { StyleSheet, View } from 'react-native'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import { useDayRange } from './useDayRange'
import type { DayRangeProps } from './useDayRange'

interface DayFieldsProps extends DayRangeProps {
  /** What the fields say while no day is chosen. */
  hints?: readonly [from: string, to: string]
  joint?: string
}

/** The first and the last day of a filter, side by side; a tap opens the calendar. */
export function DayRange({ hints = ['请选择开始时间', '请选择结束时间'], joint = '至', ...range }: DayFieldsProps) {
  // `calendars` has to be drawn along with the fields: both pick functions reach their sheet
  // through a ref and do nothing while it is not mounted.
  const { pickFrom, pickTo, calendars } = useDayRange(range)
  const [fromHint, toHint] = hints
  return (
    <View style={styles.row}>
      <DayField time={range.from} hint={fromHint} onPress={pickFrom} />
      <Text style={styles.joint}>{joint}</Text>
      <DayField time={range.to} hint={toHint} onPress={pickTo} />
      {calendars}
    </View>
  )
}

/**
 * With the 6 added above and below, a field 33 high takes taps over a height of 45.
 */
const DayField = ({ time, hint, onPress }: { time: number | null; hint: string; onPress: () => void }) => (
  <PressArea hitSlop={{ top: 6, bottom: 6 }} style={styles.field} onPress={onPress}>
    <Text style={[styles.text, !time && styles.hint]} numberOfLines={1}>
      {time ? Tool.getDate(time, 'yyyy-MM-dd') : hint}
    </Text>
  </PressArea>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginHorizontal: 20 },
  field: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    height: 33,
    borderRadius: 4,
    backgroundColor: Color.paleGray,
  },
  joint: { fontSize: 12, color: Color.rowText },
  text: { fontSize: 12, lineHeight: 18, color: Color.rowText },
  hint: { color: Color.quietGray },
})
