/*
 * Draws one checked but unsaved invoice as a card for a list in which invoices are picked. The
 * card keeps no state: `ticked` comes from the parent, and a tap on the box goes back to it
 * through `selectItem`. `validMsg` plays two parts, as it is shown as trouble and also bars
 * ticking. `authenticTip` is only shown, and only for VAT types. The row at the foot hands over to
 * `onPressEdit`.
 */
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { TickBox } from '@/component/list/TickBox'
import { Color } from '@/service/Color'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import { isVat } from '@/service/invoiceTemplates'
import { toDecimal2 } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import { InvoicePicture } from './InvoicePicture'

interface InvoiceCheckCardProps {
  item: ReceiptData
  ticked: boolean
  selectItem: () => void
  onPressEdit: () => void
}

/** An invoice that is not saved yet, with what the service has found. */
export function InvoiceCheckCard({ item, ticked, selectItem, onPressEdit }: InvoiceCheckCardProps) {
  const { type, total, validMsg, authenticTip } = item
  const name = StatusTool.getInvoiceType(type)
  // An empty message counts as none. A VAT invoice with an `authenticTip` but no `validMsg` is
  // therefore not barred and can still be ticked.
  const barred = !!validMsg
  const tick = () => {
    // A barred invoice cannot be newly ticked, but one that is already ticked can still be
    // cleared. Without `|| ticked` such a row would stay selected for good.
    if (!barred || ticked) selectItem()
  }
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <TickBox name={name} ticked={ticked} barred={barred} tick={tick} />
        <InvoicePicture invoice={item} />
        <View style={styles.facts}>
          <View style={styles.line}>
            <Text style={styles.name}>{name}</Text>
            <FitText style={styles.total}>{toDecimal2(total)}</FitText>
          </View>
          {isVat(type) && <Finding trouble={authenticTip} passed="已通过Fenvora真伪查验" />}
          <Finding trouble={validMsg} passed="已通过Fenvora重复查验" />
        </View>
      </View>
      <PressRow style={styles.edit} onPress={onPressEdit}>
        <Text style={styles.editText}>查看票面信息</Text>
        <Picture name="right_arrow" width={7} height={12} />
      </PressRow>
    </View>
  )
}

/**
 * A missing or empty `trouble` counts as passed, so the text in `passed` is what appears when
 * there is no message.
 */
const Finding = ({ trouble, passed }: { trouble?: string; passed: string }) => (
  <View style={[styles.finding, !trouble && styles.passed]}>
    <Picture name={trouble ? 'submit_fail' : 'ticked'} width={12} color={trouble ? orange : blue} style={styles.sign} />
    <Text style={[styles.findingText, { color: trouble ? orange : blue }]}>{trouble || passed}</Text>
  </View>
)

/**
 * Declared below the components that use it, which works because they read it only when they
 * render, after the module has loaded.
 */
const [orange, blue] = ['#FF5F11', Color.themeColor]

/**
 * `facts` takes the width left beside the picture, and `findingText` may shrink while `sign` may
 * not, so a long message wraps and the icon keeps its size.
 */
const styles = StyleSheet.create({
  card: { marginTop: 10, backgroundColor: 'white' },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, paddingRight: 15 },
  facts: { flex: 1, alignItems: 'flex-start', gap: 6, marginLeft: 12 },
  line: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: 12 },
  name: { ...bold, fontSize: 15, lineHeight: 21, color: Color.text },
  total: { ...bold, flex: 1, fontSize: 17, lineHeight: 23, textAlign: 'right', color: Color.text },
  finding: { flexDirection: 'row', alignItems: 'flex-start', gap: 5, paddingVertical: 2, borderRadius: 3 },
  passed: { paddingHorizontal: 6, backgroundColor: '#CFD6FF' },
  sign: { flexShrink: 0, marginTop: 2.5 },
  findingText: { flexShrink: 1, fontSize: 12, lineHeight: 17 },
  edit: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 40,
    paddingHorizontal: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#eeeeee',
  },
  editText: { fontSize: 14, color: Color.slateText },
})
