/*
 * Draws one invoice as a tick box, a picture and a block of facts. The row keeps no state: the
 * parent says whether it is ticked and is told of presses. The box and the facts respond
 * separately, so opening an invoice leaves its tick alone.
 */
import { StyleSheet, View } from 'react-native'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { TickBox } from '@/component/list/TickBox'
import { Color } from '@/service/Color'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import { isUsedUp, leftOf } from '@/service/invoiceTemplates'
import { toDecimal2 } from '@/service/money'
import { Tool } from '@/service/Tool'
import { InvoicePicture } from './InvoicePicture'

interface ReceiptFolderRowProps {
  item: ReceiptData
  ticked: boolean
  /**
   * Called for setting a tick as well as for taking it off; the parent works out which from its
   * own ticks.
   */
  selectItem: () => void
  onClick: () => void
}

/** An invoice of the folder, with what can still be written off against it. */
export function ReceiptFolderRow({ item, ticked, selectItem, onClick }: ReceiptFolderRowProps) {
  // The empty default matters for the name of the tick box, where a template string would
  // otherwise spell out "undefined" before the total.
  const { invoiceTypeText = '', total, used } = item
  // With 30 left, the second line shows that amount before 可用; with 0 left, the text is dropped
  // and only the source remains.
  const available = leftOf(item)
  return (
    <View style={styles.row}>
      <TickBox
        name={`${invoiceTypeText}${toDecimal2(total)}`}
        ticked={ticked}
        barred={isUsedUp(item)}
        tick={() => {
          // A new tick needs used to be falsy, but an existing tick can be removed whatever used
          // holds. The lists build their tick-all rows with isUsedUp instead, so a row ticked that
          // way can still be unticked here.
          if (!used || ticked) selectItem()
        }}
      />
      <InvoicePicture invoice={item} />
      <PressRow style={styles.facts} onPress={onClick}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {invoiceTypeText}
          </Text>
          <FitText style={styles.total}>{toDecimal2(total)}</FitText>
        </View>
        <View style={styles.line}>
          <Text style={styles.small}>{item.invoiceSourceText}</Text>
          {available > 0 && <Text style={styles.available}>{toDecimal2(available)}可用</Text>}
        </View>
        <View style={styles.line}>
          <Text style={styles.small}>{Tool.getDate(item.createTime, 'yyyy-MM-dd')}</Text>
          <Text style={styles.small}>{item.invoiceStatusText}</Text>
        </View>
      </PressRow>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#eeeeee',
    backgroundColor: 'white',
  },
  facts: { flex: 1, gap: 4, paddingVertical: 12, paddingLeft: 12, paddingRight: 15 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  name: { fontSize: 15, lineHeight: 21, color: Color.text },
  total: { ...bold, flex: 1, fontSize: 17, lineHeight: 23, textAlign: 'right', color: Color.text },
  small: { fontSize: 12, lineHeight: 17, color: Color.quietGray },
  available: { fontSize: 12, lineHeight: 17, color: Color.themeColor },
})
