import { execFileSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { cpSync, existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'

export const root = dirname(dirname(fileURLToPath(import.meta.url)))

/** Installs the packages when they are missing or the lock file has changed since. */
export function installPackages() {
  installLocked()
  deliverPdfFiles()
}

function installLocked() {
  const mark = join(root, 'node_modules/.installed')
  const wanted = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex')
  if (existsSync(mark) && readFileSync(mark, 'utf8') === wanted) return
  console.log('Installing packages …')
  // An install that breaks off begins again next time.
  rmSync(mark, { force: true })
  execFileSync('npm', ['install', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  })
  writeFileSync(mark, wanted)
}

/** The browser's PDF reader fetches these files by itself: they are delivered beside the app, as they are. */
function deliverPdfFiles() {
  const source = join(root, 'node_modules/pdfjs-dist')
  const target = join(root, 'public/pdf')
  const about = (folder) => readFileSync(join(folder, 'package.json'), 'utf8')
  if (existsSync(join(target, 'package.json')) && about(target) === about(source)) return
  rmSync(target, { recursive: true, force: true })
  const copy = (path, name = path) => cpSync(join(source, path), join(target, name), { recursive: true })
  copy('legacy/build/pdf.worker.min.mjs', 'pdf.worker.min.mjs')
  for (const path of ['cmaps', 'standard_fonts', 'wasm', 'iccs', 'LICENSE', 'package.json']) copy(path)
}

/** Expo's commands ask nobody on the network. */
export const expoEnvironment = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' }
