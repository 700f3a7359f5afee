/*
 * An employee and a finance clerk, logged in to the same service, store, check and search invoices
 * and spend them on documents. Most expectations compare a person's folder before and after a
 * step, or the exact message of a refusal. The fixed counts rest on a folder of 23 invoices that
 * each of the two has at the start. Helpers log the two in and read a folder, and the tests add
 * only the query or the entry that matters to them.
 */
import { Client } from './testClient'

interface Row {
  id: number
  type: string
  number: string
  total: number
  used: boolean
  usedAmount: number
  usingAmount: number
  validMsg?: string
  authenticTip?: string
}
interface Rows {
  list: Row[]
  total: number
}

/**
 * The total is sent as text here and as a number for the train ticket, which has no number or code
 * of its own. Both forms have to be accepted.
 */
const taxi = { invoiceType: 'TAXI', invoiceProperty: 'IN', code: '133012070199', number: '47251000', total: '38.5' }
const train = { invoiceType: 'TRAIN', billDate: 1_700_000_000_000, total: 73, person: '周子昂', documents: [] }

async function start() {
  const employee = await Client.start()
  const finance = employee.another()
  await employee.enter('13800000003')
  await finance.enter('13800000002')
  return { employee, finance }
}
/**
 * The query is appended to a path that already has parameters, so it must be empty or begin with
 * an ampersand. Fifty rows are enough for the whole folder, 25 at the most in the tests that count
 * it.
 */
const folder = async (client: Client, query = '') =>
  (await client.get<Rows>(`/v1/invoice/page?pageNum=1&pageSize=50${query}`)).data

test('stored invoices stand first in their owner’s folder; sent again they keep their id, and colleagues are refused', async () => {
  const { employee, finance } = await start()
  const before = await folder(employee)
  expect(before.total).toBe(23)
  const first = await employee.post<Row[]>('/v1/invoice', [taxi, train])
  // The same two go in reverse order and by another path. The answer follows the order in which
  // they were sent, so the ids match those of the first call only once these are reversed.
  const again = await employee.post<Row[]>('/v1/invoice/sheet', [train, taxi])
  expect(again.data.map(({ id }) => id)).toEqual(first.data.map(({ id }) => id).reverse())
  const { list, total } = await folder(employee)
  expect(total).toBe(25)
  expect(list[1]).toMatchObject({ type: 'TAXI', total: 38.5, invoiceTypeText: '出租车票', used: false })
  expect((await finance.post('/v1/invoice', [taxi])).msg).toBe('发票47251000已由周子昂录入')
  expect((await folder(finance)).total).toBe(23)
})

test('there and back on one day are two tickets; what a document uses keeps its amount', async () => {
  const { employee } = await start()
  const before = await folder(employee)
  // The two tickets share date, price and passenger and differ in shiftNo alone, which must be
  // enough to keep them apart.
  const [there, back] = ['G7328', 'G7329'].map((shiftNo) => ({ ...train, shiftNo }))
  expect((await employee.post<Row[]>('/v1/invoice', [there!, back!])).data).toHaveLength(2)
  expect((await folder(employee)).total).toBe(before.total + 2)
  // A row without a number won't do, since the refusal expected below quotes it.
  const used = before.list.find(({ usedAmount, usingAmount, number }) => number && usedAmount + usingAmount > 0)!
  // The copy keeps the shiftNo of the ticket it is made from. The refusal names it by G7328, not
  // by the number added here.
  const photographed = { ...there!, number: 'Z65K018842' }
  expect((await employee.post('/v1/invoice', [photographed, photographed])).msg).toBe('发票G7328重复录入')
  // Rows come back with their kind under type, while storing takes it as invoiceType, so it is
  // copied over.
  const again = { ...used, invoiceType: used.type, invoiceProperty: 'IN', total: 1 }
  expect((await employee.post('/v1/invoice', [again])).msg).toBe(`发票${used.number}已有单据使用，金额不能修改`)
})

test('a picture without an invoice is answered with the reason', async () => {
  const { employee } = await start()
  for (const path of ['/ocr/finance', '/ocr/finance/v2'])
    expect(await employee.post(path, { base64: 'AAAA' })).toMatchObject({ data: [], msg: '未识别到发票信息' })
})

test('the check tells what is used up, stored by a colleague or twice in the list; the ninth number is false', async () => {
  const { employee, finance } = await start()
  await employee.post('/v1/invoice', [taxi])
  const { list } = await folder(employee, '&queryStatus=UNABLE')
  const used = list.find((row) => row.used)!
  const sent = { ...taxi, type: 'TAXI' }
  // The messages come back one for each invoice and in the order sent, with an empty text where
  // there is no objection.
  const check = async (client: Client, ...invoices: object[]) =>
    (await client.post<Row[]>('/v1/invoice/valid/batch', invoices)).data.map(({ validMsg }) => validMsg)
  // Of the two equal ones only the later is called a duplicate. That the employee has stored it
  // already is no objection for the employee, but it is one for the colleague.
  expect(await check(employee, sent, used, sent)).toEqual(['', '该发票已使用', '该发票重复'])
  expect(await check(finance, sent)).toEqual(['该发票已由周子昂录入'])
  const [real, unreal] = (await employee.post<Row[]>('/ocr/ver/invoice/batch/v2', [sent, { number: '9' }])).data
  expect([real?.authenticTip, unreal?.authenticTip]).toEqual(['', '查无此票，请核对票面信息'])
})

test('the folder is narrowed by state, source, type and amount, and searched by its texts', async () => {
  const { employee } = await start()
  const [able, unable] = [await folder(employee, '&queryStatus=ABLE'), await folder(employee, '&queryStatus=UNABLE')]
  // The two states split the folder without gap or overlap: together they come to the same 23.
  expect(able.total + unable.total).toBe(23)
  // An invoice that isn't marked as used still counts as unable while a document has an amount of
  // it in use.
  expect(unable.list.some(({ used, usingAmount }) => !used && usingAmount > 0)).toBe(true)
  expect((await folder(employee, '&startAmount=1000000')).list).toMatchObject([{ total: 1_286_400.5 }])
  const trains = await folder(employee, '&type=TRAIN&source=ALIPAY_CARD')
  expect(trains.list.every(({ type }) => type === 'TRAIN')).toBe(true)
  const found = await employee.get<Rows>(`/v1/invoice/page/param?param=${encodeURIComponent('火车')}`)
  expect(found.data.list.map(({ type }) => type)).toEqual(['TRAIN', 'TRAIN'])
})

test('only who may write invoices stores those of the company, and they are in nobody’s folder', async () => {
  const { employee, finance } = await start()
  expect((await employee.post('/v1/invoice/corp', [taxi])).msg).toBe('您没有操作权限')
  // The clerk can store the very slip that the employee was refused, and the folder count of 23
  // shows that it isn't filed as the clerk's own.
  expect((await finance.post<Row[]>('/v1/invoice/corp', [taxi])).data).toMatchObject([{ property: 'IN' }])
  expect((await folder(finance)).total).toBe(23)
})

test('a document takes only what its invoices have left, nobody else’s, and no trip without naming it', async () => {
  const { employee, finance } = await start()
  const types = await employee.get<{ id: number; name: string }[]>('/v1/sheet/trade/list/emp')
  const templateId = types.data.find(({ name }) => name === '费用报销')?.id
  const { id: auditorId } = await finance.enter('13800000002')
  // Files a document with one entry. The given fields are spread last, so each call overrides just
  // those it is about.
  const file = (entry: object) =>
    employee.post('/v1/sheet/trade/instance', {
      templateId,
      remark: '',
      documents: [],
      auditors: [{ auditorId }],
      refers: [],
      items: [{ amount: '70.5', fee: '材料费', client: '顺达', tradeType: 'CASH', detailType: 'NONE', ...entry }],
    })
  const used = (await folder(employee, '&queryStatus=UNABLE')).list.find((row) => row.used)!
  expect((await file({ invoiceIds: [used.id] })).msg).toBe(`发票${used.number}已无可核销金额`)
  expect((await file({ detailType: 'TRIP_ORDER', empTripOrderId: '' })).msg).toBe('请选择明细')

  // An invoice with money left is chosen, so that the refusal can only come from whose folder it
  // is in.
  const [foreign] = (await folder(finance, '&queryStatus=ABLE')).list
  expect((await file({ invoiceIds: [foreign!.id] })).msg).toBe('只能使用自己发票夹中的发票')

  // Nor does a corrected one take the same money for two of its entries.
  const { id: invoiceId, total } = (await folder(employee, '&queryStatus=ABLE')).list.at(-1)!
  // The entry takes the whole total, which leaves nothing of this invoice for a second one.
  expect((await file({ invoiceIds: [invoiceId], amount: total })).code).toBe(200)
  const [{ id }] = (await employee.get<Rows>('/v1/sheet/trade/instance/page/emp?pageNum=1&pageSize=1')).data.list as [
    Row,
  ]
  type Document = { items: object[]; process: { id: number } }
  const { items, process, ...document } = (await employee.get<Document>(`/v1/sheet/trade/instance/${id}`)).data
  await employee.post(`/v1/process/${process.id}/withdraw`)
  const entry = { ...items[0], invoiceIds: [invoiceId] }
  // Both entries carry the full amount and the same invoice, so together they ask for twice its
  // total. The empty id keeps the copy from passing for the stored entry.
  const again = { ...document, auditors: [{ auditorId }], refers: [], items: [entry, { ...entry, id: '' }] }
  expect((await employee.put('/v1/sheet/trade/instance', again)).msg).toMatch('已无可核销金额')

  const [booked] = (await finance.get<Rows>('/v1/receipt/page/emp?pageNum=1&pageSize=1')).data.list
  // The id of a receipt is accepted without complaint, yet the sheet read back below has no
  // invoices.
  expect((await file({ receiptIds: [booked!.id] })).code).toBe(200)
  const { data } = await employee.get<Rows>('/v1/sheet/trade/instance/page/emp?pageNum=1&pageSize=1')
  const sheet = await employee.get<{ items: object[] }>(`/v1/sheet/trade/instance/${data.list[0]?.id}`)
  expect(sheet.data.items).toMatchObject([{ invoices: [] }])
})
