/*
 * Runs the user actions against a real store and a storage in memory, with spies on the service,
 * the live events and the push alias. The session outlives a single test, so the tokens are
 * dropped and the store is made anew before each one. The actions start their follow-up requests
 * without returning them, which is why tests that look at the results wait for `settled` first.
 */
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import { device, memoryStore } from '@/service/device'
import { deviceEvents } from '@/service/events'
import { MQTTClient } from '@/service/liveEvents'
import { Push } from '@/service/push'
import { dropTokens, session } from '@/service/session'
import type { PersonalInfo, UserData } from '@/service/UserData'
import { createAppStore } from '@/store/createAppStore'
import { _handleLogin, _saveUserData, setEmptyUserData, setUserData, userTrace } from './UserActions'

/**
 * The route `contract` stands here twice. Rights are keyed by route and the later entry wins, so
 * the one expected below is index 2, with `writable: false`.
 */
const user: UserData = {
  id: 7,
  status: 'OK',
  token: { accessToken: 'a1', refreshToken: 'r1' },
  authes: [
    { route: 'contract', readable: true, writable: true },
    { route: 'invoice', readable: true },
    { route: 'contract', readable: true, writable: false },
  ],
}
/**
 * An empty object will do as a screen: `setUserData` only checks that there is one.
 */
const page = {}
const reply = <Data>(data: Data) => ({ code: 200, data })
/**
 * `setImmediate` fires after the waiting promise callbacks, so replies from the mocks have reached
 * the store by then.
 */
const settled = () => new Promise((done) => setImmediate(done))

const connect = jest.spyOn(MQTTClient, 'connectUpdate')
const close = jest.spyOn(MQTTClient, 'close')
const alias = jest.spyOn(Push, 'setPushAlias')
const profile = jest.spyOn(Api, 'getUserInfo')
const count = jest.spyOn(Api, 'approvalCount')
let store: ReturnType<typeof createAppStore>
const held = () => store.getState().userReducer

beforeEach(() => {
  // This empties the recorded calls but keeps the implementations. The replies are therefore set
  // again below, or a profile that failed or hung in one test would do so in the next.
  jest.clearAllMocks()
  device.storage = memoryStore()
  dropTokens()
  store = createAppStore()
  profile.mockResolvedValue(reply({ name: '陈志远' }))
  count.mockResolvedValue(reply({ audit: 3 }))
})

test('a completed login is kept, becomes the session and brings rights, profile and the count of approvals', async () => {
  const counted = jest.fn()
  const stop = deviceEvents.listen('Notify_MineApproval_Count', counted)
  // Checks the order: the tokens must be in the session before the profile is asked for.
  // `getUserInfo` would swallow a failure in here, but then the profile expected below would be
  // missing.
  profile.mockImplementation(async () => {
    expect(session.accessToken).toBe('a1')
    return reply({ name: '陈志远' })
  })
  store.dispatch(_handleLogin(user, page))
  await settled()
  stop()
  expect(JSON.parse((await device.storage.get('user_data')) ?? '')).toEqual(user)
  expect(session).toMatchObject({ accessToken: 'a1', refreshToken: 'r1', userId: '7' })
  expect(Constants.userData).toBe(user)
  expect(held().userAuthes).toEqual({ contract: user.authes?.[2], invoice: user.authes?.[1] })
  expect(held().userInfo).toEqual({ name: '陈志远' })
  expect(alias).toHaveBeenCalledWith(7)
  expect(connect).toHaveBeenCalledWith(7, 'a1', true)
  expect(counted).toHaveBeenCalledWith(3)
})

test('a reply without tokens and rights leaves the tokens, gives no rights and connects nothing', () => {
  // Has a token but no page, so it doesn't connect. The next call has a page but no token and
  // doesn't either.
  store.dispatch(_saveUserData(user))
  store.dispatch(_saveUserData({ id: 7, status: 'CAPTCHA', authes: null }, page))
  expect(session.accessToken).toBe('a1')
  expect(held().userAuthes).toEqual({})
  expect(connect).not.toHaveBeenCalled()
  expect(count).not.toHaveBeenCalled()
})

test('nothing that one company showed is left in the next one', () => {
  const followData = { contracts: [{ id: 1 }] }
  store.dispatch(_handleLogin(user))
  store.dispatch({ type: ActionTypes.UpdateFollowData, followData })
  // A copy with the same id 7 is the same person, so nothing is reset. Only id 8 clears the
  // slices, before its user is stored.
  store.dispatch(setUserData({ ...user }))
  expect(store.getState().followReducer.followData).toEqual(followData)
  store.dispatch(_handleLogin({ ...user, id: 8 }))
  expect(store.getState().followReducer.followData).toBeNull()
  expect(held().userData?.id).toBe(8)
})

test('a profile that arrives after the session has ended belongs to nobody', async () => {
  // Becomes the resolver of the pending request, so that the test can answer it after the end of
  // the session.
  let answer = (_reply: { code: number; data: PersonalInfo }) => {}
  profile.mockReturnValue(
    new Promise((done) => {
      answer = done
    }),
  )
  store.dispatch(_saveUserData(user))
  Object.assign(Constants, { WeChatOpenId: 'open', WeChatUnionid: 'union' })
  const clear = jest.spyOn(device.native, 'clearImageCache')
  store.dispatch(setEmptyUserData())
  expect(clear).toHaveBeenCalledTimes(1)
  // `getUserInfo` wants an access token when the reply arrives, so without one the late profile is
  // dropped.
  dropTokens()
  answer(reply({ name: '陈志远' }))
  await settled()
  expect(held()).toEqual({ userData: null, userAuthes: null, userInfo: null })
  expect(await device.storage.get('user_data')).toBe('')
  expect(Constants).toMatchObject({ WeChatOpenId: '', WeChatUnionid: '' })
  expect(close).toHaveBeenCalledTimes(1)
})

test('a failed profile keeps the old one, a failed trace is dropped', async () => {
  store.dispatch(_saveUserData(user))
  // The first profile has to arrive before the second request fails, or there would be no old one
  // to keep.
  await settled()
  profile.mockRejectedValue({ code: 500, msg: '系统繁忙' })
  store.dispatch(setUserData(user))
  jest.spyOn(Api, 'userTrace').mockRejectedValue(new Error('unreachable'))
  await expect(store.dispatch(userTrace('Home', 'ContractList', 2300))).resolves.toBeUndefined()
  await settled()
  expect(held().userInfo).toEqual({ name: '陈志远' })
})
