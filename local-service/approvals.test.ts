import { Client } from './testClient'

interface Row {
  id: number
  objectId: number
  title: string
  status: string
  type: string
  currOperator: string
  currResult: string
  overlimit: boolean
}
interface Page {
  total: number
  list: Row[]
}
interface Document {
  status: string
  order?: { id: number; status: string }
  process: { historyAudits: { auditor: string; audit: string }[]; futureAudits: { auditor: string }[] }
}

const everyone = async () => {
  const employee = await Client.start()
  const [finance, boss] = [employee.another(), employee.another()]
  await employee.enter('13800000003')
  await finance.enter('13800000002')
  await boss.enter('13800000001')
  return { employee, finance, boss }
}
const list = async (client: Client, which: string, query = '') =>
  (await client.get<Page>(`/v1/process/page/${which}?pageNum=1&pageSize=50&${query}`)).data
const count = async (client: Client) => (await client.get<{ audit: number }>('/v1/process/count')).data.audit
const waitsFor = async (client: Client, id: number) => (await list(client, 'auditor')).list.some((row) => row.id === id)

test('a document goes from approver to approver, and only the present one may answer', async () => {
  const { employee, finance, boss } = await everyone()
  const { total, list: own } = await list(employee, 'starterv2')
  expect(total).toBeGreaterThanOrEqual(49)
  expect([await count(employee), (await list(employee, 'auditor')).total]).toEqual([12, 12])
  const [{ id, objectId }] = own as [Row]
  const answer = (client: Client, audit: string, auditResult = '') =>
    client.post('/v1/process/audit', { processId: id, audit, auditResult, signUri: '' })

  const before = await count(boss)
  expect((await answer(boss, 'ACCEPT')).code).not.toBe(200)
  expect((await answer(finance, 'REJECT')).msg).toBe('请填写原因')
  expect((await answer(finance, 'ACCEPT')).code).toBe(200)
  expect((await answer(finance, 'ACCEPT')).code).not.toBe(200)
  expect([await count(boss), await waitsFor(finance, id)]).toEqual([before + 1, false])
  await answer(boss, 'ACCEPT', '同意')

  const { data } = await boss.get<Document>(`/v1/sheet/trade/instance/${objectId}`)
  expect(data).toMatchObject({ status: 'ACCEPT', order: { status: 'DEALING' }, process: { futureAudits: [] } })
  expect(data.process.historyAudits.map(({ auditor }) => auditor)).toEqual(['林晓雯', '陈志远'])
  expect((await boss.get(`/v1/sheet/trade/instance/order/${data.order?.id}`)).data).toEqual(data)
  expect((await list(employee, 'starterv2', 'status=DEALING&type=')).list.map((row) => row.id)).toContain(id)
  expect((await employee.post(`/v1/process/${id}/withdraw`)).code).not.toBe(200)
})

test('a rejection ends the run and keeps the nodes that were not reached; so does a withdrawal', async () => {
  const { employee, finance, boss } = await everyone()
  const [first, second] = (await list(employee, 'starterv2')).list as [Row, Row]
  await finance.post('/v1/process/audit', { processId: first.id, audit: 'TERMINATE', auditResult: '预算不足' })
  expect((await finance.post(`/v1/process/${second.id}/withdraw`)).code).not.toBe(200)
  expect((await employee.post(`/v1/process/${second.id}/remind`)).msg).toBe('一小时内只能催办一次')
  expect((await employee.post(`/v1/process/${second.id}/withdraw`)).code).toBe(200)

  const [ended, withdrawn] = (await list(employee, 'starterv2')).list
  expect(ended).toMatchObject({ status: 'TERMINATE', currOperator: '林晓雯', currResult: '预算不足' })
  expect(withdrawn).toMatchObject({ status: 'WITHDRAW', currOperator: '' })
  const { data } = await boss.get<Document['process']>(`/v1/process/${first.id}`)
  expect(data.futureAudits.map(({ auditor }) => auditor)).toEqual(['陈志远'])
  expect(await waitsFor(boss, first.id)).toBe(false)
})

test('several are decided together, or none of them', async () => {
  const { employee, finance } = await everyone()
  const ids = (await list(finance, 'auditor')).list.slice(0, 2).map(({ id }) => id)
  const others = (await list(employee, 'auditor')).list.map(({ id }) => id)
  const batch = (processIds: number[]) => finance.post('/v1/process/audit/batch', { processIds, audit: 'ACCEPT' })
  const before = await count(finance)
  expect((await batch([...ids, others[0] as number])).code).not.toBe(200)
  expect(await count(finance)).toBe(before)
  expect((await batch([...ids, ids[0] as number])).code).toBe(200)
  expect(await count(finance)).toBe(before - 2)
})

test('demo data shows every state, every kind and what is rare', async () => {
  const { employee } = await everyone()
  const { list: own } = await list(employee, 'starterv2')
  expect(new Set(own.map(({ status }) => status)).size).toBe(9)
  expect(new Set(own.map(({ type }) => type)).size).toBeGreaterThanOrEqual(13)
  expect(own.some(({ overlimit }) => overlimit)).toBe(true)
  for (const [which, least] of Object.entries({ referv2: 11, 'auditor/historyv2': 11 })) {
    expect((await list(employee, which)).total).toBeGreaterThanOrEqual(least)
  }
  const days = own.map((row) => (row as unknown as { startTime: number }).startTime)
  const [from, to] = [days[9], days[3]]
  expect((await list(employee, 'starterv2', `startTime=${from}&endTime=${to}&status=`)).total).toBe(7)
  const withPayment = own.filter(({ type }) => type === 'AUDIT_SCATTERED')
  for (const { objectId } of withPayment) {
    const { data } = await employee.get<{ dealing: { amount: number } }>(`/v1/scattered/${objectId}/audit`)
    expect(data.dealing.amount).toBeGreaterThan(0)
  }
})

test('of a document with approvers or copied people whom the company doesn’t have nothing stays', async () => {
  const { employee, boss } = await everyone()
  const staff = await boss.get<{ list: { id: number; name: string }[] }>('/v1/employee/page?pageSize=50')
  const { id: goneId } = staff.data.list.find(({ name }) => name === '韩梅')!
  await boss.put(`/v1/employee/${goneId}/remove?flag=true`)
  const [unknown, gone] = ['所选人员不存在，请重新选择', '韩梅已离开公司，请重新选择人员']
  const payment = { label: 'borrow', title: '差旅费', amount: '9', tradeType: 'CASH', client: '周子昂', documents: [] }
  const seal = { stampType: ['公章'], usage: '投标' }
  const [auditors, refers] = [[{ auditorId: 1 }], [{ cc: '谁', ccId: 1 }]]
  const sent: [string, string, object, string][] = [
    ['/v1/scattered/pay/v2', '/v1/scattered/pay?label=borrow', { ...payment, audit: { auditors } }, unknown],
    ['/v1/scattered/pay/v2', '/v1/scattered/pay?label=borrow', { ...payment, audit: { refers } }, unknown],
    ['/v1/stamp', '/v1/stamp/page?', { ...seal, audit: { auditors: [{ auditorId: goneId }] } }, gone],
  ]
  for (const [path, list, body, msg] of sent) {
    const filed = async () => (await employee.get<Page>(list)).data.total
    const before = await filed()
    expect([path, (await employee.post(path, body)).msg]).toEqual([path, msg])
    expect(await filed()).toBe(before)
  }
})
