import { spawnSync } from 'node:child_process'
import { once } from 'node:events'
import type { AddressInfo } from 'node:net'
import { createServer } from 'node:net'

test('when a port is in use, one command names free ones for all', async () => {
  const other = createServer().listen(0, '127.0.0.1')
  await once(other, 'listening')
  const { port } = other.address() as AddressInfo
  const env = { ...process.env, EXPO_PUBLIC_API_HOST: '', APP_PORT: `${port}` }
  const { status, stderr } = spawnSync(process.execPath, ['tools/start.mjs'], { env, encoding: 'utf8' })
  other.close()
  expect([status, stderr]).toEqual([1, expect.stringMatching(/^Port .*: APP_PORT=\d+ SERVICE_PORT=\d+ npm start\n$/)])
  expect(stderr).not.toContain(`=${port} `)
})
