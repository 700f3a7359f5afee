// Serves the built app with a finance service of its own: `npm run serve -- --port 4000 --host 0.0.0.0`.
import { spawn } from 'node:child_process'
import buildDemo from './build.mjs'
import { installPackages, root } from './packages.mjs'

installPackages()
buildDemo()
const service = spawn(process.execPath, ['--import', 'tsx', 'local-service/main.ts', ...process.argv.slice(2)], {
  cwd: root,
  stdio: 'inherit',
})
service.on('exit', (code) => process.exit(code ?? 0))
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => service.kill(signal))
