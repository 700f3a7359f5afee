/*
 * Checks two lookups against the demo records: who may approve at each node of a template, and how
 * the roster is grouped. Both compare whole answers with names from those records, so a change of
 * staff or templates shows up here.
 */
import type { UserData } from './testClient'
import { Client } from './testClient'

interface Named {
  id: number
  name: string
}
interface Template extends Named {
  auditors: { job: string; orgId: number }[]
}

test('every node of an approval template has its candidates, but for the one that nobody can fill', async () => {
  const client = await Client.start()
  await client.enter('13800000003')
  const { data: templates } = await client.get<Named[]>('/v1/process/setting?type=AUDIT_SCATTERED')
  // `Promise.all` keeps the order of its input, so names line up with templates and nodes,
  // whichever answer comes first.
  const people = await Promise.all(
    templates.map(async ({ id }) => {
      const { auditors } = (await client.get<Template>(`/v1/process/setting/${id}`)).data
      const candidates = auditors.map(({ job, orgId }) =>
        client.get<Named[]>(`/v1/process/setting/auditor?job=${job}&orgId=${orgId}`),
      )
      return (await Promise.all(candidates)).map(({ data }) => data.map(({ name }) => name).join())
    }),
  )
  // An empty list is a template without nodes; an empty string is a node without candidates.
  expect(people).toEqual([['周子昂', '林晓雯', '陈志远'], ['陈志远'], [], ['沈若楠,韩梅', ''], ['林晓雯', '陈志远']])
})

test('the roster stands under the initials of surnames and keeps hidden phones to itself', async () => {
  const client = await Client.start()
  const { id }: UserData = await client.enter('13800000001')
  const { data } =
    await client.get<{ key: string; data: (Named & { phone: string; hide: boolean })[] }[]>('/v1/employee/roster/v2')
  const keys = data.map(({ key }) => key)
  // Sorting works in place, hence the copy: otherwise the keys would be compared with themselves.
  expect(keys).toEqual([...keys].sort())
  const section = (key: string) => data.find((each) => each.key === key)?.data ?? []
  expect(section('C')).toEqual([expect.objectContaining({ id, name: '陈志远', phone: '13800000001' })])
  // As surnames 单 and 曾 are read Shan and Zeng, not by their commoner readings.
  expect(section('S').map(({ name }) => name)).toContain('单国强')
  expect(section('Z').find(({ name }) => name === '曾雅琪')).toMatchObject({ hide: true, phone: '' })
})
