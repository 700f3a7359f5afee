// Writes the delivered form of the app into dist/: `npm run build`, or `npm run build -- android ios`.
import { spawnSync } from 'node:child_process'
import { existsSync, readdirSync, readFileSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs'
import { join, relative } from 'node:path'
import { gzipSync } from 'node:zlib'
import { expoEnvironment, installPackages, root } from './packages.mjs'
import { demoEnvironment, readSettings } from './settings.mjs'

/** What is served, tested and measured on this machine. It lies apart, so that nobody delivers it. */
export const demoFolder = join(root, 'dist/demo/web')
const mark = join(demoFolder, 'built')
const sources = [
  'src',
  'public',
  'app.json',
  'app.config.js',
  'package-lock.json',
  'babel.config.js',
  'metro.config.js',
]

const newest = (path) => {
  if (!existsSync(path)) return 0
  const state = statSync(path)
  if (!state.isDirectory()) return state.mtimeMs
  return Math.max(0, ...readdirSync(path).map((name) => newest(join(path, name))))
}

/** Builds the demo unless it is that of today's sources. The browser tests begin with it. */
export default function buildDemo() {
  if (newest(mark) <= Math.max(...sources.map((path) => newest(join(root, path))))) build('web', true)
}

/** Byte code for phones, a page for the browser. */
function build(platform, isDemo) {
  const started = new Date()
  const folder = join(root, isDemo ? 'dist/demo' : 'dist', platform)
  const place = relative(root, folder)
  console.log(`Building ${place} …`)
  const { status } = spawnSync('npx', ['expo', 'export', '--platform', platform, '--output-dir', folder], {
    cwd: root,
    env: { ...(isDemo ? demoEnvironment : expoEnvironment), NODE_ENV: 'production' },
    stdio: ['ignore', 'ignore', 'inherit'],
    shell: process.platform === 'win32',
  })
  // Expo has said why.
  if (status !== 0) process.exit(1)
  // Phones have a PDF reader of their own.
  if (platform !== 'web') rmSync(join(folder, 'pdf'), { recursive: true, force: true })
  if (platform === 'web') console.log(firstLoad(folder))
  if (folder !== demoFolder) return
  writeFileSync(mark, '')
  // What was changed meanwhile may be missing.
  utimesSync(mark, started, started)
}

/** How much JavaScript a visitor loads before the first screen: it must not grow with the number of screens. */
function firstLoad(folder) {
  const page = readFileSync(join(folder, 'index.html'), 'utf8')
  const scripts = [...page.matchAll(/<script[^>]+src="([^"]+)"/g)].map(([, path]) => readFileSync(join(folder, path)))
  const megabytes = (sizes) => (sizes.reduce((sum, size) => sum + size, 0) / 1e6).toFixed(2)
  const whole = megabytes(scripts.map((script) => script.length))
  const packed = megabytes(scripts.map((script) => gzipSync(script).length))
  const text = `JavaScript before the first screen: ${whole} MB (${packed} MB compressed)`
  if (Number(whole) > 1.8) throw new Error(`${text}: the limit is 1.80 MB`)
  return text
}

/** Builds for the services of the settings, and says which they are. */
function buildForDelivery(platforms) {
  const { EXPO_PUBLIC_API_HOST: service = '', ...settings } = readSettings('production')
  if (!service && platforms.some((platform) => platform !== 'web')) {
    console.error('The apps for phones need a finance service: set EXPO_PUBLIC_API_HOST.')
    process.exit(1)
  }
  const more = Object.keys(settings).filter((name) => /^EXPO_PUBLIC_\w+_HOST$/.test(name))
  const services = new Set([service || 'whoever delivers it', ...more.map((name) => settings[name])])
  for (const platform of platforms) {
    build(platform)
    writeFileSync(join(root, 'dist', platform, 'service.txt'), service)
    // Only now: a build that fails, as for a mistyped address, leaves the other apps.
    forgetOthers(service)
    console.log(`dist/${platform} talks to ${[...services].filter(Boolean).join(', ')}`)
  }
}

/** What lies ready to be delivered is for one service: an app or an update for another must not go out with it. */
function forgetOthers(service) {
  for (const platform of ['web', 'android', 'ios']) {
    const folder = join(root, 'dist', platform)
    const note = join(folder, 'service.txt')
    const other = existsSync(note) && readFileSync(note, 'utf8')
    if (service && other && other !== service) rmSync(folder, { recursive: true })
  }
}

if (process.argv[1]?.endsWith('build.mjs')) {
  installPackages()
  const words = process.argv.slice(2)
  const named = words.filter((word) => word !== '--demo')
  const platforms = named.length ? named : ['web']
  if (words.includes('--demo')) for (const platform of platforms) build(platform, true)
  else buildForDelivery(platforms)
}
