/*
 * Runs refreshTokens with a real store, session and page stack and a device storage in memory; the
 * two service calls are replaced. The cases cover a refresh that succeeds, one that ends the
 * session, and one overtaken by a log-out or another login. The setup puts the same login into
 * storage and session, so each case starts with a1 and r1.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { openPages, rootNavigation } from '@/screen/navigation'
import { Api } from '@/service/Api'
import { device, memoryStore } from '@/service/device'
import { deviceEvents } from '@/service/events'
import { login, session, takeTokens } from '@/service/session'
import { createAppStore } from '@/store/createAppStore'
import { refreshTokens } from './tokenRefresh'

const Stack = createNativeStackNavigator()
const Nothing = () => null
const old = { accessToken: 'a1', refreshToken: 'r1' }
const fresh = { accessToken: 'a2', refreshToken: 'r2' }
const user = { id: 7, name: '陈志远', status: 'OK', corp: { id: 1 }, token: old }
const reply = <Data,>(data: Data) => ({ code: 200, data })
/**
 * JSON.parse throws on an empty text, so a missing or empty entry is read as null.
 */
const kept = async () => JSON.parse((await device.storage.get('user_data')) || 'null') as unknown

let store: ReturnType<typeof createAppStore>
let ask: jest.SpyInstance

beforeEach(async () => {
  device.storage = memoryStore()
  await device.storage.set('user_data', JSON.stringify(user))
  takeTokens(old)
  store = createAppStore()
  ask = jest.spyOn(Api, 'refreshToken').mockResolvedValue(reply(fresh))
  jest.spyOn(Api, 'getUserInfo').mockResolvedValue(reply({ name: '陈志远' }))
  await render(
    <NavigationContainer ref={rootNavigation}>
      <Stack.Navigator initialRouteName="MainTab">
        {['MainTab', 'LoginIndex', 'NewContract'].map((name) => (
          <Stack.Screen key={name} name={name} component={Nothing} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  )
})

const refresh = () =>
  act(async () => {
    // The second call comes before the first has finished and has to join it, which the single
    // request expected below proves.
    refreshTokens(store.dispatch)
    refreshTokens(store.dispatch)
    await login.renewal
  })

test('one refresh serves all calls; the new tokens are kept and the pages stay as they are', async () => {
  const { number } = login
  await act(async () => rootNavigation.navigate('NewContract'))
  // A page mounted anew gets a new key, so equal keys show that the stack was not reset.
  const before = openPages().map(({ key }) => key)
  await refresh()
  expect(ask.mock.calls).toEqual([[undefined, 'r1']])
  expect(session).toMatchObject(fresh)
  // The renewal is cleared for the next refresh, and the number is the one from before: new tokens
  // don't count as a new login.
  expect(login).toEqual({ number, renewal: undefined })
  expect(await kept()).toEqual({ ...user, token: fresh })
  expect(store.getState().userReducer.userData).toMatchObject({ token: fresh })
  expect(openPages().map(({ key }) => key)).toEqual(before)
})

// Each setup runs after the common one and replaces its reply or its stored login.
test.each([
  ['refused', () => ask.mockRejectedValue({ code: 'E10001', msg: '请重新登录' })],
  ['answered without tokens', () => ask.mockResolvedValue(reply(null))],
  ['of a login that can not be read', () => device.storage.set('user_data', '{"id":')],
])('a refresh %s ends the session on the login page', async (_case, given) => {
  await given()
  await act(async () => rootNavigation.navigate('NewContract'))
  const heard = jest.fn()
  const stop = deviceEvents.listen('Login_Listen', heard)
  await refresh()
  stop()
  expect(heard).toHaveBeenCalledTimes(1)
  expect(session).toMatchObject({ accessToken: '', refreshToken: '' })
  expect(await device.storage.get('user_data')).toBe('')
  // The lengths must match too, so this also shows that MainTab and NewContract are gone.
  expect(openPages()).toMatchObject([{ name: 'LoginIndex' }])
})

const other = { accessToken: 'b1', refreshToken: 'b2' }
test.each([
  ['a log-out', 'succeeds', { accessToken: '', refreshToken: '' }, ''],
  ['a log-out', 'fails', { accessToken: '', refreshToken: '' }, ''],
  ['another login', 'succeeds', other, JSON.stringify({ ...user, id: 8, token: other })],
  ['another login', 'fails', other, JSON.stringify({ ...user, id: 8, token: other })],
])('%s wins over a refresh that %s afterwards', async (_case, outcome, tokens, stored) => {
  // The login changes while the request is under way. When the request then fails, the storage is
  // not read any more, so just the comparison of refresh tokens can notice the change.
  ask.mockImplementation(async () => {
    takeTokens(tokens)
    await device.storage.set('user_data', stored)
    if (outcome === 'fails') throw new Error('refused')
    return reply(fresh)
  })
  await refresh()
  expect(session).toMatchObject(tokens)
  expect(await device.storage.get('user_data')).toBe(stored)
  // Still the first page: the late answer, good or bad, has not led to the login page.
  expect(openPages()).toMatchObject([{ name: 'MainTab' }])
})
