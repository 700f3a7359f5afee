/*
 * Runs the login routes as clients use them, from the first password to the company that is
 * entered. Each test starts its own client; where a code is needed, one call has to ask for it
 * before `client.code(phone)` can read it back. Refusals show in `code` or `msg` of the answer,
 * while a caller without a login meets HTTP status 401.
 */
import type { UserData } from './testClient'
import { Client } from './testClient'

// The row with two companies also matters to the test on entering a company, which takes them as
// first and second.
test.each([
  ['13800000001', 'OK', 1],
  ['13800000004', 'OK', 2],
  ['13800000006', 'NO_CORP', 0],
  ['13800000007', 'PERFECT', 0],
])('%s logs in with status %s and %i companies', async (phone, status, count) => {
  const data = await (await Client.start()).login(phone)
  expect(data).toMatchObject({ status, token: { accessToken: expect.any(String) } })
  expect(data.corporations).toHaveLength(count)
  // A login lists the companies but enters none, not even where there is only one.
  expect(data).not.toHaveProperty('corp')
})

test('a second factor asks for a code and takes the right one only once', async () => {
  const client = await Client.start()
  const phone = '13800000005'
  const login = (captcha: string, status = 'CAPTCHA') =>
    client.post<UserData>('/v1/pub/login/password', { phone, password: 'fenvora123', status, captcha })

  const first = await login('', 'LOGIN')
  expect(first.data.status).toBe('CAPTCHA')
  // A token at this point would make the password alone enough.
  expect(first.data).not.toHaveProperty('token')
  const code = await client.code(phone)
  expect(code).toMatch(/^\d{6}$/)
  // The wrong code is chosen so that it cannot equal the right one by chance. A failed try must
  // not use the code up, since the next line logs in with it.
  expect((await login(code === '000000' ? '111111' : '000000')).msg).toBe('验证码错误')
  expect((await login(code)).data.status).toBe('OK')
  expect((await login(code)).msg).toBe('验证码错误')
})

test('an unknown phone gets an account, finishes it and creates a company of its own', async () => {
  const client = await Client.start()
  const phone = '13911112222'
  await client.get(`/v1/pub/captcha?phone=${phone}&device=ANDROID`)
  const captcha = await client.code(phone)
  const { data } = await client.post<UserData>('/v1/pub/login/captcha/', { phone, captcha, openid: '', unionid: '' })
  expect(data.status).toBe('PERFECT')

  // The calls below act for the new account, so its token is set by hand after the plain `post`.
  client.token = data.token.accessToken
  const person = { id: data.userId, name: '罗一', password: 'abc123' }
  // The repeated password differs in its last character. The refusal must leave the account
  // unfinished, so that the same call can succeed right after.
  expect((await client.put('/v1/pub/perfect', { ...person, rePassword: 'abc124' })).code).not.toBe(200)
  expect(await client.put('/v1/pub/perfect', { ...person, rePassword: 'abc123' })).toMatchObject({
    data: { status: 'NO_CORP' },
  })

  await client.login(phone, 'abc123')
  const company = { fullName: '湖州一木工程有限公司', name: '一木工程', logo: '', serviceTel: '', userId: data.userId }
  const created = await client.post<UserData>('/v1/corp', company)
  expect(created.data).toMatchObject({ type: 'BOSS', status: 'OK', corp: { name: '一木工程' } })
  expect(created.data.authes).toHaveLength(8)
  expect((await client.post('/v1/corp', company)).msg).toBe('该企业已存在')
})

test('a company is entered by its members alone, and a phone number is no login', async () => {
  const client = await Client.start()
  // The phone stays that of a member in every call, so only the token tells the callers apart.
  const path = (id: number) => `/v1/pub/login/corp?phone=13800000004&corpId=${id}`
  const member = client.another()
  const { corporations } = await member.login('13800000004')
  const [first, second] = corporations.map(({ id }) => id) as [number, number]

  expect((await client.get(path(second))).status).toBe(401)
  await client.login('13800000001')
  expect((await client.get(path(second))).msg).toBe('您不是该企业的成员')
  const entered = [await member.get<UserData>(path(first)), await member.get<UserData>(path(second))]
  expect(entered.map(({ data }) => data.type)).toEqual(['FINANCE', 'BOSS'])
  // The id belongs to the membership: one person has a different one in each company.
  expect(entered[0]?.data.id).not.toBe(entered[1]?.data.id)
})

test('a reset password replaces the old one', async () => {
  const client = await Client.start()
  const phone = '13800000002'
  await client.get(`/v1/pub/reset/captcha/v2?phone=${phone}`)
  const captcha = await client.code(phone)
  // Verifying must leave the code valid, for the reset itself sends it again.
  expect((await client.get(`/v1/pub/reset/captcha/verify/v2?phone=${phone}&captcha=${captcha}`)).code).toBe(200)
  expect((await client.post('/v1/pub/reset/pwd/v2', { phone, captcha, password: 'new456' })).code).toBe(200)

  const login = (password: string) => client.post('/v1/pub/login/password', { phone, password, status: 'LOGIN' })
  expect((await login('fenvora123')).msg).toBe('账号或密码错误')
  expect((await login('new456')).code).toBe(200)
})

test('the company-code login asks for a code only after the right password', async () => {
  const client = await Client.start()
  const loginName = '13800000005@hengyu'
  // Refused as long as no password was given; the same address is called again below, after the
  // password.
  expect((await client.get(`/gateway/m/login/captcha?loginName=${loginName}`)).code).not.toBe(200)
  expect(await client.post('/gateway/m/login', { loginName, password: 'fenvora123' })).toMatchObject({
    code: 200,
    data: null,
  })
  await client.get(`/gateway/m/login/captcha?loginName=${loginName}`)
  // The code is kept under the phone alone, without the company part of the login name.
  const captcha = await client.code('13800000005')
  expect(await client.post('/gateway/m/login/verify', { loginName, captcha })).toMatchObject({
    data: { status: 'OK', corp: { name: '衡屿建设' } },
  })
})

test('somebody asks to join a company once and finds the application in the own list', async () => {
  const client = await Client.start()
  const { userId } = await client.login('13800000006')
  const [found] = (await client.get<{ id: number }[]>(`/v1/pub/corp/list/light?name=${encodeURIComponent('松禾')}`))
    .data
  const application = { name: '郑可欣', userId, corpId: found?.id, remark: '设计师' }
  expect((await client.post('/v1/pub/corp/join', application)).code).toBe(200)
  expect((await client.post('/v1/pub/corp/join', application)).code).not.toBe(200)
  // `toMatchObject` compares the lengths of arrays, so the refused repeat must not have added a
  // row: the new application comes first, and two others make it three.
  expect(await client.get('/v1/corp/join/page?pageNum=1&pageSize=10')).toMatchObject({
    data: { total: 3, list: [{ fullName: '杭州松禾建筑设计有限公司', resultTxt: '审核中' }, {}, {}] },
  })
})
