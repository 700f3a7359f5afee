/*
 * Draws one document as a pressable card of three lines: title and aside, amount and arrow, remark
 * and time. It keeps no state and asks for nothing; the texts come from its props, each of which
 * may be left out.
 */
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { card } from '@/component/base/card'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { toThousands } from '@/service/money'

/**
 * Whether open is given also decides whether the arrow is drawn, so a card without a target shows
 * none.
 */
interface ReportCardProps {
  title?: string
  /** Opposite the title: who filed it, or when. */
  aside?: string
  /**
   * A missing amount is formatted as 0 and looks the same as a real zero.
   */
  amount?: number
  remark?: string
  /** Opposite the remark: since when. */
  time?: string
  /** Left out, a tap does nothing. */
  open?: () => void
}

/** One document behind a figure of a report. */
export const ReportCard = ({ title, aside, amount, remark, time, open }: ReportCardProps) => (
  <PressRow style={styles.card} onPress={open}>
    <View style={styles.line}>
      <Text style={styles.title} numberOfLines={1}>
        {title}
      </Text>
      <Text style={styles.small}>{aside}</Text>
    </View>
    <View style={styles.line}>
      <FitText style={styles.amount}>{toThousands(amount ?? 0)}</FitText>
      {open && <Picture name="right_arrow" width={8} height={13} />}
    </View>
    <View style={styles.line}>
      <Text style={[styles.small, styles.remark]}>{remark}</Text>
      <Text style={styles.small}>{time}</Text>
    </View>
  </PressRow>
)

/**
 * In each line the flexible text takes the space that is left, which pushes the aside, the arrow
 * or the time to the far edge.
 */
const styles = StyleSheet.create({
  card: { ...card, marginHorizontal: 12, marginVertical: 2.5, padding: 15, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { ...bold, flex: 1, fontSize: 15, lineHeight: 21, color: Color.blackText },
  amount: { ...bold, flex: 1, fontSize: 20, lineHeight: 28, color: Color.blackText },
  small: { fontSize: 12, lineHeight: 18, color: Color.quietGray },
  remark: { flex: 1 },
})
