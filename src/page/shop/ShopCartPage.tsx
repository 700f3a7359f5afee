/*
 * Shows the goods in the cart and lets the user tick them, change their quantities, delete the
 * ticked ones or go on to order them. The rows, the ticks and the total are worked out on each
 * render from the one cart state that `newCart` starts, so the page keeps no second copy that
 * could drift. Presses become actions from `CartActions`, which get the screen handed in. The row
 * component below has no state either: it reports a tick or a new quantity upwards and is drawn
 * again from the changed cart.
 */
import { FlatList, StyleSheet, View } from 'react-native'
import { Picture as Tick } from '@/assets/common'
import { Picture } from '@/assets/shop'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { TickBox } from '@/component/list/TickBox'
import { ExceptionView } from '@/component/page/ExceptionView'
import { LoadingView } from '@/component/page/LoadingView'
import { NavBarButton } from '@/component/page/NavBarButton'
import { Page } from '@/component/page/Page'
import { systemAlert } from '@/platform/systemAlert'
import { passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { Id } from '@/service/ApiReply'
import { Color } from '@/service/Color'
import {
  checkOrder,
  choose,
  chosenOf,
  deleteProduct,
  getShopCartList,
  modifyProductInfo,
  newCart,
  totalOf,
} from './CartActions'
import type { CartRow } from './CartActions'
import { Goods, GoodsFact, GoodsPrice } from './Goods'
import { ShopTotalBar } from './ShopTotalBar'
import { Stepper } from './Stepper'

/** What the user is going to order. */
export function ShopCartPage() {
  const [cart, screen] = useScreen(newCart, (page) => {
    // One function serves the first load, and later the 'shopCartChanged' event, so both refill
    // the cart in the same way.
    const load = () => void page.dispatch(getShopCartList(page))
    // An order that was still under way when its page was left has taken its goods along.
    page.listen('shopCartChanged', load)
    load()
  })
  const { cartList, notice } = cart
  const chosen = chosenOf(cart)
  // Two empty lists would also count as "all ticked" (0 === 0), but the box that shows this stands
  // in the bottom bar, which is left out while the cart has no rows.
  const hasAll = chosen.length === cartList.length
  const { dispatch } = screen
  // `choose` takes a function that gives the new tick for a row. With row 1 ticked and row 2 not,
  // `tick(2)` flips row 2 and hands row 1 its own value back, so both end up ticked.
  const tick = (id: Id) => dispatch(choose((row) => (row.id === id ? !row.check : row.check), screen))
  const remove = () =>
    systemAlert('', '是否删除选中的商品', [
      { text: '我再想想', style: 'cancel' },
      { text: '确定', onPress: () => dispatch(deleteProduct(screen)) },
    ])
  const order = () => {
    // With nothing ticked, `chosen.length` is 0 and the condition beside the message is true; the
    // order is dispatched only if `passes` lets it through.
    if (passes([[!chosen.length, '请先选择商品']])) dispatch(checkOrder(screen))
  }
  // A reload leaves rows that are already on show in view: the loading cover needs
  // `loadingVisible` and an empty list together.
  return (
    <Page
      title="购物车"
      right={
        chosen.length > 0 && (
          <NavBarButton label="删除" rightFunc={remove}>
            <Picture name="bin" width={22} />
          </NavBarButton>
        )
      }
      bottom={
        cartList.length > 0 && (
          <ShopTotalBar total={totalOf(cart)} button="去下单" press={order}>
            <PressArea
              role="checkbox"
              aria-checked={hasAll}
              style={styles.all}
              onPress={() => dispatch(choose(() => !hasAll, screen))}
            >
              <Tick name={hasAll ? 'ticked' : 'unticked'} width={18} />
              <Text style={styles.text}>全选</Text>
            </PressArea>
          </ShopTotalBar>
        )
      }
    >
      <FlatList
        data={cartList}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <CartItemRow
            item={item}
            tick={() => tick(item.id)}
            change={(quantity) => dispatch(modifyProductInfo(item.id, quantity, screen))}
          />
        )}
        contentContainerStyle={styles.rows}
      />
      <LoadingView isVisible={cart.loadingVisible && !cartList.length} info="加载中..." />
      <ExceptionView
        showException={!!notice}
        exceptionInfo={notice?.text}
        exceptionIcon={notice?.icon}
        showReloadButton={notice?.reload}
        exceptionFunc={() => dispatch(getShopCartList(screen))}
      />
    </Page>
  )
}

interface CartItemRowProps {
  item: CartRow
  tick: () => void
  /**
   * Gets the new quantity itself, not the difference.
   */
  change: (quantity: number) => void
}

const CartItemRow = ({ item, tick, change }: CartItemRowProps) => (
  <View style={styles.row}>
    <TickBox name={item.name} ticked={item.check} tick={tick} />
    <Goods name={item.name} cover={item.cover} style={styles.card}>
      <View style={styles.line}>
        <View style={styles.price}>
          <GoodsPrice price={item.price} per={item.unit} />
        </View>
        <Stepper
          name={item.name}
          number={item.quantity}
          isLowest={item.quantity <= 1}
          minus={() => {
            // `isLowest` merely makes the "-" pale, and the press still arrives here, so this
            // check is what keeps the quantity from falling below 1: 2 becomes 1, and at 1 nothing
            // is sent.
            if (item.quantity > 1) change(item.quantity - 1)
          }}
          plus={() => change(item.quantity + 1)}
        />
      </View>
      <GoodsFact>
        起订量{item.quantityMin}
        {item.unit}
      </GoodsFact>
    </Goods>
  </View>
)

const styles = StyleSheet.create({
  rows: { paddingBottom: 10 },
  row: { flexDirection: 'row', marginTop: 10, marginRight: 12 },
  card: { flex: 1, borderRadius: 8 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end' },
  price: { flexGrow: 1 },
  all: { flexDirection: 'row', alignItems: 'center', gap: 6, marginRight: 12, paddingVertical: 10 },
  text: { fontSize: 14, color: Color.rowText },
})
