/*
 * Draws a filed document as a pressable card: title and state, amount, then remark and date. Over
 * these lies a layer with the tag for a document in approval and the stamp for one above the
 * standard. The state's text and colour come from the caller, while `row.status` decides about the
 * tag alone.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { OverLimitStamp } from '@/component/base/OverLimitStamp'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { toThousands } from '@/service/money'
import { Tool } from '@/service/Tool'
import { ApprovingFlag } from './ApprovingFlag'

interface DocumentCardProps {
  row: {
    /** The state of its approval. */
    status?: string
    amount?: number
    remark?: string | null
    /**
     * In milliseconds, as it is subtracted from `Date.now()` to tell how long ago the document was
     * filed.
     */
    createTime?: number
    /** Above the fee standard. */
    overlimit?: boolean
  }
  title?: string
  state: readonly [text: string, color: string]
  /** How the time of its filing is written. */
  time?: string
  onPress: () => void
  onLongPress?: () => void
}

/** A document in the lists of those who filed it. */
export function DocumentCard({ row, title, state: [text, color], time = 'yyyy-MM-dd', ...press }: DocumentCardProps) {
  const { status = '', amount, remark, createTime = 0, overlimit } = row
  // Read by a hook, so the marks move when the window changes its width. They start at 75 from a
  // width of 365 on, and further left below it: at 320 they start at 30.
  const { width } = useWindowDimensions()
  return (
    <PressRow style={styles.card} {...press}>
      <View style={styles.line}>
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
        <Text style={[styles.state, { color }]}>{text}</Text>
      </View>
      <FitText style={styles.amount}>{toThousands(amount)}</FitText>
      <View style={styles.line}>
        <Text style={styles.remark} numberOfLines={1}>
          {remark}
        </Text>
        <Text style={styles.date}>{Tool.getDate(createTime, time)}</Text>
      </View>
      <View style={[styles.marks, { left: Math.min(75, width - 290) }]}>
        <ApprovingFlag status={status} dateStr={Tool.getDateStr(Date.now() - createTime)} />
        {overlimit && <OverLimitStamp />}
      </View>
    </PressRow>
  )
}

/**
 * `marks` reaches 5 above and 10 beyond the card, which cancels the tag's own `top: 5` and `right:
 * 10` and puts it right in the corner. It takes no presses, so those reach the card beneath.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 10,
    marginHorizontal: 10,
    paddingTop: 20,
    paddingBottom: 14,
    paddingHorizontal: 15,
    gap: 6,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { ...bold, flex: 1, fontSize: 15, lineHeight: 21, color: Color.grayText },
  state: { ...bold, fontSize: 14, lineHeight: 20 },
  amount: { ...bold, fontSize: 24, lineHeight: 32, color: Color.blackText },
  remark: { flex: 1, fontSize: 13, lineHeight: 18, color: Color.quietGray },
  // The tag lies in the corner, the stamp between the amount and the state.
  marks: { position: 'absolute', top: -5, right: -10, bottom: 22, pointerEvents: 'none' },
  date: { fontSize: 13, lineHeight: 18, color: Color.quietGray },
})
