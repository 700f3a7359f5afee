/*
 * Draws two figures side by side, money paid and money collected, each half being a button. A
 * press pushes CompanyOrderList with the action of that half, the success status and the fields of
 * the period, so the list is asked for the same days as the figures.
 */
import { StyleSheet, View } from 'react-native'
import { card } from '@/component/base/card'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import type { Navigation } from '@/screen/navigation'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { Period } from './cashFlowKinds'
import { figure } from './yuan'

interface MovedCardProps {
  /** "昨日", "上周" */
  title: string
  expense?: number
  income?: number
  /** The days behind the figures. */
  period: Period
  navigation: Navigation
}

const { Action_Expense, Action_Income, SUCCESS } = Constants

/** What was paid and what was collected; a tap leads to the orders behind it. */
export function MovedCard({ title, expense, income, period, navigation }: MovedCardProps) {
  // Without a period the press does nothing, since the list could not be limited to the right
  // days. The period is spread last, so a field of the same name would win over action or status.
  const open = (action: string) => {
    if (period) navigation.push('CompanyOrderList', { action, status: SUCCESS, ...period })
  }
  // The name completes the label: "昨日" and "付款" give "昨日付款（元）". The second half alone gets the
  // dividing border, by its position.
  const halves = [
    ['付款', expense, Action_Expense],
    ['收款', income, Action_Income],
  ] as const
  return (
    <View style={styles.card}>
      {halves.map(([name, amount, action], place) => (
        <PressRow key={name} style={[styles.half, place > 0 && styles.split]} onPress={() => open(action)}>
          <Text style={styles.label}>{`${title}${name}（元）`}</Text>
          <FitText style={styles.amount}>{figure(amount)}</FitText>
        </PressRow>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { ...card, flexDirection: 'row', paddingVertical: 14, overflow: 'hidden' },
  half: { flex: 1, gap: 8, paddingVertical: 4, paddingHorizontal: 12 },
  split: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: '#dfe2e9' },
  label: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: Color.quietGray },
  amount: { ...bold, fontSize: 21, lineHeight: 28, textAlign: 'center', color: Color.textBlack },
})
