/*
 * Checks how a login is written, read back and forgotten, with memory stores in place of the
 * device's own. Setting `device.tokens` to undefined turns the simulated phone into a browser,
 * where the tokens lie in the user record itself.
 */
import { deployment } from './deployment'
import { device, memoryStore } from './device'
import { keptLogin } from './keptLogin'

const user = { id: 7, name: '陈志远', token: { accessToken: 'a1', refreshToken: 'r1' } }
const plain = () => device.storage.get('user_data')

// Fresh stores for each test, so no login leaks into the next.
beforeEach(() => Object.assign(device, { storage: memoryStore(), tokens: memoryStore() }))

test('a phone keeps the tokens of a login apart, and a log-out takes both', async () => {
  await keptLogin.write(user)
  expect(await plain()).toBe('{"id":7,"name":"陈志远"}')
  expect(await keptLogin.read()).toEqual(user)
  // Neither call is awaited: the removal has to win although the write began just before it.
  keptLogin.keep(user)
  keptLogin.forget()
  expect(await keptLogin.read()).toBeUndefined()
  expect(await device.tokens?.get('session_tokens')).toBeNull()
})

test('a login without its own tokens is none: after a restored backup, or when they could not be written', async () => {
  await keptLogin.write(user)
  // The user record now says 8 while the tokens still carry userId 7, so the pair is refused.
  await device.storage.set('user_data', '{"id":8}')
  expect(await keptLogin.read()).toBeUndefined()
  // An empty token store has no userId to match either.
  device.tokens = memoryStore()
  expect(await keptLogin.read()).toBeUndefined()
})

test('a browser keeps them together', async () => {
  device.tokens = undefined
  await keptLogin.write(user)
  expect(JSON.parse((await plain()) ?? '')).toEqual(user)
  expect(await keptLogin.read()).toEqual(user)
})

test.each([
  ['phone', memoryStore()],
  ['browser', undefined],
])('a login kept by a %s is for the service that gave it', async (_, tokens) => {
  device.tokens = tokens
  const service = jest.replaceProperty(deployment, 'apiHost', 'https://first.example.com')
  await keptLogin.write(user)
  expect(await keptLogin.read()).toEqual(user)
  service.replaceValue('https://second.example.com')
  expect(await keptLogin.read()).toBeUndefined()
  service.restore()
})
