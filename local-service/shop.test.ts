/*
 * Takes goods from the cart to a paid order and checks what is refused on the way. `start` signs
 * in the buyer and a finance user and fetches the default address and billing data that `place`
 * sends with each order. Payment is a chain: the buyer applies for money with the shop order as
 * its detail, this creates a document with an order of its own, and finance pays that one. Only
 * then does the shop order move on.
 */
import { Client } from './testClient'

interface Row {
  id: number
  skuId: number
  quantity: number
  name: string
}
interface ShopOrder {
  id: number
  total: number
  status: string
  dealingId?: number
  receiver: string
  products: object[]
}

async function start() {
  const employee = await Client.start()
  const finance = employee.another()
  await employee.enter('13800000003')
  await finance.enter('13800000002')
  const read = async <Data>(path: string) => (await employee.get<Data>(path)).data
  const [address, billing] = await Promise.all([
    read<Row>('/v1/mall/deliveryaddress/default'),
    read<Row>('/v1/mall/invoice/default'),
  ])
  // `more` is spread last, so a caller can replace any of the defaults above it.
  const place = (products: object[], more = {}) =>
    employee.post('/v1/mall/order', {
      deliveryAddressId: address.id,
      invoiceInfoId: billing.id,
      expectDate: null,
      remark: '',
      products,
      ...more,
    })
  const orders = async () => (await read<{ list: ShopOrder[] }>('/v1/mall/order/page?pageNum=1&pageSize=99')).list
  return { employee, finance, read, place, orders, address }
}

test('goods become an order at their own price, and it is on its way once it is paid', async () => {
  const { employee, finance, read, place, orders, address } = await start()
  const cart = await read<Row[]>('/v1/mall/shoppingcart')
  const [first, , third] = cart as [Row, Row, Row]
  const { data: sum } = await employee.post<number>('/v1/mall/shoppingcart/price/sum', [first.id, third.id])
  // The client's price of 0.01 must not count: the order's total is compared with the sum the
  // service worked out from the cart rows.
  const chosen = [first, third].map(({ id, ...good }) => ({ ...good, shoppingCartId: id, price: '0.01' }))
  expect((await place(chosen)).code).toBe(200)
  // The first order took its rows out of the cart, so the same selection no longer exists.
  expect((await place(chosen)).msg).toBe('购物车已变更，请重新选择商品')
  expect(await read('/v1/mall/shoppingcart')).toHaveLength(cart.length - 2)
  // The newest order comes first; `held` is an older one that is still unpaid and serves for the
  // cancelling below.
  const [order, held] = await orders()
  expect(order).toMatchObject({ total: sum, status: '1', receiver: address.name })

  const pay = (detailIds: unknown[], by = employee) =>
    by.post('/v1/scattered/pay/v2', {
      label: 'drawmoney',
      title: '办公用品',
      feeId: '',
      amount: sum.toFixed(2),
      dataSetId: '',
      tradeType: 'CASH',
      documents: [],
      remark: '',
      proj: '',
      day: Date.now(),
      detailType: 'MALL',
      detailIds,
      audit: {},
    })
  // Finance may pay, but cannot apply for money with somebody else's shop order. This runs before
  // the buyer's own application, after which the order would be refused as already used.
  expect((await pay([order!.id], finance)).msg).toBe('记录不存在或已删除')
  expect((await pay([order!.id])).code).toBe(200)
  expect((await pay([order!.id])).msg).toBe('所选明细已被其他单据使用')
  expect((await employee.put(`/v1/mall/order/${order!.id}/cancel`)).msg).toBe('订单已申请付款，不能取消')
  expect(await read(`/v1/mall/order/${order!.id}/logistics`)).toBeNull()

  const { data } = await finance.get<{ list: { id: number; sheetId: number }[] }>(
    '/v1/order/page/corp?status=DEALING&action=EXPENSE&pageNum=1&pageSize=99',
  )
  // The orders are read again because `dealingId` is set by the application; it equals the
  // `sheetId` of the order that finance sees.
  const [{ dealingId }] = (await orders()) as [ShopOrder]
  const waiting = data.list.find(({ sheetId }) => sheetId === dealingId)!
  const { data: accounts } = await finance.get<Row[]>('/v1/cashaccount/v2')
  expect((await finance.put('/v1/order/v2', { id: waiting.id, accountId: accounts[0]!.id })).code).toBe(200)
  expect((await orders())[0]).toMatchObject({ status: '2' })
  expect(await read(`/v1/mall/order/${order!.id}/logistics`)).toMatchObject({
    details: [{ logisticsunit: '顺丰速运' }],
  })

  // Only the buyer can cancel, and once cancelled the order can no longer be paid for.
  expect((await finance.put(`/v1/mall/order/${held!.id}/cancel`)).code).not.toBe(200)
  expect((await employee.put(`/v1/mall/order/${held!.id}/cancel`)).code).toBe(200)
  expect((await pay([held!.id])).msg).toBe('订单已取消，不能付款')
})

test('what can not be delivered is refused in words that name it', async () => {
  const { employee, place, read, address } = await start()
  const [row] = (await read<Row[]>('/v1/mall/shoppingcart')) as [Row]
  // An empty `shoppingCartId` orders the goods directly, without a row of the cart.
  const good = { shoppingCartId: '', skuId: row.skuId }
  expect((await place([{ ...good, quantity: 0 }])).msg).toMatch(/最少订购1包/)
  expect((await place([{ ...good, quantity: 99_999 }])).msg).toMatch(/库存不足，仅剩1000包/)
  await employee.call('DELETE', `/v1/mall/deliveryaddress/${address.id}`)
  // The quantity is fine here; `place` still sends the id of the address that was just deleted.
  expect((await place([{ ...good, quantity: 1 }])).msg).toMatch(/收货地址/)
  const sent = { skuId: row.skuId, quantity: 2 }
  await employee.post('/v1/mall/shoppingcart', sent)
  const [again] = (await read<Row[]>('/v1/mall/shoppingcart')) as [Row]
  // Adding goods that are already in the cart raises the quantity of their row, so 3 and 2 more
  // give 5 under the same id.
  expect(again).toMatchObject({ id: row.id, quantity: row.quantity + 2 })
})

test('goods come by their price, and those without one last', async () => {
  const { read } = await start()
  for (const ascPrice of [true, false]) {
    const path = `/v1/mall/product/page?pageSize=999&ascPrice=${ascPrice}`
    const { list } = await read<{ list: { salePrice: number | null }[] }>(path)
    const prices = list.map(({ salePrice }) => salePrice)
    // Taking off the good without a price also leaves only numbers for the comparison; `toSorted`
    // sorts a copy, so the order received stays intact.
    expect(prices.pop()).toBeNull()
    expect(prices).toEqual(prices.toSorted((one, other) => (ascPrice ? one! - other! : other! - one!)))
  }
})
