// Starts the finance service and the app for development: the page reloads when a file changes.
import { spawn } from 'node:child_process'
import { expoEnvironment, installPackages, root } from './packages.mjs'

const servicePort = process.env.SERVICE_PORT ?? '4000'
const appPort = process.env.APP_PORT ?? '8081'

installPackages()
const running = [
  spawn(process.execPath, ['--import', 'tsx', 'local-service/main.ts', '--port', servicePort, '--api-only'], {
    cwd: root,
    stdio: 'inherit',
  }),
  spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--web', '--localhost', '--port', appPort], {
    cwd: root,
    // Without a terminal the bundler opens no browser and asks no questions.
    stdio: ['ignore', 'pipe', 'inherit'],
    env: {
      ...expoEnvironment,
      BROWSER: 'none',
      // Announces nothing on the network, and downloads no debugger.
      EXPO_UNSTABLE_HEADLESS: '1',
      EXPO_PUBLIC_API_HOST: `http://127.0.0.1:${servicePort}`,
    },
  }),
]
const [service, bundler] = running
bundler.stdout.on('data', (text) => {
  process.stdout.write(text)
  if (String(text).includes('Waiting on')) console.log(`\nOpen the app: http://localhost:${appPort}\n`)
})

const stop = (code = 0) => {
  for (const each of running) each.kill()
  process.exit(code)
}
service.on('exit', (code) => stop(code ?? 1))
bundler.on('exit', (code) => stop(code ?? 1))
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => stop())
