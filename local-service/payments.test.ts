/*
 * Takes whole payments through the service as several people would: one files, another answers,
 * and the record is read back after each step. Each test starts a service of its own, and
 * another() lets further people act on the same data. The requests build on each other, so their
 * order matters: whether a change is accepted depends on the state in which the step before left
 * the record.
 */
import { Client } from './testClient'

interface Row {
  id: number
  title: string
  status: string
  dealStatus?: string
  overlimit: boolean
}
interface Detail {
  dealing: Row & { clientId: number }
  process?: { id: number; futureAudits: { auditorId: number }[] }
  order?: { status: string }
  mallDetails: object[]
}

/**
 * Amounts go out as text and come back as numbers, as '900.00' does as 900. Each test spreads this
 * form and overrides just the fields it is about.
 */
const payment = {
  label: 'borrow',
  title: '差旅费',
  feeId: '',
  amount: '1200.00',
  dataSetId: '',
  tradeType: 'CASH',
  detailIds: [],
  documents: [],
  remark: '',
  proj: '',
  day: Date.now(),
}

/**
 * Newest first: the tests take the row at index 0 for the payment they have just filed.
 */
const list = async (client: Client, label: string) =>
  (await client.get<{ total: number; list: Row[] }>(`/v1/scattered/pay?label=${label}&pageNum=1&pageSize=99`)).data

test('a payment goes from its approvers to its order, and is changed only after it came back', async () => {
  const employee = await Client.start()
  const finance = employee.another()
  const { id: creatorId } = await employee.enter('13800000003')
  const { id: auditorId } = await finance.enter('13800000002')
  const audit = { auditors: [{ auditorId }] }
  const [contract] = (await employee.get<{ id: number; shortName: string }[]>('/v1/scattered/contract?type=PAY')).data
  // The name is wrong on purpose while the id is right. Reading the payment back has to give the
  // name that belongs to the id.
  const links = { contr: '别的合同', contrId: contract?.id }
  expect((await employee.post('/v1/scattered/pay/v2', { ...payment, ...links, audit })).code).toBe(200)
  const [{ id }] = (await list(employee, 'borrow')).list as [Row]
  const read = async () => (await employee.get<Detail>(`/v1/scattered/${id}/audit/v2`)).data
  // The process is looked up at each call, so that an answer reaches the one the payment has now,
  // also after it was filed again.
  const answer = async (decision: string) =>
    finance.post('/v1/process/audit', {
      processId: (await read()).process?.id,
      audit: decision,
      auditResult: '请核对',
    })
  // Approvers read the name of the contract for which the money counts.
  expect(await read()).toMatchObject({ dealing: { contr: contract?.shortName } })
  // Who has filed it and what was repaid are not for the form to say.
  const change = (amount: string) =>
    employee.put('/v1/scattered/pay/v2', { ...payment, id, amount, audit, creatorId: auditorId, verifiedAmount: 900 })

  // Still waiting for its approver, the payment can't be changed even by its creator.
  expect((await change('900.00')).code).not.toBe(200)
  await answer('REJECT')
  // It has come back by now, but this request is from the approver, who didn't file it.
  expect((await finance.put('/v1/scattered/pay/v2', { ...payment, id, audit })).code).not.toBe(200)
  expect((await change('900.00')).code).toBe(200)
  // The amount follows the form, while the creator stays the one who filed and the repaid sum
  // stays 0 instead of the 900 that was sent. AUDIT means that it waits for an answer again.
  expect(await read()).toMatchObject({ dealing: { amount: 900, status: 'AUDIT', creatorId, verifiedAmount: 0 } })
  await answer('ACCEPT')
  expect(await read()).toMatchObject({ dealing: { dealStatus: 'DEALING' }, order: { status: 'DEALING' } })
  // The order is that of the second answer alone.
  const answered = (await finance.get<{ list: Row[] }>('/v1/process/page/auditor/historyv2?pageNum=1&pageSize=2')).data
  // The newest answer comes first. The rejection keeps its own status although the same payment
  // has an order by now.
  expect(answered.list.map(({ status }) => status)).toEqual(['DEALING', 'REJECT'])
})

test('an older form keeps the approvers; when one has left it names the form in which others are chosen', async () => {
  const employee = await Client.start()
  const boss = employee.another()
  await employee.enter('13800000003')
  const { id: bossId } = await boss.enter('13800000001')
  const staff = await boss.get<{ list: { id: number; name: string }[] }>('/v1/employee/page?pageSize=50')
  const { id: goneId } = staff.data.list.find(({ name }) => name === '韩梅')!
  await employee.post('/v1/scattered/pay', { ...payment, audit: { auditors: [{ auditorId: goneId }] } })
  const [{ id }] = (await list(employee, 'borrow')).list as [Row]
  // Takes a payment back from its approver, which makes it open to change. The process id is read
  // anew because each filing in between is to be withdrawn on its own.
  const withdraw = async () => {
    const { process } = (await employee.get<Detail>(`/v1/scattered/${id}/audit`)).data
    return employee.post(`/v1/process/${process?.id}/withdraw`)
  }
  await withdraw()
  // This form names no approvers, so the one of the first filing has to be kept for it to go
  // through.
  expect((await employee.put('/v1/scattered/pay', { ...payment, id })).code).toBe(200)
  await withdraw()
  await boss.put(`/v1/employee/${goneId}/remove?flag=true`)
  // The kept approver has left and this form can't name another, so the refusal has to say where
  // one can be chosen.
  expect((await employee.put('/v1/scattered/pay', { ...payment, id })).msg).toMatch('请从“我的申请”打开该单据')
  const audit = { auditors: [{ auditorId: bossId }] }
  expect((await employee.put('/v1/scattered/pay/v2', { ...payment, id, audit })).code).toBe(200)
})

test('demo data shows every state and what is rare', async () => {
  const employee = await Client.start()
  await employee.enter('13800000003')
  const [borrowed, drawn] = [await list(employee, 'borrow'), await list(employee, 'drawmoney')]
  // Exact totals: a demo payment added or removed changes these numbers, and maybe the counts
  // below.
  expect([borrowed.total, drawn.total]).toEqual([23, 10])
  const rows = [...borrowed.list, ...drawn.list]
  // An approved payment counts by how far its order is, as in 'ACCEPT DEALING'; before approval
  // the status alone tells the state.
  const states = new Set(
    rows.map(({ status, dealStatus }) => (status === 'ACCEPT' ? `${status} ${dealStatus}` : status)),
  )
  expect(states.size).toBe(9)
  expect(rows.some(({ overlimit }) => overlimit)).toBe(true)
  // Whether there is a process and mall details is read from each of the 33 records, not from the
  // lists.
  const details = await Promise.all(
    rows.map(async ({ id }) => (await employee.get<Detail>(`/v1/scattered/${id}/audit`)).data),
  )
  expect(details.filter(({ process }) => !process)).toHaveLength(1)
  expect(details.filter(({ mallDetails }) => mallDetails?.length)).toHaveLength(2)
})
