/*
 * Signs in to the local service and holds its report and accounting answers against each other, so
 * the sums are checked as relations between replies and not as fixed amounts. Every test starts a
 * client of its own, enters, and then sends its calls one after another through a small helper
 * that builds the query. The first test compares periods and pages of a report, the second a trend
 * with balances and period totals, and the third adds up the documents behind a row.
 */
import { Client } from './testClient'

interface Row {
  sumAmount: number
  [field: string]: unknown
}
interface Report {
  total: number
  list: Row[]
}

const day = 86_400_000
/**
 * The end lies a day ahead, so that a document stamped while the test runs still falls into the
 * period.
 */
const lastDays = (days: number) => `startTime=${Date.now() - days * day}&endTime=${Date.now() + day}`

async function signedIn(phone = '13800000001') {
  const client = await Client.start()
  await client.enter(phone)
  return client
}

test('every report splits the money of its period and direction, the largest part first', async () => {
  const client = await signedIn()
  const ask = async (path: string, days = 400) => {
    // The period is appended with `&`, so a path has to bring its own question mark, even one
    // without parameters such as `purchase/list/corp?`.
    const { data } = await client.get<Report>(`/v1/report/${path}&${lastDays(days)}`)
    const amounts = data.list.map(({ sumAmount }) => sumAmount)
    // `sort` works in place and therefore gets a copy; otherwise the array would be compared with
    // itself and pass in any order.
    expect(amounts).toEqual([...amounts].sort((one, other) => other - one))
    return data
  }
  const names = {
    'project/list?action=EXPENSE': 'shortName',
    'contract/list/corp?type=GAIN': 'shortName',
    'purchase/list/corp?': 'specification',
    'fee/list/corp?type=PAY': 'title',
    'receipt/list/corp?property=IN': 'seller',
    'receipt/list/corp?property=OUT': 'buyer',
    'order/list/corp?source=ORG&action=INCOME': 'org',
    'order/list/corp?source=JOB&action=EXPENSE': 'job',
    'payerorpayee/list/corp?type=PAY': 'payee',
    'payerorpayee/list/corp?type=GAIN': 'payer',
  }
  for (const [path, name] of Object.entries(names)) expect((await ask(path)).list[0]).toHaveProperty(name)

  const [year, month] = [await ask('fee/list/corp?type=PAY'), await ask('fee/list/corp?type=PAY', 30)]
  expect(year.total).toBeGreaterThan(month.total)
  expect(year.total).toBeCloseTo(year.list.reduce((sum, { sumAmount }) => sum + sumAmount, 0))
  const own = await ask('fee/list?type=PAY')
  expect(own.total).toBeLessThan(year.total)
  const { list, total } = await ask('fee/page/corp?type=PAY&pageNum=1&pageSize=5')
  // On a page `total` counts the rows, while on the full list it is the money.
  expect([list, total]).toEqual([year.list.slice(0, 5), year.list.length])
  expect(await client.get(`/v1/report/fee/list/corp?action=EXPENSE&${lastDays(9)}`)).toMatchObject({ msg: '请求有误' })
})

test("a trend ends in the accounts' balance, and its parts are the period's totals", async () => {
  const client = await signedIn()
  const trend = async (query = '') =>
    (await client.get<Record<'sum' | 'income' | 'expend', { amount: number }[]>>(`/v1/accounting/tendency?${query}`))
      .data
  const { data: assets } = await client.get<{ sum: number; bankList: { accountId: number; sum: number }[] }>(
    '/v1/accounting/asset',
  )
  const { sum, income, expend } = await trend(`accountId=&${lastDays(90)}`)
  // The empty `accountId` picks no single account, so the last of the twelve points has to equal
  // the sum of all assets.
  expect([sum.length, sum.at(-1)?.amount]).toEqual([12, assets.sum])

  const { data } = await client.get<{ credit: number; debit: number; difference: number }>(
    `/v1/personal/home/asset/info/time?startTime=${Date.now() - 90 * day}&endTime=${Date.now()}`,
  )
  const added = (points: { amount: number }[]) => points.reduce((all, { amount }) => all + amount, 0)
  // Income is held against `debit` and expenditure against `credit`; closeness is enough, since
  // adding fractions in another order can change the last digits.
  expect(added(income)).toBeCloseTo(data.debit)
  expect(added(expend)).toBeCloseTo(data.credit)
  expect(data.difference).toBeCloseTo(data.debit - data.credit)

  const [account] = assets.bankList
  expect((await trend(`accountId=${account?.accountId}&${lastDays(90)}`)).sum.at(-1)?.amount).toBe(account?.sum)
})

test('the documents behind every row add up to it, also behind the row without a name', async () => {
  const client = await signedIn()
  // The sums need every document, and a page without a size would stop at ten.
  const ask = async <Found>(path: string, more: object = {}) =>
    (
      await client.get<{ list: Found[] }>(
        `/v1/report/${path}&${lastDays(100)}&pageNum=1&pageSize=999&${new URLSearchParams({ ...more })}`,
      )
    ).data.list
  type Document = Record<'totalAmount' | 'total', number | undefined>
  // The contract entry, for example, sends a row's `id` as `contrId` to get its documents.
  const reports: [rows: string, documents: string, asked: string, field: string][] = [
    ['project/list/corp?action=EXPENSE', 'order/corp/details/page/v3?action=EXPENSE', 'projectId', 'id'],
    ['project/list?action=EXPENSE', 'order/details/page/v3?action=EXPENSE', 'projectId', 'id'],
    ['contract/list/corp?type=GAIN', 'contract/corp/details/page?type=GAIN', 'contrId', 'id'],
    ['purchase/list/corp?', 'purchase/corp/details/page?type=PAY', 'specification', 'specification'],
    ['fee/list/corp?type=PAY', 'fee/page/corp/details/v3?type=PAY', 'title', 'title'],
    ['fee/list?type=PAY', 'fee/page/details/V3?type=PAY', 'title', 'title'],
    ['receipt/list/corp?property=IN', 'receipt/corp/details/page?property=IN', 'name', 'seller'],
    ['receipt/list/corp?property=OUT', 'receipt/corp/details/page?property=OUT', 'name', 'buyer'],
    ['order/list/corp?source=ORG&action=EXPENSE', 'order/corp/details/page/v3?action=EXPENSE', 'org', 'org'],
    ['payerorpayee/list/corp?type=GAIN', 'payerorpayee/page/corp/details?type=GAIN', 'payerOrPayee', 'payer'],
  ]
  for (const [rows, documents, asked, field] of reports) {
    const found = await ask<Row>(rows)
    expect(found.length).toBeGreaterThan(0)
    // Checks the largest row and the one whose field is empty, or the last row if none is.
    for (const row of [found[0]!, found.find((each) => !each[field]) ?? found.at(-1)!]) {
      const behind = await ask<Document>(documents, { [asked]: row[field] || '无' })
      const sum = behind.reduce((all, { totalAmount, total }) => all + (totalAmount ?? total ?? 0), 0)
      // The path stands on both sides so that a failure names its report; two decimals hide
      // remainders, as 0.1 + 0.2 gives "0.30".
      expect([rows, sum.toFixed(2)]).toEqual([rows, row.sumAmount.toFixed(2)])
    }
  }
})
