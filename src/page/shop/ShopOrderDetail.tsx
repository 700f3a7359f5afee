/*
 * Shows one shop order from the route's params, without loading it again. The order's status and
 * its `dealingId` decide which buttons stand at the bottom: opening the original document,
 * cancelling, or looking up the delivery. The delivery popup is mounted with the page and
 * registered as the screen's `logisticsView` part, which is how an action that holds the screen
 * can reach it.
 */
import { StyleSheet, View } from 'react-native'
import { ButtonPair } from '@/component/base/ButtonPair'
import type { Button } from '@/component/base/ButtonPair'
import { TextButton } from '@/component/base/TextButton'
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import { openTaker } from '@/page/payment/openTaker'
import { copyText } from '@/platform/copyText'
import { systemAlert } from '@/platform/systemAlert'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import type { ShopOrder } from '@/service/endpoints/shopApi'
import { moneyOrNothing, toDecimal2 } from '@/service/money'
import { Tool } from '@/service/Tool'
import { BillingRows } from './BillingRows'
import { Goods, GoodsFact } from './Goods'
import { LogisticsPopup } from './LogisticsPopup'
import type { LogisticsPopupHandle } from './LogisticsPopup'
import { cancelShopOrder, getLoisticsInfo } from './OrderActions'
import type { ShopRoutes } from './routes'

/** An order of the shop, as it was loaded. */
export function ShopOrderDetail() {
  // The types are the state, which stays empty, the route's params and the parts that the screen
  // can hold.
  const [, screen] = useScreen<object, ShopRoutes['ShopOrderDetail'], { logisticsView: LogisticsPopupHandle }>({})
  const { params, dispatch } = screen
  const { orderDetail: order, cancelled } = params
  // `cancelled` comes from the page that opened this one and is handed on to the action. Without
  // an order there is no id to cancel, so nothing is sent.
  const cancelNow = () => {
    if (order) dispatch(cancelShopOrder(order.id, screen, cancelled))
  }
  // Asks first; `cancelNow` runs from the confirming button alone.
  const cancel = () =>
    systemAlert('', '确定取消订单吗？', [
      { text: '取消', style: 'cancel' },
      { text: '确定', onPress: cancelNow },
    ])
  const taker = order?.dealingId
  const isFree = Tool.isEmptyString(taker)
  // At most two of the three can appear together. Cancelling needs an empty `dealingId`, which
  // rules out the first button, and the status can't be '1' and '2' at once. So status '2' with a
  // `dealingId` gives two buttons, and status '1' without one gives just the cancel button. `as
  // const` keeps each pair a tuple instead of a loose array.
  const buttons: Button[] = [
    ...(isFree ? [] : [['查看原始单据', () => dispatch(openTaker(taker, screen))] as const]),
    ...(order?.mstatus === '1' && isFree ? [['取消预订单', cancel] as const] : []),
    ...(order?.mstatus === '2' ? [['查看物流信息', () => dispatch(getLoisticsInfo(order.id, screen))] as const] : []),
  ]
  return (
    <Page title="预订单详情" white scrolls bottom={buttons.length > 0 && <Buttons buttons={buttons} />}>
      {order && <OrderRows order={order} />}
      <WrapFormRow name="备注" value={order?.remark} marginTop={8} />
      <LogisticsPopup ref={screen.part('logisticsView')} />
    </Page>
  )
}

/**
 * Takes the first two entries and would drop a third without a word, so a new button in the list
 * above must not be able to join two others.
 */
function Buttons({ buttons: [first, second] }: { buttons: Button[] }) {
  if (first && second) return <ButtonPair other={first} main={second} />
  // A single button fills the width; an empty list gives undefined, which draws nothing.
  return first && <WideButton title={first[0]} onPress={first[1]} />
}

function OrderRows({ order }: { order: ShopOrder }) {
  // The number falls back to an empty string because the copy button passes it on as text.
  const { orderId = '', total, products } = order
  // The sign is added below only if there is a sum, so an order without one doesn't show a lone
  // "￥".
  const sum = moneyOrNothing(total)
  return (
    <>
      {products?.map(({ id, name, cover, price, quantity, unit }) => (
        <Goods key={id} name={name} cover={cover} style={styles.product}>
          <GoodsFact>单价：￥{toDecimal2(price)}</GoodsFact>
          <GoodsFact>数量：{quantity}</GoodsFact>
          <GoodsFact>单位：{unit}</GoodsFact>
        </Goods>
      ))}
      <FormRow name="总金额" value={sum && `￥${sum}`} valueColor={Color.red} marginTop={8} />
      <View style={styles.number}>
        <View style={styles.fills}>
          <FormRow name="订单编号" value={orderId} numberOfLines={1} />
        </View>
        <TextButton
          title="复制"
          hitSlop={8}
          onPress={() => copyText(orderId)}
          bgStyle={styles.copy}
          textStyle={styles.copyText}
        />
      </View>
      <FormRow name="订单状态" value={order.mstatusDesc} />
      <FormRow name="预定时间" value={Tool.getDate(order.createTime, 'yyyy-MM-dd hh:mm:ss')} />
      <FormRow name="期望收货日期" value={Tool.getDate(order.expectDate, 'yyyy-MM-dd')} />
      <FormRow name="收货人" value={order.receiver} marginTop={8} />
      <FormRow name="联系电话" value={order.receivePhone} />
      <WrapFormRow name="收货地址" value={order.receiveAddress} />
      <View style={styles.gap} />
      <BillingRows
        billing={{
          title: order.invoiceTitle,
          taxNo: order.invoiceTaxNo,
          bank: order.invoiceBank,
          accountNo: order.invoiceAccountNo,
          phone: order.invoicePhone,
          address: order.invoiceAddress,
        }}
      />
    </>
  )
}

/**
 * The hairline under a product lets the background through as a dividing line.
 */
const styles = StyleSheet.create({
  product: { marginBottom: StyleSheet.hairlineWidth },
  number: { flexDirection: 'row', alignItems: 'center', marginTop: 8, paddingRight: 13, backgroundColor: 'white' },
  fills: { flex: 1 },
  copy: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 4, backgroundColor: '#f0f1f5' },
  copyText: { fontSize: 13, color: Color.grayText },
  gap: { height: 8 },
})
