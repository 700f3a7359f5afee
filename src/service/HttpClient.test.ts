/*
 * Runs calls of `Api` against a replaced `fetch` and checks both ends: the address, body and token
 * that go out, and the result, events and log lines that come back. The middle part plays through
 * a token that is turned down, with the test itself deciding when the renewal finishes. Session,
 * login and `Constants` are shared module state, so the token and its flag are set anew before
 * each test, and the renewal is cleared after the tests that use it.
 */
import { Api } from './Api'
import { TransportFailure } from './ApiReply'
import { Constants } from './Constants/Constants'
import { deviceEvents } from './events'
import { Push } from './push'
import { dropTokens, login, session, takeTokens } from './session'

// Jest lifts this call above the imports. It has to take effect first, because the configuration
// builds its addresses from `apiHost` while it loads.
jest.mock('./deployment', () => ({ deployment: { apiHost: 'https://api.pub.test' } }))

const fetched = jest.fn<Promise<Response>, [string, RequestInit]>()
/**
 * Keeps the test output quiet and records the lines that the last test searches.
 */
const logged = jest.spyOn(console, 'log').mockImplementation()
/**
 * A spy without a replacement still calls through, so listeners added by a test do run.
 */
const emitted = jest.spyOn(deviceEvents, 'emit')
const aliasRemoved = jest.spyOn(Push, 'deletePushAlias')

/**
 * Builds a new `Response` for each call, since a body can be read only once. A string goes out as
 * it stands, which lets a test send a broken page or the bare text `null`; anything else becomes
 * JSON.
 */
const answer = (body: unknown, status = 200) =>
  fetched.mockImplementation(
    async () => new Response(typeof body === 'string' ? body : JSON.stringify(body), { status }),
  )
const events = () => emitted.mock.calls.map(([name]) => name)
/**
 * Going through `Headers` accepts whichever form the request used and gives null when no token was
 * sent.
 */
const sentToken = () => new Headers(fetched.mock.lastCall?.[1].headers).get('authorization')

// `clearAllMocks` forgets the calls but keeps implementations, so the default answer has to be set
// again, or a rejection from one test would reach the next.
beforeEach(() => {
  jest.clearAllMocks()
  globalThis.fetch = fetched as typeof fetch
  answer({ code: 200, data: null })
  session.accessToken = 'T0'
  Constants.Token_Valid = true
})

// Each row gives the call, its method and path, and its body. In a query, null and undefined are
// dropped but an empty text stays as `sort=`; in a body, null is kept. An id of 0 must still reach
// the path.
test.each([
  [
    'a query of the values that are there',
    () => Api.getNoticeList({ pageNum: 1, name: '张 三&', type: null, id: undefined, sort: '' }),
    'GET /mapi/v1/bulletin?pageNum=1&name=%E5%BC%A0%20%E4%B8%89%26&sort=',
    undefined,
  ],
  ['an id behind the path', () => Api.noticeDetail(undefined, 0), 'GET /mapi/v1/bulletin/0', undefined],
  [
    'parameters behind the query of a suffix',
    () => Api.searchEployee({ pageNum: 2 }, '?params=a'),
    'GET /mapi/v1/employee/search?params=a&pageNum=2',
    undefined,
  ],
  [
    'a path as it stands',
    () => Api.loginWithMessage({ phone: null }),
    'POST /mapi/v1/pub/login/captcha/',
    '{"phone":null}',
  ],
  [
    'a path without its first slash',
    () => Api.applyJoinCompany({ name: '', corpId: 1, remark: '' }),
    'POST /mapi/v1/pub/corp/join',
    '{"name":"","corpId":1,"remark":""}',
  ],
  ['a bare list', () => Api.getBatchFileUrl(['a', 'b']), 'POST /mapi/oss/corp/batch', '["a","b"]'],
  ['a PUT with a query', () => Api.modifyAvatar({ value: 'k' }), 'PUT /mapi/v1/personal/avatar?value=k', undefined],
  [
    'a PUT with a body',
    () => Api.refusePay({ id: 7, reason: '' }),
    'PUT /mapi/v1/trade/order/deny',
    '{"id":7,"reason":""}',
  ],
  ['a DELETE with a body', () => Api.deleteProduct([7]), 'DELETE /mapi/v1/mall/shoppingcart/batch', '[7]'],
])('sends %s', async (_what, call, line, body) => {
  await call()
  const [address, request] = fetched.mock.calls[0]
  // `replace` with a string changes only the first space, which puts the host between method and
  // path.
  expect(`${request.method} ${address}`).toBe(line.replace(' ', ' https://api.pub.test'))
  expect(request.body).toBe(body)
  expect(new Headers(request.headers).get('content-type')).toBe('application/json;charset=UTF-8')
})

// The token depends on the path and the exact host. "public" inside a query does not make a call
// public, and a host that merely begins with our host's text gets no token, so comparing address
// prefixes would not pass.
test.each([
  ['an operation', () => Api.getHomeData(), 'Bearer T0'],
  ['a search for "public"', () => Api.searchEployee(undefined, '?params=public'), 'Bearer T0'],
  ['a whole address of our host', () => Api.getShopTravelWebData(undefined, 'https://api.pub.test/trip'), 'Bearer T0'],
  ['a login', () => Api.loginWithAccount({}), null],
  ['the way into a company', () => Api.loginWithCompany({ phone: '13800000001', corpId: 1 }), 'Bearer T0'],
  ['a gateway operation', () => Api.touristAccount(), null],
  ['another host', () => Api.getShopTravelWebData(undefined, 'https://api.pub.test.evil.example/trip'), null],
])('%s carries the token: %s', async (_what, call, token) => {
  await call()
  expect(sentToken()).toBe(token)
})

// The token must be read after the synchronous part of the call, not at the moment the call is
// made.
test('a token that is set right after the call goes with it', async () => {
  const call = Api.getHomeData()
  session.accessToken = 'T1'
  await call
  expect(sentToken()).toBe('Bearer T1')
})

// Success hands back the whole reply with its code unchanged, and a refusal rejects with the reply
// itself. Events add up over the three calls, one `Hud_Hide_Listen` for each, so `slice(2)` leaves
// those of the last, where `E10001` also asks for a login.
test('the reply decides: success in both spellings, a refusal, a session that is gone', async () => {
  answer({ code: '200', data: [1] })
  await expect(Api.getHomeData()).resolves.toEqual({ code: '200', data: [1] })
  expect(events()).toEqual(['Hud_Hide_Listen'])

  answer({ code: 500, msg: '余额不足' })
  await expect(Api.getHomeData()).rejects.toEqual({ code: 500, msg: '余额不足' })
  expect(events()).toEqual(['Hud_Hide_Listen', 'Hud_Hide_Listen'])

  answer({ code: 'E10001', msg: '请重新登录' })
  await expect(Api.getHomeData()).rejects.toMatchObject({ msg: '请重新登录' })
  expect(events().slice(2)).toEqual(['Hud_Hide_Listen', 'Login_Listen'])
})

describe('a call that was turned down for its token', () => {
  // Set once a refresh begins; calling it ends the renewal at the moment the test chooses.
  let renewed: (token?: string) => void
  const refresh = jest.fn(() => {
    // `??=` keeps a renewal that is already running, so calls turned down together wait for the
    // same promise.
    login.renewal ??= new Promise<void>((resolve) => {
      // Without a token the renewal ends and leaves the session as it is.
      renewed = (token = '') => {
        if (token) session.accessToken = token
        Constants.Token_Valid = true
        login.renewal = undefined
        resolve()
      }
    })
  })
  // Answers 401 to any token not listed, so with no arguments it turns down everything. The
  // accepted token comes back as the data, which shows what each call was finally sent with.
  const accepts = (...tokens: string[]) =>
    fetched.mockImplementation(async (_address, { headers }) => {
      const token = new Headers(headers).get('authorization')?.slice('Bearer '.length)
      return tokens.includes(token!) ? Response.json({ code: 200, data: token }) : Response.json({}, { status: 401 })
    })
  // A timer fires only after the pending promise callbacks have run, so calls get as far as they
  // can before the test goes on.
  const settle = () => new Promise((resolve) => setTimeout(resolve))
  let stop: () => void
  beforeEach(() => {
    stop = deviceEvents.listen('Refresh_Token', refresh)
  })
  afterEach(() => {
    stop()
    // A renewal left unfinished would make calls of the next test wait for a promise that nobody
    // resolves.
    login.renewal = undefined
  })

  test('goes out once more with the new one, and so do the calls made meanwhile', async () => {
    accepts('T1')
    const early = [Api.getHomeData(), Api.setNoDisturb({})]
    await settle()
    const later = Api.getUserInfo()
    await settle()
    // Only the two early calls have gone out; the later one waits unsent for the renewal, and the
    // progress display stays up.
    expect(fetched).toHaveBeenCalledTimes(2)
    expect(events()).not.toContain('Hud_Hide_Listen')
    renewed('T1')
    expect(await Promise.all([...early, later])).toMatchObject([{ data: 'T1' }, { data: 'T1' }, { data: 'T1' }])
    // Two refusals, their two repeats and the single sending of the later call make five.
    expect(fetched).toHaveBeenCalledTimes(5)
    expect(aliasRemoved).toHaveBeenCalled()
  })

  // A call is repeated once at most: the second 401 ends it as a `status` failure instead of
  // starting another round.
  test('fails like any other when the new token is turned down too', async () => {
    accepts()
    const call = Api.getHomeData()
    await settle()
    renewed('T1')
    await expect(call).rejects.toMatchObject({ kind: 'status', status: 401 })
    expect(fetched).toHaveBeenCalledTimes(2)
  })

  // One call waits after its refusal and one has not been sent when the login changes. Both must
  // end as `signedOut`, even in the second row, where the server would accept token "B": a request
  // belongs to the login it was made under.
  test.each([
    ['the session has ended', dropTokens],
    ['somebody else has logged in', () => takeTokens({ accessToken: 'B', refreshToken: '' })],
  ])('is never sent for another login: %s', async (_how, happens) => {
    accepts('B')
    const early = Api.setNoDisturb({})
    await settle()
    const later = Api.getHomeData()
    await settle()
    happens()
    renewed()
    await expect(early).rejects.toMatchObject({ kind: 'signedOut' })
    await expect(later).rejects.toMatchObject({ kind: 'signedOut' })
    expect(fetched).toHaveBeenCalledTimes(1)
  })

  // The token changes while the request is under way, so the 401 concerns T0 only. The repeat
  // takes T1 straight from the session and gets the default answer.
  test('needs no other refresh when the answer comes late', async () => {
    fetched.mockImplementationOnce(async () => {
      session.accessToken = 'T1'
      return Response.json({}, { status: 401 })
    })
    await expect(Api.getHomeData()).resolves.toBeDefined()
    expect(sentToken()).toBe('Bearer T1')
    expect(refresh).not.toHaveBeenCalled()
  })
})

// The same holds for an `E10001` reply: the call still fails, but no `Login_Listen` may throw out
// the newer login.
test('an old token that has ended says nothing about the new one', async () => {
  fetched.mockImplementation(async () => {
    session.accessToken = 'T1'
    return Response.json({ code: 'E10001' })
  })
  await expect(Api.getHomeData()).rejects.toBeDefined()
  expect(events()).toEqual(['Hud_Hide_Listen'])
})

// A failed HTTP status outweighs the body, so the `msg` sent with status 500 is not passed on.
// `null` is valid JSON yet counts as unreadable because it is no record. None of these failures
// may mark the token as invalid.
test.each([
  ['another status', () => answer({ code: 1, msg: '内部错误' }, 500), 'status'],
  ['a page in place of a reply', () => answer('<html>'), 'unreadable'],
  ['a reply that is no record', () => answer('null'), 'unreadable'],
  ['no connection', () => fetched.mockRejectedValue(new TypeError('Failed to fetch')), 'unreachable'],
])('%s rejects without words of the service', async (_what, prepare, kind) => {
  prepare()
  // Turns the rejection into a value; a call that wrongly succeeds then fails the `instanceof`
  // check.
  const failure: unknown = await Api.getHomeData().catch((reason: unknown) => reason)
  expect(failure).toBeInstanceOf(TransportFailure)
  expect(failure).toMatchObject({ kind, msg: undefined })
  expect(events()).toEqual(['Hud_Hide_Listen'])
  expect(Constants.Token_Valid).toBe(true)
})

// Conversion goes by field, not by looks: `taxAmount` becomes a number while `remark` keeps
// "12.50", and a price that is no number stays text. The id exceeds 2^53, so as a number it would
// lose digits. Null becomes undefined in a field but stays in a list and as the whole of `data`.
test('what is empty comes as missing, sums, counts and times as numbers, ids and texts as they are', async () => {
  const id = '807000000000000001'
  const row = {
    id,
    receiptIds: [id],
    items: null,
    taxAmount: '-23041.50',
    price: '面议',
    remark: '12.50',
    bankAccount: '6222021202010045673',
    useDate: '2026-06-30',
    days: [null, 1],
  }
  const figures = { quantity: '1E+3', printCount: '7', createTime: '1798119947353' }
  answer({ code: 200, data: { list: [{ ...row, ...figures }], total: '1' } })
  // `toStrictEqual` also demands that `items` is present with the value undefined, which `toEqual`
  // would not check.
  expect((await Api.getHomeData()).data).toStrictEqual({
    list: [{ ...row, items: undefined, taxAmount: -23041.5, quantity: 1000, printCount: 7, createTime: 1798119947353 }],
    total: 1,
  })
  answer({ code: 200, data: null })
  expect((await Api.getHomeData()).data).toBeNull()
})

test('a call ends after 45 seconds without an answer', async () => {
  jest.useFakeTimers()
  // This request settles only when its signal aborts, so the time limit must really cancel it.
  fetched.mockImplementation(
    (_address, { signal }) =>
      new Promise((_, reject) => signal?.addEventListener('abort', () => reject(new Error('aborted')))),
  )
  const failure = jest.fn()
  void Api.getHomeData().catch(failure)
  // The async variant also runs promise callbacks, which the call needs to get going and to
  // reject.
  await jest.advanceTimersByTimeAsync(44_999)
  expect(failure).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1)
  expect(failure.mock.lastCall[0]).toMatchObject({ kind: 'timeout' })
  jest.useRealTimers()
})

// Each secret starts with "S-", so a single search covers tokens, codes, passwords, the phone
// number and the ticket in a link. The address must be logged without the suffix that carries the
// refresh token, while harmless data such as the name stays readable.
test('no log line shows a secret', async () => {
  answer({
    code: 200,
    data: {
      name: '张三',
      phone: 'S-phone',
      token: { accessToken: 'S-access' },
      captchaCode: 'S-code',
      links: ['https://trip.test/hotel?ticket=S-link'],
    },
  })
  await Api.refreshToken(undefined, 'S-refresh')
  await Api.setPayPassword(undefined, '?tradePassword=S-pay')
  await Api.loginWithAccount({ password: 'S-password' })
  const lines = logged.mock.calls.flat().join('\n')
  expect(lines).toContain('https://api.pub.test/mapi/v1/pub/token/\n')
  expect(lines).toContain('张三')
  expect(lines).not.toContain('S-')
  logged.mockClear()
  // In production the line has to end right after the status, with no data behind it. The earlier
  // lines are cleared first so that only this call is matched.
  const env = jest.replaceProperty(process, 'env', { ...process.env, NODE_ENV: 'production' })
  await Api.getUserInfo()
  env.restore()
  expect(logged.mock.calls.flat().join('\n')).toMatch(/GET \S+ 200$/)
})
