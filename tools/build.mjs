import { execFileSync } from 'node:child_process'
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'
import { expoEnvironment, installPackages, root } from './packages.mjs'

export const webFolder = join(root, 'dist/web')
const mark = join(webFolder, 'built')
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

export const webIsCurrent = () => newest(mark) > Math.max(...sources.map((path) => newest(join(root, path))))

/** Writes the delivered form of the app for one platform: byte code for phones, a page for the browser. */
export function build(platform, folder = join(root, 'dist', platform)) {
  const started = Date.now()
  execFileSync('npx', ['expo', 'export', '--platform', platform, '--output-dir', folder], {
    cwd: root,
    env: { ...expoEnvironment, NODE_ENV: 'production' },
    stdio: ['ignore', process.env.QUIET ? 'ignore' : 'inherit', 'inherit'],
    shell: process.platform === 'win32',
  })
  if (platform === 'web') {
    writeFileSync(mark, new Date(started).toISOString())
    console.log(firstLoad(folder))
  } else {
    // Phones have a PDF reader of their own.
    rmSync(join(folder, 'pdf'), { recursive: true, force: true })
  }
}

/** How much JavaScript a visitor loads before the first screen: it must not grow with the number of screens. */
function firstLoad(folder = webFolder) {
  const page = readFileSync(join(folder, 'index.html'), 'utf8')
  const scripts = [...page.matchAll(/<script[^>]+src="([^"]+)"/g)].map(([, path]) => readFileSync(join(folder, path)))
  const megabytes = (sizes) => (sizes.reduce((sum, size) => sum + size, 0) / 1e6).toFixed(2)
  const whole = megabytes(scripts.map((script) => script.length))
  const packed = megabytes(scripts.map((script) => gzipSync(script).length))
  const text = `JavaScript before the first screen: ${whole} MB (${packed} MB compressed)`
  if (Number(whole) > 1.8) throw new Error(`${text}: the limit is 1.80 MB`)
  return text
}

if (process.argv[1]?.endsWith('build.mjs')) {
  installPackages()
  for (const platform of process.argv.slice(2).length ? process.argv.slice(2) : ['web']) build(platform)
}
