import { StyleSheet, View } from 'react-native'
import { FitText } from '@/component/base/FitText'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { ComputeUtils } from '@/service/ComputeUtils'
import { ProgressBar } from './ProgressBar'

interface ProgressRowProps {
  label: string
  percent: number
  amount?: number | null
  color: string
}

/** One figure of a project or a contract: its name, how far it has come, and the amount itself. */
export const ProgressRow = ({ label, percent, amount, color }: ProgressRowProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <ProgressBar value={percent} color={color} />
    <FitText style={styles.amount}>{ComputeUtils.toDecimal2(amount || 0)}</FitText>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 30 },
  label: { width: 54, fontSize: 13, color: Color.grayText },
  amount: { flex: 1, marginLeft: 6, fontSize: 12, textAlign: 'right', color: Color.text },
})
