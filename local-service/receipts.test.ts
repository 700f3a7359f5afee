/*
 * Follows an invoice from booking through approval to the colleagues who may use it, and checks
 * the sums and dates of the demo invoices. Apart from the demo test, each begins with start, which
 * books one invoice that waits for the finance person's answer. From there answer moves it on: a
 * rejection opens it to change and frees its number, an acceptance lets its use be handed on.
 */
import { Client } from './testClient'

interface Row {
  id: number
  status: string
  authed: boolean
  total?: number
  documents: { id: number; fileName: string }[]
}
interface Detail {
  receipt: Row
  documents: Row['documents']
  process: { id: number; projId: number | '' }
}

const invoice = {
  type: 'QUOTA',
  property: 'IN',
  code: '133011971104',
  number: '02685517',
  total: '50.00',
  archived: false,
  items: [],
  documents: [],
  proj: '',
  projId: '',
  remark: '',
}
/**
 * The path ends in a question mark or a parameter, because the paging follows with an ampersand.
 * By default it lists the person's own invoices.
 */
const list = async (client: Client, path = 'page/emp?') =>
  (await client.get<{ total: number; list: Row[] }>(`/v1/receipt/${path}&pageNum=1&pageSize=99`)).data.list

/** Three people at one service, the first one with an invoice that was just booked. */
async function start(more = {}) {
  const employee = await Client.start()
  await employee.enter('13800000003')
  const [finance, boss] = [employee.another(), employee.another()]
  const { id: financeId } = await finance.enter('13800000002')
  const { id: bossId } = await boss.enter('13800000001')
  const audit = { auditors: [{ auditorId: financeId }] }
  // Fields in more win over those of invoice, so a test can also take one away by giving
  // undefined.
  const booked = await employee.post('/v1/receipt/batch/v2', [{ ...invoice, ...more, audit }])
  expect(booked.code).toBe(200)
  // The newest invoice stands first, so this is the one just booked.
  const { id } = (await list(employee))[0]!
  const read = async () => (await employee.get<Detail>(`/v1/receipt/${id}/audit`)).data
  const answer = async (decision: string) =>
    finance.post('/v1/process/audit', {
      processId: (await read()).process.id,
      audit: decision,
      auditResult: '请核对',
    })
  return { employee, finance, boss, financeId, bossId, audit, id, read, answer }
}

test('a batch is booked whole or not at all, and no invoice twice unless the first one came back', async () => {
  const { employee, id, answer } = await start()
  const before = (await list(employee)).length
  // Gives the text of the answer, since the refusals here differ in what they say and not just in
  // their code.
  const book = async (...invoices: object[]) => (await employee.post('/v1/receipt/batch/v2', invoices)).msg
  const other = { ...invoice, number: '02685518' }
  // Positions count from 1, and the flaw is in the second invoice.
  expect(await book(other, { ...other, number: '02685519', total: '0.00' })).toBe('第2张发票中，发票金额必须大于0')
  expect(await book(other, other)).toBe('第2张发票中，发票02685518重复录入')
  // Here the duplicate is the invoice that start has booked, not one within the batch.
  expect(await book(other, invoice)).toBe('发票02685517已由周子昂录入')
  // Each refused batch began with a valid invoice; the same count shows that it wasn't kept
  // either.
  expect(await list(employee)).toHaveLength(before)
  await answer('REJECT')
  expect(await book(invoice)).toBe('操作成功')
  // The number now belongs to the second booking, so the rejected invoice can't be filed again
  // under it.
  expect((await employee.put('/v1/receipt/v3', { ...invoice, id })).msg).toBe('发票02685517已由周子昂录入')
})

test('an invoice that came back is changed by its creator: files and lines as far as they are named', async () => {
  const { employee, finance, audit, id, read, answer } = await start()
  const change = (by: Client, more = {}) => by.put('/v1/receipt/v3', { ...invoice, id, audit, ...more })
  expect((await change(employee)).code).not.toBe(200)
  await answer('REJECT')
  expect((await change(finance)).code).not.toBe(200)
  // Files without an id are added. This change also sends the invoice back to the approver, hence
  // the second rejection below.
  await change(employee, { documents: [{ fileName: 'a.png' }, { fileName: 'b.png' }], items: [{ name: '纸' }] })
  const [kept, gone] = (await read()).documents
  await answer('REJECT')
  // A file goes only when it is named as deleted. The first one isn't mentioned at all and has to
  // stay.
  const documents = [{ fileName: 'c.png' }, { ...gone, deleted: true }]
  expect((await change(employee, { documents, total: '60.00' })).code).toBe(200)
  const { receipt, documents: now } = await read()
  // The second change sent an empty list of items, which leaves the line from the first change in
  // place.
  expect(receipt).toMatchObject({ total: 60, status: 'AUDIT', items: [{ name: '纸' }] })
  expect(now.map(({ fileName }) => fileName)).toEqual([kept!.fileName, 'c.png'])
})

test('the use of an approved invoice goes to colleagues once, and no longer belongs to its creator', async () => {
  const { employee, finance, boss, financeId, bossId, id, answer } = await start()
  const handOn = (by: Client, ...people: number[]) =>
    by.post('/v1/receipt/auth', { authes: people.map((empId) => ({ receiptId: id, empId })) })
  // Looks into the list of invoices that a person can use, which is another one than the list of
  // their own.
  const offers = async (to: Client) => (await list(to, 'exists?property=IN')).some((row) => row.id === id)
  expect((await handOn(employee, financeId)).msg).toBe('该发票尚未审批通过')
  await answer('ACCEPT')
  expect([await offers(employee), await offers(finance)]).toEqual([true, false])
  // Having approved the invoice doesn't give the right to hand it on.
  expect((await handOn(finance, bossId)).code).not.toBe(200)
  expect((await handOn(employee, financeId, bossId)).code).toBe(200)
  // One request may name several colleagues, but a second request is refused, even for somebody
  // who was in the first.
  expect((await handOn(employee, bossId)).code).not.toBe(200)
  // With handing on, the creator loses the use of it.
  expect([await offers(employee), await offers(finance), await offers(boss)]).toEqual([false, true, true])
  expect((await list(boss)).find((row) => row.id === id)).toMatchObject({ authed: true })
  const { data } = await employee.get(`/v1/receipt/${id}/auth`)
  expect(data).toEqual([
    { org: '财务部', emp: '林晓雯' },
    { org: '总经办', emp: '陈志远' },
  ])
})

test('whoever approves an invoice reads what stands on it; without a side it is one that the company got', async () => {
  const { employee, finance, id, answer } = await start({ property: undefined, items: [{ name: '纸', taxRate: 13 }] })
  // The approver opens the invoice as a sheet under its own id, with the invoice and its lines
  // inside the first item.
  const { data } = await finance.get<{ items: { invoices: object[] }[] }>(`/v1/sheet/trade/instance/${id}`)
  expect(data.items[0]?.invoices).toMatchObject([{ id, number: invoice.number, items: [{ taxRate: 13 }] }])
  await answer('ACCEPT')
  const offers = async (side: string) => (await list(employee, `exists?property=${side}`)).some((row) => row.id === id)
  expect([await offers('IN'), await offers('OUT')]).toEqual([true, false])
})

test('demo invoices add up, and none was recorded before it was issued', async () => {
  const employee = await Client.start()
  await employee.enter('13800000003')
  const finance = employee.another()
  await finance.enter('13800000002')
  // The lists name the date of issue differently, so each name is optional here.
  type Dated = Partial<
    Record<'useDate' | 'billingDate' | 'billDate' | 'amount' | 'taxAmount' | 'total', number | null>
  > & {
    createTime: number
  }
  for (const [client, path] of [
    [employee, 'receipt/page/emp?'],
    [employee, 'invoice/page?'],
    [finance, 'invoice/corp/page?property=IN'],
    [finance, 'invoice/corp/page?property=OUT'],
  ] as const) {
    const { data } = await client.get<{ list: Dated[] }>(`/v1/${path}&pageNum=1&pageSize=99`)
    // Without any date the result is Infinity, which is later than each createTime, so such an
    // invoice fails the check too.
    const issued = ({ useDate, billingDate, billDate }: Dated) => useDate ?? billingDate ?? billDate ?? Infinity
    expect(data.list).not.toHaveLength(0)
    expect(data.list.filter((invoice) => issued(invoice) > invoice.createTime)).toEqual([])
    // Compares whole cents, because 0.1 + 0.2 isn't exactly 0.3 as a number, while 10 + 20 is 30.
    // A missing amount counts as 0.
    const cents = (amount?: number | null) => Math.round((amount ?? 0) * 100)
    // Invoices without a net amount can't be split into net and tax and are left out.
    const taxed = data.list.filter(({ amount }) => amount)
    expect(taxed.filter((each) => cents(each.amount) + cents(each.taxAmount) !== cents(each.total))).toEqual([])
  }
})
