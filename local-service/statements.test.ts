/*
 * Compares figures that the service gives in several places and expects them to agree: reports
 * with orders and rankings, the two halves of the balance sheet, and what is owed with the
 * documents behind it. Expected sums are mostly taken from another endpoint instead of being
 * written down, so changed demo data rarely matters, apart from the number of reports. `start`
 * signs in one user and offers `read` for the data of a path and `all` for the reports of a kind.
 */
import { Client } from './testClient'

interface Report {
  id: number
  title: string
  day: number
  startDay: number
  endDay: number
  income: number
  expense: number
  incomeWeek: number
  expenseWeek: number
  balance: number
  financingAdvise: number
  expenseRankData: Record<'feeRank' | 'contactRank', { title: string; amount: number }[]>
  occurredData: object[]
}
interface Sheet {
  rows: { id: number; title: string; children?: object[] }[]
  rowAmount: Record<number, { final: number }>
}

const day = 86_400_000
/**
 * Sums in whole cents, so that fractions cannot spoil an exact comparison: 0.1 and 0.2 add up to
 * slightly more than 30 and are rounded to 30.
 */
const cents = (amounts: number[]) => Math.round(amounts.reduce((sum, amount) => sum + amount * 100, 0))

async function start() {
  const client = await Client.start()
  await client.enter('13800000001')
  const read = async <Data>(path: string) => (await client.get<Data>(path)).data
  const all = async (kind: string) =>
    (await read<{ list: Report[] }>(`/v1/cashflow/${kind}/page?pageNum=1&pageSize=50`)).list
  return { client, read, all }
}

test('a report adds up the finished orders of its days, and ranks them as the rankings do', async () => {
  const { read, all } = await start()
  const [daily, weekly] = [await all('daily'), await all('weekly')]
  expect([daily.length, weekly.length]).toEqual([23, 10])
  // Days without any expense get a report too.
  expect(daily.some(({ expense }) => !expense)).toBe(true)

  const reports = [
    { kind: 'daily', report: daily[0]!, from: daily[0]!.day, to: daily[0]!.day + day - 1000, field: 'expense' },
    { kind: 'weekly', report: weekly[1]!, from: weekly[1]!.startDay, to: weekly[1]!.endDay, field: 'expenseWeek' },
  ] as const
  for (const { kind, report, from, to, field } of reports) {
    const period = `startTime=${from}&endTime=${to}`
    const orders = `/v1/order/page/corp?status=SUCCESS&action=EXPENSE&isCreateTime=false&pageSize=500&${period}`
    const paid = (await read<{ list: { totalAmount: number }[] }>(orders)).list.map(({ totalAmount }) => totalAmount)
    expect(cents(paid)).toBe(cents([report[field]]))

    const { expenseRankData } = await read<Report>(`/v1/cashflow/${kind}/${report.id}`)
    const ranking = async (name: string) =>
      (await read<{ list: { sumAmount: number }[] }>(`/v1/report/${name}/page/corp?type=PAY&pageSize=50&${period}`))
        .list
    // Compares amounts in their order, so a rank must have as many lines as the ranking and sort
    // them alike.
    for (const [name, rank] of [
      ['fee', expenseRankData.feeRank],
      ['payerorpayee', expenseRankData.contactRank],
    ] as const)
      expect(rank.map(({ amount }) => amount)).toEqual((await ranking(name)).map(({ sumAmount }) => sumAmount))
  }
  const { cashFlowReport } = await read<{ cashFlowReport: object }>('/v1/personal/home/asset/info')
  expect(cashFlowReport).toMatchObject({ id: daily[0]!.id, weekly: false })
})

test('what the company has is what it owes and what belongs to its owners', async () => {
  const { client, read } = await start()
  const total = async (half: string) => {
    const { rows, rowAmount } = await read<Sheet>(`/v1/accounting/sheet/balance/${half}`)
    // The last row of a half is its grand total; its id finds the sum in `rowAmount`.
    return rowAmount[rows.at(-1)!.id]?.final
  }
  expect(await total('ASSET')).toBe(await total('LIABILITY'))
  expect(await total('ASSET')).toBeGreaterThan(100_000_000)

  const { data } = await client.get<{ income: number; fundPay: number }>('/v1/accounting/sheet/financial')
  // Midnight on the first of the current month in local time, the period that `financial` is
  // expected to cover as well.
  const month = `startTime=${new Date(new Date().getFullYear(), new Date().getMonth(), 1).getTime()}`
  const totals = await read<object>(`/v1/personal/home/asset/info/time?${month}`)
  expect(totals).toMatchObject({ debit: data.income, credit: data.fundPay })
})

interface Open {
  total: number
  list: { name: string; amount: number }[]
}

test('what is owed fits everywhere, and leaves the list when it is paid', async () => {
  const { client, read, all } = await start()
  const owed = () => read<Open>('/v1/arap/summary/list?action=PAY')
  const { total, list } = await owed()
  expect(cents(list.map(({ amount }) => amount))).toBe(cents([total]))
  const { receiveAndPay } = await read<{ receiveAndPay: { payable: number } }>('/v1/personal/home/asset/info')
  expect(receiveAndPay.payable).toBe(total)
  const [first] = list
  const documents = await read<{ list: { amount: number }[] }>(
    `/v1/arap/page?action=PAY&pageSize=99&name=${encodeURIComponent(first!.name)}`,
  )
  // The documents of one name have to add up to that name's line in the summary.
  expect(cents(documents.list.map(({ amount }) => amount))).toBe(cents([first!.amount]))

  const reports = await Promise.all((await all('daily')).map(({ id }) => read<Report>(`/v1/cashflow/daily/${id}`)))
  const advised = reports.filter(({ financingAdvise }) => financingAdvise > 0)
  // Some reports advise financing and some do not, so neither a constant zero nor advice on every
  // day would pass.
  expect([advised.length > 0, advised.length < reports.length]).toEqual([true, true])

  const { list: waiting } = await read<{ list: { id: number; totalAmount: number; type: string }[] }>(
    '/v1/order/page/corp?status=DEALING&action=EXPENSE&pageSize=50',
  )
  // Taken from the waiting expenses with a limit on the amount, since a payment above the
  // account's balance is refused and would leave the total as it was.
  const order = waiting.find(({ totalAmount }) => totalAmount < 100_000)!
  const { bankList } = await read<{ bankList: { accountId: number }[] }>('/v1/accounting/asset')
  await client.put('/v1/order/v2', { id: order.id, accountId: bankList[0]?.accountId, fee: '' })
  // The negative sign turns the sum into a difference: 5000 owed before and 3800 after gives
  // 120,000 cents, which matches an order of 1200.
  expect(cents([total, -(await owed()).total])).toBe(cents([order.totalAmount]))
})
