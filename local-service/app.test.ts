import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { request } from 'node:http'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { Client } from './testClient'

const script = 'entry-0123456789abcdef0123456789abcdef.js'
const folder = mkdtempSync(join(tmpdir(), 'app-'))
mkdirSync(join(folder, 'web'))
writeFileSync(join(folder, 'web/index.html'), 'page')
writeFileSync(join(folder, 'web', script), 'script')
writeFileSync(join(folder, 'secret.txt'), 'secret')
afterAll(() => rmSync(folder, { recursive: true }))

/** Sends the path as it is written; `fetch` would tidy it. */
const rawStatus = (address: string, path: string) =>
  new Promise((found) => request(address, { path }, (answer) => found(answer.resume().statusCode)).end())

test('the built app is served beside the operations', async () => {
  const client = await Client.start(join(folder, 'web'))
  const get = async (path: string) => {
    const answer = await client.fetch(path)
    return [answer.status, answer.headers.get('cache-control'), await answer.text()]
  }
  expect(await get('/')).toEqual([200, 'no-cache', 'page'])
  expect(await get('/some/page?id=1')).toEqual([200, 'no-cache', 'page'])
  expect(await get(`/${script}`)).toEqual([200, 'public, max-age=31536000, immutable', 'script'])
  expect((await get('/missing.js'))[0]).toBe(404)
  expect((await get('/gateway/nothing'))[0]).toBe(404)
  for (const path of ['/../secret.txt', '/%2e%2e/secret.txt', '/..%2fsecret.txt']) {
    expect(await rawStatus(client.address, path)).toBe(404)
  }
})

test('a running bundler stands behind the service', async () => {
  const bundler = await Client.start(join(folder, 'web'))
  const client = await Client.start(bundler.address)
  expect(await (await client.fetch(`/${script}`)).text()).toBe('script')
})
