/*
 * Signs in through the test client and follows one session through refresh, expiry and an end
 * forced from elsewhere. `enter` leaves the client signed in, but a refresh only returns new
 * tokens, so a test has to put the new access token into `client.token` before it goes on. The
 * last test uses bare `fetch` calls to see what is answered without a login.
 */
import { Client } from './testClient'

const owner = '13800000001'

test('a refresh gives a new pair of tokens and voids the old one', async () => {
  const client = await Client.start()
  const { token: old } = await client.enter(owner)

  const refreshed = await client.get<typeof old>(`/v1/pub/token/${old.refreshToken}`)
  expect((await client.get('/v1/personal/info/v2')).status).toBe(401)
  expect((await client.get(`/v1/pub/token/${old.refreshToken}`)).code).not.toBe(200)

  client.token = refreshed.data.accessToken
  expect(await client.get('/v1/personal/info/v2')).toMatchObject({ code: 200, data: { name: '陈志远', org: '总经办' } })
})

test('an expired session can be refreshed, one that was ended elsewhere cannot', async () => {
  const client = await Client.start()
  const { token } = await client.enter(owner)

  // Expiry only stops the access token: `refreshSession` never looks at `expires`, so the refresh
  // token still works.
  await client.post('/_test/session', { phone: owner, state: 'expired' })
  expect((await client.get('/v1/personal/info/v2')).status).toBe(401)
  const refreshed = await client.get<typeof token>(`/v1/pub/token/${token.refreshToken}`)
  client.token = refreshed.data.accessToken

  await client.post('/_test/session', { phone: owner, state: 'revoked' })
  // `sessionOf` still finds an ended session, so the answer is a 200 whose code carries the
  // refusal, unlike the 401 of an expired one.
  expect(await client.get('/v1/personal/info/v2')).toMatchObject({ status: 200, code: 'E10001' })
  expect((await client.get(`/v1/pub/token/${refreshed.data.refreshToken}`)).code).toBe('E10001')

  await client.enter(owner)
  expect((await client.get('/v1/personal/info/v2')).code).toBe(200)
})

test('only logins and the gateway answer without a token, and other origins can read a 401', async () => {
  const client = await Client.start()
  const answer = await client.fetch('/mapi/v1/bulletin')
  expect([answer.status, answer.headers.get('access-control-allow-origin')]).toEqual([401, '*'])
  // `%6d` is an encoded `m`: the path has to be judged decoded.
  expect((await client.fetch('/%6dapi/v1/bulletin')).status).toBe(401)
  expect((await client.fetch('/mapi/v1/bulletin', { method: 'OPTIONS' })).status).toBe(204)
  const version = await client.fetch('/gateway/m/cfg/version/android')
  expect(await version.json()).toMatchObject({ data: { code: 1 } })
})
