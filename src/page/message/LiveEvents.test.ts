/*
 * Feeds raw payloads to `_handleMessage` and watches what follows: calls of `Api`, events, the
 * store and the end of the session. Fake timers stand in for the wait that gathers refreshes, so
 * each test moves the clock before it looks. The setup creates a new store, takes tokens and
 * answers the loads with empty lists.
 */
import { Api } from '@/service/Api'
import { device } from '@/service/device'
import { deviceEvents } from '@/service/events'
import { MQTTClient } from '@/service/liveEvents'
import { dropTokens, takeTokens } from '@/service/session'
import { createAppStore } from '@/store/createAppStore'
import { _handleMessage } from './LiveEvents'

/**
 * The content is JSON text inside JSON, as the handler parses it twice.
 */
const message = (event: string, eventData?: unknown) =>
  JSON.stringify({ content: JSON.stringify({ event, eventData }) })
const asked = ['mineApply', 'mineApproval', 'mineCopy', 'mineHistory', 'approvalCount', 'getUnReadCount'] as const
const emitted = jest.fn()

let store: ReturnType<typeof createAppStore>
let stops: (() => void)[]
beforeEach(() => {
  jest.useFakeTimers()
  store = createAppStore()
  // Without an access token the gathered refreshes would be skipped when their timer fires.
  takeTokens({ accessToken: 'a', refreshToken: 'r' })
  for (const name of asked)
    jest.spyOn(Api, name).mockResolvedValue({ code: 200, data: { list: [], total: 0 } } as never)
  emitted.mockClear()
  const heard = [
    'Notify_Refresh_Billing_Detail',
    'Notify_Refresh_OrderList',
    'notify.update',
    'Hud_Show_Listen',
  ] as const
  stops = heard.map((name) => deviceEvents.listen(name, () => emitted(name)))
})
afterEach(() => {
  stops.forEach((stop) => stop())
  jest.useRealTimers()
  jest.restoreAllMocks()
})

// The messages come 50 ms apart and each restarts the wait of 300 ms, so nothing is refreshed
// during the 20 turns. `Hud_Show_Listen` is heard too, and its absence from the expected events
// shows that the loading stays silent.
test('events that come together refresh each thing once, without a sign of it', async () => {
  for (let turn = 0; turn < 20; turn++) {
    _handleMessage(message('audit.update', { processId: turn }))
    _handleMessage(message('order.update'))
    await jest.advanceTimersByTimeAsync(50)
  }
  _handleMessage(message('notify.update', { count: 3, sub: [] }))
  await jest.advanceTimersByTimeAsync(1000)
  for (const name of asked) expect(Api[name]).toHaveBeenCalledTimes(1)
  expect(emitted.mock.calls.flat()).toEqual([
    'Notify_Refresh_Billing_Detail',
    'Notify_Refresh_OrderList',
    'notify.update',
  ])
  expect(store.getState().messageReducer.messageCounts).toEqual({ count: 3, sub: [] })
})

// These fail at different depths: no JSON, no record, content that isn't text, broken inner JSON.
// The last two are readable but have no entry; "constructor" would find an inherited member in a
// plain object.
test.each(['', 'null', '{"content":1}', '{"content":"{"}', message('constructor'), message('other')])(
  '%j is dropped',
  async (payload) => {
    _handleMessage(payload)
    await jest.advanceTimersByTimeAsync(1000)
    expect(emitted).not.toHaveBeenCalled()
    expect(Api.mineApproval).not.toHaveBeenCalled()
  },
)

// The tokens go after the message has come but before its wait is over, so the check has to happen
// when the timer fires.
test('nothing is loaded for somebody who has left', async () => {
  _handleMessage(message('audit.update'))
  dropTokens()
  await jest.advanceTimersByTimeAsync(1000)
  expect(Api.mineApproval).not.toHaveBeenCalled()
})

test.each([
  ['another device', 'd2', 1],
  ['this device', 'd1', 0],
  ['nobody knows where', ' ', 0],
])('a login on %s', (_where, id, times) => {
  device.native.getDeviceId = (answer) => answer('d1')
  const close = jest.spyOn(MQTTClient, 'close')
  const show = jest.fn()
  globalThis.LoginOutView = { show, hide() {} }
  _handleMessage(message('user.login', id))
  expect([show, close].map(({ mock }) => mock.calls.length)).toEqual([times, times])
  if (times) expect(show).toHaveBeenCalledWith()
})
