/*
 * Shows the items of a form and lets the user add, change and remove them. Adding and changing
 * happen on the AddProduct page, which returns the item through a callback; removing asks first.
 * All three end in `change`, which writes a new array into the form's state.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { foot } from '@/component/base/card'
import { WideButton } from '@/component/base/WideButton'
import { EmptyView } from '@/component/page/EmptyView'
import { confirm } from '@/screen/forms'
import type { Screen } from '@/screen/useScreen'
import type { PurchaseItem } from '@/service/endpoints/businessApi'
import { MaterialCard } from './MaterialCard'

/**
 * Only what the list needs of a screen, so a form fits if its state has `items`.
 */
type ItemsForm = Pick<Screen<{ items: PurchaseItem[] }>, 'state' | 'setState' | 'navigation'>

/** The materials of a form, to be added, changed and removed. */
export function PurchaseItemList({ screen }: { screen: ItemsForm }) {
  const { items } = screen.state
  // The callbacks run long after the render that made them. Reading `screen.state.items` at that
  // moment keeps changes made in between, which the `items` of the render would lose.
  const change = (make: (items: PurchaseItem[]) => PurchaseItem[]) =>
    screen.setState({ items: make(screen.state.items) })
  const add = () =>
    screen.navigation.navigate('AddProduct', {
      isEdit: false,
      // A new item goes to the end of the list.
      addProduct: (item) => change((items) => [...items, item]),
    })
  const edit = (prodcutItem: PurchaseItem) =>
    screen.navigation.navigate('AddProduct', {
      isEdit: true,
      prodcutItem,
      // The item is found as the same object, not by its values: with [a, b] and b edited, the
      // result is [a, changed]. Two items with equal values stay distinct.
      addProduct: (changed) => change((items) => items.map((item) => (item === prodcutItem ? changed : item))),
    })
  // A new array without that very object is set once the user agrees.
  const remove = (removed: PurchaseItem) =>
    confirm('确实删除该条物资吗？', () => change((items) => items.filter((item) => item !== removed)))
  return (
    <View style={styles.tab}>
      {items.length ? (
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.tab} contentContainerStyle={styles.list}>
          {items.map((item, index) => (
            <MaterialCard key={index} item={item} onPress={() => edit(item)} onLongPress={() => remove(item)} />
          ))}
        </ScrollView>
      ) : (
        <EmptyView style={styles.tab} />
      )}
      <View style={foot}>
        <WideButton title="新增物资条目" onPress={add} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  list: { gap: 10, paddingVertical: 10 },
})
