/*
 * Checks what createOrder tells the user when the connection fails although the server may have
 * taken the order: success is announced only if the order list bears it out.
 */
import { tellUnanswered } from '@/screen/questions'
import { untilEnded } from '@/screen/untilEnded'
import { Api } from '@/service/Api'
import { TransportFailure } from '@/service/ApiReply'
import { Tool } from '@/service/Tool'
import { createAppStore } from '@/store/createAppStore'
import { createOrder } from './ShopActions'

// createOrder refreshes the cart count 200 ms after success; fake timers keep that delay from
// running in real time.
jest.useFakeTimers()
beforeEach(tellUnanswered)

// The quantity '2' must match the number 2, and an order without products counts as a match.
test.each([
  ['other goods, ordered on another device', [{ name: '反光背心', quantity: 2 }], false],
  ['another number of them', [{ name: '签字笔', quantity: 3 }], false],
  ['the order itself', [{ name: '签字笔', quantity: '2' }], true],
  ['an order of which it tells no goods', undefined, true],
])('goods whose order got lost: the list shows %s', async (_, products, isOrdered) => {
  const list: object[] = []
  jest.spyOn(Api, 'getShopOrderList').mockImplementation(async () => ({ code: 200, data: { list } as never }))
  jest.spyOn(Api, 'getShopCartCount').mockResolvedValue({ code: 200, data: 0 })
  jest.spyOn(Api, 'createOrder').mockImplementationOnce(async () => {
    // The order enters the list before the failure is thrown, like a request that arrived but
    // whose answer was lost.
    list.unshift({ id: 8, products })
    throw new TransportFailure('unreachable')
  })
  const toast = jest.spyOn(Tool, 'showToast').mockClear()
  const state = { productArray: [{ skuId: 1, name: '签字笔', price: 2.5, quantity: 2 }], date: null, remark: '' }
  const screen = { state, navigation: { isFocused: () => true, reset() {} } }
  await untilEnded(createAppStore().dispatch(createOrder({ id: 1 } as never, { id: 2 } as never, screen as never)))
  expect(toast.mock.calls.flat().includes('下单成功')).toBe(isOrdered)
})
