import { geShopOrderList } from '@/page/notebook/MineOrderActions'
import { guardPresses } from '@/platform/pressGuard'
import { ask, noErrors } from '@/screen/ask'
import { grows, newest, submitOnce } from '@/screen/submitOnce'
import type { Screen } from '@/screen/useScreen'
import { isLike } from '@/service/alike'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import type { DeliveryAddress } from '@/service/endpoints/addressApi'
import type { BillingInfo, ShopGood } from '@/service/endpoints/shopApi'
import { deviceEvents } from '@/service/events'
import { add, toDecimal2 } from '@/service/money'
import { Tool } from '@/service/Tool'
import type { Dispatch, Thunk } from '@/store/createAppStore'

type Opener = Pick<Screen, 'navigation'>

export const getProductDetail =
  (productId: Id, { navigation }: Opener): Thunk =>
  () =>
    ask(() => Api.getProductDetail(undefined, productId), {
      failed: '获取商品信息失败',
      needsData: '商品信息为空',
      done: (productData) => navigation.push('BusinessProductDetail', { productData: productData! }),
    })

const orderFailed = '获取订单详情失败'

/** Opens an order of the shop; `cancelled` hears when the user cancels it there. */
export const getShopOrderDetail =
  (orderId: Id, { navigation }: Opener, cancelled?: () => void): Thunk =>
  () =>
    ask(() => Api.shopOrderDetail(undefined, orderId), {
      failed: orderFailed,
      needsData: orderFailed,
      done: (orderDetail) => navigation.push('ShopOrderDetail', { orderDetail, cancelled }),
    })

/** Opens a trip that was booked on the travel platform. */
export const getTravelOrderDetail =
  (orderId: Id, { navigation }: Opener): Thunk =>
  () =>
    ask(() => Api.travelOrderDetail(undefined, orderId), {
      failed: orderFailed,
      needsData: orderFailed,
      done: (orderDetail) => navigation.push('TravelOrderDetail', { orderDetail }),
    })

/** Counts what lies in the cart, for its badge. A failure leaves the old count. */
export const getCartProductCount = (): Thunk => (dispatch) =>
  Api.getShopCartCount().then(
    ({ data }) => {
      if (data !== null) dispatch({ type: 'CartProductCount', cartProductCount: Number(data) })
    },
    () => {},
  )

/** The cart, of which it shows how many of these lie in it. */
const cartWith = (skuId: Id) => ({
  name: '购物车',
  records: [skuId],
  watch: grows(async () => {
    const rows = (await Api.getShopCartList()).data ?? []
    return rows.reduce((sum, row) => (isLike(row, { skuId }, 'skuId') ? add(sum, row.quantity) : sum), 0)
  }),
})

/** `form` is the page whose button sends it. */
export const addToCart =
  (skuId: Id, quantity: number, form: object): Thunk =>
  (dispatch) => {
    const refresh = () => void dispatch(getCartProductCount())
    return ask(() => submitOnce(form, { ...cartWith(skuId), refresh }, Api.addCart, { skuId, quantity }), {
      failed: '操作失败',
      done() {
        Tool.showToast('已加入购物车')
        refresh()
        // The second tap of a double tap would add as many again.
        guardPresses()
      },
    })
  }

/** Fills in the invoicing details that the user has made the default. */
export const getBillIsDefault =
  (screen: Pick<Screen<{ billingData: BillingInfo | null }>, 'setState'>): Thunk =>
  () =>
    ask(() => Api.getBillIsDefault(), {
      ...noErrors,
      hud: false,
      done(billingData) {
        if (billingData) screen.setState({ billingData })
      },
    })

export interface OrderForm {
  productArray: ShopGood[]
  totalPrice: number
  date: number | null
  addressData: DeliveryAddress | null
  billingData: BillingInfo | null
  remark: string
}

const sentGood = ({ id, price, quantity, skuId, unit }: ShopGood) => ({
  shoppingCartId: id ?? ('' as const),
  price: Number(price) ? toDecimal2(price) : '',
  quantity,
  skuId,
  unit: unit ?? '',
})

/** What was ordered has left the cart. */
const cartChanged = () => deviceEvents.emit('shopCartChanged')
const ordersOf = (goods: readonly ShopGood[], dispatch: Dispatch) => ({
  name: '商城订单',
  watch: newest(Api.getShopOrderList, ({ products }) =>
    goods.every((good) => !products?.length || products.some((each) => isLike(each, good, 'name', 'quantity'))),
  ),
  refresh() {
    cartChanged()
    void dispatch(geShopOrderList(1, []))
  },
})

/** Orders the goods. What was ordered is paid from the notebook, which opens in place of the shop. */
export const createOrder =
  (address: DeliveryAddress, billing: BillingInfo, screen: Screen<OrderForm>): Thunk =>
  (dispatch) => {
    const { productArray, date, remark } = screen.state
    const order = {
      deliveryAddressId: address.id,
      expectDate: date,
      invoiceInfoId: billing.id,
      remark,
      products: productArray.map(sentGood),
    }
    return ask(() => submitOnce(screen, ordersOf(productArray, dispatch), Api.createOrder, order), {
      failed: '下单失败',
      done() {
        Tool.showToast('下单成功')
        if (screen.navigation.isFocused()) screen.navigation.reset('MainTab', 'AccountBook')
        else cartChanged()
        setTimeout(() => dispatch(getCartProductCount()), 200)
      },
    })
  }
