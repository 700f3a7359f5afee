/*
 * Tests how write-offs match paid orders with invoices: what filing one holds, what approval uses
 * and what rejection gives back. The employee files and the finance person, as the only approver,
 * decides. A test usually picks orders from `offered`, files lines of them with an `invoice`,
 * takes the id from the top of `own` and lets `answer` decide. Amounts are compared with those
 * read before, since the demo orders may already be written off in part.
 */
import { Client } from './testClient'

/**
 * `objectId` names what the order was made for: a document for a purchase, a payment of a contract
 * for type `CONTRACT`.
 */
interface Order {
  id: number
  type: string
  action: string
  title: string
  objectId: number
  amount: number
  verifiedAmount: number
  waitVerifiedAmount: number
}
interface Entry {
  verifiedAmount: number
  fee: string
  dataSet: string
  client: string
}
interface Row {
  id: number
  status: string
  amount: number
}
interface Detail {
  sheet: { amount: number; orders: { id: number; orderId: number; verifiedAmount: number }[] }
  receipt: { id: number; status: string; total: number; verifiedAmount: number; verifyingAmount: number }
  process: { id: number }
  documents: { id: number; fileName: string }[]
}

const file = (fileName: string) => ({ fileName, fileType: 'png', filePath: fileName, cover: false })
/**
 * Invoices are told apart by their number here, as the code is the same for all. The default total
 * of 500.00 is the limit that the batch test exceeds by a cent.
 */
const invoice = (number: string, total = '500.00') => ({
  type: 'QUOTA',
  property: 'IN',
  code: '133011971104',
  number,
  total,
  billingDate: 1_700_000_000_000,
  archived: false,
  items: [],
  documents: [file('a.png')],
  remark: '',
})

async function start() {
  const employee = await Client.start()
  await employee.enter('13800000003')
  const finance = employee.another()
  const { id: financeId } = await finance.enter('13800000002')
  const audit = { auditors: [{ auditorId: financeId }], refers: [], settingId: '' }

  // The page parameters are appended directly, so a path has to end in `?` or `&`.
  const list = async <Each>(path: string) =>
    (await employee.get<{ list: Each[] }>(`${path}pageNum=1&pageSize=999`)).data.list
  const offered = (property = 'IN') => list<Order>(`/v1/verfication/order?receiptProperty=${property}&`)
  const own = () => list<Row>('/v1/verfication/page?')
  const read = async (id: number) => (await employee.get<Detail>(`/v1/verfication/${id}/audit`)).data
  const line = ({ id: orderId }: Order, verifiedAmount: string) => ({ orderId, verifiedAmount })
  // Approval goes by the id of the process, not of the write-off, so that is looked up first.
  const answer = async (id: number, decision: string) => {
    const processId = (await read(id)).process.id
    return finance.post('/v1/process/audit', { processId, audit: decision, auditResult: '请核对' })
  }
  return { employee, finance, audit, offered, own, read, line, answer }
}

test('a write-off holds its orders and its invoice, then uses them; rejected it lets them go', async () => {
  const { employee, finance, audit, offered, own, read, line, answer } = await start()
  // With more than 200 left, the accepted 100.50 can't use the order up. An order with nothing
  // left is no longer offered, and `left` would find none.
  const order = (await offered()).find(
    ({ type, waitVerifiedAmount }) => type === 'PRUCHASE' && waitVerifiedAmount > 200,
  )!
  // Asks the service again each time; `order` keeps the amounts from before the first write-off.
  const left = async () => (await offered()).find(({ id }) => id === order.id)!.waitVerifiedAmount
  const write = async (number: string) => {
    const body = { audit, orders: [line(order, '100.50')], receipt: invoice(number), remark: '' }
    expect((await employee.post('/v1/verfication/v2', body)).code).toBe(200)
    // The list starts with the newest, so this is the one just filed.
    return (await own())[0]!.id
  }
  const first = await write('02685517')
  // The amount is gone from the order as soon as the write-off is filed, before anybody has
  // decided.
  expect(await left()).toBeCloseTo(order.waitVerifiedAmount - 100.5)
  // While held, the amount counts as `verifyingAmount`; approval moves the same 100.50 over to
  // `verifiedAmount`.
  expect((await read(first)).receipt).toMatchObject({ status: 'AUDIT', verifiedAmount: 0, verifyingAmount: 100.5 })
  await answer(first, 'ACCEPT')
  expect((await read(first)).receipt).toMatchObject({ status: 'ACCEPT', verifiedAmount: 100.5, verifyingAmount: 0 })
  const second = await write('02685518')
  await answer(second, 'REJECT')
  // Only the accepted 100.50 is missing: the second one was held for a while and came back with
  // the rejection.
  expect(await left()).toBeCloseTo(order.waitVerifiedAmount - 100.5)

  // What the order has left its document has left too.
  const { data } = await finance.get<Order>(`/v1/order/${order.id}`)
  expect(data.verifiedAmount).toBeCloseTo(order.verifiedAmount + 100.5)
  const document = async (id: number) =>
    (await employee.get<{ title: string; items: [Entry] }>(`/v1/sheet/trade/instance/${id}`)).data
  const entryOf = async (id: number) => (await document(id)).items[0]
  // The document's entry must agree with the order, although the two are asked for by different
  // calls.
  const { verifiedAmount, fee, dataSet, client } = await entryOf(order.objectId)
  expect(verifiedAmount).toBeCloseTo(order.verifiedAmount + 100.5)
  // The write-off tells its approvers what the money was for, and who got it.
  expect(await document(first)).toMatchObject({
    title: `核销单-${order.title}`,
    items: [{ fee, dataSet, client, amount: 100.5 }],
  })
})

test('what is written off a payment of a contract is gone from it, and from the condition that it was paid for', async () => {
  const { employee, finance, audit, offered, own, line, answer } = await start()
  const order = (await offered()).find(
    ({ type, waitVerifiedAmount }) => type === 'CONTRACT' && waitVerifiedAmount > 200,
  )!
  interface Paid {
    balance: { verifiedAmount: number; planId: number }
  }
  // The payment names its plan, so both figures are read in one go: first what is written off the
  // payment, then off the plan.
  const read = async () => {
    const { balance } = (await finance.get<Paid>(`/v1/contract/balance/${order.objectId}/auditv3`)).data
    const { plan } = (await finance.get<{ plan: Entry }>(`/v1/contract/plan/${balance.planId}`)).data
    return [balance.verifiedAmount, plan.verifiedAmount]
  }
  const [ofPayment, ofPlan] = (await read()) as [number, number]
  const body = { audit, orders: [line(order, '100.50')], receipt: invoice('02685517'), remark: '' }
  await employee.post('/v1/verfication/v2', body)
  // Filing alone changes neither figure. Only the approval below adds the 100.50, and to both.
  expect(await read()).toEqual([ofPayment, ofPlan])
  await answer((await own())[0]!.id, 'ACCEPT')
  expect(await read()).toEqual([expect.closeTo(ofPayment + 100.5), expect.closeTo(ofPlan + 100.5)])
})

test('a batch is filed whole or not at all, and never covers more than there is', async () => {
  const { employee, audit, offered, own, line } = await start()
  // Smallest first: `order` is cheap to use up whole, and `other` has at least as much left.
  const [order, other] = (await offered()).sort((one, next) => one.waitVerifiedAmount - next.waitVerifiedAmount) as [
    Order,
    Order,
  ]
  const [collected] = (await offered('OUT')) as [Order]
  const before = (await own()).length
  // Each argument holds the lines of one write-off. Its position becomes the last digit of the
  // invoice number, so that the invoices of a batch differ.
  const batch = async (...orders: object[][]) => {
    const body = orders.map((orders, index) => ({ audit, orders, receipt: invoice(`0268552${index}`), remark: '' }))
    return employee.post('/v1/verfication/batch/v2', body)
  }
  const whole = String(order.waitVerifiedAmount)
  // In each case the second write-off is the one that breaks a rule, after a first that is fine by
  // itself. In the first case 0.01 is too much only because the write-off before it in the same
  // batch has taken the whole.
  const refused: [string, ...object[][]][] = [
    ['待核销金额仅剩0.00元', [line(order, whole)], [line(order, '0.01')]],
    ['超出发票可用金额', [line(other, '1')], [{ ...line((await offered())[0]!, '500.01') }]],
    ['与发票性质不符', [line(order, '1')], [line(collected, '1')]],
    ['核销金额必须大于0', [line(order, '1')], [line(other, '-1')]],
  ]
  for (const [text, ...orders] of refused) expect((await batch(...orders)).msg).toContain(text)
  // None of the valid first halves may have stayed behind.
  expect(await own()).toHaveLength(before)
  // The whole of `order` can still be taken, so the refused batches have given back what they
  // held.
  expect((await batch([line(order, whole)], [line(other, '1')])).code).toBe(200)
  expect(await own()).toHaveLength(before + 2)
  expect((await offered()).some(({ id }) => id === order.id)).toBe(false)
})

test('one that came back is changed by its creator: invoice, orders and files as far as they are named', async () => {
  const { employee, finance, audit, offered, own, read, line, answer } = await start()
  // More than 100 left is enough for the 60 filed first and for the 80 it is changed to.
  const [one, two] = (await offered()).filter(({ waitVerifiedAmount }) => waitVerifiedAmount > 100) as [Order, Order]
  await employee.post('/v1/verfication/v2', {
    audit,
    orders: [line(one, '60')],
    receipt: invoice('02685517'),
    remark: '',
  })
  const { id } = (await own())[0]!
  const { receipt, documents } = await read(id)
  // A file is removed by sending it again with `deleted`; a new one is simply added to the list.
  const gone = { ...documents[0], deleted: true }
  // Carries the id of the invoice already recorded, so keeping its number is no repetition, while
  // its total falls from 500 to 80.
  const changed = { ...invoice('02685517', '80'), id: receipt.id, documents: [file('b.png'), gone] }
  const change = (by: Client) =>
    by.put('/v1/verfication/v3', { id, audit, orders: [line(two, '80.00')], receipt: changed, remark: '' })
  // While the approval is running not even the creator may change it.
  expect((await change(employee)).code).not.toBe(200)
  await answer(id, 'REJECT')
  // After the rejection it is open to changes, but to its creator alone.
  expect((await change(finance)).code).not.toBe(200)
  expect((await change(employee)).code).toBe(200)
  const after = await read(id)
  expect(after).toMatchObject({ sheet: { amount: 80, orders: [{ orderId: two.id }] }, receipt: { total: 80 } })
  expect(after.documents.map(({ fileName }) => fileName)).toEqual(['b.png'])
  // The change keeps the id and puts the same write-off up for approval again.
  expect((await own())[0]).toMatchObject({ id, status: 'AUDIT' })
})

test('an invoice that another one equals is refused before it is written off', async () => {
  const { employee, audit, offered, line } = await start()
  const [order] = (await offered()) as [Order]
  // Sends several invoices in one call and returns only the message, which is where a refusal
  // names the invoice.
  const check = async (...numbers: string[]) =>
    (
      await employee.post(
        '/v1/verfication/receipt/valid/v2',
        numbers.map((number) => invoice(number)),
      )
    ).msg
  await employee.post('/v1/verfication/v2', { audit, orders: [line(order, '1')], receipt: invoice('02685517') })
  // The new number comes first and passes; the message must point at the second, which the
  // write-off above has recorded.
  expect(await check('02685518', '02685517')).toBe('发票02685517已由周子昂录入')
  // Neither is recorded yet: these two equal each other within the same call.
  expect(await check('02685518', '02685518')).toContain('重复录入')
})
