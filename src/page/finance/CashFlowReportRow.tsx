/*
 * Draws one report of a list as a card: title and creation date on the left, income above expense
 * on the right. A press passes the id and the weekly flag to openCashFlowReport, so the list that
 * a row stands in decides both which figures it shows and how its report is opened.
 */
import { StyleSheet, View } from 'react-native'
import { card } from '@/component/base/card'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import type { Navigation } from '@/screen/navigation'
import { Color } from '@/service/Color'
import type { CashFlowReport } from '@/service/endpoints/cashFlowApi'
import { Tool } from '@/service/Tool'
import { openCashFlowReport } from './openCashFlowReport'
import { yuan } from './yuan'

interface CashFlowReportRowProps {
  isWeekly: boolean
  itemData: CashFlowReport
  navigation: Navigation
}

export function CashFlowReportRow({ isWeekly, itemData, navigation }: CashFlowReportRowProps) {
  const { id, title, createTime } = itemData
  // The weekly figures sit in fields of their own on the same type. With isWeekly set, an
  // incomeWeek of 500 and an income of 80 give 500; without it, 80. The flag comes from the tab,
  // as nothing in the report is asked for its kind.
  const [income, expense] = isWeekly ? [itemData.incomeWeek, itemData.expenseWeek] : [itemData.income, itemData.expense]
  return (
    <PressRow style={styles.card} onPress={() => openCashFlowReport(navigation, { id, weekly: isWeekly })}>
      <View style={styles.words}>
        <Text style={styles.title}>{title}</Text>
        {!!createTime && <Text style={styles.time}>{Tool.getDate(createTime, 'yyyy-MM-dd')}</Text>}
      </View>
      <View style={styles.sums}>
        <Text style={[styles.sum, styles.income]}>收:{yuan(income)}</Text>
        <Text style={[styles.sum, styles.expense]}>支:{yuan(expense)}</Text>
      </View>
    </PressRow>
  )
}

const styles = StyleSheet.create({
  card: { ...card, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 15 },
  words: { flex: 1, gap: 6 },
  title: { ...bold, fontSize: 15, lineHeight: 21, color: Color.blackText },
  time: { fontSize: 12, lineHeight: 18, color: Color.quietGray },
  sums: { alignItems: 'flex-end', gap: 6 },
  sum: { fontSize: 13, lineHeight: 19 },
  income: { color: Color.themeColor },
  expense: { color: Color.red },
})
