import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify'
import fastify from 'fastify'
import { serveApp } from './app'
import { areas } from './areas'
import { bearer, caller } from './caller'
import { serveLiveEvents } from './channel'
import { openDueOrders } from './orders'
import './news'
import { Refusal, refuse } from './refusal'
import type { Route } from './routes'
import { endedElsewhere, sessionOf } from './sessions'
import { startOver } from './start'
import { toClient } from './strict'
import { testControls } from './testControls'
import { wholly } from './undo'

interface Options {
  /** Adds the calls under `/_test/` that steer the service in tests. */
  test?: boolean
  /** A folder with the built app, or the address of a running bundler; nothing serves the operations alone. */
  app?: string
}

const base = '/mapi'
/** Nine pictures of 10 MB each, written as text. */
const bodyLimit = 130 * 1024 * 1024

/** The finance service with fresh demo data; `listen` or `inject` it. There is one in a process. */
export function createServer({ test = false, app }: Options = {}): FastifyInstance {
  startOver()
  const server = fastify({
    bodyLimit,
    forceCloseConnections: true,
    // A browser repeats a call whose reused connection breaks: a test that drops one wants it dropped.
    ...(test && { maxRequestsPerSocket: 1 }),
  })

  acceptEmptyBodies(server)
  server.addHook('onRequest', allowOtherOrigins)
  server.setErrorHandler(answerTrouble)
  const channel = serveLiveEvents(server)
  void server.register(async (service) => {
    const controls = test ? testControls(server, channel) : null
    if (controls) service.addHook('preHandler', controls.interfere)
    service.addHook('preHandler', requireLogin)
    if (controls) service.addHook('preHandler', controls.replaceData)
    for (const area of areas) {
      for (const route of area.routes) serve(service, route)
      area.outside?.(service)
    }
    service.all(`${base}/*`, notBuilt)
  })
  serveApp(server, app)
  return server
}

function serve(service: FastifyInstance, { method, path, kind, answer, none }: Route) {
  service.route({
    method,
    // Only numbers are ids, so that a fixed path that is not built yet is not taken for a record.
    url: base + path.replaceAll(':id', ':id(^\\d+$)'),
    handler: async (request) => {
      const call = caller(request)
      if (call.entered) openDueOrders(call.entered)
      const data = (method === 'GET' ? answer(call) : wholly(() => answer(call))) ?? null
      const msg = none && Array.isArray(data) && !data.length ? none : '操作成功'
      // Clients have to take the code as a number and as a text.
      return { code: kind === 'detail' ? '200' : 200, msg, data: toClient(data) }
    },
  })
}

/** Clients name the JSON type on every request, also on those without a body. */
function acceptEmptyBodies(server: FastifyInstance) {
  const parse = server.getDefaultJsonParser('remove', 'remove')
  server.removeContentTypeParser('application/json')
  server.addContentTypeParser('application/json', { parseAs: 'string' }, (request, body, done) => {
    if (body.length) void parse(request, body as string, done)
    else done(null)
  })
}

async function allowOtherOrigins(request: FastifyRequest, reply: FastifyReply) {
  void reply.headers({
    'access-control-allow-origin': '*',
    'access-control-allow-headers': 'authorization, content-type',
    'access-control-allow-methods': 'GET, POST, PUT, DELETE',
    'access-control-max-age': '600',
  })
  if (request.method === 'OPTIONS') return reply.code(204).send()
}

/** Logins and what comes before them. What goes on from a login needs its token. */
const isOpen = (path: string) =>
  /^\/mapi\/(v1\/pub|gateway)\//.test(path) && !/^\/mapi\/v1\/pub\/(login\/corp|perfect|corp\/join)$/.test(path)

async function requireLogin(request: FastifyRequest, reply: FastifyReply) {
  // The address as it was sent may spell the same path in another way.
  const { url = '' } = request.routeOptions
  if (!/^\/(mapi|cgi-bin)\//.test(url) || isOpen(url)) return
  const session = sessionOf(bearer(request))
  if (!session) return reply.code(401).send({ code: 401, msg: '登录已过期', data: null })
  if (session.ended) endedElsewhere(session.ended)
}

function notBuilt({ method, url }: FastifyRequest) {
  const path = url.slice(base.length).split('?')[0]!
  // Somebody asks for a record without naming one.
  if (/\/$|\/undefined(\/|$)/.test(path)) refuse('记录不存在或已删除')
  refuse(`本地服务还没有这个接口，新增后需重启 npm start：${method} ${path}`, 404)
}

function answerTrouble(error: Error & { statusCode?: number }, _request: FastifyRequest, reply: FastifyReply) {
  if (error instanceof Refusal) return reply.code(200).send({ code: error.code, msg: error.message, data: null })
  const { statusCode: code = 500 } = error
  if (code < 500) return reply.code(code).send({ code, msg: '请求有误', data: null })
  // Nothing of the call stays: clients are to know that it was refused, not that its answer got lost.
  console.error(error)
  return reply.code(200).send({ code, msg: '服务出错，请稍后再试', data: null })
}
