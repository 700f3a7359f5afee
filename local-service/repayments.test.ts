/*
 * Checks what is owed on borrowed money while it is paid out, given back and confirmed. The
 * employee borrows and files repayments; finance confirms or closes them, and both sides' figures
 * are read before and after. A filed repayment is counted as verifyingAmount first and moves to
 * verifiedAmount once it is confirmed, so the steps have to run in this order.
 */
import { Client } from './testClient'

interface Borrowing {
  id: number
  amount: number
  verifiedAmount: number
  verifyingAmount: number
  verified: boolean
}
interface Detail {
  repayments: { id: number; status: string }[]
}

test('money is given back in parts, never more than is owed, and counts once it is confirmed', async () => {
  const employee = await Client.start()
  const finance = employee.another()
  await employee.enter('13800000003')
  await finance.enter('13800000002')
  // Equal limits pick the demo borrowing of exactly 1000. It is read anew at each call, since its
  // sums change with each step.
  const owed = async () =>
    (
      await employee.get<{ list: Borrowing[] }>(
        '/v1/repayment/borrow/page?searchGroup=EMP&startAmount=1000&endAmount=1000',
      )
    ).data.list[0]!
  const repay = async (amount: string) => {
    const { id } = await owed()
    return employee.post('/v1/repayment/batch', { sheetId: id, items: [{ amount, documents: [], remark: '' }] })
  }
  const ids = async () =>
    (await employee.get<Detail>(`/v1/scattered/${(await owed()).id}/audit`)).data.repayments.map(({ id }) => id)

  interface Figures {
    receivable: number
    netProfit: number
  }
  const figures = async () => (await finance.get<Figures>('/v1/accounting/sheet/financial')).data
  const before = await figures()
  // 1000 − 300 − 200 leaves 500 that can still be given back: what waits for confirmation counts
  // against the limit as well.
  expect(await owed()).toMatchObject({ amount: 1000, verifiedAmount: 300, verifyingAmount: 200, verified: false })
  // One cent above the 500.
  expect((await repay('500.01')).code).not.toBe(200)
  expect((await repay('120.5')).code).toBe(200)
  expect((await repay('379.5')).code).toBe(200)
  // 120.5 + 379.5 has used up the 500, although neither part is confirmed yet.
  expect((await repay('0.01')).code).not.toBe(200)
  // It is owed until it has come in.
  expect(await figures()).toEqual(before)
  // The newest comes first, so the 379.5 filed last stands before the 120.5.
  const [second, first] = (await ids()) as [number, number]
  // The borrower can't confirm their own repayment.
  expect((await employee.put('/v1/repayment/confirm/v2', { accountId: 1, repaymentId: first })).code).not.toBe(200)
  const [account] = (await finance.get<{ id: number; name: string }[]>('/v1/cashaccount/v2')).data
  expect((await finance.put('/v1/repayment/confirm/v2', { accountId: account!.id, repaymentId: first })).code).toBe(200)
  expect((await finance.put(`/v1/repayment/${second}/close/v2`)).code).toBe(200)
  // A confirmed repayment can't be closed any more.
  expect((await finance.put(`/v1/repayment/${first}/close/v2`)).code).not.toBe(200)
  // 300 + 120.5 = 420.5 is confirmed. Of the 200 + 120.5 + 379.5 that waited, one part was
  // confirmed and one closed, so the first 200 remains.
  expect(await owed()).toMatchObject({ verifiedAmount: 420.5, verifyingAmount: 200 })
  const after = await figures()
  // Compared closely rather than exactly, because subtracting fractions can leave a tiny
  // remainder.
  expect(after.receivable).toBeCloseTo(before.receivable - 120.5)
  // Getting lent money back lowers what is receivable, but it is no profit.
  expect(after.netProfit).toBe(before.netProfit)
  expect((await finance.get(`/v1/repayment/${first}/v2`)).data).toMatchObject({
    repayment: { status: 'DONE' },
    order: { status: 'SUCCESS', action: 'INCOME', cashAccount: account!.name },
  })
})

test('borrowings are listed for those who may see them', async () => {
  const employee = await Client.start()
  const finance = employee.another()
  await employee.enter('13800000003')
  await finance.enter('13800000002')
  // Gives undefined when the answer carries no data.
  const total = async (client: Client, query: string) =>
    (await client.get<{ total: number }>(`/v1/repayment/borrow/page?${query}`)).data?.total
  expect(await total(finance, 'searchGroup=CORP&verified=false')).toBeGreaterThan(20)
  expect(await total(finance, 'verified=true')).toBeGreaterThan(0)
  expect((await employee.get('/v1/repayment/borrow/page?searchGroup=CORP')).code).not.toBe(200)
  // For an employee, leaving out the group means their own borrowings, and an empty verified
  // doesn't filter.
  expect(await total(employee, '')).toBe(await total(employee, 'searchGroup=EMP&verified='))
})

test('what a document of a configured type lends is owed like a payment', async () => {
  const employee = await Client.start()
  const finance = employee.another()
  await employee.enter('13800000003')
  const { id: auditorId } = await finance.enter('13800000002')
  const read = async <Data>(path: string) => (await employee.get<Data>(path)).data
  // The sum that the person is shown as owing, over all their borrowings; the test therefore
  // compares it with its value at the start.
  const owed = async () => (await read<{ amount: number }>('/v1/personal/todo/stat')).amount
  const before = await owed()

  const types = await read<{ id: number; name: string }[]>('/v1/sheet/trade/list/emp')
  // Two entries, so that one can be paid and the other denied.
  const items = ['1200.00', '300.00'].map((amount) => ({ fee: '备用金', amount, client: '周子昂', tradeType: 'CASH' }))
  const templateId = types.find(({ name }) => name === '备用金借支')!.id
  const document = { templateId, type: 'PAY', remark: '', documents: [], refers: [], auditors: [{ auditorId }] }
  await employee.post('/v1/sheet/trade/instance', { ...document, items })
  const [{ id }] = (await read<{ list: [Borrowing] }>('/v1/sheet/trade/instance/page/emp?pageNum=1')).list
  interface Filed {
    process: { id: number }
    order: { id: number }
    items: [Borrowing, Borrowing]
  }
  const filed = () => read<Filed>(`/v1/sheet/trade/instance/${id}`)
  await finance.post('/v1/process/audit', { processId: (await filed()).process.id, audit: 'ACCEPT', auditResult: '' })
  // Read again after the approval, because the order is needed now.
  const { order, items: entries } = await filed()
  const [account] = (await finance.get<{ id: number }[]>('/v1/cashaccount/v2')).data
  // Paying out the first entry names the account from which the money goes.
  await finance.put('/v1/trade/order', { id: order.id, mappers: [{ itemId: entries[0].id, accountId: account!.id }] })
  await finance.put('/v1/trade/order/deny', { id: order.id, itemIds: [entries[1].id], reason: '重复申请' })

  const borrowed = async () => (await read<{ list: [Borrowing] }>('/v1/repayment/borrow/page?searchGroup=EMP')).list[0]
  // Only the 1200 that was paid is owed, not the 1500 that was asked for.
  expect(await borrowed()).toMatchObject({ id, amount: 1200, verifiedAmount: 0, verifyingAmount: 0, verified: false })
  expect(await owed()).toBeCloseTo(before + 1200)
  // A sheet can have several entries, so the repayment names the one it is for.
  const back = { sheetItemId: entries[0].id, amount: '1200', documents: [], remark: '' }
  expect((await employee.post('/v1/repayment/batch', { sheetId: id, items: [back] })).code).toBe(200)
  expect(await borrowed()).toMatchObject({ id, verifyingAmount: 1200 })
  // The person's own sum falls as soon as the repayment is filed, whereas the company's receivable
  // in the first test waits for the confirmation.
  expect(await owed()).toBeCloseTo(before)
})
