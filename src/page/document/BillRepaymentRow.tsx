/*
 * Draws one repayment as a row of two lines: amount and status above, creation time and a hint to
 * the details below. The status sets one colour for both the amount and its label, and a tap
 * anywhere on the row hands the whole repayment back to the parent.
 */
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { Repayment } from '@/service/endpoints/repaymentApi'
import { toThousands } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'

/**
 * Keyed by repayment status. A status without an entry here is drawn in the pale text colour, so a
 * new one needs a line only if it has to stand out.
 */
const colors: Record<string, string> = {
  [Constants.Repayment_Dealing]: '#F55200',
  [Constants.Repayment_Done]: Color.text,
}

interface BillRepaymentRowProps {
  itemData: Repayment
  /**
   * Called on a tap with the same object that came in as itemData.
   */
  orderDetail: (repayment: Repayment) => void
}

/** A repayment of an entry. */
export function BillRepaymentRow({ itemData, orderDetail }: BillRepaymentRowProps) {
  // An amount that is missing or zero leaves its text empty, but that text still takes the free
  // width and keeps the status at the right.
  const { amount, status, createTime } = itemData
  const color = colors[status] ?? Color.paleText
  return (
    <PressRow style={styles.row} onPress={() => orderDetail(itemData)}>
      <View style={styles.line}>
        <Text style={[styles.amount, { color }]}>{amount ? toThousands(amount) : ''}</Text>
        <Text style={[styles.state, { color }]}>{StatusTool.getRepaymentStatus(status)}</Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.time}>{Tool.getDate(createTime, 'yyyy-MM-dd hh:mm:ss')}</Text>
        <Text style={styles.more}>查看还款详情</Text>
        <Picture name="right_arrow" width={6} height={10} />
      </View>
    </PressRow>
  )
}

const small = { fontSize: 13, lineHeight: 18, color: Color.quietGray } as const

const styles = StyleSheet.create({
  row: { gap: 6, paddingVertical: 12, paddingHorizontal: 20, borderTopWidth: 0.5, borderTopColor: Color.paleGray },
  line: { flexDirection: 'row', alignItems: 'center' },
  amount: { ...bold, flex: 1, fontSize: 16, lineHeight: 22 },
  state: { fontSize: 14, lineHeight: 20 },
  time: { ...small, flex: 1 },
  more: { ...small, marginRight: 5 },
})
