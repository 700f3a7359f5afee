/*
 * Drives the control calls under `/_test/` over real HTTP and checks what they do to ordinary
 * calls. Each test starts a service of its own, so plans, log and strictness can't leak from one
 * into another. The pattern is the same throughout: set something up by a control call, make
 * ordinary calls, then compare what came back.
 */
import { Client } from './testClient'

test('planned answers hold for the next calls of their path only', async () => {
  const client = await Client.start()
  await client.enter('13800000001')
  const plan = (what: object) => client.post('/_test/next', what)

  await plan({ path: '/v1/bulletin', status: 500, times: 2 })
  // With no `times` this holds for one call, and `:id` lets it match `/v1/bulletin/1`.
  await plan({ path: '/v1/bulletin/:id', reply: { code: 7, msg: '不行' } })
  expect((await client.get('/v1/dataset/filtered')).status).toBe(200)
  // The three calls run at once and may arrive in any order, so the statuses are sorted before
  // they are compared.
  const statuses = [1, 2, 3].map(async () => (await client.get('/v1/bulletin')).status)
  expect((await Promise.all(statuses)).sort()).toEqual([200, 500, 500])
  expect(await client.get('/v1/bulletin/1')).toMatchObject({ code: 7, msg: '不行' })

  // Written without the first slash and asked for with a query below: both come down to
  // `/v1/bulletin`.
  await client.post('/_test/data', { path: 'v1/bulletin', data: { list: [], total: 0 } })
  expect((await client.get('/v1/bulletin?pageNum=1')).data).toEqual({ list: [], total: 0 })
  // Replaced data doesn't spare a caller the sign-in.
  client.token = ''
  expect((await client.get('/v1/bulletin')).status).toBe(401)
})

test('the log shows what arrived, and a reset forgets everything', async () => {
  const client = await Client.start()
  await client.enter('13800000001')
  await client.put('/v1/personal/qq?value=12345')
  const seen = () => client.test<object[]>('requests')
  // The call that fetches the log must not show up in it, or the last entry would be that one.
  expect((await seen()).at(-1)).toEqual({
    method: 'PUT',
    path: '/v1/personal/qq',
    query: { value: '12345' },
    body: null,
    token: client.token,
  })

  // The reset ends sessions too, so the old token gets 401 until somebody enters again.
  await client.post('/_test/reset', {})
  expect(await seen()).toEqual([])
  expect((await client.get('/v1/personal/info/v2')).status).toBe(401)
  await client.enter('13800000001')
  expect((await client.get<{ qq: null }>('/v1/personal/info/v2')).data.qq).toBeNull()
})

test('a strict service sends long ids, those in messages too, and numbers as texts; it knows its ids again', async () => {
  const client = await Client.start()
  await client.post('/_test/strict', {})
  const { id } = await client.enter('13800000002')
  // 18 digits are more than a JavaScript number holds exactly, so such an id survives only as
  // text.
  const long = expect.stringMatching(/^8070\d{14}$/)
  expect(id).toEqual(long)

  interface Row {
    id: string
    parameters: object[]
  }
  const { data } = await client.get<{ list: Row[] }>('/v1/notify?pageNum=1&pageSize=1')
  expect(data.list).toMatchObject([{ id: long, parameters: [{ key: 'scene' }, { value: long }] }])
  expect((await client.get(`/v1/notify/${data.list[0]!.id}`)).data).toMatchObject({ id: data.list[0]!.id })

  const orders = await client.get<{ list: object[] }>('/v1/trade/order/page')
  expect(orders.data.list[0]).toMatchObject({
    id: long,
    amount: expect.stringMatching(/^\d+\.\d\d$/),
    createTime: expect.stringMatching(/^\d{13}$/),
  })
})

test('a dropped call gets no answer at all', async () => {
  const client = await Client.start()
  // Without `times` the plan is spent on the first call, and the second one is answered as usual.
  await client.post('/_test/next', { path: '/gateway/m/cfg/tel', drop: true })
  await expect(client.fetch('/gateway/m/cfg/tel')).rejects.toThrow()
  expect((await client.fetch('/gateway/m/cfg/tel')).status).toBe(200)
})
