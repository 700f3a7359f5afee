/*
 * Files purchases and seal requests without approvers, so that they take effect at once, and
 * compares what the service stores with what was sent. Both tests get their people from enter,
 * which returns a client together with a reader for its lists. The seal test changes a request
 * from the demo data and depends on one that was rejected and has two documents.
 */
import { Client } from './testClient'

interface Row {
  id: number
  status: string
  creator?: string
  amount?: number
  name?: string
  total?: number
}
interface Detail {
  purchase?: Row & { proj: string }
  stamp?: Row & { stampType: string }
  documents: { id: number }[]
}

/**
 * With beside given, the person joins the service of that client and sees the same data; without
 * it a new service starts.
 */
async function enter(phone: string, beside?: Client) {
  const client = beside?.another() ?? (await Client.start())
  await client.enter(phone)
  // Gives undefined when the answer has no data, which is how a refused list shows below.
  const rows = async (path: string) =>
    (await client.get<{ list: Row[] } | null>(`${path}?pageNum=1&pageSize=100`)).data?.list
  return { client, rows }
}

const nobody = { auditors: [], refers: [], settingId: '' }

test('a purchase costs what its items cost, gets its order and opens with them as a document', async () => {
  const { client, rows } = await enter('13800000003')
  // 3 × 1.15 = 3.45 and 2 × 10 = 20.00, so the purchase has to cost 23.45; the form itself sends
  // no sum.
  const items = [
    { specification: '钢钉', unit: '盒', quantity: '3.00', price: '1.15', totalPrice: '3.45' },
    { specification: '麻绳', unit: '卷', quantity: '2.00', price: '10', totalPrice: '20.00' },
  ]
  const purchase = { title: '零星材料', dataSetId: 1, client: '顺达', clientId: 5, tradeType: 'CASH', documents: [] }
  await client.post('/v1/purchase', { ...purchase, items, proj: null, projId: null, audit: nobody })
  const [row] = (await rows('/v1/purchase'))!
  // The row is named after the first item, and total counts the items. With nobody to approve, the
  // order is there at once.
  expect(row).toMatchObject({ name: '钢钉', total: 2, amount: 23.45, dealStatus: 'DEALING' })
  const sheet = (await client.get(`/v1/sheet/trade/instance/${row!.id}`)).data
  // The empty objects match whatever the items hold, but their number has to be the same: two.
  expect(sheet).toMatchObject({
    items: [{ id: row!.id, amount: 23.45, detailType: 'PURCHASE_DAILY', purchaseApplyItems: items.map(() => ({})) }],
  })
  // Once there is an order, neither a change nor a deletion goes through.
  expect((await client.put('/v1/purchase/v2', { ...purchase, id: row!.id, items })).code).not.toBe(200)
  expect((await client.call('DELETE', `/v1/purchase/${row!.id}`)).msg).toBe('单据已生成订单，不能删除')
})

test('everybody reads their own seal requests, and those of the company who manages the seals', async () => {
  const employee = await enter('13800000003')
  const boss = await enter('13800000001', employee.client)
  const own = (await employee.rows('/v1/stamp/page'))!
  expect(await employee.rows('/v1/stamp/corp/page')).toBeFalsy()
  expect((await boss.rows('/v1/stamp/corp/page'))!.length).toBeGreaterThan(own.length)

  const read = async (id: number) => (await employee.client.get<Detail>(`/v1/stamp/${id}/audit`)).data
  const details = await Promise.all(own.filter(({ status }) => status === 'REJECT').map(({ id }) => read(id)))
  // Two documents are needed: one to delete and one that must survive the change.
  const { stamp, documents } = details.find((detail) => detail.documents.length === 2)!
  const [gone, kept] = documents
  const changed = { id: stamp!.id, stampType: ['公章', '财务章'], usage: '年检', useTime: 1, association: '' }
  const files = { addDocuments: [{ fileName: 'a.png', filePath: 'a.png' }], deleteDocumentIds: [gone!.id] }
  await employee.client.put('/v1/stamp/v2', { ...changed, ...files, audit: nobody })
  const after = await read(stamp!.id)
  // The kinds of seal are sent as a list and stored as one text.
  expect(after.stamp).toMatchObject({ stampType: '公章、财务章', status: 'NO_NEED_AUDIT' })
  // The untouched document has to be equal in full, its id included, and the added one stands
  // behind it.
  expect(after.documents).toEqual([kept, expect.objectContaining({ fileName: 'a.png' })])
})
