import { Client } from './testClient'

interface Row {
  id: number
  name: string
  title: string
  dealingId?: number
}

async function start() {
  const employee = await Client.start()
  const finance = employee.another()
  await employee.enter('13800000003')
  await finance.enter('13800000002')
  const read = async <Data>(path: string) => (await employee.get<Data>(path)).data
  const list = async <Kept extends Row>(path: string) =>
    (await read<{ list: Kept[] }>(`${path}?pageNum=1&pageSize=99`)).list
  const types = await read<Row[]>('/v1/sheet/trade/list/emp')
  /** Files a document of a type that nobody has to approve. */
  const file = (...items: object[]) =>
    employee.post('/v1/sheet/trade/instance', {
      templateId: types.find(({ name }) => name === '小额付款')!.id,
      type: 'PAY',
      remark: '',
      documents: [],
      auditors: [],
      refers: [],
      items: items.map((entry) => ({ fee: '办公费', amount: '12.00', ...entry })),
    })
  return { finance, read, list, file }
}

test('an expense or an order is paid once; what is closed without being paid can be filed again', async () => {
  const { finance, read, list, file } = await start()
  const [[first, second], [order]] = await Promise.all([list('/v1/feediary/page'), list('/v1/mall/order/page')])
  const [one, other, bought] = [
    { empFeeDiaryIds: [first!.id] },
    { empFeeDiaryIds: [second!.id] },
    { empMallOrderId: order!.id },
  ]
  const twice = '同一笔消费记录或订单不能重复使用'
  expect((await file(one, one)).msg).toBe(twice)
  expect((await file(bought, other, bought)).msg).toBe(twice)
  expect((await file(one, other, bought)).code).toBe(200)
  expect((await file(one)).msg).toBe('所选明细已被其他单据使用')

  const [{ id }] = (await list('/v1/sheet/trade/instance/page/emp')) as [Row]
  const filed = await read<{ items: Row[]; order: Row }>(`/v1/sheet/trade/instance/${id}`)
  const close = (itemIds?: number[]) =>
    finance.put('/v1/trade/order/deny', { id: filed.order.id, itemIds, reason: '请走报销流程' })
  const held = async () =>
    [...(await list('/v1/feediary/page')).slice(0, 2), ...(await list('/v1/mall/order/page')).slice(0, 1)].map(
      ({ dealingId }) => dealingId,
    )
  await close([filed.items[0]!.id])
  expect(await held()).toEqual([undefined, id, id])
  await close()
  expect(await held()).toEqual([undefined, undefined, undefined])
  expect((await file(one, other, bought)).code).toBe(200)
})
