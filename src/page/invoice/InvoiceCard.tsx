/*
 * Draws one invoice as a coloured card with its amount, approval state, other party, usable
 * amount, kind and date. The property of the invoice decides both the background and which party
 * is named. Only the block of texts reacts to onPress; children are placed under it and outside
 * it, so pressing a button there does not open the invoice.
 */
import type { ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text, useTextScale } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { toDecimal2, toThousands } from '@/service/money'
import { availableOf, dayOf } from '@/service/receiptItem'
import type { Receipt } from '@/service/receiptItem'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'

interface InvoiceCardProps {
  row: Receipt
  /** The colours of invoices that the company pays, and of all others. */
  colors: readonly [payable: string, other: string]
  onPress: () => void
  /** Buttons under the texts. */
  children?: ReactNode
}

/** An invoice on account in a list: what it is worth, whose it is, and what is left of it. */
export function InvoiceCard({ row, colors, onPress, children }: InvoiceCardProps) {
  const { type, property, status = '', seller, buyer } = row
  // Any property other than Invoice_Property_IN, a missing one included, takes the second colour
  // and shows the buyer.
  const isPayable = property === Constants.Invoice_Property_IN
  // This is text, not a number. When it is empty, the card shows a fallback in its place and drops
  // the unit label.
  const total = toThousands(row.total)
  // Above 0 it is drawn in the theme colour, at 0 or below in grey.
  const left = availableOf(row)
  const party = isPayable ? seller : buyer
  // The unit and the state stand beside the amount.
  const room = useWindowDimensions().width - 72 - 133 * useTextScale()
  // In a window 375 wide with a text scale of 1, room is 375 - 72 - 133 = 170. At a scale of 1.2
  // it falls to 143.4, because the neighbours of the amount grow with the scale and take more of
  // the line.
  return (
    <View style={[styles.card, { backgroundColor: isPayable ? colors[0] : colors[1] }]}>
      <PressRow style={styles.texts} onPress={onPress}>
        <View style={styles.line}>
          <FitText style={styles.total} room={room}>
            {total || '暂无价税合计'}
          </FitText>
          {!!total && <Text style={styles.unit}>价税合计（元）</Text>}
          <Text style={[styles.state, { color: StatusTool.getApprovalStatusColor(status) }]}>
            {StatusTool.getApprovalStatusValue(status)}
          </Text>
        </View>
        {!!party && (
          <Text style={styles.party} numberOfLines={1}>
            {party}
          </Text>
        )}
        <Text style={styles.small}>
          发票可用金额（元）:
          <Text style={[styles.left, left > 0 && styles.free]}> {toDecimal2(left)}</Text>
        </Text>
        <View style={styles.line}>
          <Text style={[styles.small, styles.kind]} numberOfLines={1}>
            {`${StatusTool.getInvoiceProperty(property)}-${StatusTool.getInvoiceType(type)}`}
          </Text>
          <Text style={styles.small}>{Tool.getDate(dayOf(row), 'yyyy-MM-dd') || '-'}</Text>
        </View>
      </PressRow>
      {children}
    </View>
  )
}

/**
 * In the first line only total may shrink; unit and state keep their width, and state grows so
 * that its text ends at the right edge. The hidden overflow on card clips the children to the
 * rounded corners too.
 */
const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: 10, borderRadius: 10, overflow: 'hidden' },
  texts: { gap: 6, paddingVertical: 14, paddingHorizontal: 15 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  total: { ...bold, flexShrink: 1, fontSize: 22, lineHeight: 30, color: Color.themeColor },
  unit: { flexShrink: 0, fontSize: 11, lineHeight: 16, color: Color.grayText },
  state: { ...bold, flexGrow: 1, flexShrink: 0, fontSize: 14, lineHeight: 20, textAlign: 'right' },
  party: { fontSize: 14, lineHeight: 20, color: Color.rowText },
  small: { fontSize: 13, lineHeight: 18, color: Color.grayText },
  kind: { flex: 1 },
  left: { ...bold, color: Color.grayText },
  free: { color: Color.themeColor },
})
