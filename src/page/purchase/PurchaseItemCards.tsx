/*
 * Lists the items of a purchase as cards for reading, and stays empty if `items` is null or
 * missing; the index can serve as key because the cards hold no state.
 */
import { ScrollView, StyleSheet } from 'react-native'
import type { PurchaseItem } from '@/service/endpoints/businessApi'
import { MaterialCard } from './MaterialCard'

/** The materials that a payment is for. */
export const PurchaseItemCards = ({ items }: { items?: readonly PurchaseItem[] | null }) => (
  <ScrollView contentContainerStyle={styles.list}>
    {items?.map((item, index) => (
      <MaterialCard key={index} item={item} />
    ))}
  </ScrollView>
)

const styles = StyleSheet.create({
  list: { gap: 10, paddingVertical: 10 },
})
