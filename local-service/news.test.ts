/*
 * Follows one payment through filing, approval, delay and closing, and checks after each step who
 * hears which event. Three clients share one service, and `carryEvents` puts a listener in the
 * place of the real carrier, which works because the service runs in the same process. `after`
 * awaits one call and returns what was heard during it.
 */
import { carryEvents } from './live'
import { Client } from './testClient'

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

test('everybody concerned hears of a payment, from its filing to the end of its order', async () => {
  const employee = await Client.start()
  const [finance, boss] = [employee.another(), employee.another()]
  const names = new Map<number, string>()
  for (const [name, client] of Object.entries({ employee, finance, boss })) {
    const phone = { employee: '13800000003', finance: '13800000002', boss: '13800000001' }[name] ?? ''
    names.set((await client.enter(phone)).id, name)
  }
  let heard: string[] = []
  carryEvents((id, text) => {
    // The text is JSON within JSON: the outer object has only `content`, a string that holds the
    // event and its data.
    const { event } = JSON.parse((JSON.parse(text) as { content: string }).content) as { event: string }
    // Events for other people are dropped, so the expected lists name these three alone.
    if (names.has(id)) heard.push(`${names.get(id)} ${event}`)
  })
  const after = async (happens: Promise<{ code: unknown }>) => {
    heard = []
    expect((await happens).code).toBe(200)
    // Sorted, because the order in which people are told is not part of the promise.
    return heard.sort()
  }
  const unread = async (client: Client) => (await client.get<number>('/v1/notify/unread')).data
  const before = await unread(finance)
  const begun = Date.now()

  const [auditorId] = [...names].find(([, name]) => name === 'finance')!
  const file = () => employee.post('/v1/scattered/pay/v2', { ...payment, audit: { auditors: [{ auditorId }] } })
  expect(await after(file())).toEqual(['employee audit.update', 'finance audit.update', 'finance notify.update'])
  // Compared with the count from before, since the demo records may hold unread messages already.
  expect(await unread(finance)).toBe(before + 1)

  const waiting = async () =>
    (await finance.get<{ list: { id: number; objectId: number }[] }>('/v1/process/page/auditor')).data.list
  // Relies on the newest document standing first in the list.
  const { id: processId, objectId } = (await waiting())[0]!
  // The only approver accepts, so the approval ends and the order opens within the same call.
  expect(await after(finance.post('/v1/process/audit', { processId, audit: 'ACCEPT' }))).toEqual([
    'boss order.new',
    'employee audit.update',
    'employee notify.update',
    'employee order.new',
    'finance audit.update',
    'finance notify.update',
    'finance order.new',
  ])

  const { data: sheet } = await finance.get<{ order: { id: number } }>(`/v1/sheet/trade/instance/${objectId}`)
  const { id } = sheet.order
  const updates = ['boss order.update', 'employee order.update', 'finance order.update']
  // The Swedish locale writes a date as year-month-day.
  const tomorrow = new Date(Date.now() + 86_400_000).toLocaleDateString('sv')
  // No `notify.update` here: a delay changes the order but brings no new message.
  expect(await after(finance.put('/v1/order/delay', { id, delayTime: tomorrow }))).toEqual(updates)
  const closed = finance.put('/v1/trade/order/deny', { id, reason: '账户有误' })
  expect(await after(closed)).toEqual(['employee notify.update', ...updates].sort())
  const { data: told } = await employee.get<{ content: string }[]>('/v1/personal/home/notify')
  expect(told[0]!.content).toMatch('账户有误')
  // What is done waits for nobody: the home page of the cashier tells of older news again.
  const { data: left } = await finance.get<{ createTime: number }[]>('/v1/personal/home/notify')
  expect(left.filter(({ createTime }) => createTime >= begun)).toEqual([])

  await file()
  const deleted = employee.call('DELETE', `/v1/scattered/${(await waiting())[0]!.objectId}`)
  // A deleted document is told to those concerned but leaves no message behind.
  expect(await after(deleted)).toEqual(['employee audit.update', 'finance audit.update'])
})
