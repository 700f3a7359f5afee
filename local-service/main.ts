import { parseArgs } from 'node:util'
import { onCode } from './codes'
import { demoLogins, demoPassword } from './data/staff'
import { accountOf } from './people'
import { createServer } from './server'

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '4000' },
    app: { type: 'string', default: 'dist/web' },
    'api-only': { type: 'boolean', default: false },
    test: { type: 'boolean', default: false },
  },
})

async function start() {
  // The company keeps its days by the clock of China, wherever this runs.
  process.env.TZ = 'Asia/Shanghai'
  const server = createServer({ test: values.test, app: values['api-only'] ? undefined : values.app })
  onCode((phone, code) => console.log(`SMS code for ${phone}: ${code}`))
  const address = await server.listen({ host: '127.0.0.1', port: Number(values.port) })
  const people = demoLogins.map(({ phone, ends }) => `  ${phone}  ${accountOf(phone)?.name || '(new)'}  ${ends}`)
  const ready = values['api-only'] ? 'The finance service answers at' : 'Fenvora is ready:'
  console.log([`${ready} ${address}`, `Demo accounts, password ${demoPassword}:`, ...people].join('\n'))
}

start().catch((error: Error) => {
  console.error(error.message)
  process.exit(1)
})
