/*
 * Lets the user choose, view and remove the orders of one invoice, and shows how much of that
 * invoice is still available. Everything is read from and written to the screen object passed in,
 * so each card works on its own orderList, and the available amount is recomputed from that state
 * on every render.
 */
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { FormRow } from '@/component/row/FormRow'
import { openOrderSource } from '@/page/order/orderSource'
import { guardPresses } from '@/platform/pressGuard'
import { Color } from '@/service/Color'
import { toThousands } from '@/service/money'
import { ChosenOrders, chooseOrders } from './ChosenOrders'
import type { OrdersScreen } from './ChosenOrders'
import { orderIdOf, remainOf } from './writeOff'
import type { ChosenOrder } from './writeOff'

const names = {
  amount: '本次核销金额',
  noWriteOffAmount: '待核销总金额（元/总计）',
  hasWriteOffAmount: '本次核销总金额（元/总计）',
}

/** The orders that one of several invoices covers. */
export function WriteOffItemCard({ screen }: { screen: OrdersScreen }) {
  const remove = (gone: ChosenOrder) => {
    // Orders are compared by orderIdOf and not by reference, so the right one goes even if its
    // object was replaced by an edit. The list is read at the time of the press and a new array is
    // set; the old one is left untouched.
    screen.setState({ orderList: screen.state.orderList.filter((held) => orderIdOf(held) !== orderIdOf(gone)) })
    guardPresses()
  }
  // Numbering follows the position in the list: index 0 shows as "1.", and the rest move up when
  // one is removed. A missing title leaves just the number.
  const head = (order: ChosenOrder, index: number) => (
    <View style={styles.head}>
      <Text style={styles.title}>{`${index + 1}. ${order.title ?? ''}`}</Text>
      <View style={styles.buttons}>
        <SmallButton title="移除单据" color={Color.red} press={() => remove(order)} />
        <SmallButton title="查看原始单据" color={Color.themeColor} press={() => openOrderSource(order, screen)} />
      </View>
    </View>
  )
  return (
    <>
      <TextButton
        title="请选择单据并输入核销金额"
        onPress={() => chooseOrders(screen)}
        bgStyle={styles.choose}
        textStyle={styles.chooseText}
      />
      <ChosenOrders screen={screen} head={head} names={names}>
        <FormRow name="发票可用金额（元）" value={toThousands(remainOf(screen.state))} valueColor={Color.themeColor} />
      </ChosenOrders>
    </>
  )
}

/**
 * The button is 26 high, and the slop of 7 above and below brings the touch area to 40 without
 * changing the layout.
 */
const SmallButton = ({ title, color, press }: { title: string; color: string; press: () => void }) => (
  <TextButton
    title={title}
    onPress={press}
    hitSlop={{ top: 7, bottom: 7 }}
    bgStyle={[styles.small, { borderColor: color }]}
    textStyle={{ fontSize: 12, color }}
  />
)

const styles = StyleSheet.create({
  choose: { height: 40, margin: 12, borderRadius: 5, borderWidth: 1, borderColor: Color.themeColor },
  chooseText: { ...bold, fontSize: 14, color: Color.themeColor },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 50,
    paddingVertical: 8,
    paddingHorizontal: 15,
  },
  title: { ...bold, flex: 1, fontSize: 15, lineHeight: 21, color: Color.rowText },
  buttons: { flexDirection: 'row', gap: 8 },
  small: { height: 26, paddingHorizontal: 8, borderWidth: 1, borderRadius: 13 },
})
