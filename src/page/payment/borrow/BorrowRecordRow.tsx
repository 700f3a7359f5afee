/*
 * Renders one borrowing as a pressable row and works out which repayment texts belong on it. The
 * calculation is kept apart from the row as a plain function of the record, and the row shows just
 * those texts that come out truthy.
 */
import { StyleSheet, View } from 'react-native'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import type { BorrowRecord } from '@/service/endpoints/borrowApi'
import { add, sub, toThousands } from '@/service/money'
import { Tool } from '@/service/Tool'

/** What is still to be given back, and what is on its way. */
export function repaymentState({ amount, verifiedAmount, verifyingAmount = 0, verified }: BorrowRecord) {
  // Money on its way counts as given back here. Of 1000 with 300 verified and 200 being verified,
  // 500 is left, so the row shows 500 as owed and 200 as coming.
  const left = sub(amount, add(verifiedAmount, verifyingAmount))
  // A verified record never shows owed or coming money. It is marked as settled only if nothing is
  // left; otherwise the row shows no state at all.
  if (verified) return { settled: left === 0 }
  // Each text is false when its amount is not above zero. With 300 verified and 700 on its way of
  // 1000, nothing is owed and only the 700 is shown.
  return {
    owed: left > 0 && `待还款 ${toThousands(left)}`,
    coming: verifyingAmount > 0 && `还款中 ${toThousands(verifyingAmount)}`,
  }
}

interface BorrowRecordRowProps {
  itemData: BorrowRecord
  itemDetail: (record: BorrowRecord) => void
}

/** Borrowed money in a list. */
export function BorrowRecordRow({ itemData, itemDetail }: BorrowRecordRowProps) {
  const { title, remark, createTime } = itemData
  const { settled, owed, coming } = repaymentState(itemData)
  return (
    <PressRow style={styles.row} onPress={() => itemDetail(itemData)}>
      <View style={styles.line}>
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
        {settled && <Text style={styles.settled}>已还清</Text>}
        {owed && <Text style={styles.owed}>{owed}</Text>}
      </View>
      <View style={styles.line}>
        <Text style={styles.remark} numberOfLines={1}>
          {remark}
        </Text>
        {coming && <Text style={styles.coming}>{coming}</Text>}
      </View>
      <Text style={styles.small}>{createTime ? `${Tool.getDate(createTime, 'MM-dd hh:mm')}提交` : ''}</Text>
    </PressRow>
  )
}

/**
 * Shared by the three state texts, which differ in colour alone.
 */
const state = { fontSize: 14, lineHeight: 20 }
const small = { fontSize: 12, lineHeight: 18, color: Color.quietGray }

const styles = StyleSheet.create({
  row: {
    padding: 15,
    gap: 6,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#eeeeee',
    backgroundColor: 'white',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, fontSize: 16, lineHeight: 24, color: Color.blackText },
  remark: { ...small, flex: 1 },
  small,
  settled: { ...state, color: Color.quietGray },
  owed: { ...state, color: Color.themeColor },
  coming: { ...state, color: '#FF3A2F' },
})
