/*
 * Dresses SegmentSwitch as a rounded bar with an income half and an expense half. The selection
 * lives inside SegmentSwitch and starts at 0 without a call, so the owner must begin with income
 * itself.
 */
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Color } from '@/service/Color'
import { SegmentSwitch } from './SegmentSwitch'

interface IncomeExpenseSwitchProps {
  /** 0: income, 1: expense. */
  selected: (index: number) => void
  style?: StyleProp<ViewStyle>
}

export const IncomeExpenseSwitch = ({ selected, style }: IncomeExpenseSwitchProps) => (
  <View style={[styles.bar, style]}>
    <SegmentSwitch
      titles={['总收入', '总支出']}
      selected={selected}
      style={styles.segments}
      titleStyle={styles.title}
      selTitleStyle={styles.chosen}
    />
    <View style={styles.line} />
  </View>
)

const styles = StyleSheet.create({
  bar: { height: 36, borderRadius: 18, backgroundColor: '#f2f4fa' },
  segments: { flex: 1 },
  line: { position: 'absolute', left: '50%', top: 10, bottom: 10, width: 1, backgroundColor: '#d5d9e6' },
  title: { fontSize: 14, lineHeight: 20, color: Color.quietGray },
  chosen: { ...bold, fontSize: 14, lineHeight: 20, color: Color.themeColor },
})
