import type { Client } from 'aedes'
import { Aedes } from 'aedes'
import type { FastifyInstance } from 'fastify'
import { createWebSocketStream, WebSocketServer } from 'ws'
import { carryEvents } from './live'
import { personIdOf } from './people'
import { sessionOf } from './sessions'
import { idForClient } from './strict'

interface Listener {
  accountId: number
  token: string
  /** The only one that it may hear. */
  topic: string
}

const topicOf = (personId: number) => `app/event/prod_${idForClient(personId)}`

/**
 * The broker that carries live events to the apps, beside the operations and as long as they are served. What a device
 * misses waits for it.
 */
export function serveLiveEvents(server: FastifyInstance) {
  const listeners = new Map<Client, Listener>()
  const hears = (client: Client, topic: string) => listeners.get(client)?.topic === topic
  let broker: Aedes | undefined

  // Twice is harmless. Asked to deliver exactly once, the broker loses one of two events that are answered together.
  const send = (personId: number, payload: string) =>
    broker?.publish(
      { cmd: 'publish', qos: 1, dup: false, retain: false, topic: topicOf(personId), payload },
      (failure) => {
        if (failure) console.error(failure)
      },
    )

  async function open() {
    broker = await Aedes.createBroker({
      authenticate(client, token = '', _password, done) {
        // Also one that was ended from elsewhere: it still has to hear why.
        const session = sessionOf(token)
        if (session) {
          const { accountId, companyId } = session
          listeners.set(client, { accountId, token, topic: topicOf(personIdOf(accountId, companyId)) })
        }
        done(null, !!session)
      },
      authorizeSubscribe: (client, asked, done) => done(null, hears(client, asked.topic) ? asked : null),
      // The device may have been another person's before.
      authorizeForward: (client, packet) => (hears(client, packet.topic) ? packet : null),
      authorizePublish: (_client, _packet, done) => done(new Error('Only the service speaks here')),
    })
    broker.on('clientDisconnect', (client) => listeners.delete(client))
    carryEvents(send)
  }

  async function close() {
    carryEvents()
    await new Promise<void>((closed) => (broker ? broker.close(closed) : closed()))
    listeners.clear()
  }

  const sockets = new WebSocketServer({ server: server.server, path: '/mow' })
  // These are the server's own, such as a port in use: `listen` tells them to whoever called it.
  sockets.on('error', () => {})
  sockets.on('connection', (socket) => {
    const stream = createWebSocketStream(socket)
    // A connection that breaks is no fault of the service.
    stream.on('error', () => {})
    broker?.handle(stream)
  })
  server.addHook('onReady', open)
  server.addHook('preClose', async () => {
    await close()
    for (const socket of sockets.clients) socket.terminate()
  })

  return {
    open,
    close,
    send,
    /** Cuts the connections of an account, as a lost network does. */
    drop(accountId: number) {
      for (const [client, listener] of listeners) if (listener.accountId === accountId) client.conn.destroy()
    },
    /** Who is connected, and what they hear. */
    connected: () =>
      [...listeners].map(([client, { token }]) => {
        const { subscriptions } = client as Client & { subscriptions: object }
        return { client: client.id, token, topics: Object.keys(subscriptions) }
      }),
  }
}

export type LiveChannel = ReturnType<typeof serveLiveEvents>
