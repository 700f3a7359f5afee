/*
 * Takes uploaded files into one of three stores, turns resource keys into addresses, and serves
 * the bytes. The route fixes the store (company, loan or public), so a client can't choose it in
 * the body. Company and loan uploads answer with a key, for which an address is asked separately,
 * while a public upload gets its address at once.
 */
import type { Call } from '../caller'
import type { Store, Upload } from '../files'
import { addressOf, fileAt, keep } from '../files'
import { listIn } from '../forms'
import { escape } from '../html'
import { mediaType } from '../mediaType'
import type { Area } from '../routes'
import { answers, reads } from '../routes'

function keepPrivate(call: Call, store: Store, upload: Partial<Upload>) {
  const { resource, name } = keep(call, store, upload)
  // The same name goes out under two spellings, and both belong to the answer's shape.
  return { resource, filename: name, fileName: name }
}

const keepAll = (store: Store) => (call: Call<Upload[]>) =>
  listIn<Upload>(call).map((each) => keepPrivate(call, store, each))
/**
 * Addresses come back in the order of the keys, so clients can pair them by position.
 */
const addressesOf = (store: Store) => (call: Call<string[]>) => listIn(call).map((key) => addressOf(call, store, key))

export const files: Area = {
  name: 'files',
  routes: [
    answers('POST', '/oss/corp/base64', (call: Call<Upload>) => keepPrivate(call, 'company', call.body)),
    answers('POST', '/oss/corp/base64/batch', keepAll('company')),
    answers('POST', '/oss/user/loan/base64/batch', keepAll('loan')),
    answers('POST', '/oss/base64', (call: Call<Upload>) => {
      const { resource } = keep(call, 'public', call.body)
      return { resource, path: addressOf(call, 'public', resource) }
    }),
    reads('/oss', (call) => addressOf(call, 'public', call.query.resource)),
    reads('/oss/corp', (call) => addressOf(call, 'company', call.query.resource)),
    reads('/oss/corp/process', (call) => addressOf(call, 'company', call.query.resource)),
    answers('POST', '/oss/corp/batch', addressesOf('company')),
    answers('POST', '/oss/user/loan/batch', addressesOf('loan')),
  ],
  // These two are registered on the service itself instead of through the routes. The viewer puts
  // src from the query into HTML, so it goes through escape: otherwise markup in it would become
  // part of the page.
  outside(service) {
    service.get<{ Params: { '*': string }; Querystring: Call['query'] }>('/files/*', ({ params, query }, reply) => {
      // The query is handed over with the path, and whatever makes fileAt find nothing, the answer
      // is the same 403.
      const file = fileAt(params['*'], query)
      if (!file) return reply.code(403).type('text/plain; charset=utf-8').send('地址已失效')
      // A header can't carry a name in Chinese as it stands, hence the percent encoding: "a b.pdf"
      // is sent as a%20b.pdf. With nosniff the browser keeps to the type derived from the name.
      return reply
        .type(mediaType(file.name))
        .headers({
          // What people upload must not run as a page of the app's own origin.
          'content-security-policy': 'sandbox',
          'x-content-type-options': 'nosniff',
          'content-disposition': `inline; filename*=UTF-8''${encodeURIComponent(file.name)}`,
        })
        .send(file.bytes())
    })

    // Stands for the online viewer of office files: it only tells which file it was asked for.
    service.get<{ Querystring: { src?: string } }>('/op/view.aspx', ({ query: { src = '' } }, reply) =>
      reply.type('text/html; charset=utf-8').send(`<!doctype html><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>文档预览</title>
<style>body { font: 15px sans-serif; margin: 24px; color: #48454e; overflow-wrap: anywhere }</style>
<h1>文档预览</h1><p>${escape(src)}</p>`),
    )
  },
}
