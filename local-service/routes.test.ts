/*
 * Puts a small area of note routes into the shared `areas` and drives it through a client, which
 * tries the route builders, filters, undoing and refusals on rows whose values are known. The area
 * is pushed while the module loads, before a test starts its client, because the service registers
 * the routes it finds in `areas` when it is set up. Calls then pass the login check and reach the
 * `notes` collection, which keeps its rows by company. The tests read the outcome back through the
 * same routes.
 */
import { areas } from './areas'
import type { Call } from './caller'
import { collection } from './collections'
import { many } from './demo'
import { Refusal } from './refusal'
import { acts, answers, creates, deletes, details, pages, updates } from './routes'
import { Client } from './testClient'

interface Note {
  id: number
  title: string
  status: string
  createTime: number
}

/**
 * Indexes run from 0 to 22 and `createTime` falls from 1000 to 978, so the newest stands first;
 * the eleven odd ones are open.
 */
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
      // Changing the note in place is enough, as `acts` reports the change to the collection
      // afterwards.
      note.status = 'CLOSED'
    }),
    answers('POST', '/v1/note/broken', ({ company, body }: Call<{ refused: boolean }>) => {
      const [first] = notes.rows(company)
      // A removal, a change and an addition all happen before the throw, so that each kind has to
      // be undone.
      notes.remove(company, notes.rows(company)[1]?.id)
      // `more` is a key the note did not have: copying the old values back over it would leave
      // this one behind.
      Object.assign(first!, { title: 'Changed', more: 1 })
      notes.changed(company, notes.add(company, { title: 'New', status: 'OPEN', createTime: 3000 }))
      throw body.refused ? new Refusal('No') : new TypeError('Broken')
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
  // Page 3 starts at (3 - 1) * 10 = 20, which leaves three of the 23 rows.
  expect(await titles('pageNum=3&pageSize=10&status=')).toEqual([23, 'Note 20', 'Note 21', 'Note 22'])
  expect((await titles('pageNum=1&pageSize=10&status=OPEN')).slice(0, 3)).toEqual([11, 'Note 1', 'Note 3'])
  // Both ends of the period belong to it: Note 1 was created at 999, Note 2 at 998.
  expect(await titles('startTime=998&endTime=999')).toEqual([2, 'Note 1', 'Note 2'])
  // The text sent as `name` is looked for in `title`; the empty `startTime` becomes 0 and excludes
  // no row.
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
  // The same person in another company must not reach the note by its id.
  expect((await elsewhere.call('DELETE', `/v1/note/${id}`)).code).not.toBe(200)
  expect((await elsewhere.get<Page>('/v1/note/page')).data.total).toBe(23)

  expect((await client.call('DELETE', `/v1/note/${id}`)).code).toBe(200)
  expect(await client.get(`/v1/note/${id}`)).toMatchObject({ status: 200, msg: '记录不存在或已删除', data: null })
  expect((await first()).title).toBe('Note 0')
})

test('of a call that is refused or breaks nothing stays, and nobody hears of it', async () => {
  const client = await signedIn()
  const logged = jest.spyOn(console, 'error').mockImplementation()
  // Throws on purpose: a follower that fails must not spoil the call it hears of.
  const heard = jest.fn(() => {
    throw new Error('A follower breaks')
  })
  notes.follow(heard)
  const all = () => client.get<Page>('/v1/note/page?pageSize=99')
  const before = await all()
  expect(await client.post('/v1/note/broken', { refused: true })).toMatchObject({ status: 200, code: 400, msg: 'No' })
  expect(await client.post('/v1/note/broken')).toMatchObject({ status: 200, code: 500, msg: '服务出错，请稍后再试' })
  expect(await all()).toEqual(before)
  expect(heard).not.toHaveBeenCalled()

  await client.post('/v1/note', { title: 'New' })
  expect((await all()).data.total).toBe(before.data.total + 1)
  expect(heard).toHaveBeenCalledTimes(1)
  // One entry comes from the `TypeError`, the other from the follower; a refusal is answered
  // without being logged.
  expect(logged).toHaveBeenCalledTimes(2)
  logged.mockRestore()
})

test('an operation that is not built is named in a refusal', async () => {
  const client = await signedIn()
  // `:id` takes digits only, so `sum` is not mistaken for a record and ends at the catch-all, like
  // the unknown path.
  for (const path of ['/v1/note/sum', '/v1/nowhere/7']) {
    const { status, code, msg } = await client.get(`${path}?a=1`)
    expect([status, code, msg]).toEqual([200, 404, `本地服务还没有这个接口，新增后需重启 npm start：GET ${path}`])
  }
})
