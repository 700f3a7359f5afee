// Runs every check: `npm test`, or some of them: `npm test -- types unit`.
import { spawn } from 'node:child_process'
import { installBrowser } from './browser.mjs'
import { expoEnvironment, installPackages, root } from './packages.mjs'

/**
 * Starts the tools with the Node that runs this script. The paths are relative and hold because
 * `run` works in the root folder.
 */
const node = (...words) => [process.execPath, ...words]
const tool = (name, ...words) => node(`node_modules/${name}`, ...words)

/** Checks of one row run side by side; a row starts when the one before has ended. */
const rows = [
  {
    types: tool('typescript/bin/tsc', '--noEmit'),
    'types in the browser': tool('typescript/bin/tsc', '--noEmit', '-p', 'tsconfig.web.json'),
    lint: tool('eslint/bin/eslint.js', '.', '--max-warnings', '0'),
    format: tool('prettier/bin/prettier.cjs', '--check', '--log-level=warn', 'src', 'local-service', 'e2e', 'tools'),
    'examples in the docs': node('tools/examples.mjs'),
    unit: tool('jest/bin/jest.js', '--maxWorkers=4'),
  },
  { 'bundle for the web': node('tools/build.mjs', '--demo', 'web') },
  {
    'bundle for Android': node('tools/build.mjs', '--demo', 'android'),
    'bundle for iOS': node('tools/build.mjs', '--demo', 'ios'),
  },
  { browser: tool('@playwright/test/cli.js', 'test') },
]

function run(name, [command, ...words]) {
  // A failed check resolves as well, with `passed: false`; a rejection would end the row before
  // the others have reported.
  return new Promise((done) => {
    const started = Date.now()
    const child = spawn(command, words, { cwd: root, env: { ...expoEnvironment, TZ: 'Asia/Shanghai' } })
    let said = ''
    // Kept until the end, so that the output of checks running side by side doesn't mix.
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (said += text))
    // `close` comes after both streams have ended, so `said` is complete. A child killed by a
    // signal has the code null and counts as failed.
    child.on('close', (code) => {
      const seconds = Math.round((Date.now() - started) / 1000)
      console.log(`\n===== ${name}: ${code === 0 ? 'passed' : 'FAILED'} (${seconds} s)\n${said.trim()}`)
      done({ name, passed: code === 0, seconds })
    })
  })
}

installPackages()
installBrowser()
const wanted = process.argv.slice(2)
/**
 * Part of a name is enough: `bundle` picks all three bundles, and `browser` also picks "types in
 * the browser".
 */
const isWanted = (name) => !wanted.length || wanted.some((word) => name.includes(word))
const results = []
for (const row of rows) {
  const chosen = Object.entries(row).filter(([name]) => isWanted(name))
  // A failed row doesn't keep the next from starting.
  results.push(...(await Promise.all(chosen.map(([name, command]) => run(name, command)))))
}
const failed = results.filter(({ passed }) => !passed)
console.log('\n===== All checks')
for (const { name, passed, seconds } of results) console.log(`${passed ? 'passed' : 'FAILED'}  ${name} (${seconds} s)`)
console.log(`${results.length - failed.length} passed, ${failed.length} failed`)
// A run that matched no check fails too, so that a mistyped name doesn't look like success.
process.exit(failed.length || !results.length ? 1 : 0)
