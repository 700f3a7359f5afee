/*
 * Tests how a company takes in, changes and removes its people, and what that does to their logins
 * and rights. Each test begins with open, which enters as 13800000001 and hands back lookups that
 * read the staff list anew, so they show the state after the last change. Other people act through
 * a second client, which needs a token of its own first.
 */
import type { UserData } from './testClient'
import { Client } from './testClient'

interface Person {
  id: number
  name: string
  phone: string
  status: string
  empStatus: string
  roleIds: number[]
  orgId: number
}
/**
 * Fields that the employee forms have in common; open adds a department and a role, the tests a
 * name and a phone. In the spreads what comes later wins, as isApply: true does for an
 * application.
 */
const facts = {
  status: 'OK',
  empNo: 'HE0900',
  gender: 'MALE',
  registTime: 1,
  empStatus: 'WORKING',
  job: 'ORDINARY',
  email: null,
  identityNo: null,
  qq: null,
  wechat: null,
  isApply: false,
}

async function open() {
  const boss = await Client.start()
  await boss.enter('13800000001')
  // Reads a single page of 50, so who relies on the person being among them.
  const people = async () => (await boss.get<{ list: Person[] }>('/v1/employee/page?pageSize=50')).data.list
  const who = async (name: string) => (await people()).find((person) => person.name === name)!
  const [role, other] = (await boss.get<{ id: number }[]>('/v1/employee/role')).data.map(({ id }) => id)
  const { orgId } = await who('周子昂')
  return { boss, people, who, form: { ...facts, orgId, roleId: role }, otherRole: other }
}

/** Logs in as people without a password do. */
async function withCode(client: Client, phone: string) {
  // The code has to be requested before the login can send it. The token kept here is that of the
  // account; to work in a company, a test swaps it for the one that login/corp returns.
  await client.get(`/v1/pub/captcha?phone=${phone}`)
  const { data } = await client.post<UserData>('/v1/pub/login/captcha/', { phone, captcha: await client.code(phone) })
  client.token = data.token.accessToken
  return data
}

test('a new employee gets in with an SMS code, also after a change of the phone, and not once removed', async () => {
  const { boss, people, who, form } = await open()
  const worker = boss.another()
  expect((await boss.post('/v1/employee', { ...form, name: '新人', phone: '13900000001' })).code).toBe(200)
  expect((await people())[0]).toMatchObject({ name: '新人', status: 'OK' })
  expect((await boss.get('/v1/employee/last/no')).data).toBe('HE0900')
  // The same phone can't be taken on twice by one company.
  expect((await boss.post('/v1/employee', { ...form, name: '新人', phone: '13900000001' })).code).not.toBe(200)

  const { id } = await who('新人')
  expect((await boss.put('/v1/employee', { ...form, id, name: '新人', phone: '13900000002' })).code).toBe(200)
  // The old phone can still log in but leads to no company; the employment has moved to the new
  // number.
  expect((await withCode(worker, '13900000001')).corporations).toEqual([])
  const { corporations } = await withCode(worker, '13900000002')
  const enter = `/v1/personal/login/corp?phone=13900000002&corpId=${corporations[0]?.id}`
  worker.token = (await worker.post<{ token: { accessToken: string } }>(enter)).data.token.accessToken
  expect((await worker.get('/v1/contact/list')).code).toBe(200)

  expect((await boss.put(`/v1/employee/${id}/remove?flag=true`)).code).toBe(200)
  // The worker still uses the token from before the removal: it has to stop working at once, not
  // at the next login.
  expect((await worker.get('/v1/contact/list')).code).toBe('E10001')
  // Removing somebody keeps their row and changes both statuses.
  expect(await who('新人')).toMatchObject({ status: 'DISABLED', empStatus: 'DISSMISSION' })
  expect((await withCode(worker, '13900000002')).corporations).toEqual([])
})

test('a company that writes down another phone for somebody does not get their login', async () => {
  const { boss: founder, form } = await open()
  const clerk = '13800000002'
  const { userId } = await founder.login('13800000006')
  const company = { fullName: '湖州一木工程有限公司', name: '一木工程', logo: '', serviceTel: '', userId }
  founder.token = (await founder.post<{ token: { accessToken: string } }>('/v1/corp', company)).data.token.accessToken
  const [org] = (await founder.get<{ id: number }[]>('/v1/organization/tree')).data
  const [role] = (await founder.get<{ id: number }[]>('/v1/employee/role')).data
  // The department and role in form belong to the other company, so the new company's own replace
  // them.
  const person = { ...form, name: '林晓雯', orgId: org?.id, roleId: role?.id }
  expect((await founder.post('/v1/employee', { ...person, phone: clerk })).code).toBe(200)
  const { data } = await founder.get<{ list: Person[] }>('/v1/employee/page')
  const { id } = data.list.find(({ phone }) => phone === clerk)!
  expect((await founder.put('/v1/employee', { ...person, id, phone: '13900000009' })).code).toBe(200)

  const names = (companies: { name: string }[]) => companies.map(({ name }) => name)
  // The new number sees the new company alone, and the clerk's own phone still leads to 衡屿建设
  // alone. Had the edit changed the phone of the clerk's account, the new number would open 衡屿建设
  // as well.
  expect(names((await withCode(founder.another(), '13900000009')).corporations)).toEqual(['一木工程'])
  expect(names((await founder.another().login(clerk)).corporations)).toEqual(['衡屿建设'])
})

test('nor does it get the login of somebody who has a password and no other company', async () => {
  const { boss, who, form } = await open()
  const stranger = { ...form, name: '郑可欣', phone: '13800000006' }
  await boss.post('/v1/employee', stranger)
  const changed = { ...stranger, id: (await who('郑可欣')).id, phone: '13900000009' }
  expect((await boss.put('/v1/employee', changed)).code).toBe(200)
  // The account keeps its login but has no company left; the company goes with the number that it
  // wrote down.
  expect((await boss.another().login('13800000006')).corporations).toEqual([])
  expect((await withCode(boss.another(), '13900000009')).corporations).toMatchObject([{ name: '衡屿建设' }])
})

test('a new colleague does the finance work for as long as they have such a post', async () => {
  const { boss, who, form } = await open()
  const posts = (await boss.get<{ id: number; name: string }[]>('/v1/employee/role')).data
  const clerk = { ...form, name: '新人', phone: '13900000001' }
  const as = (post: string) => ({ ...clerk, roleId: posts.find(({ name }) => name === post)?.id })
  await boss.post('/v1/employee', as('出纳'))
  const worker = boss.another()
  const { corporations } = await withCode(worker, clerk.phone)
  const enter = `/v1/personal/login/corp?phone=${clerk.phone}&corpId=${corporations[0]?.id}`
  worker.token = (await worker.post<{ token: { accessToken: string } }>(enter)).data.token.accessToken
  const orders = async () => (await worker.get('/v1/order/page/corp')).code
  expect(await orders()).toBe(200)
  // The worker keeps the same token across this change, so the refusal below shows that rights
  // follow the present post and aren't fixed at login.
  await boss.put('/v1/employee', { ...as('施工员'), id: (await who('新人')).id })
  expect(await orders()).not.toBe(200)
})

test('whoever joins the finance department is not the approver whom forms begin with', async () => {
  const { boss, who, form } = await open()
  const { orgId } = await who('林晓雯')
  const types = (await boss.get<{ id: number; name: string }[]>('/v1/sheet/trade/list/emp')).data
  const { id } = types.find(({ name }) => name === '费用报销')!
  const path = `/v1/sheet/trade/${id}/instance/pretreatment`
  // There is one list of people for each approval node; the first node is the finance department.
  const approvers = async () => (await boss.get<{ auditors: Person[][] }>(path)).data.auditors[0]!
  const before = await approvers()
  expect((await boss.post('/v1/employee', { ...form, orgId, name: '新人', phone: '13900000001' })).code).toBe(200)
  // Arrays are compared by length and position here, so the newcomer has to come last and nobody
  // may be missing. The sorting by id in configOf provides for that.
  expect(await approvers()).toMatchObject([...before, { name: '新人' }])
})

test('an invitation leads to a page that tells how to join that company', async () => {
  const { boss } = await open()
  const address = (await boss.get<string>('/v1/employee/join')).data
  expect(await (await fetch(address)).text()).toContain('搜索“浙江衡屿建设工程有限公司”，提交申请')
})

test('an application is decided once', async () => {
  const { boss, who, form } = await open()
  const waiting = async () =>
    (await boss.get<{ list: { id: number; userId: number; name: string; phone: string }[] }>('/v1/employee/apply/page'))
      .data.list
  const [first, second] = await waiting()
  // The application's id goes along as corpJoinId, which tells the service which application this
  // new employee settles.
  const accept = (application = first!) =>
    boss.post('/v1/employee', { ...form, ...application, corpJoinId: application.id, isApply: true })
  // Without the encoding, the & would end the reason after 人满.
  const deny = (id = 0) => boss.put(`/v1/employee/apply/deny?id=${id}&reason=${encodeURIComponent('人满 & 谢谢')}`)
  expect((await accept()).code).toBe(200)
  expect(await who(first!.name)).toMatchObject({ phone: first!.phone })
  // A decision holds both ways: an accepted application can't be denied, nor a denied one
  // accepted. Three were waiting at first, so one is left at the end.
  expect((await deny(first!.id)).code).not.toBe(200)
  expect((await deny(second!.id)).code).toBe(200)
  expect((await accept(second)).code).not.toBe(200)
  expect(await waiting()).toHaveLength(1)

  const applicant = boss.another()
  await withCode(applicant, second!.phone)
  const { data } = await applicant.get<{ list: object[] }>('/v1/corp/join/page?pageNum=1')
  expect(data.list[0]).toMatchObject({ reason: '人满 & 谢谢', resultTxt: '已拒绝' })
})

test('keeps the roles that somebody has, the administrator, and the records from those without the right', async () => {
  const { boss, who, form, otherRole } = await open()
  const both = await who('曾雅琪')
  // Sends the person's whole record back. roleId stands last so that it wins over the one in form.
  const edit = (roleId?: number) => boss.put('/v1/employee', { ...form, ...both, roleId })
  // The form names one role although this person has several. One that they already hold leaves
  // the roles as they are; one that they lack replaces them all, so that only otherRole remains.
  await edit(both.roleIds[1])
  expect((await who('曾雅琪')).roleIds).toEqual(both.roleIds)
  await edit(otherRole)
  expect((await who('曾雅琪')).roleIds).toEqual([otherRole])

  const owner = await who('陈志远')
  expect((await boss.put(`/v1/employee/${owner.id}/remove?flag=false`)).code).not.toBe(200)
  const finance = boss.another()
  await finance.enter('13800000002')
  // Rights come in steps: this account may read the staff list but not remove anybody, and the
  // next one may not even open a single person.
  expect((await finance.get('/v1/employee/page')).code).toBe(200)
  expect((await finance.put(`/v1/employee/${both.id}/remove?flag=false`)).code).not.toBe(200)
  await finance.enter('13800000003')
  expect((await finance.get(`/v1/employee/${both.id}`)).code).not.toBe(200)
})
