/*
 * Shows the orders of a write-off with an input for each amount, then their sums, and opens the
 * page on which orders are chosen. The orders live in the state of the screen handed in, so both
 * the choice and the typing go through its setState. The sums are worked out from that state at
 * each render and are not stored.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FormRow } from '@/component/row/FormRow'
import { PlainAmountInputRow } from '@/component/row/PlainAmountInputRow'
import type { Screen } from '@/screen/useScreen'
import type { Id } from '@/service/ApiReply'
import { toDecimal2 } from '@/service/money'
import { orderIdOf, propertyOf, sumsOf } from './writeOff'
import type { ChosenOrder, WriteOffPick } from './writeOff'

/** The whole page of a write-off, or the handle on one of several. */
export type OrdersScreen = Pick<
  Screen<Pick<WriteOffPick, 'receipt' | 'orderList'>>,
  'state' | 'setState' | 'navigation' | 'dispatch'
>

/** Opens the orders that the invoice can cover. */
export const chooseOrders = ({ state: { receipt, orderList }, setState, navigation }: OrdersScreen) =>
  navigation.navigate('NoWriteOffOrderList', {
    receiptProperty: propertyOf(receipt),
    hasSelectOrder: orderList,
    // The choice replaces the whole list. The current orders go along as hasSelectOrder, with the
    // amounts typed so far.
    selectOrder: (orderList) => setState({ orderList }),
  })

interface ChosenOrdersProps {
  screen: OrdersScreen
  /** Names an order, over its amounts. */
  head: (order: ChosenOrder, index: number) => ReactNode
  /**
   * Wording only: amount labels the input of each order, the other two label the sums at the foot.
   */
  names: { amount: string; noWriteOffAmount: string; hasWriteOffAmount: string }
  /** Stands between the orders and their sums. */
  children?: ReactNode
}

/** The orders of a write-off with what is written off of each now. */
export function ChosenOrders({ screen, head, names, children }: ChosenOrdersProps) {
  const { orderList } = screen.state
  // Taken from the rendered orders, so each amount typed moves the sums at the next render.
  const { noWriteOffAmount, hasWriteOffAmount } = sumsOf(orderList)
  // Starts from screen.state, not from the orderList of this render, so that an earlier change
  // isn't overwritten. Only the order with this id becomes a new object: typing '80' for the
  // second of two leaves the first one as it is.
  const type = (id: Id, inputVerifiedAmount: string) =>
    screen.setState({
      orderList: screen.state.orderList.map((held) =>
        orderIdOf(held) === id ? { ...held, inputVerifiedAmount } : held,
      ),
    })
  return (
    <>
      {orderList.map((order, index) => (
        <View key={orderIdOf(order)} style={styles.order}>
          {head(order, index)}
          <FormRow name="待核销金额" value={toDecimal2(order.waitVerifiedAmount)} />
          <PlainAmountInputRow
            name={names.amount}
            placeHolder="请输入"
            defaultValue={order.inputVerifiedAmount}
            maxAmount={order.waitVerifiedAmount}
            onChangeText={(text) => type(orderIdOf(order), text)}
          />
        </View>
      ))}
      {children}
      <FormRow name={names.noWriteOffAmount} value={toDecimal2(noWriteOffAmount)} />
      <FormRow name={names.hasWriteOffAmount} value={toDecimal2(hasWriteOffAmount)} />
    </>
  )
}

const styles = StyleSheet.create({
  order: { marginBottom: 5 },
})
