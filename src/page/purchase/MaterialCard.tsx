/*
 * Shows one item of a purchase as a card, either for reading or inside a form. Whether `onPress`
 * is given decides between the two: it turns on the taps, the inset look and another way of
 * writing the amounts and the remark.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import type { PurchaseItem } from '@/service/endpoints/businessApi'
import { toDecimal2, toThousands } from '@/service/money'

interface MaterialCardProps {
  item: PurchaseItem
  /** The card stands in a form: a tap changes the item, a long press removes it. */
  onPress?: () => void
  /**
   * Works only together with `onPress`, because the Pressable is disabled without it.
   */
  onLongPress?: () => void
}

/** Something that is bought. */
export function MaterialCard({ item, onPress, onLongPress }: MaterialCardProps) {
  const { specification, brand, totalPrice, price, quantity, unit, supplier, remark } = item
  const isEdited = !!onPress
  // A price of 5, a quantity of 3 and the unit "吨" give the formatted 5 followed by "*3吨". A
  // missing quantity or unit leaves its place empty.
  const cost = `${isEdited ? toDecimal2(price) : toThousands(price)}*${quantity ?? ''}${unit ?? ''}`
  // In a form an empty remark is left out and a long one is cut to one line. For reading, the
  // label "备注：" stays even without a remark. The `!!` turns an empty text into false, so no bare
  // string stands outside a Text.
  return (
    <Pressable
      disabled={!isEdited}
      role={isEdited ? 'button' : undefined}
      onPress={onPress}
      onLongPress={onLongPress}
      style={[styles.card, isEdited && styles.edited]}
    >
      <View style={styles.line}>
        <Text style={styles.name}>{specification}</Text>
        <Text style={[styles.grey, styles.brand]}>{brand}</Text>
      </View>
      <View style={styles.divider} />
      <View style={styles.line}>
        <Text style={styles.total}>{isEdited ? totalPrice : toThousands(totalPrice)}</Text>
        <Text style={styles.grey}>{cost}</Text>
      </View>
      {!!supplier && <Text style={styles.grey}>{supplier}</Text>}
      {isEdited ? (
        !!remark && (
          <Text style={styles.remark} numberOfLines={1}>
            {remark}
          </Text>
        )
      ) : (
        <Text style={styles.remark}>{`备注：${remark ?? ''}`}</Text>
      )}
    </Pressable>
  )
}

/**
 * `edited` comes after `card` in the style list, so its side padding of 15 replaces the 20. The
 * name may shrink since its `minWidth` is 0, and the brand takes half of the line at most.
 */
const styles = StyleSheet.create({
  card: { gap: 8, paddingVertical: 14, paddingHorizontal: 20, backgroundColor: 'white' },
  edited: { marginHorizontal: 12, paddingHorizontal: 15, borderRadius: 5 },
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline', gap: 15 },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: Color.line },
  name: { ...bold, flex: 1, minWidth: 0, fontSize: 16, lineHeight: 22, color: Color.rowText },
  total: { ...bold, flexShrink: 0, fontSize: 20, lineHeight: 28, color: Color.themeColor },
  grey: { flexShrink: 1, minWidth: 0, fontSize: 14, lineHeight: 20, color: Color.quietGray },
  brand: { maxWidth: '50%' },
  remark: { fontSize: 14, lineHeight: 20, color: Color.slateText },
})
