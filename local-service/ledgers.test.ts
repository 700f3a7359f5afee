/*
 * The tests check that the money figures of the service agree with one another and move by the
 * right amount at the right step. Some add up lists and compare them with the totals reported
 * elsewhere. Others note a set of figures, file a document, have it approved and pay it, and
 * compare the growth after each step. The order of those steps is what is tested: approval makes a
 * sum owed, and payment moves it from owed to paid. The last test follows the rows behind the
 * figures and opens the documents they lead to.
 */
import type { UserData } from './testClient'
import { Client } from './testClient'

interface Sum {
  amount: number
  clearing: number
  difference: number
}
interface Row extends Sum {
  id: number
  shortName: string
}
interface Part {
  title: string
  amount: number
}

/**
 * Sums are compared as whole cents, because decimal fractions such as 0.1 + 0.2 don't add up
 * exactly in floating point. Rounding comes once, after the addition: 70.5 and 30 give 7050 + 3000
 * = 10050.
 */
const cents = (amounts: number[]) => Math.round(amounts.reduce((sum, amount) => sum + amount * 100, 0))

test.each(['PAY', 'GAIN'])(
  '%s: documents add up to their part, parts to the project, projects to the total',
  async (type) => {
    const client = await Client.start()
    await client.enter('13800000001')
    // The type is appended directly, so a path has to end in a question mark or an ampersand. The
    // large page size is there to get all rows at once; a list cut short would not add up to its
    // total.
    const read = async <Data>(path: string) => (await client.get<Data>(`${path}type=${type}&pageSize=999`)).data
    for (const of of ['contract', 'project']) {
      const sum = await read<Sum>(`/v1/${of}/standingbook/sum?`)
      const { list } = await read<{ list: Row[] }>(`/v1/${of}/standingbook/page?`)
      expect(cents(list.map(({ clearing }) => clearing))).toBe(cents([sum.clearing]))
      // What is settled and what is still open must make up the whole amount.
      expect(cents([sum.clearing, sum.difference])).toBe(cents([sum.amount]))
    }
    const [project] = (await read<{ list: Row[] }>('/v1/project/standingbook/page?')).list
    const details = '/v1/project/standingbook/details'
    const { total, list } = await read<{ total: number; list: Part[] }>(`${details}/list?projId=${project!.id}&`)
    expect(total).toBe(project!.clearing)
    expect(cents(list.map(({ amount }) => amount))).toBe(cents([total]))
    const [part] = list
    const name = encodeURIComponent(part!.title)
    // A part has no id here and is found again by its title, which is encoded because it may hold
    // characters that a query can't.
    const documents = await read<{ list: Part[] }>(`${details}/info/page/v2?projId=${project!.id}&title=${name}&`)
    expect(cents(documents.list.map(({ amount }) => amount))).toBe(cents([part!.amount]))
  },
)

test('a payment is owed once it is agreed, and counts under every name once it is paid', async () => {
  const employee = await Client.start()
  const finance = employee.another()
  await employee.enter('13800000003')
  const { id: auditorId } = await finance.enter('13800000002')
  const read = async <Data>(path: string) => (await finance.get<Data>(path)).data
  const [project] = (await read<{ list: Row[] }>('/v1/project/standingbook/page?type=PAY')).list
  const { id: projId, shortName } = project!
  const client = '杭州顺达建材有限公司'

  interface Report {
    list: (Record<string, unknown> & { sumAmount: number })[]
  }
  // The reports are read from the first of the current month, so a document dated now falls within
  // them.
  const month = `startTime=${new Date(new Date().getFullYear(), new Date().getMonth(), 1).getTime()}`
  // The name is looked for in all values of a row, so reports can be read alike whatever field
  // holds it. A name without a row counts as 0, which lets growth be measured from nothing. The
  // report must already contain a question mark.
  const counted = async (report: string, name: string) => {
    const { list } = await read<Report>(`/v1/report/${report}&${month}`)
    return list.find((row) => Object.values(row).includes(name))?.sumAmount ?? 0
  }
  // The order is fixed, since the expectations below go by position: owed, by fee, by project, by
  // the person who filed it, by payee, and settled for projects.
  const figures = () =>
    Promise.all([
      read<{ total: number }>('/v1/arap/summary/list?action=PAY').then(({ total }) => total),
      counted('fee/list/corp?type=PAY', '场地清理费'),
      counted('project/list/corp?action=EXPENSE', shortName),
      counted('order/list/corp?action=EXPENSE&source=CREATOR', '周子昂'),
      counted('payerorpayee/list/corp?type=PAY', client),
      read<Sum>('/v1/project/standingbook/sum?type=PAY').then(({ clearing }) => clearing),
    ])
  const before = await figures()
  // The difference is taken in cents and then divided, so that 1234.56 comes out exactly and not
  // with a remainder from the subtraction.
  const grown = async () => (await figures()).map((amount, index) => cents([amount, -before[index]!]) / 100)

  await employee.post('/v1/scattered/pay/v2', {
    label: 'drawmoney',
    title: '场地清理费',
    feeId: '',
    amount: '1234.56',
    dataSetId: '',
    tradeType: 'CASH',
    client,
    clientId: '',
    projId,
    proj: shortName,
    detailIds: [],
    documents: [],
    remark: '',
    day: Date.now(),
    detailType: 'NONE',
    audit: { auditors: [{ auditorId }] },
  })
  const filed = await employee.get<{ list: { id: number }[] }>('/v1/scattered/pay?label=drawmoney&pageNum=1')
  // Approval goes by the id of the process, not of the payment, so the payment is looked up in the
  // list first and its process read from it.
  const document = await employee.get<{ process: { id: number } }>(`/v1/scattered/${filed.data.list[0]!.id}/audit/v2`)
  expect(await grown()).toEqual([0, 0, 0, 0, 0, 0])
  await finance.post('/v1/process/audit', { processId: document.data.process.id, audit: 'ACCEPT', auditResult: '' })
  // Approval alone makes the sum owed. The reports and the project's settled sum stay put until
  // the order is paid.
  expect(await grown()).toEqual([1234.56, 0, 0, 0, 0, 0])

  const [order] = (await read<{ list: { id: number }[] }>('/v1/order/page/corp?status=DEALING&action=EXPENSE')).list
  const { bankList } = await read<{ bankList: { accountId: number }[] }>('/v1/accounting/asset')
  const [{ accountId }] = bankList as [{ accountId: number }]
  // Paying needs an account of the company. The fee of 2.5 is given apart from the amount of the
  // order.
  expect((await finance.put('/v1/order/v2', { id: order!.id, accountId, fee: '2.5' })).code).toBe(200)
  // What the channel took is a cost of whoever paid, of nobody's project.
  expect(await grown()).toEqual([0, 1234.56, 1234.56, 1237.06, 1234.56, 1234.56])

  const invoiced = () =>
    read<{ receipted: number }>('/v1/project/receipt/standingbook/sum?type=PAY').then(({ receipted }) => receipted)
  const uncovered = await invoiced()
  // Only 500 of the 1234.56 paid is covered, by an invoice of the same 500 that is sent along with
  // the request.
  await employee.post('/v1/verfication/v2', {
    orders: [{ orderId: order!.id, verifiedAmount: '500' }],
    remark: '',
    audit: { auditors: [{ auditorId }] },
    receipt: {
      type: 'QUOTA',
      property: 'IN',
      code: '133011971104',
      number: '02685517',
      total: '500',
      billingDate: Date.now(),
      archived: false,
      items: [],
      documents: [{ fileName: 'a.png' }],
      remark: '',
    },
  })
  // Filing the write-off changes nothing yet; the invoice counts for the project only after the
  // approval below.
  expect(await invoiced()).toBe(uncovered)
  const [writeOff] = (await employee.get<{ list: Row[] }>('/v1/verfication/page?pageNum=1')).data.list
  const { process } = (await employee.get<typeof document.data>(`/v1/verfication/${writeOff!.id}/audit`)).data
  await finance.post('/v1/process/audit', { processId: process.id, audit: 'ACCEPT', auditResult: '' })
  // Both sides are in cents: 500_00 stands for 500.00.
  expect(cents([await invoiced(), -uncovered])).toBe(500_00)
})

test('a contract without a sum comes to what its conditions do; what waits to be collected is owed once, a fee leaves less of it', async () => {
  const boss = await Client.start()
  const { userId } = await boss.login('13800000006')
  const { data } = await boss.post<UserData>('/v1/corp', { fullName: '湖州一木工程有限公司', name: '一木工程', userId })
  // From here on requests go out under the token that came with the new company, so the figures
  // below hold just what this test files there.
  boss.token = data.token.accessToken
  const read = async <Data>(path: string) => (await boss.get<Data>(path)).data
  // Apps take a balance sheet without lines for a failure.
  for (const half of ['ASSET', 'LIABILITY']) {
    // This is asked before the company has filed anything.
    expect(await read(`/v1/accounting/sheet/balance/${half}`)).not.toMatchObject({ rows: [] })
  }
  await boss.post('/v1/contract/label/label', { type: 'GAIN', name: '施工' })
  const [label] = await read<{ id: number }[]>('/v1/contract/label?type=GAIN')
  // The contract is sent without an amount of its own, so its sum has to come from these two:
  // 400.5 + 600 = 1000.5.
  const plans = ['400.5', '600'].map((amount) => ({ title: '进度款', amount }))
  await boss.post('/v1/contract', { name: '民宿合同', shortName: '民宿', type: 'GAIN', labelId: label!.id, plans })
  const figures = async () => [
    (await read<{ total: number }>('/v1/arap/summary/list?action=GAIN')).total,
    (await read<Sum>('/v1/contract/standingbook/sum?type=GAIN')).difference,
    (await read<{ sum: number }>('/v1/accounting/asset')).sum,
  ]
  expect(await figures()).toEqual([1000.5, 1000.5, 0])

  const [contract] = (await read<{ list: { id: number }[] }>('/v1/contract/page/common?pageSize=9')).list
  // The second condition is taken, the one over 600. The settled amounts read at the end, 0 and
  // 600, show that the money went to it and not to the first.
  const [, condition] = await read<{ id: number }[]>(`/v1/contract/${contract!.id}/plan`)
  const collected = { contrId: contract!.id, planId: condition!.id, emp: '云栖民宿', title: '首付', amount: '600' }
  await boss.post('/v1/contract/gain/manual', collected)
  // The 600 now waits as an order but was owed under the contract before. Counting both would give
  // 1600.5.
  expect(await figures()).toEqual([1000.5, 1000.5, 0])
  const [order] = (await read<{ list: { id: number }[] }>('/v1/order/page/corp?status=DEALING&action=INCOME')).list
  const [{ accountId }] = (await read<{ bankList: { accountId: number }[] }>('/v1/accounting/asset')).bankList as [
    { accountId: number },
  ]
  await boss.put('/v1/order/v2', { id: order!.id, accountId, fee: '3.5' })
  // The full 600 is settled, leaving 1000.5 - 600 = 400.5, while the account receives 600 - 3.5 =
  // 596.5. The fee doesn't stay open as a debt of the client.
  expect(await figures()).toEqual([400.5, 400.5, 596.5])
  expect(await read(`/v1/contract/${contract!.id}/audit`)).toMatchObject({
    settle: { settleProgressList: [{ settleAmount: 0 }, { settleAmount: 600 }] },
  })

  const [set] = await read<{ id: number }[]>('/v1/dataset/filtered')
  const sold = { title: '废料处置款', amount: '50', client: '王师傅', dataSetId: set!.id, documents: [] }
  await boss.post('/v1/scattered/gain/verifi/manual', sold)
  // These 50 belong to no contract, so they raise what is owed to 450.5 and leave the contract's
  // open sum alone. The account doesn't change while the money is still awaited.
  expect(await figures()).toEqual([450.5, 400.5, 596.5])
})

test('what a configured document pays counts for the project and the contract that its entries name', async () => {
  const finance = await Client.start()
  const { id: auditorId } = await finance.enter('13800000002')
  const read = async <Data>(path: string) => (await finance.get<Data>(path)).data
  const places = async (kind: string) => (await read<{ list: Row[] }>(`/v1/${kind}/standingbook/page?type=PAY`)).list
  const [project] = (await places('project')) as [Row]
  // With more than a million still open, the 30 paid below can't exceed what the contract has
  // left.
  const contract = (await places('contract')).find(({ difference }) => difference > 1_000_000)!
  const [condition] = await read<{ id: number }[]>(`/v1/contract/${contract.id}/plan`)
  // The list is read anew at each call and searched by id, so the result doesn't depend on the
  // place of the row.
  const paid = async (kind: string, id: number) => (await places(kind)).find((row) => row.id === id)!.clearing
  const owed = async () => (await read<{ total: number }>('/v1/arap/summary/list?action=PAY')).total
  const figures = async () => [
    await owed(),
    await paid('contract', contract.id),
    (await read<Sum>('/v1/project/standingbook/sum?type=PAY')).clearing,
  ]
  const before = await figures()
  const grown = async () => (await figures()).map((amount, index) => cents([amount, -before[index]!]) / 100)

  const [type] = (await read<{ id: number; name: string }[]>('/v1/sheet/trade/list/emp')).filter(
    ({ name }) => name === '费用报销',
  )
  // Both entries share these fields. The first keeps the amount of 70.5, the second replaces it
  // with 30.
  const entry = { amount: '70.5', fee: '材料费', client: '顺达', tradeType: 'CASH', invoiceIds: [], detailType: 'NONE' }
  const filed = await finance.post('/v1/sheet/trade/instance', {
    templateId: type!.id,
    type: 'PAY',
    remark: '',
    documents: [],
    auditors: [{ auditorId }],
    refers: [],
    items: [
      { ...entry, attachType: 'PROJECT', project: '项目的全称', projectId: project.id },
      {
        ...entry,
        amount: '30',
        attachType: 'CONTRACT',
        contract: '合同的全称',
        contractId: contract.id,
        contractPlan: '预付款：1',
        contractPlanId: condition!.id,
      },
    ],
  })
  expect(filed.code).toBe(200)
  const [run] = (await read<{ list: { id: number; objectId: number }[] }>('/v1/process/page/auditor?pageSize=1')).list
  // Approvers read the names of the records, whatever else was sent.
  expect(await read(`/v1/sheet/trade/instance/${run!.objectId}`)).toMatchObject({
    items: [{ project: project.shortName }, { contract: contract.shortName }],
  })
  // Approval adds just the project's 70.5 to what is owed.
  await finance.post('/v1/process/audit', { processId: run!.id, audit: 'ACCEPT', auditResult: '' })
  // The contract owed its part already.
  expect(await grown()).toEqual([70.5, 0, 0])

  const [order] = (await read<{ list: { id: number; items: { id: number }[] }[] }>('/v1/trade/order/page?pageSize=1'))
    .list
  const [account] = await read<{ id: number; name: string }[]>('/v1/cashaccount/v2')
  // Each entry of the order is given an account to be paid from. One order covers both entries
  // here, and both use the first account.
  const mappers = order!.items.map(({ id: itemId }) => ({ itemId, accountId: account!.id, account: account!.name }))
  expect((await finance.put('/v1/trade/order', { id: order!.id, mappers })).code).toBe(200)
  // Paying takes 100.5 off a debt that had grown by 70.5, hence -30 against the start. The
  // contract has 30 more paid, and the projects 100.5, so the contract's entry counts among them
  // as well.
  expect(await grown()).toEqual([-30, 30, 100.5])
})

test.each([
  ['the owner', '13800000001'],
  ['the finance clerk', '13800000002'],
])('whatever leads on from a figure can be opened by %s', async (_who, phone) => {
  const client = await Client.start()
  await client.enter(phone)
  interface Behind {
    id: number
    type?: string
    source?: string
    sourceId?: number
  }
  // The path must already have a query, because the page size is joined on with an ampersand.
  const rows = async <Kept>(path: string) => (await client.get<{ list: Kept[] }>(`${path}&pageSize=999`)).data.list
  /** Where the pages of each kind are read; the others open nothing. */
  const details: Record<string, string> = {
    BORROW: 'scattered',
    DRAWMONEY: 'scattered',
    SCATTERED: 'scattered',
    CONTRACT: 'contract',
    CHARGE_UP: 'charge/up',
    PRUCHASE: 'purchase',
    EXPENSE: 'reimburse',
    RECEIPT: 'receipt',
  }
  const opened = new Set<string>()
  // Rows may lack a kind or an id, hence the defaults; a kind without a page is passed over and
  // not recorded.
  const open = async (kind = '', id = 0) => {
    if (!details[kind]) return
    const { code, msg } = await client.get(`/v1/${details[kind]}/${id}/audit`)
    // The message is compared with itself, so it can't fail the test, but it is shown next to the
    // kind when the code isn't 200.
    expect([kind, Number(code), msg]).toEqual([kind, 200, msg])
    opened.add(kind)
  }
  for (const { name } of await rows<{ name: string }>('/v1/arap/summary/page?action=PAY')) {
    const documents = await rows<Behind>(`/v1/arap/page?action=PAY&name=${encodeURIComponent(name)}`)
    // Here a claim only says that it is open.
    for (const { source, sourceId } of documents) if (source !== 'EXPENSE') await open(source, sourceId)
  }
  for (const { title } of await rows<{ title: string }>('/v1/report/fee/page/corp?type=PAY')) {
    const name = encodeURIComponent(title)
    const documents = await rows<Behind>(`/v1/report/fee/page/corp/details/v3?type=PAY&title=${name}`)
    // Contracts are skipped in this report, so they have to be reached through the payables above,
    // just as claims, skipped there, have to be reached here.
    for (const { type, id } of documents) if (type !== 'CONTRACT') await open(type, id)
  }
  for (const { seller } of await rows<{ seller: string }>('/v1/report/receipt/page/corp?property=IN')) {
    // Invoices without a seller are asked for under a word of their own, since the row itself has
    // an empty name.
    const name = encodeURIComponent(seller || '无')
    const documents = await rows<Behind>(`/v1/report/receipt/corp/details/page?property=IN&name=${name}`)
    for (const { id } of documents) await open('RECEIPT', id)
  }
  // Each kind in the table must have been opened at least once. The data therefore needs a row
  // leading to each of the eight, and a kind added to the table needs one too.
  expect([...opened].sort()).toEqual(Object.keys(details).sort())
})
