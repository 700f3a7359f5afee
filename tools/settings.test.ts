/*
 * Runs the real commands as child processes in a throwaway project and checks what they leave on
 * disk. Both tests share that folder and run in order: the first removes its .env at the end, and
 * the second relies on that when it expects a build without an address to fail.
 */
import { execFileSync } from 'node:child_process'
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { delimiter, join } from 'node:path'

const root = join(__dirname, '..')
const project = mkdtempSync(join(tmpdir(), 'settings-'))
const copied = [
  'package.json',
  'package-lock.json',
  'app.json',
  'babel.config.js',
  'metro.config.js',
  'tools',
  'src/service/deployment.ts',
]
for (const part of copied) cpSync(join(root, part), join(project, part), { recursive: true })
// Linked, since a copy would be slow; the junction type matters on Windows alone, where it needs
// no special rights.
symlinkSync(join(root, 'node_modules'), join(project, 'node_modules'), 'junction')
afterAll(() => rmSync(project, { recursive: true }))

/**
 * An address set in the developer's own shell would otherwise override the .env file and hide a
 * missing setting.
 */
const { EXPO_PUBLIC_API_HOST: _ours, ...environment } = process.env
const first = { EXPO_PUBLIC_API_HOST: 'https://first.example.com' }
const second = { EXPO_PUBLIC_API_HOST: 'https://second.example.com' }
/**
 * The error output is piped because execFileSync adds it to the message of the error it throws,
 * which toThrow then searches.
 */
const run = (words: string[], settings: Record<string, string> = {}) =>
  execFileSync(process.execPath, words, {
    cwd: project,
    env: { ...environment, NODE_ENV: 'production', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings },
    stdio: ['ignore', 'ignore', 'pipe'],
  })

/** Bundles the settings alone, by the command that puts the code into a release for phones. */
function builtFor(settings?: Record<string, string>) {
  const words =
    '--platform android --dev false --minify false --entry-file src/service/deployment.ts --bundle-output bundle.js'
  run(['node_modules/expo/bin/cli', 'export:embed', ...words.split(' ')], settings)
  // With the g flag this gives every address in the bundle, or null when there is none, so a
  // leftover one would show up as well.
  return readFileSync(join(project, 'bundle.js'), 'utf8').match(/https:\/\/\w+\.example\.com/g)
}

test('a build names the service that it was made for, never that of an earlier one', () => {
  const file = join(project, '.env')
  writeFileSync(file, 'EXPO_PUBLIC_API_HOST=https://first.example.com')
  expect(builtFor()).toEqual(['https://first.example.com'])
  expect(builtFor(second)).toEqual(['https://second.example.com'])
  rmSync(file)
  expect(builtFor()).toBeNull()
  expect(() => builtFor({ EXPO_PUBLIC_API_HOST: 'second.example.com' })).toThrow('it has to begin with https://')
})

test('what lies ready to be delivered is for one service', () => {
  const bundler =
    '#!/usr/bin/env node\nconst { mkdirSync, writeFileSync } = require("fs")\nconst folder = process.argv.at(-1)'
  const writes = 'mkdirSync(folder, { recursive: true })\nwriteFileSync(folder + "/index.html", "")'
  // Named npx and put first in PATH, this script is found before the real one and only writes an
  // empty page into the folder given as its last argument.
  writeFileSync(join(project, 'npx'), `${bundler}\n${writes}`, { mode: 0o755 })
  const PATH = project + delimiter + environment.PATH
  run(['tools/build.mjs', 'web', 'android'], { ...first, PATH })
  // Without the bundler the build fails.
  expect(() => run(['tools/build.mjs', 'web'], { ...second, PATH: join(project, 'tools') })).toThrow()
  // The failed build for the second service has left both folders of the first in place; the next
  // one succeeds, and android has to go with the old web.
  expect(readdirSync(join(project, 'dist'))).toEqual(['android', 'web'])
  run(['tools/build.mjs', 'web'], { ...second, PATH })
  expect(readdirSync(join(project, 'dist'))).toEqual(['web'])
  expect(() => run(['tools/build.mjs', 'android'], { PATH })).toThrow('set EXPO_PUBLIC_API_HOST')
})
