/*
 * Tests the profile and pay password actions against a real store, with fetch replaced by a spy.
 * Each test sets the answer, runs actions through the store and then looks at the requests, the
 * toasts, the stored profile and the calls on a fake screen. The store, the toasts and the
 * recorded calls start anew before each test, but the fake screen is one object for the whole run.
 */
import { setUserInfo } from '@/page/login/UserActions'
import {
  getCashAccountList,
  getPayAccountList,
  getPayPasswordSmsCode,
  resetPayPassword,
  setPayPassword,
} from '@/page/payment/account/PayPasswordActions'
import { Constants } from '@/service/Constants/Constants'
import { deviceEvents } from '@/service/events'
import { session, takeTokens } from '@/service/session'
import { createAppStore } from '@/store/createAppStore'
import type { Thunk } from '@/store/createAppStore'
import {
  getNoDisturb,
  modifyPassword,
  setNoDisturb,
  updateEmail,
  updateIdentityNo,
  updateQQ,
  updateWechat,
} from './ProfileActions'

const toasts: unknown[] = []
// Registered once for the whole run, so the array must stay the same object; beforeEach empties it
// through its length instead of assigning a new one.
deviceEvents.listen('public_toast_listen', (text) => toasts.push(text))
const console_ = jest.spyOn(console, 'log').mockImplementation(() => {})
const sent = jest.spyOn(globalThis, 'fetch')
/**
 * Gives each request as one line, such as GET /v1/personal/info/v2. The base address is cut off,
 * and an absent body leaves no trailing blank.
 */
const calls = () =>
  sent.mock.calls.map(([address, { method, body } = {}]) =>
    [method, String(address).replace(Constants.HeadUrl, ''), body].filter(Boolean).join(' '),
  )
/**
 * Makes a new Response for each request, because a body can be read only once.
 */
const answer = (data: unknown, code = 200, msg = '') =>
  sent.mockImplementation(async () => new Response(JSON.stringify({ code, msg, data })))

const goBack = jest.fn()
const reset = jest.fn()
const setState = jest.fn()
const show = jest.fn()
/**
 * Stands in for every kind of screen that the actions take, hence both the navigation and the
 * countdown.
 */
const screen = { navigation: { goBack, reset } as never, setState, state: {}, _startCountDown: show }
let store = createAppStore()
const run = (action: Thunk) => store.dispatch(action)

beforeEach(() => {
  // Clears the recorded calls but keeps the implementations, so the console stays silent and fetch
  // needs its answer set back below.
  jest.clearAllMocks()
  toasts.length = 0
  store = createAppStore()
  answer(null)
})

// The email holds a plus and an at sign to show that values are encoded: a bare plus in a query
// may be read as a blank.
test.each([
  ['identityNo', updateIdentityNo, '33010219900101123X', 'identity?identity=33010219900101123X'],
  ['email', updateEmail, 'li+a@qq.com', 'email?value=li%2Ba%40qq.com'],
  ['qq', updateQQ, '10001', 'qq?value=10001'],
  ['wechat', updateWechat, 'fen_vora', 'wechat?value=fen_vora'],
])('%s is changed in the profile', async (field, update, value, path) => {
  const known = { name: '陈志远', email: 'old@qq.com' }
  // Not awaited yet: the profile is replaced while the request is on its way. The edit must then
  // add its field to the new records, so name and email survive unless the email is the field
  // changed.
  const saving = run(update(value, screen))
  // Loaded anew in the meantime.
  store.dispatch(setUserInfo(known))
  await saving
  expect(calls()).toEqual([`PUT /v1/personal/${path}`])
  expect(store.getState().userReducer.userInfo).toEqual({ ...known, [field]: value })
  expect(goBack).toHaveBeenCalledTimes(1)

  // The refusal must show the service's own text and stay on the page, so goBack remains at the
  // one call from the first save.
  answer(null, 500, '格式错误')
  await run(update('x', screen))
  expect(toasts).toEqual(['修改成功', '格式错误'])
  expect(goBack).toHaveBeenCalledTimes(1)
})

test('a new login password ends the session', async () => {
  // Gives the session tokens first, so that the empty one at the end proves they were dropped.
  takeTokens({ accessToken: 'a', refreshToken: 'r' })
  await run(modifyPassword('old123', 'new123', screen))
  expect(calls()).toEqual(['PUT /v1/personal/password {"originPwd":"old123","newPwd":"new123"}'])
  expect(reset).toHaveBeenCalledWith('LoginIndex', 'LoginWithAccount')
  expect(session.accessToken).toBe('')
})

test('a password whose change got no answer is not refused as the wrong one', async () => {
  let password = 'old123'
  // pop yields true once and undefined afterwards, so only the first accepted change loses its
  // answer, after the password has already been replaced.
  const lost = [true]
  sent.mockImplementation(async (_, { body } = {}) => {
    const { originPwd, newPwd } = JSON.parse(String(body)) as Record<string, string>
    if (originPwd !== password) return new Response(JSON.stringify({ code: 500, msg: '原密码错误' }))
    password = newPwd!
    if (lost.pop()) throw new TypeError('Network request failed')
    return new Response(JSON.stringify({ code: 200 }))
  })
  // The wrong password has to come first: a lost answer marks the screen, and later refusals would
  // then be tried again. The second run changes old123 to new123, loses the answer, repeats with
  // new123 as the old password and succeeds, so the user sees one success.
  await run(modifyPassword('old124', 'new123', screen))
  await run(modifyPassword('old123', 'new123', screen))
  expect(toasts).toEqual(['原密码错误', '修改成功'])
  expect(reset).toHaveBeenCalledTimes(1)
})

test('hours without notifications are taken only when they are on, or saved', async () => {
  const hours = { startTime: '23:00', endTime: '07:00' }
  answer({ switchOn: false, ...hours })
  await run(getNoDisturb(screen))
  answer(null, 500, '系统繁忙')
  await run(setNoDisturb('23:00', '07:00', true, screen))
  expect(setState).not.toHaveBeenCalled()
  answer({ switchOn: true, ...hours })
  await run(getNoDisturb(screen))
  // The answer still says switchOn: true, yet openDisturb becomes false: a save shows what was
  // sent, not what came back.
  await run(setNoDisturb('23:00', '07:00', false, screen))
  expect(setState.mock.calls).toEqual([[{ openDisturb: true, ...hours }], [{ openDisturb: false, ...hours }]])
})

test('a pay password travels in the query, is asked for at once and stands in no log line', async () => {
  const companyData = [{ id: 1, name: '基本户' }]
  await run(setPayPassword('135790', { state: { companyData }, paymentPasswordPopView: { show } }))
  expect(show).toHaveBeenCalledWith(companyData)
  // The ampersand in the code must arrive as %26, or it would begin another parameter.
  await run(resetPayPassword('A1&b', '246801', screen))
  expect(goBack).toHaveBeenCalledTimes(1)
  await run(getPayPasswordSmsCode('13800000001', screen))
  // One mock serves as pop-up and countdown: the first call opened the pop-up, the second started
  // the countdown.
  expect(show).toHaveBeenCalledTimes(2)
  expect(calls()).toEqual([
    'GET /v1/personal/info/v2',
    'POST /v1/employee/tradepassword?tradePassword=135790',
    'GET /v1/personal/info/v2',
    'PUT /v1/employee/tradepassword?captcha=A1%26b&tradePassword=246801',
    'GET /v1/pub/captcha?phone=13800000001',
  ])
  expect(toasts).toEqual(['设置成功', '重置成功', '验证码已发送，请查收'])
  // Looks for the code both plain and encoded, since a logged address would hold the encoded form.
  expect(JSON.stringify(console_.mock.calls)).not.toMatch(/135790|246801|A1&b|A1%26b/)
})

test('a first pay password whose answer got lost is asked for, not set again', async () => {
  // Addresses with tradepassword fail, while others answer that a pay password exists. From this
  // the action must report success and open the pop-up.
  sent.mockImplementation(async (address) => {
    if (String(address).includes('tradepassword')) throw new TypeError('Network request failed')
    return new Response(JSON.stringify({ code: 200, data: { tradePassEmpty: false } }))
  })
  await run(setPayPassword('135790', { state: {}, passwordPopView: { show } }))
  expect(toasts).toEqual(['设置成功'])
  expect(show).toHaveBeenCalledTimes(1)
})

test('the company accounts open the pop-up that the direction asks for, and fill the filter', async () => {
  const accounts = [{ id: 1, name: '基本户' }]
  // Two separate mocks tell the pop-ups apart: INCOME opens poundageAlter, the empty direction
  // paymentAlter.
  const orders = { setState, poundageAlter: { show }, paymentAlter: { show: jest.fn() } }
  answer([])
  await run(getPayAccountList('INCOME', orders))
  await run(getCashAccountList(screen))
  expect(toasts).toEqual(['请先添加付款账户'])
  expect(setState).not.toHaveBeenCalled()

  answer(accounts)
  await run(getPayAccountList('INCOME', orders))
  expect(show).toHaveBeenCalledWith(accounts)
  await run(getPayAccountList('', orders))
  expect(orders.paymentAlter.show).toHaveBeenCalledWith(accounts)
  // The filter gets an entry for all accounts in front, checked, and the real ones unchecked.
  await run(getCashAccountList(screen))
  expect(setState).toHaveBeenLastCalledWith({
    accountList: [
      { name: '全部账户', check: true },
      { id: 1, name: '基本户', check: false },
    ],
  })
})
