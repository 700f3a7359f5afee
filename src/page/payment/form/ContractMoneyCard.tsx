/*
 * Draws a payment or receipt of a contract as a pressable card of three lines: subject and
 * approval state, other side and amount, title and creation date. The text and colour of the state
 * come from a table looked up by the row's status. The card holds no state of its own, and a press
 * goes straight to the caller's handler.
 */
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import type { ContractMoney } from '@/service/endpoints/businessApi'
import { toThousands } from '@/service/money'
import { Tool } from '@/service/Tool'

const states: Record<string, [text: string, color: string]> = {
  AUDIT: ['审批中', Color.themeColor],
  ACCEPT: ['审批通过', '#58A400'],
  REJECT: ['已驳回', '#FF4E00'],
  WITHDRAW: ['已撤回', '#FF4E00'],
  NO_NEED_AUDIT: ['无需审批', '#58A400'],
  TERMINATE: ['已终止', '#58A400'],
}

interface ContractMoneyCardProps {
  row: ContractMoney
  /** Stands over the other side's name. */
  subject?: string | number
  onPress: () => void
}

/** Money that a contract pays or brings in, in a list. */
export function ContractMoneyCard({ row, subject, onPress }: ContractMoneyCardProps) {
  // A null status, or a code that the table lacks, falls back to a pair of empty strings, so the
  // destructuring holds and the card shows no state. REJECT gives 已驳回 in #FF4E00.
  const [text, color] = states[row.status ?? ''] ?? ['', '']
  return (
    <PressRow style={styles.card} onPress={onPress}>
      <View style={styles.line}>
        <Text style={styles.quiet} numberOfLines={1}>
          {subject}
        </Text>
        <Text style={[styles.state, { color }]}>{text}</Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.payer} numberOfLines={1}>
          {row.emp}
        </Text>
        <Text style={styles.amount}>{toThousands(row.amount)}</Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.quiet} numberOfLines={1}>
          {row.title}
        </Text>
        <Text style={styles.date}>{Tool.getDate(row.createTime, 'yyyy-MM-dd')}</Text>
      </View>
    </PressRow>
  )
}

const small = { fontSize: 13, lineHeight: 18, color: Color.quietGray }

/**
 * The texts at the left take the free width through flex: 1 and are held to one line, so a long
 * title is cut off before it can push out the date or amount beside it.
 */
const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: 10, padding: 15, gap: 6, borderRadius: 10, backgroundColor: 'white' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  quiet: { ...small, flex: 1 },
  date: small,
  state: { ...bold, fontSize: 14, lineHeight: 20 },
  payer: { ...bold, flex: 1, fontSize: 16, lineHeight: 24, color: Color.blackText },
  amount: { ...bold, fontSize: 18, lineHeight: 24, color: Color.themeColor },
})
