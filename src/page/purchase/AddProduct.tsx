/*
 * Lets the user type one item of a purchase and hands it to whoever opened the page. `typedItem`
 * turns the item of the params into the state of the inputs, and on saving `itemOf` makes an item
 * of that state again, given the original too. The page sends nothing: the result goes to the
 * `addProduct` callback of the params, and then the page closes.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { card } from '@/component/base/card'
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { FormRow } from '@/component/row/FormRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { confirmLeave, passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { toDecimal2 } from '@/service/money'
import { itemChecks, itemOf, itemTotal, typedItem } from './material'
import type { TypedItem } from './material'
import type { PurchaseRoutes } from './routes'

/**
 * Spread last into both amount rows, so these props win over the ones written before them.
 */
const numeric = { isRequest: true, keyboardType: 'numeric', placeHolder: '请输入' } as const

/** One thing to buy. */
export function AddProduct() {
  const [state, screen] = useScreen<TypedItem, PurchaseRoutes['AddProduct']>(({ prodcutItem }) =>
    typedItem(prodcutItem),
  )
  // This is called as a function and not used as a component. A component defined inside the
  // render would be a new type each time, and its input would be mounted anew with every letter
  // typed.
  const text = (name: string, field: 'productName' | 'unit' | 'brand' | 'supplier' | 'remark', isRequest = false) => (
    <TextInputRow
      name={name}
      isRequest={isRequest}
      words
      placeHolder="请输入"
      defaultValue={state[field]}
      onChangeText={(typed) => screen.setState({ [field]: typed })}
    />
  )
  // The initializer of `useState` runs once, so a single function and its `isHanded` last as long
  // as the page. A plain variable in the render would start at false again each time. The state is
  // read through `screen` at the tap for the same reason: the closure itself never changes.
  const [save] = useState(() => {
    let isHanded = false
    return () => {
      // The page still takes a tap while it leaves: what is handed over twice is paid twice.
      if (isHanded || !passes(itemChecks(screen.state))) return
      // Set only after the checks have passed, so a refused item can be corrected and submitted
      // again.
      isHanded = true
      screen.params.addProduct(itemOf(screen.state, screen.params.prodcutItem))
      screen.navigation.goBack()
    }
  })
  // A quantity or price of 0 shows as an empty input. The total can't be typed: it is worked out
  // from the state at each render.
  return (
    <Page
      title="添加物资条目"
      scrolls
      back={() => confirmLeave(screen.navigation.goBack, '物资信息未保存，确定返回吗？')}
      bottom={<WideButton title="确认提交" onPress={save} />}
    >
      <View style={styles.card}>
        {text('物资及规格', 'productName', true)}
        {text('单位', 'unit', true)}
        <AmountInputRow
          name="数量"
          defaultValue={state.quantity || ''}
          onChangeText={(quantity) => screen.setState({ quantity })}
          {...numeric}
        />
        {text('品牌', 'brand')}
        <AmountInputRow
          name="单价（元）"
          defaultValue={state.price || ''}
          onChangeText={(price) => screen.setState({ price })}
          {...numeric}
        />
        <FormRow name="金额（元）" value={toDecimal2(itemTotal(state))} />
        {text('供应商', 'supplier')}
        {text('备注', 'remark')}
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({
  card: { ...card, borderRadius: 5, overflow: 'hidden' },
})
