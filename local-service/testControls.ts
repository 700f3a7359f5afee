/*
 * Registers the `/_test/` routes on the server and returns two functions that work on ordinary
 * requests. The routes fill three stores that live as long as one call of `testControls`: the log,
 * the queue of plans and the replaced data. `interfere` adds to the log and uses up plans, while
 * `replaceData` only looks up data and leaves it in place until a reset. Both find their entries
 * by a path without query and base path, which is why the routes bring paths to the same form
 * before they store them.
 */
import { setTimeout as wait } from 'node:timers/promises'
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify'
import { bearer } from './caller'
import type { LiveChannel } from './channel'
import { lastCode } from './codes'
import { demoLogins } from './data/staff'
import type { LiveEvent } from './live'
import { tell } from './live'
import { accountOf, memberships } from './people'
import { movedAway, sessionsOf } from './sessions'
import { startOver } from './start'
import { beStrict } from './strict'

/**
 * `times` counts as 1 when left out, and without `method` every method matches. `delay` comes
 * first and goes with anything; `drop` wins over `status` and `reply`. A plan with none of these
 * still uses up its turn but lets the call through.
 */
interface Planned {
  path: string
  method?: string
  times?: number
  status?: number
  reply?: unknown
  delay?: number
  drop?: boolean
}

interface Seen {
  method: string
  path: string
  query: unknown
  body: unknown
  token: string | null
}

/**
 * `event`, `payload` and `drop` don't exclude each other: they are carried out in this order, so a
 * last message can go out before the cut.
 */
interface LiveTest {
  phone: string
  event?: LiveEvent
  data?: unknown
  /** Any text in place of an event. */
  payload?: string
  /** Cuts the connections. */
  drop?: boolean
}

/** Paths are written as the operations have them, with or without the base path and the first slash. */
const plain = (path: string) => `/${path.replace(/^\//, '').replace(/^mapi\//, '')}`

/** Calls that let a test see what arrived and decide what comes back. */
export function testControls(server: FastifyInstance, channel: LiveChannel) {
  // The reset assigns new values to these three, so the functions below must read the variables at
  // each call and not keep a copy.
  let seen: Seen[] = []
  let planned: Planned[] = []
  let replaced = new Map<string, unknown>()

  // `/mapi/v1/bulletin?pageNum=1` becomes `/v1/bulletin`.
  const pathOf = (request: FastifyRequest) => plain(request.url.split('?')[0] ?? '')
  /** A plan holds for one address or, with `:id`, for every record's. */
  const patternOf = (request: FastifyRequest) => plain((request.routeOptions.url ?? '').replaceAll('(^\\d+$)', ''))

  // The channel is closed while the data starts over and opened again afterwards. Both are
  // awaited, so a test that has the answer can connect at once.
  server.post('/_test/reset', async () => {
    seen = []
    planned = []
    replaced = new Map()
    beStrict(false)
    await channel.close()
    startOver()
    await channel.open()
    return {}
  })
  server.post('/_test/strict', () => {
    beStrict(true)
    return {}
  })
  server.get('/_test/requests', () => seen)
  server.post<{ Body: Planned }>('/_test/next', ({ body }) => {
    planned.push({ ...body, path: plain(body.path) })
    return {}
  })
  server.post<{ Body: { path: string; data: unknown } }>('/_test/data', ({ body: { path, data } }) => {
    replaced.set(plain(path), data)
    return {}
  })
  // Serialized by hand, since Fastify would send a bare string as plain text and the test client
  // parses the answer as JSON.
  server.get<{ Querystring: { phone: string } }>('/_test/code', (request, reply) =>
    reply.type('application/json').send(JSON.stringify(lastCode(request.query.phone))),
  )
  server.get('/_test/accounts', () =>
    demoLogins.map(({ phone, ends }) => {
      const { password = '', name = '' } = accountOf(phone) ?? {}
      return { phone, password, name, ends }
    }),
  )
  // Marks the session objects in place: revoked ones get a reason for their end, expired ones a
  // time long past.
  server.post<{ Body: { phone: string; state: 'expired' | 'revoked' } }>('/_test/session', ({ body }) => {
    for (const session of sessionsOf(accountOf(body.phone)?.id ?? 0)) {
      if (body.state === 'revoked') session.ended = movedAway
      else session.expires = 0
    }
    return {}
  })
  server.get('/_test/live', () => channel.connected())
  server.post<{ Body: LiveTest }>('/_test/live', ({ body: { phone, event, data, payload, drop } }) => {
    const account = accountOf(phone)
    if (!account) return {}
    // One account is a different person in each of its companies. Messages go to all of them by
    // person id, whereas the cut below goes by account id.
    const people = memberships(account).map(({ person }) => person.id)
    if (event) tell(people, event, data)
    if (payload !== undefined) for (const id of people) channel.send(id, payload)
    if (drop) channel.drop(account.id)
    return {}
  })

  return {
    /** Writes the call down and does to it what was planned. */
    async interfere(request: FastifyRequest, reply: FastifyReply) {
      const { method, query } = request
      const path = pathOf(request)
      // The body is cloned because a handler may change it later, and the log has to show what
      // arrived. A call without a body is logged with null.
      seen.push({ method, path, query, body: structuredClone(request.body ?? null), token: bearer(request) })
      // The oldest matching plan wins, so several for one path are used up in the order they were
      // made.
      const next = planned.find(
        (each) =>
          [path, patternOf(request)].includes(each.path) && (!each.method || each.method.toUpperCase() === method),
      )
      if (!next) return
      // Counted down before the wait, so calls that arrive during a delay don't share one turn.
      // With `times: 2` the first call leaves 1, and the second reaches 0 and removes the plan.
      next.times = (next.times ?? 1) - 1
      if (next.times <= 0) planned.splice(planned.indexOf(next), 1)

      if (next.delay) await wait(next.delay)
      if (next.drop) {
        // Fastify must be told first that it has no answer to send; then the connection is cut and
        // the caller's fetch fails.
        reply.hijack()
        request.raw.socket.destroy()
      } else if (next.status || next.reply !== undefined) {
        // A status alone, say 500, also becomes the `code` of the body; a reply alone goes out
        // with 200.
        return reply.code(next.status ?? 200).send(next.reply ?? { code: next.status, msg: '', data: null })
      }
    },

    async replaceData(request: FastifyRequest, reply: FastifyReply) {
      // The exact address comes first, so data for `/v1/bulletin/1` wins over data for
      // `/v1/bulletin/:id`.
      for (const path of [pathOf(request), patternOf(request)]) {
        // Asks `has` and not for the value, so that null can be planned as data too.
        if (replaced.has(path)) return reply.send({ code: 200, msg: '操作成功', data: replaced.get(path) })
      }
    },
  }
}
