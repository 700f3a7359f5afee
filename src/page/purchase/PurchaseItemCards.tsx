import { ScrollView, StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { ComputeUtils } from '@/service/ComputeUtils'
import type { PurchaseItem } from '@/service/endpoints/businessApi'

const { toThousands } = ComputeUtils

/** The materials that a payment is for. */
export const PurchaseItemCards = ({ items }: { items?: readonly PurchaseItem[] | null }) => (
  <ScrollView contentContainerStyle={styles.list}>
    {items?.map((item, index) => (
      <Card key={index} {...item} />
    ))}
  </ScrollView>
)

const Card = ({ specification, brand, totalPrice, price, quantity, unit, supplier, remark }: PurchaseItem) => (
  <View style={styles.card}>
    <View style={styles.line}>
      <Text style={styles.name}>{specification}</Text>
      <Text style={[styles.grey, styles.brand]}>{brand}</Text>
    </View>
    <View style={styles.divider} />
    <View style={styles.line}>
      <Text style={styles.total}>{toThousands(totalPrice)}</Text>
      <Text style={styles.grey}>{`${toThousands(price)}*${quantity ?? ''}${unit ?? ''}`}</Text>
    </View>
    {!!supplier && <Text style={styles.grey}>{supplier}</Text>}
    <Text style={styles.remark}>{`备注：${remark ?? ''}`}</Text>
  </View>
)

const styles = StyleSheet.create({
  list: { gap: 10, paddingVertical: 10 },
  card: { gap: 8, paddingVertical: 14, paddingHorizontal: 20, backgroundColor: 'white' },
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline', gap: 15 },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: '#e8eaef' },
  name: { ...bold, flex: 1, minWidth: 0, fontSize: 16, lineHeight: 22, color: '#48454E' },
  total: { ...bold, flexShrink: 0, fontSize: 20, lineHeight: 28, color: Color.themeColor },
  grey: { flexShrink: 1, minWidth: 0, fontSize: 14, lineHeight: 20, color: Color.quietGray },
  brand: { maxWidth: '50%' },
  remark: { fontSize: 14, lineHeight: 20, color: '#5A5F6D' },
})
