/*
 * Checks that the company's figures agree wherever they are reported, and that each business event
 * moves exactly the figures it should. A test calls start(), which signs in three users and takes
 * a first reading of the books. It then files, decides or pays something and asks changes() what
 * has moved since the reading before. Each reading also runs the cross-checks in books(), so a
 * test can fail there before its own expectation is reached. Because changes() replaces the last
 * reading, the order of its calls matters.
 */
import { Client } from './testClient'

interface Account {
  id: number
  clearing: number
  difference: number
}
interface Open {
  source: string
  sourceId: number
  amount: number
}
type Figures = Record<'assets' | 'paid' | 'received' | 'payable' | 'receivable' | 'invoices', number>

/**
 * Sums in cents and rounds once at the end, so 0.1 and 0.2 make exactly 30. A difference is
 * written as a sum with a negated amount, as in cents([now, -before]).
 */
const cents = (amounts: number[]) => Math.round(amounts.reduce((sum, amount) => sum + amount * 100, 0))
const day = 86_400_000

/** A service with the owner, who reads all figures, a finance clerk and an employee. */
async function start() {
  const boss = await Client.start()
  const [finance, employee] = [boss.another(), boss.another()]
  await boss.enter('13800000001')
  const { id: auditorId } = await finance.enter('13800000002')
  const { id: clientId } = await employee.enter('13800000003')

  // The path is compared along with the answer so that a failure tells which request went wrong.
  // The code may come as text or as a number, hence Number().
  const read = async <Data>(path: string, by = boss) => {
    const { code, msg, data } = await by.get<Data>(path)
    expect([path, Number(code), msg]).toEqual([path, 200, '操作成功'])
    return data
  }
  // The path has to contain its question mark already, even without a filter, because the paging
  // is appended with &.
  const list = async <Row>(path: string, by = boss) =>
    (await read<{ list: Row[] }>(`${path}&pageNum=1&pageSize=9999`, by)).list
  const does = async (answer: Promise<{ code: number | string; msg: string }>) => {
    const { code, msg } = await answer
    expect([Number(code), msg]).toEqual([200, '操作成功'])
  }
  /** The newest document that waits for finance staff. */
  const decide = async (audit: 'ACCEPT' | 'REJECT') => {
    // Takes the first row of the list finance has to audit, so a test should decide on a document
    // before it files the next one.
    const [run] = await list<{ id: number }>('/v1/process/page/auditor?', finance)
    await does(finance.post('/v1/process/audit', { processId: run!.id, audit, auditResult: '请核对' }))
  }

  /** Adds up the documents behind every figure. Wherever the company's money is told of, it has to be the same. */
  async function books() {
    // Rows with an amount of 0 are dropped, so a list that shows them and one that leaves them out
    // still compare as equal. What remains maps each id to its cents.
    const byId = async <Row extends { id: number }>(rows: Promise<Row[]>, amount: (row: Row) => number) =>
      Object.fromEntries((await rows).filter(amount).map((row) => [row.id, cents([amount(row)])]))
    const home = await read<{ totalAssets: number; receiveAndPay: object }>('/v1/personal/home/asset/info')
    const { receivable, payable } = await read<Figures>('/v1/accounting/sheet/financial')
    expect(home.receiveAndPay).toEqual({ receivable, payable })
    const invoices = await read<{ total: number }>('/v1/report/receipt/list/corp?property=IN')
    const figures = { assets: home.totalAssets, receivable, payable, invoices: invoices.total, paid: 0, received: 0 }

    // Not awaited here on purpose: the promise is awaited in both rounds of the loop, so one
    // request serves both. The contracts and projects below are shared between their checks in the
    // same way.
    const listed = list<{ id: number; paid: number; gained: number }>('/v1/project/page?')
    for (const [way, action, owed] of [
      ['PAY', 'EXPENSE', payable],
      ['GAIN', 'INCOME', receivable],
    ] as const) {
      const orders = await list<{ totalAmount: number }>(`/v1/order/page/corp?status=SUCCESS&action=${action}`)
      const { total } = await read<{ total: number }>(`/v1/report/fee/list/corp?type=${way}`)
      // The settled orders, added up one by one, must give the total that the fee report states
      // for the same direction.
      expect(cents(orders.map(({ totalAmount }) => totalAmount))).toBe(cents([total]))
      figures[way === 'PAY' ? 'paid' : 'received'] = total

      const reported = (path: string) =>
        byId(list<{ id: number; sumAmount: number }>(`/v1/report/${path}`), ({ sumAmount }) => sumAmount)
      const contracts = list<Account>(`/v1/contract/standingbook/page?type=${way}`)
      const projects = list<Account>(`/v1/project/standingbook/page?type=${way}`)
      // The cleared amount of each contract has to match the contract report. The projects are
      // compared twice, with their own report and with the paid or gained amount in the project
      // list.
      expect(await byId(contracts, ({ clearing }) => clearing)).toEqual(
        await reported(`contract/page/corp?type=${way}`),
      )
      expect(await byId(projects, ({ clearing }) => clearing)).toEqual(
        await reported(`project/page/corp?action=${action}`),
      )
      expect(await byId(projects, ({ clearing }) => clearing)).toEqual(
        await byId(listed, ({ paid, gained }) => (way === 'PAY' ? paid : gained)),
      )

      const names = await list<{ name: string; amount: number }>(`/v1/arap/summary/page?action=${way}`)
      // What is open per name must add up to the payable or receivable of the financial sheet.
      expect(cents(names.map(({ amount }) => amount))).toBe(cents([owed]))
      // What a contract still costs may stand under the payments that wait.
      if (way === 'PAY') continue
      // Three names are enough as a sample, since each one costs a further request.
      for (const { name } of names.slice(0, 3)) {
        const open = await list<Open>(`/v1/arap/page?action=GAIN&name=${encodeURIComponent(name)}`)
        for (const { sourceId, amount } of open.filter(({ source }) => source === 'CONTRACT')) {
          const difference = (await contracts).find(({ id }) => id === sourceId)?.difference
          // The id stands in the pair so that a mismatch names its contract. A contract that isn't
          // found gives undefined and fails as well.
          expect([sourceId, difference]).toEqual([sourceId, amount])
        }
      }
    }
    return figures
  }

  /** How far the figures have moved since they were read last, without those that stand still. */
  let last = await books()
  // Compares with the reading of the call before, not with the start. If receivable went from 1000
  // to 1500, the first call gives { receivable: 500 } and a second one right after it gives {}.
  const changes = async () => {
    const before = last
    last = await books()
    const moved = (Object.keys(last) as (keyof Figures)[]).map(
      (name) => [name, cents([last[name], -before[name]]) / 100] as const,
    )
    return Object.fromEntries(moved.filter(([, amount]) => amount))
  }
  return { boss, finance, employee, auditorId, clientId, read, list, does, decide, changes }
}

test('a contract that is changed stays in the books as it was agreed, until the change is agreed too', async () => {
  const { finance, auditorId, read, list, does, decide, changes } = await start()
  interface Contract {
    id: number
    amount: number
  }
  const accounts = await list<Account>('/v1/contract/standingbook/page?type=GAIN')
  // The contract must be partly cleared and partly open, so that both sides of its account are in
  // play.
  const { id } = accounts.find(({ clearing, difference }) => clearing > 0 && difference > 0)!
  const { contract } = await read<{ contract: Contract }>(`/v1/contract/${id}/audit`, finance)
  const audit = { auditors: [{ auditorId }] }
  const file = (amount: number) => does(finance.put('/v1/contract', { ...contract, amount, audit }))

  await file(contract.amount + 1000)
  expect(await changes()).toEqual({})
  await decide('REJECT')
  expect(await changes()).toEqual({})
  // Starts from the amount first agreed, not from the rejected one. The 500 expected at the end
  // therefore also shows that nothing of the rejected 1000 was left behind.
  await file(contract.amount + 500)
  await decide('ACCEPT')
  expect(await changes()).toEqual({ receivable: 500 })
})

test('what is to come in is owed until it is there, less what the channel takes for it', async () => {
  const { finance, list, does, changes } = await start()
  interface Order {
    id: number
    amount: number
    dealType: string
    items: { id: number }[]
  }
  const orders = await list<Order>('/v1/trade/order/page?status=DEALING')
  // An order with a single item is settled completely by the one mapper below.
  const { id, amount, items } = orders.find(({ dealType, items }) => dealType === 'GAIN' && items.length === 1)!
  const [account] = (await finance.get<{ id: number }[]>('/v1/cashaccount/v2')).data
  const mappers = [{ itemId: items[0]!.id, accountId: account!.id }]
  await does(finance.put('/v1/trade/order', { id, mappers, fee: '1.239' }))
  // The fee of 1.239 counts as 1.24. Of 100 yuan, 98.76 would arrive as assets and income, while
  // the receivable falls by the full 100.
  const income = cents([amount, -1.24]) / 100
  expect(await changes()).toEqual({ assets: income, received: income, receivable: -amount })
})

test('of a borrowing that is paid in part, that part is owed by the borrower, and nothing that is closed', async () => {
  const { finance, read, list, does, changes } = await start()
  interface Order {
    id: number
    title: string
    items: { id: number; amount: number; status: string }[]
  }
  const orders = await list<Order>('/v1/trade/order/page?status=DEALING')
  const { id, items } = orders.find(({ title }) => title.startsWith('备用金借支'))!
  // At least two items have to be open: the first is paid, and the others are closed without
  // payment at the end.
  const [first, ...others] = items.filter(({ status }) => status === 'DEALING')
  const [account] = (await finance.get<{ id: number }[]>('/v1/cashaccount/v2')).data
  const mappers = [{ itemId: first!.id, accountId: account!.id }]
  const costs = async () => (await read<{ financialFee: number }>('/v1/accounting/sheet/financial')).financialFee
  const before = await costs()
  await does(finance.put('/v1/trade/order', { id, mappers, fee: '2.5' }))
  expect(cents([await costs(), -before])).toBe(250)
  const { amount } = first!
  const paid = cents([amount, 2.5]) / 100
  // For an item of 1000 with a fee of 2.5, assets fall and paid rises by 1002.5. The payable falls
  // by 1000 only, as the fee was never owed, and the same 1000 is now receivable from the
  // borrower.
  expect(await changes()).toEqual({ assets: -paid, paid, payable: -amount, receivable: amount })
  await does(finance.put('/v1/trade/order/deny', { id, itemIds: others.map((item) => item.id), reason: '不再需要' }))
  // Closed items leave the payable, and as no money went out for them, no receivable may appear.
  expect(await changes()).toEqual({ payable: -cents(others.map((item) => item.amount)) / 100 })
})

test('a transfer moves money on its day, and leaves the days before it alone', async () => {
  const { finance, auditorId, read, list, does, decide, changes } = await start()
  const { bankList } = await read<{ bankList: { accountId: number; accountName: string }[] }>('/v1/accounting/asset')
  const [from, to] = bankList as [(typeof bankList)[0], (typeof bankList)[0]]
  const trend = async (accountId: number) => {
    // The period reaches ten days back, so there are earlier points in the curve that must not
    // move.
    const period = `startTime=${Date.now() - 10 * day}&endTime=${Date.now() + day}`
    const { sum } = await read<{ sum: { amount: number }[] }>(
      `/v1/accounting/tendency?accountId=${accountId}&${period}`,
    )
    return sum.map(({ amount }) => amount)
  }
  const before = [await trend(from.accountId), await trend(to.accountId)] as const

  const types = await read<{ id: number; name: string }[]>('/v1/sheet/trade/list/emp')
  const transfer = {
    templateId: types.find(({ name }) => name === '资金调拨')!.id,
    type: 'BOTH',
    amount: '19110.00',
    accountOut: from.accountName,
    accountIn: to.accountName,
    remark: '',
    documents: [],
    items: [],
    auditors: [{ auditorId }],
    refers: [],
  }
  const toItself = { ...transfer, accountIn: transfer.accountOut }
  expect((await finance.post('/v1/sheet/trade/instance', toItself)).msg).toMatch('不能相同')
  await does(finance.post('/v1/sheet/trade/instance', transfer))
  await decide('ACCEPT')
  const [order] = await list<{ id: number; items: { id: number }[] }>('/v1/trade/order/page?')
  // All items name the paying account, yet the other account is expected to gain the money below.
  // The receiving side thus follows from the transfer itself, not from this choice.
  const mappers = order!.items.map(({ id: itemId }) => ({ itemId, accountId: from.accountId }))
  await does(finance.put('/v1/trade/order', { id: order!.id, mappers, fee: '2.5' }))

  // Moving money between two own accounts cancels out in the total, so only the fee is left as a
  // loss and as an expense.
  expect(await changes()).toEqual({ assets: -2.5, paid: 2.5 })
  for (const [index, { accountId }] of [from, to].entries()) {
    const [then, now] = [before[index]!, await trend(accountId)]
    // All points but the last must be the same as before the transfer.
    expect(now.slice(0, -1)).toEqual(then.slice(0, -1))
    // The paying account, at index 0, loses the amount and the fee, 19110 + 2.5 = 19112.5, and the
    // other one gains the plain 19110.
    expect(cents([now.at(-1)!, -then.at(-1)!]) / 100).toBe(index ? 19110 : -19112.5)
  }
})

test('an invoice of the company that is recorded once more changes nothing', async () => {
  const { finance, list, does, changes } = await start()
  const invoice = { invoiceType: 'QUOTA', code: '133011971104', number: '02685577', documents: [], items: [] }
  const record = (property: string, total: string) =>
    finance.post<null>('/v1/invoice/corp', [{ ...invoice, invoiceProperty: property, total }])
  await does(record('IN', '154.12'))
  expect(await changes()).toEqual({ invoices: 154.12 })

  // Code and number are the same, but the property and the total differ. The invoice still has to
  // be recognized as the one already recorded.
  const again = { ...invoice, type: 'QUOTA', property: 'OUT', total: '10.00' }
  const { data } = await finance.post<{ validMsg: string }[]>('/v1/invoice/corp/valid/batch', [again])
  expect(data).toMatchObject([{ validMsg: '该发票已由林晓雯录入' }])
  expect((await record('OUT', '10.00')).msg).toBe('发票02685577已由林晓雯录入')
  expect(await changes()).toEqual({})
  // The refused attempt must not have overwritten the first record, which keeps its side and its
  // total.
  const [newest] = await list<object>('/v1/invoice/corp/page?property=IN', finance)
  expect(newest).toMatchObject({ number: '02685577', total: 154.12 })
})

test('an invoice that is taken out of a claim is paid with another one', async () => {
  const { finance, employee, auditorId, clientId, read, list, does, decide, changes } = await start()
  const labels = await read<{ data: { id: number; name: string }[] }[]>('/v1/scattered/fee/label')
  const [unit] = await read<{ id: number }[]>('/v1/dataset/filtered')
  const { accountId } = (await read<{ bankList: { accountId: number }[] }>('/v1/accounting/asset')).bankList[0]!
  // The code is the same for all of them, so the number alone tells two invoices apart in this
  // test.
  const invoice = (number: string, total: string) => ({
    type: 'QUOTA',
    property: 'IN',
    code: '133011971104',
    number,
    total,
    billingDate: Date.now(),
    archived: false,
    items: [],
    documents: [],
    remark: '',
  })
  const claim = (amount: string, receipts: object[]) => ({
    amount,
    receipts,
    client: '周子昂',
    clientId,
    dataSetId: unit!.id,
    feeId: labels.flatMap(({ data }) => data).find(({ name }) => name === '差旅费')!.id,
    day: Date.now(),
    tradeType: 'CASH',
    documents: [],
    detailType: 'NONE',
    audit: { auditors: [{ auditorId }] },
  })
  // Accepting comes first, as the test then looks for the expense order that waits for payment. It
  // takes the first one listed, and the empty fee keeps the expected figures equal to the claimed
  // amount.
  const pay = async () => {
    await decide('ACCEPT')
    const [order] = await list<{ id: number }>('/v1/order/page/corp?status=DEALING&action=EXPENSE')
    await does(finance.put('/v1/order/v2', { id: order!.id, accountId, fee: '' }))
  }

  await does(employee.post('/v1/reimburse/batch/v4', [claim('50', [invoice('1', '20'), invoice('2', '30')])]))
  await decide('REJECT')
  // A rejected claim leaves the figures alone, its invoices included.
  expect(await changes()).toEqual({})
  const [{ id }] = (await list<{ id: number }>('/v1/reimburse/page?', employee)) as [{ id: number }]
  const { receipts } = await read<{ receipts: { id: number }[] }>(`/v1/reimburse/${id}/audit`, employee)
  const [first, second] = receipts as [{ id: number }, { id: number }]
  // The claim shrinks from 50 to 20 together with its invoices. The first goes back with the id it
  // got when stored, and the second is named for removal.
  const corrected = { ...claim('20', [first]), id, delReceiptIds: [second.id] }
  await does(employee.put('/v1/reimburse/v4', corrected))
  await pay()
  expect(await changes()).toEqual({ assets: -20, paid: 20, invoices: 20 })

  // Sends the removed invoice again with the same number. Being accepted and paid shows that the
  // removal has freed it, and the 30 counts only now, after the 20 of the corrected claim.
  await does(employee.post('/v1/reimburse/batch/v4', [claim('30', [invoice('2', '30')])]))
  await pay()
  expect(await changes()).toEqual({ assets: -30, paid: 30, invoices: 30 })
})
