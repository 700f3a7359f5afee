import { Client } from './testClient'

test('planned answers hold for the next calls of their path only', async () => {
  const client = await Client.start()
  await client.enter('13800000001')
  const plan = (what: object) => client.post('/_test/next', what)

  await plan({ path: '/v1/bulletin', status: 500, times: 2 })
  await plan({ path: '/v1/bulletin/:id', reply: { code: 7, msg: '不行' } })
  expect((await client.get('/v1/dataset/filtered')).status).toBe(200)
  const statuses = [1, 2, 3].map(async () => (await client.get('/v1/bulletin')).status)
  expect((await Promise.all(statuses)).sort()).toEqual([200, 500, 500])
  expect(await client.get('/v1/bulletin/1')).toMatchObject({ code: 7, msg: '不行' })

  await client.post('/_test/data', { path: 'v1/bulletin', data: { list: [], total: 0 } })
  expect((await client.get('/v1/bulletin?pageNum=1')).data).toEqual({ list: [], total: 0 })
  client.token = ''
  expect((await client.get('/v1/bulletin')).status).toBe(401)
})

test('the log shows what arrived, and a reset forgets everything', async () => {
  const client = await Client.start()
  await client.enter('13800000001')
  await client.put('/v1/personal/qq?value=12345')
  const seen = () => client.test<object[]>('requests')
  expect((await seen()).at(-1)).toEqual({
    method: 'PUT',
    path: '/v1/personal/qq',
    query: { value: '12345' },
    body: null,
    token: client.token,
  })

  await client.post('/_test/reset', {})
  expect(await seen()).toEqual([])
  expect((await client.get('/v1/personal/info/v2')).status).toBe(401)
  await client.enter('13800000001')
  expect((await client.get<{ qq: null }>('/v1/personal/info/v2')).data.qq).toBeNull()
})

test('a dropped call gets no answer at all', async () => {
  const client = await Client.start()
  await client.post('/_test/next', { path: '/gateway/m/cfg/tel', drop: true })
  await expect(client.fetch('/gateway/m/cfg/tel')).rejects.toThrow()
  expect((await client.fetch('/gateway/m/cfg/tel')).status).toBe(200)
})
