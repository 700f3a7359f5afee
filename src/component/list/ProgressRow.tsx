/*
 * Lays out one line of a fixed height: a label, a `ProgressBar` and an amount. The percentage
 * comes ready from the caller, and the label also names the bar to screen readers.
 */
import { StyleSheet, View } from 'react-native'
import { FitText } from '@/component/base/FitText'
import { Text, useTextScale } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { toDecimal2 } from '@/service/money'
import { ProgressBar } from './ProgressBar'

interface ProgressRowProps {
  label: string
  percent: number
  amount?: number | null
  color: string
}

/** One figure of a project or a contract: its name, how far it has come, and the amount itself. */
export function ProgressRow({ label, percent, amount, color }: ProgressRowProps) {
  // Both text columns grow with this factor: at 1.5 the label gets 81 and the amount starts from
  // 114. Neither shrinks, so the bar gives way.
  const scale = useTextScale()
  return (
    <View style={styles.row}>
      <Text style={[styles.label, { width: 54 * scale }]}>{label}</Text>
      <ProgressBar label={label} value={percent} color={color} />
      <FitText style={[styles.amount, { flexBasis: 76 * scale }]}>{toDecimal2(amount || 0)}</FitText>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 30 },
  label: { flexShrink: 0, fontSize: 13, color: Color.grayText },
  amount: { flexGrow: 1, flexShrink: 0, marginLeft: 6, fontSize: 12, textAlign: 'right', color: Color.text },
})
