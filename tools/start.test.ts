/*
 * Holds a port open, starts the development script with it as APP_PORT, and expects it to end with
 * status 1 and a usable command.
 */
import { spawnSync } from 'node:child_process'
import { once } from 'node:events'
import type { AddressInfo } from 'node:net'
import { createServer } from 'node:net'

test.each([
  ['one address', '127.0.0.1'],
  ['all addresses', undefined],
])('when a port is in use for %s, one command names free ones for all', async (_, address) => {
  // Port 0 lets the system pick a free one.
  const other = createServer().listen(0, address)
  await once(other, 'listening')
  const { port } = other.address() as AddressInfo
  const env = { ...process.env, EXPO_PUBLIC_API_HOST: '', APP_PORT: `${port}` }
  const { status, stderr } = spawnSync(process.execPath, ['tools/start.mjs'], { env, encoding: 'utf8' })
  other.close()
  expect([status, stderr]).toEqual([1, expect.stringMatching(/^Port .*: APP_PORT=\d+ SERVICE_PORT=\d+ npm start\n$/)])
  // The space ends the number: a busy 5000 must not match a suggested 50001.
  expect(stderr).not.toContain(`=${port} `)
})
