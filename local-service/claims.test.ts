/*
 * Files expense claims over HTTP as an employee and has a finance user answer them, checking how
 * invoices and expense records are used up. `start` signs both in on one service and returns
 * helpers that build, file, read and answer claims. An invoice's remaining amount depends on the
 * claims filed before, so the steps within a test build on each other and can't be reordered.
 */
import { Client } from './testClient'

interface Row {
  id: number
  title: string
  amount: number
  status: string
  dealStatus?: string
  overlimit: boolean
}
interface Receipt {
  id: number
  total: number
  status: string
  verifiedAmount: number
  verifyingAmount: number
}
interface Detail {
  reimbursableExpense: Row
  receipts?: Receipt[]
  documents: { id: number; fileName: string }[]
  process?: { id: number; status: string }
  feeDetails?: { id: number }[]
}

const typed = (number: string, total: string) => ({
  type: 'QUOTA',
  property: 'IN',
  code: '133011971104',
  number,
  total,
  billingDate: 1,
  archived: false,
  items: [],
  documents: [],
  remark: '',
  seller: '',
})

async function start() {
  const employee = await Client.start()
  const { id: clientId } = await employee.enter('13800000003')
  const client = '周子昂'
  const finance = employee.another()
  const { id: auditorId } = await finance.enter('13800000002')
  const [labels, sets] = [
    (await employee.get<{ data: { id: number; name: string }[] }[]>('/v1/scattered/fee/label')).data,
    (await employee.get<{ id: number }[]>('/v1/dataset/filtered')).data,
  ]
  const label = (name: string) => labels.flatMap(({ data }) => data).find((each) => each.name === name)!.id
  // `more` is spread last, so a test can replace any default, such as the fee or the detail type.
  const claim = (receipts: object[], amount: number | string, more = {}) => ({
    receipts,
    amount,
    client,
    clientId,
    dataSetId: sets[0]!.id,
    feeId: label('差旅费'),
    day: 1,
    tradeType: 'CASH',
    documents: [],
    audit: { auditors: [{ auditorId }] },
    detailType: 'NONE',
    ...more,
  })
  // All claims passed go into one request, which is what makes them a batch.
  const file = (...claims: object[]) => employee.post('/v1/reimburse/batch/v4', claims)
  const list = async () =>
    (await employee.get<{ list: Row[]; total: number }>('/v1/reimburse/page?pageNum=1&pageSize=99')).data
  const read = async (id: number) => (await employee.get<Detail>(`/v1/reimburse/${id}/audit/v2`)).data
  const usable = async () =>
    (await employee.get<{ list: Receipt[] }>('/v1/receipt/exists?property=IN&pageSize=99')).data.list
  // An answer goes to the claim's process and not to the claim, so the process id is read first.
  const answer = async (id: number, audit: string) =>
    finance.post('/v1/process/audit', { processId: (await read(id)).process!.id, audit, auditResult: '请核对' })
  return { employee, finance, claim, file, list, read, usable, answer, label }
}

test('a batch is filed whole or not at all; its invoices offer what is left until it comes back', async () => {
  const { claim, file, list, read, usable, answer, label } = await start()
  const before = await list()
  expect(before.total).toBe(23)
  const [first, second] = await usable()
  // What is left is the total less the amounts verified and under verification. An invoice missing
  // from the list counts as 0, and rounding to cents removes floating-point remainders before the
  // exact comparisons.
  const offers = async ({ id }: Receipt) => {
    const { total, verifiedAmount, verifyingAmount } = (await usable()).find((row) => row.id === id) ?? {
      total: 0,
      verifiedAmount: 0,
      verifyingAmount: 0,
    }
    return Math.round((total - verifiedAmount - verifyingAmount) * 100) / 100
  }
  const [offered, more] = [await offers(first!), await offers(second!)]
  // The first claim fits exactly and the second asks for 0.01 too much. The message names the
  // second, and the unchanged list shows that the first wasn't filed either.
  expect((await file(claim([first!], offered), claim([second!], more + 0.01))).msg).toMatch(/^第2张报销单中，报销金额/)
  expect(await list()).toEqual(before)

  // One claim spans two invoices for `offered + 1`: it uses up the first and takes 1 from the
  // second, which then offers `more - 1`.
  const reply = await file(
    claim([first!, second!], offered + 1),
    claim([typed('02685517', '5000')], '2500.5', { feeId: label('业务招待费') }),
  )
  expect(reply.code).toBe(200)
  // The list is newest first, so the claim filed last in the batch comes out on top.
  const [own, merged] = (await list()).list
  expect([own, merged]).toMatchObject([
    { title: '业务招待费', amount: 2500.5, status: 'AUDIT', overlimit: true },
    { amount: offered + 1, overlimit: false },
  ])
  expect([await offers(first!), await offers(second!)]).toEqual([0, Math.round((more - 1) * 100) / 100])
  // Only 2500.5 of the 5000 was claimed, yet an invoice typed into a claim isn't offered for the
  // rest.
  expect((await usable()).some(({ total }) => total === 5000)).toBe(false)
  await answer(merged!.id, 'REJECT')
  expect(await offers(first!)).toBe(offered)
  await answer(own!.id, 'ACCEPT')
  expect((await list()).list[0]).toMatchObject({ status: 'ACCEPT', dealStatus: 'DEALING' })
  expect((await read(own!.id)).receipts).toMatchObject([{ status: 'ACCEPT', verifiedAmount: 2500.5 }])
})

test('a claim that came back is changed by its creator: its own invoices too, those on account are only linked', async () => {
  const { employee, finance, claim, file, list, read, usable, answer } = await start()
  const [booked] = await usable()
  await file(claim([typed('02685517', '50'), booked!], 60, { documents: [{ fileName: 'a.png' }] }))
  const [{ id }] = (await list()).list as [Row]
  const detail = await read(id)
  const [own, linked] = detail.receipts!
  // Three cases in one edit: an invoice typed into this claim, one that was already on account,
  // and a new one. The total of 1 sent for the second must be ignored, so the totals end as 80,
  // the stored one and 20.
  const receipts = [{ ...own!, total: '80' }, { ...linked!, total: '1' }, typed('02685518', '20')]
  // `documents: undefined` drops out of the JSON, leaving the added and deleted documents to
  // describe the change.
  const changed = {
    ...claim(receipts, '90.00'),
    id,
    documents: undefined,
    addDocuments: [{ fileName: 'b.png' }],
    deleteDocumentIds: [detail.documents[0]!.id],
  }
  // The claim is still being audited, so even its creator can't change it; the rejection below
  // opens it.
  expect((await employee.put('/v1/reimburse/v4', changed)).code).not.toBe(200)
  await answer(id, 'REJECT')
  // Sent after the rejection, so that only the wrong person can be the reason for the refusal.
  expect((await finance.put('/v1/reimburse/v4', changed)).code).not.toBe(200)
  expect((await employee.put('/v1/reimburse/v4', changed)).code).toBe(200)
  const now = await read(id)
  expect(now).toMatchObject({ reimbursableExpense: { amount: 90 }, process: { status: 'AUDIT' } })
  expect(now.documents.map(({ fileName }) => fileName)).toEqual(['b.png'])
  expect(now.receipts!.map(({ total }) => total)).toEqual([80, linked!.total, 20])
})

test('an invoice that was entered twice or is not one’s own is refused by name; an expense goes into one claim', async () => {
  const { employee, finance, claim, file, list, read, usable } = await start()
  const validate = (by: Client, ...receipts: object[]) => by.post('/v1/reimburse/validate/receipt/batch/v2', receipts)
  const [booked] = await usable()
  expect((await validate(employee, typed('1', '5'), typed('1', '5'))).msg).toBe('第2张发票中，发票1重复录入')
  expect((await validate(employee, booked!, typed('1', '5'))).code).toBe(200)
  // The same invoice passed for its owner just above, so it is refused here because of who asks.
  expect((await validate(finance, booked!)).code).not.toBe(200)

  const notes = (await employee.get<{ list: { id: number }[] }>('/v1/feediary/page?pageNum=1&pageSize=2')).data.list
  const diary = { detailType: 'DIARY', detailIds: notes.map(({ id }) => id) }
  const both = [claim([typed('1', '5')], 5, diary), claim([typed('2', '5')], 5, diary)] as const
  // The clash lies within one batch, before anything is stored. The first claim then goes through
  // alone, and the second meets the stored one and gets a different message.
  expect((await file(...both)).msg).toBe('同一笔消费记录或订单不能重复使用')
  await file(both[0])
  expect((await read((await list()).list[0]!.id)).feeDetails).toHaveLength(2)
  expect((await file(both[1])).msg).toBe('所选明细已被其他单据使用')
  const others = (await finance.get<{ list: { id: number }[] }>('/v1/feediary/page?pageNum=1&pageSize=1')).data.list
  // Another person's expense records are answered as if they didn't exist.
  const foreign = { ...diary, detailIds: others.map(({ id }) => id) }
  expect((await file(claim([typed('3', '5')], 5, foreign))).msg).toBe('记录不存在或已删除')
  // Nobody is paid twice for one invoice, whichever way it comes in again.
  expect((await file(claim([typed('1', '5')], 5))).msg).toBe('发票1已由周子昂录入')
  const { type, code, number } = typed('1', '5')
  const photographed = [{ invoiceType: type, invoiceProperty: 'IN', code, number, total: '5' }]
  // The invoice check uses other field names for type and property, and must still recognise the
  // invoice claimed above.
  const checked = await employee.post<{ validMsg: string }[]>('/v1/invoice/valid/batch', photographed)
  expect(checked.data).toMatchObject([{ validMsg: '该发票已使用' }])
  // Nor does the folder offer what is left of it.
  const kept = { ...typed('4', '11300'), invoiceType: 'QUOTA', invoiceProperty: 'IN' }
  const folder = async (state: string) =>
    (await employee.get<{ list: object[] }>(`/v1/invoice/page?pageNum=1&pageSize=1&queryStatus=${state}`)).data.list[0]
  await employee.post('/v1/invoice', [kept])
  expect(await folder('ABLE')).toMatchObject({ number: '4', usedAmount: 0 })
  expect((await file(claim([typed('4', '11300')], '5000.01'))).code).toBe(200)
  // Claiming 5000.01 of 11300 marks the whole invoice as used, so `usedAmount` is 11300 and not
  // the claimed part.
  expect(await folder('UNABLE')).toMatchObject({ number: '4', used: true, usedAmount: 11300 })
  // A ticket bears no number, and its day comes with whatever time it was typed at.
  const ticket = { ...typed('', '73'), type: 'TRAIN', code: '', shiftNo: 'G7328', person: '周子昂' }
  const day = new Date(2026, 5, 1, 9).getTime()
  expect((await file(claim([{ ...ticket, useDate: day }], 73))).code).toBe(200)
  // One minute later, with a small letter in the train number and a space in the name, it is still
  // the same ticket: only the day counts, and case and spaces don't.
  const again = { ...ticket, useDate: day + 60_000, shiftNo: 'g7328', person: '周 子昂' }
  expect((await file(claim([again], 73))).msg).toBe('发票g7328已由周子昂录入')
  // A different train number on the same day is another ticket, so the check doesn't rest on day,
  // person and amount alone.
  expect((await file(claim([{ ...ticket, useDate: day, shiftNo: 'G7329' }], 73))).code).toBe(200)
  // What a toll gate prints names nobody.
  const toll = { ...typed('', '15'), type: 'ROADFEE', code: '' }
  expect((await file(claim([toll], 15))).code).toBe(200)
  // Two people may each file an equal toll receipt, as nothing on it tells them apart. The same
  // person filing it again is refused and asked for an invoice number.
  expect((await finance.post('/v1/reimburse/batch/v4', [claim([toll], 15)])).code).toBe(200)
  expect((await file(claim([toll], 15))).msg).toBe('发票已由周子昂录入，非同一张请填写发票号码')
})
