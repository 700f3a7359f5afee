/*
 * Checks how approved records open as documents, and how their orders, invoices and repayments
 * change what a document shows. `start` signs in an employee and a finance user, lists the records
 * the employee started and offers `read`, which fetches a document afresh. Most tests act through
 * one of the clients and then read again, because an earlier answer does not change. Two of them
 * also reach into the service's own collections, to finish an approval or add invoices, which
 * works because both run in the same process.
 */
import { companies } from './companies'
import type { Invoice } from './data/invoices'
import { invoices } from './data/invoices'
import { employees, someone } from './people'
import { decide, presentApprover, runs } from './runs'
import { Client } from './testClient'

interface Instance {
  id: number
  status: string
  items: {
    id: number
    amount: number
    verifiedAmount: number
    verifyingAmount: number
    verified: boolean
    invoiceCount: number
    invoices: Pick<Invoice, 'id' | 'total'>[]
    repayments: { id: number; status: string }[]
    empFeeDiaries?: { amount: number; dealingId?: number }[]
  }[]
  order?: { id: number; status: string; amount: number; items: { id: number; status: string }[] }
}
interface Row {
  id: number
  objectId: number
  status: string
  type: string
  title: string
}

/**
 * Rows carry two ids: `id` leads to the approval run, `objectId` to the document that `read`
 * opens.
 */
const start = async () => {
  const employee = await Client.start()
  const finance = employee.another()
  await employee.enter('13800000003')
  await finance.enter('13800000002')
  const [company] = [...companies.values()]
  const { data } = await employee.get<{ list: Row[] }>('/v1/process/page/starterv2?pageNum=1&pageSize=500')
  const read = async (id: number) => (await employee.get<Instance>(`/v1/sheet/trade/instance/${id}`)).data
  return { employee, finance, company: company!, rows: data.list, read }
}

test('every record that is approved opens as a document, and so does its order', async () => {
  const { employee, rows, read } = await start()
  for (const { objectId, status } of rows) {
    const document = await read(objectId)
    // Once there is an order its status is the one the list shows; before that the document's own
    // counts.
    expect(document.order?.status ?? document.status).toBe(status)
    // A transfer has no entries, yet its order still has one item to settle, hence the 1.
    if (document.order) expect(document.order.items.length).toBe(document.items.length || 1)
  }
  expect((await employee.get('/v1/sheet/trade/instance/1')).code).not.toBe(200)
})

test('an entry brings what its amount is made of, and nobody else can be paid for that', async () => {
  const { rows, read } = await start()
  const document = async (title: string) => read(rows.find((row) => row.title.includes(title))!.objectId)
  const {
    id: dealingId,
    items: [shopping],
  } = await document('办公与劳保用品')
  const { amount: total } = shopping!
  // Half of the purchase is already written off in the demo data, so a total of 800 would show 400
  // as verified.
  expect(shopping).toMatchObject({ empMallOrder: { total, dealingId }, verifiedAmount: total / 2 })
  const { id, items } = await document('主体结构施工')
  const notes = items[2]!.empFeeDiaries!
  // The two notes are added as floating-point numbers, so their sum is compared closely rather
  // than exactly.
  expect(notes[0]!.amount + notes[1]!.amount).toBeCloseTo(items[2]!.amount)
  expect(notes.map((note) => note.dealingId)).toEqual([id, id])
})

test('claims and write-offs bring the invoices that cover them, and each of these opens', async () => {
  const { employee, rows, read } = await start()
  for (const kind of ['AUDIT_EXPENSE', 'AUDIT_VERIFY']) {
    const documents = await Promise.all(rows.filter(({ type }) => type === kind).map(({ objectId }) => read(objectId)))
    const found = documents.flatMap(({ items }) => items.flatMap(({ invoices }) => invoices))
    // Without this an empty list would let the loop below pass with nothing checked.
    expect(found.length).toBeGreaterThan(1)
    for (const { id, total } of found) {
      const { data } = await employee.get<{ invoice: object }>(`/v1/invoice/${id}`)
      expect(data.invoice).toMatchObject({ id, total })
    }
  }
})

test('finance staff close single items; the last one ends the order', async () => {
  const { employee, finance, rows, read, company } = await start()
  const waiting = rows.find(({ status, type }) => status === 'AUDIT' && type === 'AUDIT_SHEET')!
  const run = runs.get(company, waiting.id)
  // The approver is looked up again after every decision, since accepting hands the run to the
  // next one; the loop ends when nobody is left to decide.
  for (let next = presentApprover(run); next; next = presentApprover(run)) {
    decide(run, employees.get(company, next.auditorId), { audit: 'ACCEPT' })
  }
  const { order } = await read(waiting.objectId)
  // Left out, `itemIds` means all items that are still open; a reason of blanks counts as none.
  const deny = (client: Client, itemIds?: number[], reason = '重复申请') =>
    client.put('/v1/trade/order/deny', { id: order?.id, itemIds, reason })
  expect((await deny(employee)).msg).toBe('您没有操作权限')
  expect((await deny(finance, undefined, ' ')).msg).toBe('请输入原因')
  const [first] = order!.items
  expect((await deny(finance, [first!.id])).code).toBe(200)
  // Closing one item leaves the order in `DEALING` while others are open. The key 0 compares just
  // the first item.
  expect((await read(waiting.objectId)).order).toMatchObject({ status: 'DEALING', items: { 0: { status: 'CLOSED' } } })
  expect((await deny(finance)).code).toBe(200)
  expect((await read(waiting.objectId)).order?.status).toBe('CLOSED')
  expect((await deny(finance)).code).not.toBe(200)
})

test('an entry holds what an invoice has left, up to its own rest, until its order is closed', async () => {
  const { finance, rows, read, company } = await start()
  const documents = await Promise.all(
    rows.filter(({ status }) => status === 'DEALING').map((row) => read(row.objectId)),
  )
  // An entry with nothing verified and nothing held still has its whole amount as its rest, which
  // the sums below depend on.
  const {
    id: sheetId,
    order,
    items,
  } = documents.find(({ items: [entry] }) => entry && !entry.verifiedAmount && !entry.verifyingAmount)!
  const entry = items[0]!
  const { id: creatorId } = someone(company, '林晓雯')
  // The first invoice falls 100 short of the entry. With an entry of 5000 it holds 4900, and the
  // large one then holds the last 100 of its million, so `verifyingAmount` ends at exactly 5000.
  const bill = { number: '00000001', total: entry.amount - 100, creatorId } as Invoice
  const { id: small } = invoices.add(company, { ...bill })
  const { id: large } = invoices.add(company, { ...bill, total: 1e6 })
  const writeOff = (invoiceIds: number[]) =>
    finance.post('/v1/sheet/trade/instance/invoice', { sheetId, sheetItemId: entry.id, invoiceIds })
  expect((await writeOff([small])).code).toBe(200)
  expect((await writeOff([small])).code).not.toBe(200)
  // The small invoice is used up and was refused alone, but together with one that has something
  // left the request goes through.
  expect((await writeOff([small, large])).code).toBe(200)
  expect((await writeOff([large])).msg).toBe('该单据条目已无待核销金额')
  expect((await read(sheetId)).items[0]).toMatchObject({ verifyingAmount: entry.amount, invoiceCount: 2 })
  await finance.put('/v1/trade/order/deny', { id: order?.id, reason: '重复申请' })
  // Closing the order gives up what its entries held, and a closed entry takes no further invoice
  // even though its rest is free again.
  expect((await read(sheetId)).items[0]).toMatchObject({ verifyingAmount: 0 })
  expect((await writeOff([large])).msg).toBe('该单据条目已关闭，无需核销')
})

test('a repayment is held until it is confirmed, and names what it repays', async () => {
  const { employee, read } = await start()
  const { data } = await employee.get<{ list: { id: number; verifyingAmount: number }[] }>(
    '/v1/scattered/pay?label=borrow&pageNum=1&pageSize=500',
  )
  const { id } = data.list.find(({ verifyingAmount }) => verifyingAmount)!
  const [entry] = (await read(id)).items
  // Of 1000 borrowed, 300 are repaid and 200 wait for confirmation, so 500 are neither; the entry
  // is not verified until the whole is covered.
  expect(entry).toMatchObject({ amount: 1000, verifiedAmount: 300, verifyingAmount: 200, verified: false })
  const detail = await employee.get<{ repayment: { objectId: number } }>(`/v1/repayment/${entry?.repayments[0]?.id}/v2`)
  expect(detail.data.repayment.objectId).toBe(id)
})
