/*
 * Checks that money moves once, by the right amount and between the right accounts. Each test
 * calls `start`, which logs a finance person and an employee in to one service and hands out
 * readers for lists and figures. The tests then pick an order that waits in the demo records, act
 * on it and compare the figures before and after.
 */
import { Client } from './testClient'

interface Listed {
  id: number
  status: string
  action: string
  amount: number
  totalAmount: number
}
interface Account {
  id: number
  name: string
}
interface Trade {
  id: number
  status: string
  dealType: string
  amount: number
  paidAmount: number
  sheetId: number
  items: { id: number; status: string; amount: number }[]
}

async function start() {
  const finance = await Client.start()
  const employee = finance.another()
  await finance.enter('13800000002')
  await employee.enter('13800000003')
  const { data: accounts } = await finance.get<Account[]>('/v1/cashaccount/v2')
  // Adds its paging with `&`, so each path must already contain a question mark, even if nothing
  // follows it. The large page size is meant to bring all rows at once.
  const list = async <Row>(path: string) =>
    (await finance.get<{ list: Row[] }>(`${path}&pageNum=1&pageSize=999`)).data.list
  const month = new Date()
  month.setDate(1)
  // `setHours` changes the date and returns its milliseconds, here midnight of the first of the
  // month. The end lies an hour ahead, so that payments made during the test fall within the
  // period.
  const period = `startTime=${month.setHours(0, 0, 0, 0)}&endTime=${Date.now() + 3_600_000}`
  // Reads the same expense in two ways, as the figure on the home page and as the sum of the paid
  // orders, which have to agree.
  const spent = async () => {
    const { data } = await finance.get<{ credit: number }>(`/v1/personal/home/asset/info/time?${period}`)
    const orders = await list<Listed>(`/v1/order/page/corp?status=SUCCESS&action=EXPENSE&${period}`)
    return { figure: data.credit, listed: orders.reduce((sum, { totalAmount }) => sum + totalAmount, 0) }
  }
  return { finance, employee, account: accounts[0]!, list, spent }
}

test('a payment moves money once, and the figures of the month with the list behind them', async () => {
  const { finance, employee, account, list, spent } = await start()
  const waiting = await list<Listed>('/v1/order/page/corp?status=DEALING&action=EXPENSE')
  // The smallest order is the least likely to fail for lack of money.
  const order = waiting.reduce((one, other) => (other.amount < one.amount ? other : one))
  const before = await spent()
  expect(before.listed).toBeCloseTo(before.figure)

  const body = { id: order.id, tradePassword: '123456', accountId: account.id }
  // What is sent replaces parts of a valid body, so each refusal has a single cause.
  const refused = async (client: Client, sent: object) =>
    (await client.put('/v1/order/pay/v2', { ...body, ...sent })).msg
  expect(await refused(employee, {})).toBe('您没有操作权限')
  expect(await refused(finance, { tradePassword: '1' })).toBe('支付密码错误')
  expect(await refused(finance, { accountId: '' })).toBe('请为每个条目选择账户')
  expect(await spent()).toEqual(before)
  expect((await finance.put('/v1/order/v2', { id: order.id, fee: '2.5', accountId: account.id })).code).toBe(200)
  // The body is valid this time: only the earlier payment stands in the way.
  expect(await refused(finance, {})).toBe('订单已处理，请刷新后查看')

  const after = await spent()
  // The fee counts as expense too: an order of 100 with a fee of 2.5 raises the figure by 102.5.
  expect(after.figure).toBeCloseTo(before.figure + order.amount + 2.5)
  expect(after.listed).toBeCloseTo(after.figure)
})

test('what a channel takes for an income is never more than that income', async () => {
  const { finance, account, list } = await start()
  const assets = async () => (await finance.get<{ sum: number }>('/v1/accounting/asset')).data.sum
  const [income] = await list<Listed>('/v1/order/page/corp?status=DEALING&action=INCOME')
  const collect = (fee: unknown) => finance.put('/v1/order/v2', { id: income!.id, fee, accountId: account.id })
  const before = await assets()
  // One cent more than the income, no finite number, no number at all, and a negative one: each
  // has to be refused because of the fee.
  for (const fee of [String(income!.amount + 0.01), 'Infinity', 'x', '-1']) {
    expect((await collect(fee)).msg).toMatch('手续费')
  }
  expect(await assets()).toBe(before)
  await collect('1.5')
  // Here the fee lowers what arrives: of an income of 100 the assets gain 98.5.
  expect(await assets()).toBeCloseTo(before + income!.amount - 1.5)
})

test('the items of an order are paid one by one; money that is not there is not paid', async () => {
  const { finance, account, list } = await start()
  const orders = await list<Trade>('/v1/trade/order/page?status=DEALING')
  // Found by the 400 already paid, which makes it an order that is only partly done.
  const order = orders.find(({ paidAmount }) => paidAmount === 400)!
  // A failed item may be tried again, so it counts as open just like a waiting one.
  const open = order.items.filter(({ status }) => status === 'DEALING' || status === 'FAIL')
  const pay = (id: number, itemIds: number[]) => {
    const mappers = itemIds.map((itemId) => ({ itemId, accountId: account.id, account: account.name, itemTitle: '' }))
    return finance.put('/v1/trade/order', { id, mappers })
  }
  const read = async () => (await finance.get<Trade>(`/v1/trade/order/${order.id}`)).data
  // An empty choice is refused and does not stand for all items.
  expect((await pay(order.id, [])).msg).toBe('没有可支付的订单条目')
  await pay(order.id, [open[0]!.id])
  // The other items are still open, so the order keeps waiting while its paid amount grows by this
  // item.
  expect(await read()).toMatchObject({ status: 'DEALING', paidAmount: 400 + open[0]!.amount })
  // The list of what was paid leads to the document.
  const paid = await list<Listed & { type: string; objectId: number }>('/v1/order/page/corp?status=SUCCESS')
  // The newest payment comes first, with the amount of the one item rather than of the whole
  // order.
  expect(paid[0]).toMatchObject({ type: 'SHEET', objectId: order.sheetId, amount: open[0]!.amount })
  // One item is on its way to the bank: nothing is left to do.
  await pay(
    order.id,
    open.slice(1).map(({ id }) => id),
  )
  // Nothing is open any more, but an item that is still being paid keeps the order from ending as
  // SUCCESS.
  expect(await read()).toMatchObject({ status: 'PAYING' })

  // The dearest order is taken because it has to exceed what the account holds.
  const [dear] = (await list<Listed>('/v1/order/page/corp?status=DEALING&action=EXPENSE')).sort(
    (a, b) => b.amount - a.amount,
  )
  expect(
    (await pay(dear!.id, [(await finance.get<Trade>(`/v1/trade/order/${dear!.id}`)).data.items[0]!.id])).msg,
  ).toMatch('余额不足')
})

test('whoever filed a document urges its payment once an hour', async () => {
  const { employee } = await start()
  const { data } = await employee.get<{ list: (Listed & { remindTime?: number })[] }>(
    '/v1/order/page/emp?status=DEALING&pageNum=1&pageSize=99',
  )
  // Picks an order that has been urged before, or one that has not, by whether it has a
  // `remindTime`.
  const remind = (urged: boolean) =>
    employee.post<string | null>(`/v1/order/${data.list.find(({ remindTime }) => !!remindTime === urged)!.id}/remind`)
  // The answer is the phone of the finance person who is to be urged.
  expect((await remind(false)).data).toBe('13800000002')
  expect((await remind(true)).msg).toBe('一小时内只能催付一次')
})

test('a transfer moves money between the accounts that were agreed upon, and is neither income nor expense', async () => {
  const { finance, list, spent } = await start()
  const orders = await list<Trade & { dealType: string }>('/v1/trade/order/page?status=DEALING')
  const transfer = orders.find(({ dealType }) => dealType === 'BOTH')!
  const accounts = async () => {
    const { data } = await finance.get<{ pieChart: { accountName: string; sum: number }[] }>('/v1/accounting/asset')
    return data.pieChart.map(({ sum }) => sum)
  }
  const [before, figures] = [await accounts(), await spent()]
  const [, , other] = (await finance.get<{ id: number; name: string }[]>('/v1/cashaccount/v2')).data
  // Names the third account on purpose, though the transfer was agreed between the first two: the
  // choice sent here must not count.
  const mappers = transfer.items.map(({ id: itemId }) => ({ itemId, accountId: other!.id, account: other!.name }))
  expect((await finance.put('/v1/trade/order', { id: transfer.id, mappers })).code).toBe(200)
  const { amount } = transfer.items[0]!
  // Rounded to cents, since differences of decimal numbers carry tiny errors.
  const moved = (await accounts()).map((sum, index) => Math.round((sum - before[index]!) * 100) / 100)
  // The first account loses what the second gains, and the third stays as it was.
  expect(moved).toEqual([-amount, amount, 0, 0, 0])
  expect(await spent()).toEqual(figures)
  const { data } = await finance.get<{ sheetId: number; items: object[] }>(`/v1/trade/order/${transfer.id}`)
  // For a transfer the item shows the account in which the money arrived.
  expect(data.items).toMatchObject([{ cashAccount: '建设银行一般户' }])
  const documents = await list<{ id: number; status: string }>('/v1/sheet/trade/instance/page?')
  expect(documents.find(({ id }) => id === data.sheetId)?.status).toBe('SUCCESS')
})

test('a reminder comes on another day than today, also in the early morning', async () => {
  const day = 86_400_000
  // Six in the morning in China is still the day before in UTC, so a comparison by UTC days would
  // take today for a later day.
  const early = new Date(Date.now() + day).setHours(6, 0, 0, 0)
  // Only `Date.now` is replaced; `new Date()` without arguments keeps the real time.
  jest.spyOn(Date, 'now').mockReturnValue(early)
  const { finance, list } = await start()
  const [{ id }] = (await list<Listed>('/v1/order/page/corp?status=DEALING&action=EXPENSE')) as [Listed]
  const delay = async (time: number) =>
    (await finance.put('/v1/order/delay', { id, delayTime: new Date(time).toLocaleDateString('sv') })).msg
  expect(await delay(early)).toBe('请选择今天之后的日期')
  expect(await delay(early + day)).toBe('操作成功')
  // Gives the real clock back, which later tests in the same run would otherwise miss.
  jest.restoreAllMocks()
})
