import { Api } from '@/service/Api'
import { TransportFailure } from '@/service/ApiReply'
import { Tool } from '@/service/Tool'
import { createAppStore } from '@/store/createAppStore'
import { checkOrder, choose, getShopCartList, modifyProductInfo, newCart, totalOf } from './CartActions'
import type { Cart, CartRow } from './CartActions'

/**
 * With a price of 10 and a quantity of 1 the totals can be told apart at a glance: 10 for one row,
 * 20 for both.
 */
const row = (id: number): CartRow => ({ id, skuId: id, name: `商品${id}`, price: 10, quantity: 1, check: false })
const reply = <Data>(data: Data) => ({ code: 200, data })

/**
 * Two unticked rows and a setState that works at once. It replaces page.state, so code under test
 * sees a change only if it reads the state anew from the screen.
 */
function cart() {
  const push = jest.fn()
  const page = {
    state: { ...newCart, cartList: [row(1), row(2)] } as Cart,
    setState(patch: Partial<Cart>) {
      page.state = { ...page.state, ...patch }
    },
    navigation: { push },
  }
  return { page: page as typeof page & { navigation: never }, push }
}

afterEach(() => jest.restoreAllMocks())

test('a total counts for the goods it was asked for, and an order waits for the right one', async () => {
  const { dispatch } = createAppStore()
  const { page, push } = cart()
  // One resolver for each request for a total, in the order of asking.
  const totals: ((total: number) => void)[] = []
  jest
    .spyOn(Api, 'getCartTotalPrice')
    .mockImplementation(() => new Promise((answer) => totals.push((total) => answer(reply(total)))))
  const first = dispatch(choose(({ id }) => id === 1, page))
  const second = dispatch(choose(() => true, page))
  // The later request is answered first. The 10 that follows was asked for row 1 alone, while both
  // are ticked by now, so it must not replace the 20.
  totals[1]!(20)
  await second
  totals[0]!(10)
  await first
  expect(totalOf(page.state)).toBe(20)

  void dispatch(choose(({ id }) => id === 2, page))
  expect(totalOf(page.state)).toBeUndefined()
  const ordering = dispatch(checkOrder(page))
  expect(push).not.toHaveBeenCalled()
  // Gives pending promise callbacks a turn. totals[2] belongs to the choice above and stays
  // unanswered; totals[3] is the request checkOrder makes itself, and it alone lets the order go
  // on.
  await Promise.resolve()
  totals[3]!(10)
  await ordering
  expect(push).toHaveBeenCalledWith('CheckOrderPage', expect.objectContaining({ totalPrice: 10 }))
})

test('an order that took goods along leaves a total for those that stay ticked', async () => {
  const { dispatch } = createAppStore()
  const { page } = cart()
  const price = jest.spyOn(Api, 'getCartTotalPrice').mockResolvedValue(reply(20))
  await dispatch(choose(() => true, page))
  const cartHolds = async (rows: CartRow[]) => {
    jest.spyOn(Api, 'getShopCartList').mockResolvedValue(reply(rows))
    price.mockResolvedValue(reply(10 * rows.length))
    await dispatch(getShopCartList(page))
    // getShopCartList doesn't wait for the total it asks for, so the pending promises are let run
    // out before the total is read.
    await new Promise(setImmediate)
    return totalOf(page.state)
  }
  // Row 2 keeps its tick, but the known total was for both rows, so a new one is asked for. With
  // an empty cart nothing is ticked and the total is 0 without asking.
  expect(await cartHolds([row(2)])).toBe(10)
  expect(await cartHolds([])).toBe(0)
})

test('an order waits for quantities that are on their way', async () => {
  const { dispatch } = createAppStore()
  const { page, push } = cart()
  jest.spyOn(Api, 'getShopCartCount').mockResolvedValue(reply(1))
  // The price follows the quantity in the cart at the time of asking, so 50 can only come out if
  // the change to 5 was in place before the total was requested.
  jest.spyOn(Api, 'getCartTotalPrice').mockImplementation(async () => reply(page.state.cartList[0]!.quantity * 10))
  await dispatch(choose(({ id }) => id === 1, page))
  let change = () => {}
  jest.spyOn(Api, 'modifyProductInfo').mockImplementation(
    () =>
      new Promise((answer) => {
        change = () => answer(reply(null))
      }),
  )
  void dispatch(modifyProductInfo(1, 5, page))
  const ordering = dispatch(checkOrder(page))
  expect(push).not.toHaveBeenCalled()
  change()
  await ordering
  const [, order] = push.mock.calls[0] as [string, { productArray: CartRow[]; totalPrice: number }]
  expect(order).toMatchObject({ productArray: [{ quantity: 5 }], totalPrice: 50 })
})

// The quantity is what the cart holds when it is read after the lost answer. The change was to 5,
// so 5 means it was made and nothing is said, while 1 brings the failure message.
test.each([
  ['was made', 5, undefined],
  ['was not made', 1, '操作失败'],
])('after a lost answer the cart tells that the change %s', async (_, quantity, told) => {
  const { dispatch } = createAppStore()
  const { page } = cart()
  const toast = jest.spyOn(Tool, 'showToast').mockImplementation(() => {})
  jest.spyOn(Api, 'getShopCartCount').mockResolvedValue(reply(1))
  jest.spyOn(Api, 'modifyProductInfo').mockRejectedValue(new TransportFailure('unreachable'))
  jest.spyOn(Api, 'getShopCartList').mockResolvedValue(reply([{ ...row(1), quantity }]))
  await dispatch(modifyProductInfo(1, 5, page))
  expect(toast.mock.calls).toEqual(told ? [[told]] : [])
  expect(page.state.cartList[0]!.quantity).toBe(quantity)
})
