// Starts the app for development, and a finance service for it: the page reloads when a file changes.
import { spawn } from 'node:child_process'
import { createServer } from 'node:net'
import { createInterface } from 'node:readline'
import { stripVTControlCharacters } from 'node:util'
import { expoEnvironment, installPackages, root } from './packages.mjs'
import { readSettings } from './settings.mjs'

installPackages()
const { SERVICE_PORT: servicePort = '4000', APP_PORT: appPort = '8081' } = process.env
const { EXPO_PUBLIC_API_HOST: ownService } = readSettings('development')
await needPorts({ APP_PORT: appPort, ...(!ownService && { SERVICE_PORT: servicePort }) })

/** When which error was last reported. */
const told = new Map()
const start = (words, how) => spawn(process.execPath, words, { cwd: root, ...how })
const bundler = start(['node_modules/expo/bin/cli', 'start', '--web', '--localhost', '--port', appPort], {
  // Without a terminal the bundler opens no browser and asks no questions.
  stdio: ['ignore', 'pipe', 'pipe'],
  env: {
    ...expoEnvironment,
    BROWSER: 'none',
    // Announces nothing on the network, and downloads no debugger.
    EXPO_UNSTABLE_HEADLESS: '1',
    EXPO_PUBLIC_API_HOST: ownService || `http://127.0.0.1:${servicePort}`,
  },
})
const running = [bundler]
if (ownService) console.log(`The app talks to ${ownService}`)
else
  running.push(
    start(['--import', 'tsx', 'local-service/main.ts', '--port', servicePort, '--api-only'], { stdio: 'inherit' }),
  )

// The bundler repeats all that the app writes to the browser's console. Here errors are told.
let isTelling = false
createInterface({ input: bundler.stdout }).on('line', (line) => {
  const text = stripVTControlCharacters(line)
  if (text.startsWith('Waiting on')) console.log(`\nOpen the app: http://localhost:${appPort}\n`)
  const [, level] = /^(?:Web|Android|iOS)? +(ERROR|WARN|INFO|LOG|DEBUG|TRACE|Bundled|Bundling failed) /.exec(text) ?? []
  if (level) isTelling = /ERROR|failed/.test(level) && isNews(text)
  const isOfOthers = /^ +at .*(node_modules|node:|<anonymous>)/.test(text)
  if (isTelling && !isOfOthers) console.log(line)
})
createInterface({ input: bundler.stderr }).on('line', (line) => {
  if (!line.startsWith('Skipping web setup')) console.error(line)
})

/** Each window and each part of the app reports the same fault. */
function isNews(error) {
  const before = told.get(error) ?? 0
  told.set(error, Date.now())
  return Date.now() - before > 3000
}

/** Ends here when one is in use, with a command that names free ones. */
async function needPorts(ports) {
  const free = []
  for (const [name, port] of Object.entries(ports)) free.push([name, await nextFree(Number(port))])
  if (free.every(([name, port]) => port === Number(ports[name]))) return
  const command = `${free.map((port) => port.join('=')).join(' ')} npm start`
  console.error(`Port ${Object.values(ports).join(' or ')} is in use. These are free: ${command}`)
  process.exit(1)
}

async function nextFree(port) {
  // On macOS a server for all addresses doesn't hinder another for a single one, nor the other way round.
  return (await isFree(port)) && (await isFree(port, '127.0.0.1')) ? port : nextFree(port + 1)
}

function isFree(port, address) {
  return new Promise((found) => {
    const server = createServer()
    server.once('error', () => found(false))
    server.listen(port, address, () => server.close(() => found(true)))
  })
}

const stop = (code = 0) => {
  for (const each of running) each.kill()
  process.exit(code)
}
for (const each of running) each.on('exit', (code) => stop(code ?? 1))
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => stop())
