/*
 * Drives MQTTClient without a network. The mocked mqttCode hands out a `connect` that records each
 * fake connection in `opened`, and the tests then emit `connect`, `error` and `message` on it by
 * hand to see what the client does.
 */
import { EventEmitter } from 'node:events'
import { device } from './device'
import { deviceEvents } from './events'
import { MQTTClient } from './liveEvents'
import { mqttCode } from './mqttCode'

jest.mock('./mqttCode')

class Connection extends EventEmitter {
  end = jest.fn()
  subscribe = jest.fn()
  unsubscribe = jest.fn()
  constructor(readonly options: object) {
    super()
  }
}

let opened: Connection[] = []
/**
 * setImmediate fires after the pending promise callbacks, so by then `open` has got past its wait
 * for the mqtt code.
 */
const settled = () => new Promise((done) => setImmediate(done))
const start = async (...session: Parameters<typeof MQTTClient.connectUpdate>) => {
  MQTTClient.connectUpdate(...session)
  await settled()
  return opened.at(-1)!
}

beforeEach(() => {
  opened = []
  // Answers at once, so the options are built before connectUpdate returns.
  device.native.getDeviceId = (answer) => answer('d1')
  const connect = (_address: string, options: object) => {
    const connection = new Connection(options)
    opened.push(connection)
    return connection
  }
  jest.mocked(mqttCode).mockResolvedValue({ connect } as never)
})
// The client lives in the module, not in a test, so it has to be closed between them.
afterEach(() => MQTTClient.close())

test('a session listens on its own topic, again after each loss, and drops that of an earlier user', async () => {
  const handle = jest.spyOn(MQTTClient, '_handleMessage').mockImplementation()
  const connection = await start(7, 'a1')
  // The name has no random ending because there is a device id and no `document`.
  expect(connection.options).toMatchObject({ clientId: 'lk-android-d1', username: 'a1', clean: false })
  connection.emit('connect')
  // A second `connect` on the same connection stands for a reconnection. As `resubscribe` is off,
  // the handler itself must subscribe each time.
  connection.emit('connect')
  expect(connection.subscribe.mock.calls).toEqual(Array(2).fill(['app/event/prod_7', { qos: 2 }]))
  connection.emit('message', 'app/event/prod_6', Buffer.from('old'))
  connection.emit('message', 'app/event/prod_7', Buffer.from('new'))
  expect(connection.unsubscribe).toHaveBeenCalledWith('app/event/prod_6')
  expect(handle.mock.calls).toEqual([['new']])
})

test('a login first empties what waited for the device', async () => {
  const first = await start(7, 'a1', true)
  first.emit('connect')
  await settled()
  // The clean connection only clears the queue; its `connect` opens a second one with `clean:
  // false`, which ends the first.
  expect(opened.map(({ options }) => options)).toMatchObject([{ clean: true }, { clean: false }])
  expect(first.end).toHaveBeenCalled()
  expect(first.subscribe).not.toHaveBeenCalled()
})

test('of several sessions the last one stays, and none after the end', async () => {
  MQTTClient.connectUpdate(7, 'a1')
  const last = await start(7, 'a2')
  // The call with a1 finds after its wait that it is no longer the newest, and never connects.
  expect(opened).toEqual([last])
  expect(last.options).toMatchObject({ username: 'a2' })
  MQTTClient.connectUpdate(7, 'a3')
  // Closing also replaces the newest turn, so the pending a3 opens nothing while the a2 connection
  // is ended.
  MQTTClient.close()
  await settled()
  expect(opened).toEqual([last])
  expect(last.end).toHaveBeenCalled()
})

test('a refused token is renewed, but not again before a connection', async () => {
  const renew = jest.fn()
  const stop = deviceEvents.listen('Refresh_Token', renew)
  // Code 5 is among the refusals that ask for a new token; an error without a code counts as 0 and
  // is ignored.
  const refuse = (connection: Connection) => connection.emit('error', Object.assign(new Error('refused'), { code: 5 }))
  const connection = await start(7, 'a1')
  connection.emit('error', new Error('unreachable'))
  expect(renew).not.toHaveBeenCalled()
  refuse(connection)
  // Still one renewal: the mark set by the first refusal outlasts the new connection until a
  // `connect` clears it.
  refuse(await start(7, 'a2'))
  expect(renew).toHaveBeenCalledTimes(1)
  opened.at(-1)!.emit('connect')
  refuse(opened.at(-1)!)
  expect(renew).toHaveBeenCalledTimes(2)
  stop()
})
