/*
 * Starts the real program on a port that is already taken and compares its exit status and its
 * whole error output.
 */
import { spawnSync } from 'node:child_process'
import { once } from 'node:events'
import type { AddressInfo } from 'node:net'
import { createServer } from 'node:net'
import { join } from 'node:path'

test('a port in use is told in one line', async () => {
  // Port 0 lets the system pick a free one.
  const other = createServer().listen(0, '127.0.0.1')
  await once(other, 'listening')
  const { port } = other.address() as AddressInfo
  // Warnings from Node would also land in `stderr` and break the exact comparison.
  const words = ['--no-warnings', '--import', 'tsx', 'local-service/main.ts', '--port', `${port}`]
  const { status, stderr } = spawnSync(process.execPath, words, { cwd: join(__dirname, '..'), encoding: 'utf8' })
  other.close()
  expect([status, stderr]).toEqual([
    1,
    `Port ${port} is in use. Name another one: npm run serve -- --port ${port + 1}\n`,
  ])
})
