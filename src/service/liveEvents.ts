import type { IClientOptions, MqttClient } from 'mqtt'
import type { Id } from './ApiReply'
import { Constants } from './Constants/Constants'
import { deployment } from './deployment'
import { device } from './device'
import { deviceEvents } from './events'
import { mqttCode } from './mqttCode'
import { random } from './tool/random'

/** One more attempt each time, until one succeeds. */
const pause = 3000
const refusals = [4, 5]

let client: MqttClient | undefined
let newest = {}
/** The service has turned the token down since the last connection. One new token has to do. */
let isRenewed = false

/**
 * The service keeps one connection for each name, and for that name what it misses. Browser tabs share the id of their
 * device, so each gets a name of its own.
 */
const ownName = random.randomstring(8)
const clientName = (deviceId: string) =>
  ['lk', device.os, deviceId, ...(deviceId && !globalThis.document ? [] : [ownName])].join('-')

async function open(topic: string, options: IClientOptions, isNewest: () => boolean) {
  const { connect } = await mqttCode().catch(() => ({ connect: undefined }))
  if (!isNewest()) return
  if (!connect) {
    setTimeout(() => open(topic, options, isNewest), pause)
    return
  }

  client?.end(true)
  const opened = connect(`${deployment.apiHost.replace(/^http/, 'ws')}/mow`, options)
  client = opened
  opened.on('connect', () => {
    isRenewed = false
    // The first connection of a login has emptied what waited for this device: it told of another time.
    if (options.clean) void open(topic, { ...options, clean: false }, isNewest)
    else opened.subscribe(topic, { qos: 2 })
  })
  opened.on('error', (failure) => {
    // It tries again by itself. After hours without a connection it needs another token for that.
    if (isRenewed || !refusals.includes((failure as { code?: number }).code ?? 0)) return
    isRenewed = true
    deviceEvents.emit(Constants.Refresh_Token)
  })
  opened.on('message', (heardOn, payload) => {
    if (heardOn === topic) MQTTClient._handleMessage(payload.toString())
    // The device was another user's before.
    else opened.unsubscribe(heardOn)
  })
}

/** The channel on which the service tells of changes as they happen. */
export const MQTTClient = {
  /** Ends an open connection and connects as this user. What the device missed comes too, unless this is a login. */
  connectUpdate(userId: Id, accessToken: string, isLogin = false): void {
    const turn = (newest = {})
    device.native.getDeviceId((id) => {
      const options: IClientOptions = {
        clientId: clientName(id),
        clean: isLogin,
        connectTimeout: 60_000,
        username: accessToken,
        password: deployment.channelPassword,
        reconnectPeriod: pause,
        reconnectOnConnackError: true,
        // Each connection asks for the topic again.
        resubscribe: false,
      }
      void open(`app/event/${Constants.PushCenter}${userId}`, options, () => turn === newest)
    })
  },
  close(): void {
    newest = {}
    client?.end(true)
    client = undefined
  },
  /** Acts upon an event. What does so knows the actions of all areas: the app puts it here at start. */
  _handleMessage: (_payload: string): void => {},
}
