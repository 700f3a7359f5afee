/*
 * Files and edits a contract as finance while an ordinary employee tries to reach it, then edits
 * the members of a project. The contract is restricted to one department, so each reading is done
 * twice, once by somebody inside and once by somebody outside. Lists leave the contract out or
 * come back empty for the outsider, whereas opening it is refused.
 */
import { Client } from './testClient'

interface Row {
  id: number
  name: string
}
interface Detail {
  contract: Row & { status: string; restricts: object[]; amount: number }
  plans: { id: number; title: string; amount: number }[]
  documents: { id: number }[]
}

const file = { fileName: '合同.pdf', filePath: 'hengyu/contract.pdf', fileType: 'pdf' }
const facts = { name: '食堂改造工程合同', shortName: '食堂改造', signDate: null }

async function start() {
  const finance = await Client.start()
  await finance.enter('13800000002')
  const employee = finance.another()
  await employee.enter('13800000003')
  const list = async (who: Client, query = '') =>
    (await who.get<{ list: Row[] }>(`/v1/contract/page/common?pageNum=1&pageSize=99${query}`)).data.list
  // Reads as finance, who may see the contract; the employee's refusal is tested separately.
  const detail = async (id: number) => (await finance.get<Detail>(`/v1/contract/${id}/audit`)).data
  return { finance, employee, list, detail }
}

test('a contract is filed for one department, found by its category and changed', async () => {
  const { finance, employee, list, detail } = await start()
  const { data: label } = await finance.post<Row>('/v1/contract/label/label', { type: 'PAY', name: '厨房设备' })
  // A second label of the same type and name is refused.
  const twice = await finance.post('/v1/contract/label/label', { type: 'PAY', name: '厨房设备' })
  expect(Number(twice.code)).not.toBe(200)

  const units = (await finance.get<Row[]>('/v1/organization/tree')).data
  // Looks at the top level of the tree alone, so the department must stand there.
  const unit = units.find(({ name }) => name === '财务部')!
  // The two instalments of 60000 add up to the amount of 120000. `restricts` names finance's own
  // department, which shuts the employee out.
  const contract = {
    ...facts,
    type: 'PAY',
    labelId: label.id,
    amount: '120000',
    documents: [file],
    plans: ['首付款', '尾款'].map((title) => ({ title, amount: '60000' })),
    restricts: [{ org: unit.name, orgId: unit.id, target: 'ORG' }],
  }
  // The amount may come as text, but it has to read as a number: `120000` passes and is stored as
  // 120000, words do not.
  expect(Number((await finance.post('/v1/contract', { ...contract, amount: '十二万' })).code)).not.toBe(200)
  expect(Number((await employee.post('/v1/contract', contract)).code)).not.toBe(200)
  expect(Number((await finance.post('/v1/contract', contract)).code)).toBe(200)

  // The label was created in this test, so filtering by it leaves just the new contract.
  const [filed] = await list(finance, `&labelId=${label.id}`)
  expect(filed).toMatchObject({ name: facts.name, amount: 120000 })
  expect((await list(employee)).some(({ id }) => id === filed!.id)).toBe(false)
  expect(Number((await employee.get(`/v1/contract/${filed!.id}/audit`)).code)).not.toBe(200)

  const { plans, documents } = await detail(filed!.id)
  // `restricts` is left out and must stay as it was. Attachments are removed by id through
  // `delDocuments`, instalments by a `deleted` mark on the row itself.
  const changes = {
    ...facts,
    id: filed!.id,
    labelId: label.id,
    amount: 130000,
    delDocuments: [documents[0]!.id],
    plans: [plans[0], { ...plans[1], deleted: true }],
  }
  expect(Number((await finance.put('/v1/contract', changes)).code)).toBe(200)
  expect(await detail(filed!.id)).toMatchObject({
    contract: { amount: 130000, restricts: [{ org: '财务部' }] },
    documents: [],
    plans: [{ title: '首付款', amount: 60000 }],
  })
  const log = `/v1/contract/${filed!.id}/log/page?pageNum=1&pageSize=10`
  // One edit makes one entry, which lists what differed: amount, budget and attachments. The names
  // were sent too, but unchanged, so they are missing from it.
  expect((await finance.get<{ list: object[] }>(log)).data.list).toEqual([
    expect.objectContaining({ emp: '林晓雯', modified: '合同金额（元）、合同预算、附件' }),
  ])
  // The log answers an outsider with an empty page rather than a refusal.
  expect((await employee.get(log)).data).toEqual({ list: [], total: 0 })
})

test('a project keeps the members whom an edit does not name', async () => {
  const boss = await Client.start()
  await boss.enter('13800000001')
  const [first] = (await boss.get<{ list: Row[] }>('/v1/project/page?pageNum=1&pageSize=10')).data.list
  type Project = Row & { members: { id: number; empId: number; emp: string }[] }
  const read = async () => (await boss.get<Project>(`/v1/project/${first!.id}`)).data
  const project = await read()
  const [gone, ...left] = project.members
  // The member list is taken out, so that the edit speaks of members only through `addMembers` and
  // `deleteMemberIds`.
  const { members: _, ...same } = project
  expect(Number((await boss.put('/v1/project', { ...same, addMembers: left, deleteMemberIds: [gone!.id] })).code)).toBe(
    200,
  )
  // The remaining members were sent as additions although they were there already: they must be
  // neither doubled nor given new ids.
  expect((await read()).members).toEqual(left)
})
