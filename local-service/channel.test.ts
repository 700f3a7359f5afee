/*
 * Connects real MQTT clients to the service over a web socket and checks who hears which live
 * events. `device` opens a connection and collects what arrives, and `until` waits for it, because
 * events come some time after the call that causes them. Connections are kept in one shared list
 * and closed after each test.
 */
import { connect } from 'mqtt'
import type { MqttClient } from 'mqtt'
import { Client } from './testClient'

const phone = '13800000003'
const clients: MqttClient[] = []
afterEach(() => Promise.all(clients.splice(0).map((client) => client.endAsync(true))))

interface Device {
  client: MqttClient
  heard: [topic: string, event: string, data: unknown][]
}

/** A device of that person with the app open. */
async function device({ address }: Client, username: string, userId: number, clientId: string, clean = false) {
  // Without `clean`, the broker keeps the subscription and missed events under `clientId`.
  // Reconnecting is off, so a dropped device stays away until the test brings it back.
  const client = connect(`${address.replace('http', 'ws')}/mow`, { clientId, username, clean, reconnectPeriod: 0 })
  clients.push(client)
  const heard: Device['heard'] = []
  // Listens before the connection is up, since waiting events may arrive as soon as it is.
  client.on('message', (topic, payload) => {
    const { content } = JSON.parse(String(payload)) as { content: string }
    const { event, eventData } = JSON.parse(content) as { event: string; eventData: unknown }
    heard.push([topic.replace(String(userId), 'ID'), event, eventData])
  })
  await new Promise<unknown>((done, failed) => client.once('connect', done).once('error', failed))
  await client.subscribeAsync(`app/event/prod_${userId}`, { qos: 2 })
  return { client, heard }
}

async function until(isSo: () => boolean) {
  // Gives up after 1000 waits of 20 ms, about 20 seconds.
  for (let turn = 0; turn < 1000 && !isSo(); turn++) await new Promise((done) => setTimeout(done, 20))
  expect(isSo()).toBe(true)
}

test('a device hears its own user alone, and what it missed', async () => {
  const person = await Client.start()
  const { id, token } = await person.enter(phone)
  const { client, heard } = await device(person, token.accessToken, id, 'phone')
  await expect(client.subscribeAsync(`app/event/prod_${id + 1}`)).rejects.toThrow()
  const send = (event: string) => person.post('/_test/live', { phone, event, data: 5 })
  await send('asset.update')
  await until(() => heard.length === 1)
  expect(heard).toEqual([['app/event/prod_ID', 'asset.update', 5]])
  await Promise.all(Array.from({ length: 20 }, () => send('audit.update')))
  await until(() => heard.length === 21)
  expect(await person.test('live')).toEqual([
    { client: 'phone', token: token.accessToken, topics: [`app/event/prod_${id}`] },
  ])

  // The two orders are sent while nobody is connected; the same client id then receives both.
  await person.post('/_test/live', { phone, drop: true })
  await until(() => !client.connected)
  await send('order.new')
  await send('order.update')
  const back = await device(person, token.accessToken, id, 'phone')
  await until(() => back.heard.length === 2)

  await person.post('/_test/live', { phone, drop: true })
  await until(() => !back.client.connected)
  await send('order.new')
  // Connecting clean throws away what was waiting, so the next device must hear 'asset.update'
  // first and not the missed 'order.new'.
  await (await device(person, token.accessToken, id, 'phone', true)).client.endAsync()
  const fresh = await device(person, token.accessToken, id, 'phone')
  await send('asset.update')
  await until(() => fresh.heard.length === 1)
  expect(fresh.heard[0]?.[1]).toBe('asset.update')
})

test('a login on another device ends the sessions on the first, which hears of it', async () => {
  const first = await Client.start()
  const login = (deviceInfo: string) =>
    first.post<{ token: { accessToken: string } }>('/v1/pub/login/password', {
      phone,
      password: 'fenvora123',
      status: 'LOGIN',
      deviceInfo,
    })
  first.token = (await login('one')).data.token.accessToken
  const { id, token } = await first.enter(phone)
  const { heard } = await device(first, token.accessToken, id, 'phone')
  expect((await first.get('/v1/process/count')).code).toBe(200)
  await login('two')
  await until(() => heard.length === 1)
  // The event carries the `deviceInfo` of the new login, and arrives although the session it is
  // sent to has just ended.
  expect(heard[0]).toEqual(['app/event/prod_ID', 'user.login', 'two'])
  expect((await first.get('/v1/process/count')).code).toBe('E10001')
})

test('nobody comes in without a session', async () => {
  const service = await Client.start()
  // The username carries the access token, and an unknown one is turned away before any
  // subscription.
  await expect(device(service, 'made up', 1, 'phone')).rejects.toThrow('Not authorized')
})
