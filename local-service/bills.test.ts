/*
 * Tests how bills are filed, edited, settled and shown, mostly through the routes as a signed-in
 * client sees them. The first three tests begin with employee(), file a bill or pick an existing
 * one, and read it back through the list and the audit view. The last one calls completed
 * directly, as merging statement rows needs no service.
 */
import { completed } from './data/bills'
import { Client } from './testClient'

interface Row {
  id: number
  dealStatus: string
}
interface Detail {
  chargeUpDetail: {
    chargeUp: Row
    parttimeStatement?: { id: number }
    materialStatement?: { materialStatementItems: Row[] }
  }
  documents: Row[]
  process: { id: number }
}

/**
 * The list is read as one page of up to 100 rows, and the tests take its first row for the bill
 * they have just filed.
 */
async function employee() {
  const client = await Client.start()
  await client.enter('13800000003')
  const rows = async () => (await client.get<{ list: Row[] }>('/v1/charge/up/page?pageNum=1&pageSize=100')).data.list
  const read = async (id: number) => (await client.get<Detail>(`/v1/charge/up/${id}/audit`)).data
  return { client, rows, read }
}

const nobody = { auditors: [], refers: [], settingId: '' }
/**
 * The day lies a week ahead and no auditor is named, so the bill is neither due nor waiting for a
 * decision, and the first test can settle it early.
 */
const bill = {
  title: '人工费',
  feeId: 1,
  dataSetId: 1,
  amount: '2850.00',
  client: '顺达',
  clientId: 5,
  tradeType: 'CASH',
  dayTime: Date.now() + 7 * 86_400_000,
  remark: '',
  payeeAccount: '',
  payeeAccountId: '',
  audit: nobody,
  proj: '',
  projId: '',
  contr: '',
  contrId: '',
}

test('a bill waits for its day or is settled early, and opens as a document', async () => {
  const { client, rows, read } = await employee()
  const laborRand = { amount: '2850.00', parttimeStatementDeductions: [{ id: '', target: '木工班组', amount: '1' }] }
  await client.post('/v1/charge/up/veri', { ...bill, type: 'LABOR_RAND', laborRand, documents: [] })
  const [{ id, dealStatus }] = (await rows()) as [Row]
  expect(dealStatus).toBe('')
  expect((await read(id)).chargeUpDetail.parttimeStatement).toMatchObject({ institution: '顺达', totalPrice: 2850 })
  expect((await client.get(`/v1/sheet/trade/instance/${id}`)).data).toMatchObject({
    items: [{ id, detailType: 'LABOR_RAND', laborRand: { amount: 2850 } }],
  })
  expect((await client.post(`/v1/charge/up/order?id=${id}`)).data).toEqual(expect.any(Number))
  expect((await rows())[0]?.dealStatus).toBe('DEALING')
  // A bill can be settled once; the second try has to fail.
  expect((await client.post(`/v1/charge/up/order?id=${id}`)).code).not.toBe(200)
})

test('the unit of a statement is the payee of now, and what was left out stays empty', async () => {
  const { client, rows, read } = await employee()
  const finance = client.another()
  const { id: auditorId } = await finance.enter('13800000002')
  const form = { ...bill, type: 'LABOR_RAND', documents: [], audit: { auditors: [{ auditorId }] } }
  // An empty text stays empty while '0.00' becomes the number 0, so a field that was left out can
  // be told from one that was set to zero.
  const laborRand = { amount: '2850.00', unskilledPrice: '', manageFee: '0.00' }
  await client.post('/v1/charge/up/veri', { ...form, laborRand })
  const [{ id }] = (await rows()) as [Row]
  const { chargeUpDetail, process } = await read(id)
  const statement = chargeUpDetail.parttimeStatement!
  expect(statement).toMatchObject({ institution: '顺达', unskilledPrice: '', manageFee: 0 })
  await finance.post('/v1/process/audit', { processId: process.id, audit: 'REJECT', auditResult: '请核对' })
  // The statement goes back just as it was read, still naming 顺达, and yet its unit has to follow
  // the new client.
  await client.put('/v1/charge/up/v2', { ...form, id, client: '周子昂', laborRand: statement })
  expect((await read(id)).chargeUpDetail.parttimeStatement).toMatchObject({ institution: '周子昂' })
  expect((await rows())[0]).toMatchObject({ institution: '周子昂' })
})

test('an edit takes away what it names, and nothing else', async () => {
  const { client, rows, read } = await employee()
  const details = await Promise.all((await rows()).map(({ id }) => read(id)))
  const { chargeUpDetail, documents } = details.find(
    (detail) => detail.documents.length === 3 && detail.chargeUpDetail.materialStatement,
  )!
  const { chargeUp, materialStatement } = chargeUpDetail
  const [kept, gone] = materialStatement!.materialStatementItems as [Row, Row]
  // One row is renamed, one is new with an empty id, and one is marked as deleted. A further row
  // of the statement isn't sent at all and has to survive: it is the middle one of the three names
  // expected below.
  const items = [
    { ...kept, name: '钢板' },
    { id: '', name: '焊条', totalPrice: '5' },
    { ...gone, deleted: true },
  ]
  await client.put('/v1/charge/up/v2', {
    ...bill,
    id: chargeUp.id,
    type: 'MATERIAL_FIXED',
    materialFixed: { totalPrice: '9.00', materialStatementItems: items },
    documents: [{ ...documents[0], deleted: true }],
  })
  const after = await read(chargeUp.id)
  // Only the first of the three files was marked as deleted, so the other two stay, in their
  // order.
  expect(after.documents.map(({ id }) => id)).toEqual(documents.slice(1).map(({ id }) => id))
  const names = after.chargeUpDetail.materialStatement!.materialStatementItems as unknown as { name: string }[]
  expect(names.map(({ name }) => name)).toEqual(['钢板', expect.any(String), '焊条'])
})

test('rows of before stay in their own statement, not in another one that takes its place', () => {
  const before = { statement: { id: 1, projectStatementItems: [{ id: 2, parts: '土方开挖' }] } }
  const rows = (sent: object) =>
    completed({ projectStatementItems: [{ id: '', parts: '外墙涂料' }], ...sent }, 'SUB_CONTR', '', before)
      .projectStatementItems
  // Without an id, or with the id 1 of before, the old row joins the sent one and makes two. An id
  // of null or 9 means another statement, so only the sent row is left.
  for (const own of [{}, { id: 1 }]) expect(rows(own)).toHaveLength(2)
  for (const other of [{ id: null }, { id: 9 }]) expect(rows(other)).toMatchObject([{ parts: '外墙涂料' }])
})
