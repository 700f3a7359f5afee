/*
 * Compares what people find in lists with what they can open. One test walks through an employee's
 * lists and opens each row by the path that belongs to it; the other takes the owner's lists and
 * tries several paths to the same document as the employee. Both work on the demo data, so the
 * lists must hold rows for the checks to mean something.
 */
import { Client } from './testClient'

interface Row {
  id: number
  objectId?: number
  type?: string
  action?: string
}

/** Where the apps open each kind of document. */
const pages: Record<string, string> = {
  AUDIT_STAMP: 'stamp/ID/audit',
  AUDIT_CONTRACT: 'contract/ID/audit',
  'SCATTERED EXPENSE': 'scattered/ID/audit',
  'SCATTERED INCOME': 'scattered/ID',
  CONTRACT: 'contract/balance/ID/auditv3',
  PRUCHASE: 'purchase/ID/audit',
  CHARGE_UP: 'charge/up/ID/audit',
  EXPENSE: 'reimburse/ID/audit',
  REPAYMENT: 'repayment/ID',
}
/**
 * Looks for type and action together, then for the type alone, and falls back to the general
 * sheet. SCATTERED with INCOME and objectId 7 gives scattered/7; AUDIT_STAMP without an action is
 * found in the second step.
 */
const page = ({ type = '', action, objectId }: Row) =>
  (pages[`${type} ${action}`] ?? pages[type] ?? 'sheet/trade/instance/ID').replace('ID', String(objectId))

/**
 * For lists whose rows are the documents themselves: it fills in the row's own id, where page uses
 * objectId.
 */
const at =
  (path: string) =>
  ({ id }: Row) =>
    path.replace('ID', String(id))

async function start() {
  const employee = await Client.start()
  await employee.enter('13800000003')
  const owner = employee.another()
  await owner.enter('13800000001')
  // The list has to carry its question mark already, since the paging is appended with an
  // ampersand.
  const rows = async (client: Client, list: string) =>
    (await client.get<{ list: Row[] }>(`/v1/${list}&pageNum=1&pageSize=40`)).data.list
  // A refusal also arrives as an answer, so the code in it decides; it may be a number or a text.
  const opens = async (client: Client, path: string) => Number((await client.get(`/v1/${path}`)).code) === 200
  return { employee, owner, rows, opens }
}

test('whatever somebody finds listed opens', async () => {
  const { employee, rows, opens } = await start()
  const lists: [string, (row: Row) => string][] = [
    ['process/page/starterv2?', page],
    ['process/page/auditor/historyv2?', page],
    ['process/page/referv2?', page],
    ['order/page/emp?status=DEALING', page],
    ['verfication/order?receiptProperty=IN', page],
    ['verfication/order?receiptProperty=OUT', page],
    ['verfication/page?', at('verfication/ID/audit')],
    ['repayment/borrow/page?', at('sheet/trade/instance/ID')],
    ['contract/pay?', at('contract/balance/ID/auditv3')],
    ['contract/page/common?', at('contract/ID/plan')],
    ['scattered/gain?', at('scattered/ID')],
    ['receipt/page/emp?', at('receipt/ID/audit')],
    ['invoice/page?', at('invoice/ID')],
    ['mall/order/page?', at('mall/order/ID')],
  ]
  for (const [list, way] of lists) {
    const found = (await rows(employee, list)).filter(({ type }) => type !== 'RAW')
    // An empty list would pass the loop below without opening anything. The list and path stand in
    // both sides of the comparisons so that a failure names them.
    expect([list, found.length > 0]).toEqual([list, true])
    for (const row of found) expect([list, way(row), await opens(employee, way(row))]).toEqual([list, way(row), true])
  }
})

test('a document is closed to others whichever way they take, and so are the conditions of a contract', async () => {
  const { employee, owner, rows, opens } = await start()
  const ways = {
    'order/page/corp?status=DEALING': (row: Row) => [
      `order/${row.id}`,
      `sheet/trade/instance/order/${row.id}`,
      page(row),
    ],
    'contract/page/common?': ({ id }: Row) => [
      `contract/${id}`,
      `contract/${id}/plan`,
      `charge/up/contract/${id}/plan`,
    ],
  }
  for (const [list, waysTo] of Object.entries(ways)) {
    const found = new Set<string>()
    for (const row of await rows(owner, list)) {
      // The three answers become one text, such as 'true,true,true'. A document closed on one way
      // and open on another would add a mixed text to the set.
      const open = await Promise.all(waysTo(row).map((path) => opens(employee, path)))
      found.add(open.join())
    }
    // Exactly these two outcomes: no mixed one, and both closed and open documents must occur, or
    // the test would prove nothing.
    expect([list, [...found].sort()]).toEqual([list, ['false,false,false', 'true,true,true']])
  }
  // Money under a contract would tell its name to those who don't know it.
  const form = { label: 'drawmoney', title: '材料费', amount: '1', tradeType: 'CASH', documents: [], audit: {} }
  const files = async (links: object) =>
    (await employee.post('/v1/scattered/pay/v2', { ...form, ...links })).code === 200
  for (const { id: contrId } of await rows(owner, 'contract/page/common?')) {
    const { data } = await owner.get<{ contract: { shortName: string } }>(`/v1/contract/${contrId}`)
    // By id alone, money can be filed under just those contracts that the employee can open.
    expect([contrId, await files({ contrId })]).toEqual([contrId, await opens(employee, `contract/${contrId}`)])
    // Whoever sends the right name knows it already, so this is accepted for each contract, also
    // one that is closed to the employee.
    expect(await files({ contrId, contr: data.contract.shortName })).toBe(true)
  }
})
