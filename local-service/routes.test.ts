import { areas } from './areas'
import { collection } from './collections'
import { many } from './demo'
import { acts, creates, deletes, details, pages, updates } from './routes'
import { Client } from './testClient'

interface Note {
  id: number
  title: string
  status: string
  createTime: number
}

const notes = collection<Note>('note', () =>
  many(23, (index) => ({ title: `Note ${index}`, status: index % 2 ? 'OPEN' : 'DONE', createTime: 1000 - index })),
)

areas.push({
  name: 'notes',
  routes: [
    pages('/v1/note/page', notes, { equal: ['status'], time: 'createTime', search: ['name', 'title'] }),
    details('/v1/note/:id', notes),
    creates('/v1/note', notes, ({ title }: Note) => ({ title, status: 'OPEN', createTime: 2000 })),
    updates('/v1/note', notes),
    deletes('/v1/note/:id', notes),
    acts('POST', '/v1/note/:id/close', notes, (note) => {
      note.status = 'CLOSED'
    }),
  ],
})

interface Page {
  list: Note[]
  total: number
}

const signedIn = async () => {
  const client = await Client.start()
  await client.enter('13800000004', '衡屿建设')
  return client
}

test('lists come page by page and filtered; an empty filter filters nothing', async () => {
  const client = await signedIn()
  const titles = async (query: string) => {
    const { data } = await client.get<Page>(`/v1/note/page?${query}`)
    return [data.total, ...data.list.map(({ title }) => title)]
  }
  expect(await titles('pageNum=3&pageSize=10&status=')).toEqual([23, 'Note 20', 'Note 21', 'Note 22'])
  expect((await titles('pageNum=1&pageSize=10&status=OPEN')).slice(0, 3)).toEqual([11, 'Note 1', 'Note 3'])
  expect(await titles('startTime=998&endTime=999')).toEqual([2, 'Note 1', 'Note 2'])
  expect(await titles('name=22&startTime=')).toEqual([1, 'Note 22'])
})

test('what is created can be opened, changed, acted on and deleted again, in its own company only', async () => {
  const client = await signedIn()
  await client.post('/v1/note', { title: 'New' })
  const first = async () => (await client.get<Page>('/v1/note/page')).data.list[0] as Note
  const { id, title } = await first()
  expect(title).toBe('New')

  await client.put('/v1/note', { id, title: 'Changed' })
  await client.post(`/v1/note/${id}/close`)
  // Clients have to take the code as a text, too.
  expect(await client.get(`/v1/note/${id}`)).toMatchObject({
    code: '200',
    data: { title: 'Changed', status: 'CLOSED' },
  })

  const elsewhere = client.another()
  await elsewhere.enter('13800000004', '栖木装饰')
  expect((await elsewhere.call('DELETE', `/v1/note/${id}`)).code).not.toBe(200)
  expect((await elsewhere.get<Page>('/v1/note/page')).data.total).toBe(23)

  expect((await client.call('DELETE', `/v1/note/${id}`)).code).toBe(200)
  expect(await client.get(`/v1/note/${id}`)).toMatchObject({ status: 200, msg: '记录不存在或已删除', data: null })
  expect((await first()).title).toBe('Note 0')
})

test('an operation that is not built is named in a refusal', async () => {
  const client = await signedIn()
  for (const path of ['/v1/note/sum', '/v1/nowhere/7']) {
    const { status, code, msg } = await client.get(`${path}?a=1`)
    expect([status, code, msg]).toEqual([200, 404, `本地服务还没有这个接口：GET ${path}`])
  }
})
