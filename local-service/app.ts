import { createReadStream, existsSync, statSync } from 'node:fs'
import { request as ask } from 'node:http'
import { extname, join, normalize, sep } from 'node:path'
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify'
import { mediaType } from './mediaType'

const ownPaths = /^\/(mapi|gateway|_test|files)\//

/** Everything that is no call of the service belongs to the app, so that both have one origin. */
export function serveApp(server: FastifyInstance, app?: string) {
  const show = !app ? showNothing : /^https?:/.test(app) ? passOn(app) : serveFolder(app)
  server.setNotFoundHandler((request, reply) =>
    ownPaths.test(request.url)
      ? reply.code(404).send({ code: 404, msg: '没有这个地址', data: null })
      : show(request, reply),
  )
}

const showNothing = (_request: FastifyRequest, reply: FastifyReply) =>
  reply.code(404).type('text/plain; charset=utf-8').send('The finance service answers here. The app is not served.')

function serveFolder(folder: string) {
  const isFile = (path: string) => existsSync(path) && statSync(path).isFile()

  return (request: FastifyRequest, reply: FastifyReply) => {
    const path = normalize(decodeURIComponent(request.url.split('?')[0] ?? ''))
    const asked = join(folder, path)
    const inside = asked.startsWith(join(folder, sep)) && isFile(asked)
    // A page's address opens the app; a script or picture that is missing must not be answered with a page.
    if (!inside && extname(path)) return reply.code(404).send()
    const file = inside ? asked : join(folder, 'index.html')
    if (!isFile(file)) return reply.code(404).type('text/plain').send(`There is no built app in ${folder}`)
    const unchanging = /[.-][0-9a-f]{16,}\.\w+$/.test(file)
    return reply
      .type(mediaType(file))
      .header('cache-control', unchanging ? 'public, max-age=31536000, immutable' : 'no-cache')
      .send(createReadStream(file))
  }
}

function passOn(address: string) {
  return (request: FastifyRequest, reply: FastifyReply) => {
    const { method, url, body } = request
    const { 'content-length': _length, ...headers } = request.headers
    const target = new URL(url, address)
    reply.hijack()
    const asked = ask(target.href, { method, headers: { ...headers, host: target.host } }, (answer) => {
      // The bundler's connection is not the browser's.
      const { connection: _connection, 'keep-alive': _time, ...about } = answer.headers
      reply.raw.writeHead(answer.statusCode ?? 502, about)
      answer.pipe(reply.raw)
    })
    asked.on('error', () => {
      if (!reply.raw.headersSent) reply.raw.writeHead(502, { 'content-type': 'text/plain' })
      reply.raw.end(`Nothing answers at ${address}`)
    })
    asked.end(body === undefined || body === null ? undefined : typeof body === 'string' ? body : JSON.stringify(body))
  }
}
