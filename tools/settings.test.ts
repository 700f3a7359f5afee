import { execFileSync } from 'node:child_process'
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

const root = join(__dirname, '..')
const project = mkdtempSync(join(tmpdir(), 'settings-'))
afterAll(() => rmSync(project, { recursive: true }))

/** Bundles the settings alone, by the command that puts the code into a release for phones. */
function builtFor(settings: Record<string, string> = {}) {
  const words =
    '--platform android --dev false --minify false --entry-file src/service/deployment.ts --bundle-output bundle.js'
  const { EXPO_PUBLIC_API_HOST: _ours, ...environment } = process.env
  execFileSync(process.execPath, ['node_modules/expo/bin/cli', 'export:embed', ...words.split(' ')], {
    cwd: project,
    env: { ...environment, NODE_ENV: 'production', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings },
    stdio: ['ignore', 'ignore', 'inherit'],
  })
  return readFileSync(join(project, 'bundle.js'), 'utf8').match(/https:\/\/\w+\.example\.com/g)
}

test('a build names the service that it was made for, never that of an earlier one', () => {
  for (const part of ['package.json', 'app.json', 'babel.config.js', 'metro.config.js', 'src/service/deployment.ts'])
    cpSync(join(root, part), join(project, part))
  symlinkSync(join(root, 'node_modules'), join(project, 'node_modules'), 'junction')

  const file = join(project, '.env')
  writeFileSync(file, 'EXPO_PUBLIC_API_HOST=https://first.example.com')
  expect(builtFor()).toEqual(['https://first.example.com'])
  expect(builtFor({ EXPO_PUBLIC_API_HOST: 'https://second.example.com' })).toEqual(['https://second.example.com'])
  rmSync(file)
  expect(builtFor()).toBeNull()
})
