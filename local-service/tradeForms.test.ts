/*
 * Tests what filing a document does to the records its entries name: expenses, shop orders,
 * statements and purchases. An employee files, and a finance person at the same service pays or
 * denies the order that comes of it. Since `file` returns just the reply, tests call `newest`
 * afterwards to get the document with its entry ids and its order. Each test has a fresh service,
 * so positions in the demo lists can be relied on.
 */
import { Client } from './testClient'

interface Row {
  id: number
  name: string
  title: string
  dealingId?: number
}

/**
 * Both clients must share one service, hence `another`; a second `Client.start` would have records
 * of its own. The helpers returned here act as the employee, and only `finance` is handed out as a
 * client.
 */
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
  /** The newest document of the employee. */
  const newest = async <Entry>() => {
    // Relies on the list starting with the latest document, so call it before anything else is
    // filed.
    const [{ id }] = (await list('/v1/sheet/trade/instance/page/emp')) as [Row]
    return read<{ id: number; items: (Entry & Row)[]; order: Row }>(`/v1/sheet/trade/instance/${id}`)
  }
  return { finance, read, list, file, newest }
}

test('an expense or an order is paid once; what is closed without being paid can be filed again', async () => {
  const { finance, list, file, newest } = await start()
  const [[first, second], [order]] = await Promise.all([list('/v1/feediary/page'), list('/v1/mall/order/page')])
  const [one, other, bought] = [
    { empFeeDiaryIds: [first!.id] },
    { empFeeDiaryIds: [second!.id] },
    { empMallOrderId: order!.id },
  ]
  const twice = '同一笔消费记录或订单不能重复使用'
  // The same expense in two entries of one document is refused, though nothing had used it before.
  expect((await file(one, one)).msg).toBe(twice)
  // The repeated order is found although another entry stands between the two.
  expect((await file(bought, other, bought)).msg).toBe(twice)
  // Succeeds only if the two refusals above have left nothing taken.
  expect((await file(one, other, bought)).code).toBe(200)
  expect((await file(one)).msg).toBe('所选明细已被其他单据使用')

  const { id, items, order: unpaid } = await newest()
  // Without `itemIds` the field drops out of the JSON, and the denial covers whatever is still
  // open.
  const close = (itemIds?: number[]) =>
    finance.put('/v1/trade/order/deny', { id: unpaid.id, itemIds, reason: '请走报销流程' })
  // The document that has each of the two expenses and the shop order at present; undefined means
  // that it is free.
  const held = async () =>
    [...(await list('/v1/feediary/page')).slice(0, 2), ...(await list('/v1/mall/order/page')).slice(0, 1)].map(
      ({ dealingId }) => dealingId,
    )
  // Denying one entry frees its expense alone; the other two stay with the document until the rest
  // is closed.
  await close([items[0]!.id])
  expect(await held()).toEqual([undefined, id, id])
  await close()
  expect(await held()).toEqual([undefined, undefined, undefined])
  expect((await file(one, other, bought)).code).toBe(200)
})

test('a shop order is on its way once its own entry is paid', async () => {
  const { finance, read, list, file, newest } = await start()
  const [one, other] = (await list('/v1/mall/order/page')) as [Row, Row]
  await file({ empMallOrderId: one.id }, { empMallOrderId: other.id })
  const { items, order } = await newest()
  const [first, second] = items as [Row, Row]
  const [account] = (await finance.get<Row[]>('/v1/cashaccount/v2')).data
  // Two shop orders share one document, and its entries end differently: the first is denied, the
  // second paid. A status taken from the document as a whole would be wrong for one of them.
  await finance.put('/v1/trade/order/deny', { id: order.id, itemIds: [first.id], reason: '缺货' })
  await finance.put('/v1/trade/order', { id: order.id, mappers: [{ itemId: second.id, accountId: account!.id }] })
  expect(await read(`/v1/mall/order/${one.id}`)).toMatchObject({ mstatusDesc: '待付款' })
  expect(await read(`/v1/mall/order/${other.id}`)).toMatchObject({ mstatusDesc: '已发货' })
})

test('an entry tells whom its statement pays and what that comes to, also when the statement was copied', async () => {
  const { file, newest } = await start()
  const parttimeStatementDeductions = [{ id: '', target: '木工班组', amount: '1' }]
  // Returns the statement as the service tells it, so that it can be filed again just as it came.
  const statement = async (client: string, laborRand: object) => {
    await file({ client, laborRand })
    return (await newest<{ laborRand: object }>()).items[0]!.laborRand
  }
  const first = await statement('顺达', { id: null, amount: '2850.00', parttimeStatementDeductions })
  const told = { totalPrice: 2850, parttimeStatementDeductions: [{ target: '木工班组' }] }
  expect(first).toMatchObject({ ...told, institution: '顺达' })
  // The copy still carries the name of the first client, yet the answer must name the one of the
  // new entry.
  expect(await statement('嘉禾', first)).toMatchObject({ ...told, institution: '嘉禾' })
})

test('no purchase counts for more than was paid for it', async () => {
  const { finance, file, newest } = await start()
  // The purchases come to 13.00, but the entry pays 10.00. They are served in their order: 9.50 in
  // full, then 0.50 of the 1.00, then nothing for the last.
  const purchaseApplyItems = ['9.50', '1.00', '2.50'].map((totalPrice, index) => ({
    specification: `灯管${index}`,
    totalPrice,
  }))
  await file({ amount: '10.00', purchaseApplyItems })
  const { items, order } = await newest()
  const [account] = (await finance.get<Row[]>('/v1/cashaccount/v2')).data
  await finance.put('/v1/trade/order', { id: order.id, mappers: [{ itemId: items[0]!.id, accountId: account!.id }] })
  const report = '/v1/report/purchase/list/corp?pageNum=1&pageSize=99'
  const { list } = (await finance.get<{ list: { specification: string; sumAmount: number }[] }>(report)).data
  // Keyed by specification, so the order of the report doesn't matter and demo purchases beside
  // these three do no harm.
  const sums = Object.fromEntries(list.map(({ specification, sumAmount }) => [specification, sumAmount]))
  expect(sums).toMatchObject({ 灯管0: 9.5, 灯管1: 0.5, 灯管2: 0 })
})
