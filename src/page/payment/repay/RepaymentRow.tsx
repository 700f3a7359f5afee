/*
 * Renders one repayment as a pressable row, with the amount on the left and the status above the
 * creation time on the right. What a press does is left to the list that holds the row.
 */
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { Repayment } from '@/service/endpoints/repaymentApi'
import { toDecimal2 } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'

/** A repayment among those of the money that it gives back. */
export function RepaymentRow({ repayment, onPress }: { repayment: Repayment; onPress: () => void }) {
  const { amount, status, createTime } = repayment
  // One colour for both amount and status text, so a waiting repayment stands out as a whole:
  // 'DEALING' gives red, while a done or closed one is gray.
  const color = status === Constants.Repayment_Dealing ? '#FF3A2F' : Color.quietGray
  return (
    <PressRow style={styles.row} onPress={onPress}>
      <Text style={[styles.amount, { color }]}>{toDecimal2(amount)}</Text>
      <View style={styles.state}>
        <Text style={[styles.text, { color }]}>{StatusTool.getRepaymentStatus(status)}</Text>
        <Text style={styles.time}>{Tool.getDate(createTime, 'yyyy-MM-dd hh:mm:ss')}</Text>
      </View>
    </PressRow>
  )
}

/**
 * The flex of the amount takes up the free width and so pushes the state to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 60, paddingHorizontal: 20 },
  amount: { ...bold, flex: 1, fontSize: 17 },
  state: { alignItems: 'flex-end', gap: 2 },
  text: { fontSize: 14, lineHeight: 20 },
  time: { fontSize: 12, lineHeight: 17, color: Color.quietGray },
})
