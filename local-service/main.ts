/*
 * Starts the service from the command line: the options are read on loading, `start` sets the time
 * zone, creates the server and listens, and then the console shows the address and the demo
 * logins. A failure on the way ends in the handler at the bottom, which exits with status 1.
 */
import { networkInterfaces } from 'node:os'
import { parseArgs } from 'node:util'
import { onCode } from './codes'
import { demoLogins, demoPassword } from './data/staff'
import { accountOf } from './people'
import { createServer } from './server'

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '4000' },
    host: { type: 'string', default: '127.0.0.1' },
    app: { type: 'string', default: 'dist/demo/web' },
    'api-only': { type: 'boolean', default: false },
    test: { type: 'boolean', default: false },
  },
})

async function start() {
  // The company keeps its days by the clock of China, wherever this runs.
  process.env.TZ = 'Asia/Shanghai'
  const server = createServer({ test: values.test, app: values['api-only'] ? undefined : values.app })
  onCode((phone, code) => console.log(`SMS code for ${phone}: ${code}`))
  const address = await server.listen({ host: values.host, port: Number(values.port) })
  console.log(`${values['api-only'] ? 'The finance service answers at' : 'Fenvora is ready:'} ${address}`)
  // This host means every network interface, so other devices can connect too; the port comes from
  // the address that was really bound.
  if (values.host === '0.0.0.0') tellNetwork(new URL(address).port)
  console.log(`Demo accounts, password ${demoPassword}:`)
  // A login without an account, or with one that has no name yet, is shown as (new).
  for (const { phone, is } of demoLogins) console.log(`  ${phone}  ${accountOf(phone)?.name || '(new)'}  ${is}`)
  console.log('SMS codes appear here.')
}

function tellNetwork(port: string) {
  const places = Object.values(networkInterfaces()).flatMap((each = []) => each)
  for (const { internal, family, address } of places)
    if (!internal && family === 'IPv4') console.log(`On phones in the same network: http://${address}:${port}`)
  console.log('Whoever reaches this machine can log in with the accounts below.')
}

start().catch((error: NodeJS.ErrnoException) => {
  const { port } = values
  // The option is a string: without `Number`, 4000 would become 40001 instead of 4001.
  const another = `npm run serve -- --port ${Number(port) + 1}`
  if (error.code === 'EADDRINUSE') console.error(`Port ${port} is in use. Name another one: ${another}`)
  else console.error(error)
  process.exit(1)
})
