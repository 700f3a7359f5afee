/*
 * Plays an employee and a finance clerk against the invoice endpoints, through two clients that
 * `start` opens as a pair, the second made from the first. The first three tests deal with
 * invoices on their way into the company's list, by confirmation, by finance's own recording and
 * through the filters. The last one takes an application for an invoice through its states.
 * Expected totals come from the demo data, so a change there shows up here as wrong counts. Each
 * test calls `start` anew and counts from the untouched demo data.
 */
import { Client } from './testClient'

interface Row {
  id: number
  type: string
  documents: object[]
  number: string
  total: number
  status: string
  property: string
  sheetItemId: number
  usingAmount: number
  usedAmount: number
  invoiceStatus: string
  used: boolean
}
interface Rows {
  list: Row[]
  total: number
}

async function start() {
  const employee = await Client.start()
  const finance = employee.another()
  await employee.enter('13800000003')
  await finance.enter('13800000002')
  // One page of 50 holds every list counted here, so `list` can be searched without turning pages.
  // `query` is appended as it stands and must begin with `&`.
  const rows = async (client: Client, path: string, query = '') =>
    (await client.get<Rows>(`/v1/invoice/${path}?pageNum=1&pageSize=50${query}`)).data
  return { employee, finance, rows }
}

test('an invoice that waits is held; refused it is free again, accepted it is used and joins the company’s', async () => {
  const { employee, finance, rows } = await start()
  const waiting = await rows(finance, 'corp/page/wait')
  // One of the twelve waiting rows already has the status `REJECT`: such a row still counts as
  // waiting.
  expect([waiting.total, waiting.list.filter(({ status }) => status === 'REJECT').length]).toEqual([12, 1])
  // An amount in `usingAmount` marks an invoice that is held by a document still under way.
  const own = (await rows(employee, 'page')).list.filter(({ usingAmount }) => usingAmount)
  // The employee's list supplies the ids, but the rows are taken from finance's list, as the
  // decisions below need their `sheetItemId`.
  const [refused, accepted] = own.map(({ id }) => waiting.list.find((row) => row.id === id)!)
  // `how` ends in the name of the query parameter: `reject/ID?sheetItemId` with invoice 7 and
  // entry 9 becomes `reject/7?sheetItemId=9`. Confirming sends the same entry id under the name
  // `sheetId`. The replacement is case-sensitive and takes the first match, so the `Id` in the
  // parameter names stays.
  const decide = (client: Client, { id, sheetItemId }: Row, how: string) =>
    client.post(`/v1/invoice/corp/${how}=${sheetItemId}`.replace('ID', String(id)))

  // The employee's attempt must leave the row undecided, or finance's rejection right after it
  // would not free the amount.
  expect((await decide(employee, refused!, 'reject/ID?sheetItemId')).msg).toBe('您没有操作权限')
  await decide(finance, refused!, 'reject/ID?sheetItemId')
  await decide(finance, accepted!, 'confirm/ID?sheetId')
  expect((await decide(finance, accepted!, 'confirm/ID?sheetId')).msg).toBe('该发票已处理')
  // Read after both decisions: a rejection sets the held amount back to nothing, a confirmation
  // moves it from `usingAmount` to `usedAmount`.
  const after = (await rows(employee, 'page')).list
  expect(after.find(({ id }) => id === refused!.id)).toMatchObject({ usingAmount: 0, usedAmount: 0 })
  expect(after.find(({ id }) => id === accepted!.id)).toMatchObject({
    usingAmount: 0,
    usedAmount: accepted!.usingAmount,
  })
  // Both decided rows have left the queue: 12 - 2 = 10.
  expect((await rows(finance, 'corp/page/wait')).total).toBe(10)
  const received = await rows(finance, 'corp/page', '&property=IN')
  // The demo data has 23 incoming invoices, as the filter test counts them; the confirmed one
  // makes 24.
  expect(received.total).toBe(24)
  // The row goes back nearly as it was received; only the type and the property move to the names
  // that the form sends.
  const { documents, ...kept } = received.list.find(({ id }) => id === accepted!.id)!
  // Its owner types it in once more, to use what is left of it.
  const typed = { ...kept, invoiceType: kept.type, invoiceProperty: '', documents }
  // The answer carries the id of the existing invoice, and the total below stays at 24: typing it
  // in again makes no second row.
  expect((await employee.post<Row[]>('/v1/invoice', [typed])).data).toMatchObject([{ id: kept.id, property: 'IN' }])
  expect((await rows(finance, 'corp/page', '&property=IN')).total).toBe(24)
})

test('an invoice that finance staff have recorded themselves stands in the company’s list once, as used', async () => {
  const { finance, rows } = await start()
  const [waiting] = (await rows(finance, 'corp/page/wait')).list
  // Finance records the very invoice that still waits in an employee's document, so the
  // confirmation afterwards meets a row that is already there.
  const recorded = { ...waiting!, invoiceType: waiting!.type, invoiceProperty: 'IN' }
  expect((await finance.post('/v1/invoice/corp', [recorded])).code).toBe(200)
  await finance.post(`/v1/invoice/corp/confirm/${waiting!.id}?sheetId=${waiting!.sheetItemId}`)
  const { list } = await rows(finance, 'corp/page', '&property=IN')
  const found = list.filter(({ number }) => number === waiting!.number)
  // Comparing with a list of one amount checks two things at once: the number occurs a single
  // time, and the recorded row has taken over the used amount.
  expect(found.map(({ usedAmount }) => usedAmount)).toEqual([waiting!.usingAmount])
})

test('the company’s invoices are narrowed by every filter and found by number and party', async () => {
  const { employee, finance, rows } = await start()
  const all = await rows(finance, 'corp/page', '&property=IN')
  expect([all.total, (await rows(finance, 'corp/page', '&property=OUT')).total]).toEqual([23, 10])
  const narrowed = async (query: string) => (await rows(finance, 'corp/page', `&property=IN&${query}`)).list
  expect((await narrowed('isUsed=true')).every(({ used }) => used)).toBe(true)
  // Each invoice is either used or not, so the two halves must add up to the 23 of the unfiltered
  // list.
  expect((await narrowed('isUsed=false')).length + (await narrowed('isUsed=true')).length).toBe(23)
  expect((await narrowed('status=RED')).every(({ invoiceStatus }) => invoiceStatus === 'RED')).toBe(true)
  // The bounds are plain amounts, ten to twenty million, and a single demo invoice lies between
  // them.
  expect(await narrowed('minAmount=10000000&maxAmount=20000000')).toMatchObject([{ total: 12_864_300.5 }])
  const found = await rows(finance, 'corp/page/param', `&property=IN&param=${all.list[3]!.number}`)
  expect(found.list).toMatchObject([{ id: all.list[3]!.id }])
  expect((await employee.get('/v1/invoice/corp/page?property=IN')).msg).toBe('您没有查看权限')
})

/**
 * A personal buyer needs no tax number. The same application with `CORP` is refused for the lack
 * of one.
 */
const wanted = {
  invoiceType: 'GENERAL',
  isTax: true,
  method: 'ELE',
  amount: '1200.5',
  buyerType: 'PERSONAL',
  buyer: '许嘉言',
  email: 'xu@example.com',
  items: [],
  documents: [],
  remark: '',
}
/**
 * The total is sent as text, as a form does, and is expected back as the number 1200.5.
 */
const issued = { invoiceType: 'GENERAL', code: '3300240199', number: '71220001', total: '1200.5', documents: [] }

test('an application is sent, withdrawn, corrected, rejected and issued, each only in its turn', async () => {
  const { employee, finance, rows } = await start()
  const invoiceBillId = (await rows(employee, 'bill/page')).list[0]!.id
  const sent = { ...wanted, invoiceBillId }
  // Later spreads win, so a test names just the field that it wants to spoil; `{}` sends the valid
  // application.
  const apply = (changes: object) => employee.post('/v1/invoice/apply', { ...sent, ...changes })
  expect((await apply({ method: '' })).msg).toBe('请填写开票方式')
  expect((await apply({ buyerType: 'CORP' })).msg).toBe('请填写购买方税号')
  await apply({})
  // Relies on the list showing the latest application first.
  const newest = async () => (await rows(employee, 'apply/page')).list[0]!
  const { id } = await newest()
  expect((await finance.post(`/v1/invoice/apply/withdraw?id=${id}`)).msg).toBe('只有申请人可以撤回')
  await employee.post(`/v1/invoice/apply/withdraw?id=${id}`)
  // A withdrawn application is no longer open, so finance cannot reject it either.
  expect((await finance.post('/v1/invoice/apply/reject', { id, reason: '税号不符' })).msg).toBe('该申请已处理')
  // Correcting a withdrawn application sends it again under its old id. That puts it back in
  // finance's hands, which is why the same call fails when repeated.
  await employee.call('PUT', '/v1/invoice/apply', { ...sent, id })
  expect((await employee.call('PUT', '/v1/invoice/apply', { ...sent, id })).msg).toContain('可以修改')
  // A reason of blanks counts as none, and the refusal leaves the application open for the proper
  // rejection that follows.
  expect((await finance.post('/v1/invoice/apply/reject', { id, reason: ' ' })).msg).toBe('请填写原因')
  await finance.post('/v1/invoice/apply/reject', { id, reason: '税号不符' })
  expect(await newest()).toMatchObject({ id, status: 'REJECT', reason: '税号不符' })

  // A rejected application can be corrected just like a withdrawn one.
  await employee.call('PUT', '/v1/invoice/apply', { ...sent, id })
  const issue = (client: Client) => client.post(`/v1/invoice/apply/confirm/${id}`, issued)
  expect((await issue(employee)).msg).toBe('您没有操作权限')
  await issue(finance)
  expect((await issue(finance)).msg).toBe('该申请已处理')
  const { data } = await employee.get<{ apply: Row; invoice: Row }>(`/v1/invoice/apply/${id}`)
  expect(data).toMatchObject({
    apply: { status: 'DONE' },
    invoice: { property: 'OUT', total: 1200.5, source: 'FINANCE' },
  })
  // The link holds in both directions: the application shows its invoice, and the invoice leads
  // back to the application.
  const detail = await finance.get<{ apply: Row }>(`/v1/invoice/${data.invoice.id}`)
  expect(detail.data.apply.id).toBe(id)
  await apply({})
  const second = await newest()
  // Another type does not make it another invoice: with the same code and number it is refused,
  // and the message names who recorded the first.
  const again = { ...issued, invoiceType: 'DEDICATED' }
  expect((await finance.post(`/v1/invoice/apply/confirm/${second.id}`, again)).msg).toBe('发票71220001已由林晓雯录入')
})
