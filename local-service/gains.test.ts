/*
 * Both tests log in with a phone number, drive the service through its HTTP paths and read the
 * outcome back from lists. The first pays a receipt through the page behind its code and then
 * files others by hand; the second collects money for one condition of a contract. Each takes the
 * first row of a list for the record it has just filed, so nothing else may be filed between a
 * write and the read after it.
 */
import { Client } from './testClient'

interface Code {
  qrText: string
  closeTime: number
}
interface Gain {
  id: number
  dealStatus?: string
  verifiable: boolean
  usePay: boolean
}

test('a receipt is paid once by its code, or waits for the finance staff', async () => {
  const client = await Client.start()
  await client.enter('13800000003')
  const [set] = (await client.get<{ id: number }[]>('/v1/dataset/filtered')).data
  const gain = {
    title: '废料处置款',
    amount: '1200.5',
    client: '王师傅',
    clientId: null,
    dataSetId: set!.id,
    documents: [],
  }
  const rows = async () => (await client.get<{ list: Gain[] }>('/v1/scattered/gain?pageNum=1&pageSize=30')).data.list
  expect(new Set((await rows()).map(({ dealStatus }) => dealStatus))).toEqual(new Set(['DEALING', 'DONE', 'CLOSED']))

  const { data: code } = await client.post<Code>('/v1/scattered/gain/verifi/online', gain)
  const { id } = (await rows())[0]!
  expect((await client.get<Code>(`/v1/scattered/gain/${id}`)).data).toEqual(code)
  // Only the path of the code's address is kept, so the request goes through the test client
  // whatever host the code names.
  const { pathname } = new URL(code.qrText)
  expect(await (await client.fetch(pathname)).text()).toContain('￥1200.50')
  // The payment is confirmed twice. What follows must hold after the second time too: the state is
  // DONE and the order comes to 1200.5.
  for (let time = 0; time < 2; time++) await client.fetch(pathname, { method: 'POST' })
  expect((await rows())[0]).toMatchObject({ id, dealStatus: 'DONE' })
  expect((await client.get(`/v1/sheet/trade/instance/${id}`)).data).toMatchObject({
    order: { status: 'SUCCESS', amount: 1200.5, dealType: 'GAIN' },
  })
  const { list } = (await client.get<{ list: object[] }>('/v1/order/page/emp?pageNum=1&pageSize=1')).data
  expect(list).toMatchObject([{ objectId: id, type: 'SCATTERED', action: 'INCOME', cashAccount: '工商银行基本户' }])

  // Splitting a text at n places gives n + 1 pieces, hence the minus one. Searching the raw JSON
  // finds the name at any depth of the answer.
  const payers = async () => JSON.stringify((await client.get('/v1/contact/list/v2')).data).split('"王师傅"').length - 1
  expect(await payers()).toBe(0)
  for (let time = 0; time < 2; time++)
    expect((await client.post('/v1/scattered/gain/verifi/manual', { ...gain, saveContact: true })).data).toBeNull()
  expect(await payers()).toBe(1)
  expect((await rows())[0]).toMatchObject({ dealStatus: 'DEALING', usePay: false })
  expect((await client.post('/v1/scattered/gain/verifi/manual', { ...gain, amount: '0' })).code).not.toBe(200)
})

test('a contract collects for one of its own conditions', async () => {
  const client = await Client.start()
  await client.enter('13800000003')
  const found = (await client.get<{ id: number }[]>('/v1/scattered/contract?type=GAIN')).data
  const plans = async (id: number) => (await client.get<{ id: number }[]>(`/v1/contract/${id}/plan`)).data
  const [one, other] = found as [{ id: number }, { id: number }]
  const gain = { amount: '500', contrId: one.id, emp: '杭州城投', title: '进度款', tel: '' }
  const [[own], [strange]] = [await plans(one.id), await plans(other.id)]
  // The condition belongs to the second contract while contrId names the first, so the pair is
  // refused.
  expect((await client.post('/v1/contract/gain/online', { ...gain, planId: strange!.id })).code).not.toBe(200)
  const { data } = await client.post<Code>('/v1/contract/gain/online', { ...gain, planId: own!.id })
  await client.fetch(new URL(data.qrText).pathname, { method: 'POST' })
  const { list } = (await client.get<{ list: { id: number }[] }>('/v1/contract/gain?pageNum=1&pageSize=10')).data
  expect(list[0]).toMatchObject({ emp: '杭州城投', status: 'ACCEPT', amount: 500 })
  expect((await client.get(`/v1/contract/balance/${list[0]!.id}/gain`)).data).toBeNull()
})
