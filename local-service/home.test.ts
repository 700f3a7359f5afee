/*
 * These tests compare what two people see of the same service. The first notes both unread counts,
 * lets one person read a message and delete another, and expects the other person's count to stay
 * as it was. The second takes the month's sums from the JSON interface and looks for them in the
 * HTML of the report pages.
 */
import { Client } from './testClient'

interface Message {
  id: number
  category: string
  viewed: boolean
}
interface Group {
  title: string
  categoryDid: number
  empNotify?: { content: string }
}

test('a read message no longer counts and a deleted one is gone, each for its reader alone', async () => {
  const client = await Client.start()
  await client.enter('13800000003')
  const other = client.another()
  await other.enter('13800000001')
  const unread = async (who: Client) => (await who.get<number>('/v1/notify/unread')).data
  const before = [await unread(client), await unread(other)] as const
  expect(before[0]).toBeGreaterThan(1)

  const { data: groups } = await client.get<Group[]>('/v1/notify/group')
  const { categoryDid } = groups.find(({ title }) => title === '审批提醒')!
  const list = async () =>
    (await client.get<{ list: Message[] }>(`/v1/notify?pageNum=1&pageSize=10&categoryDid=${categoryDid}`)).data.list
  const [first, second] = await list()
  expect(first).toMatchObject({ category: '审批提醒', viewed: false })

  await client.get(`/v1/notify/${first!.id}`)
  expect(await unread(client)).toBe(before[0] - 1)
  // The count is compared before this step, because deleting a message that is itself unread could
  // change it as well.
  await client.post('/v1/notify/trash', [second!.id])
  expect((await list()).map(({ id }) => id)).not.toContain(second!.id)
  expect(await unread(other)).toBe(before[1])
})

test('the report pages tell what the home page does, to whoever may know it', async () => {
  const client = await Client.start()
  // The token is read from the client at each call, so the same function serves before login,
  // after it and after a change of person.
  const page = async (path: string) => (await client.fetch(`${path}?embed=true&token=${client.token}`)).text()
  expect(await page('/report')).toContain('登录已过期')
  await client.enter('13800000001')
  const month = `startTime=${new Date(new Date().getFullYear(), new Date().getMonth(), 1).getTime()}`
  const { data } = await client.get<{ debit: number; credit: number }>(`/v1/personal/home/asset/info/time?${month}`)
  // The pages are expected to print sums with grouping and at least two decimals: 1234.5 becomes
  // 1,234.50.
  const [income, expense] = [data.debit, data.credit].map((sum) =>
    sum.toLocaleString('zh-CN', { minimumFractionDigits: 2 }),
  )
  for (const path of ['/report', '/report/receipt']) {
    expect(await page(path)).toContain(`<b>${income}</b>`)
    expect(await page(path)).toContain(`<b>${expense}</b>`)
  }
  await client.enter('13800000003')
  expect(await page('/report')).not.toContain(`<b>${expense}</b>`)
})
