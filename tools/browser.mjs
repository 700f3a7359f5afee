import { execFileSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

const names = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome']

/**
 * The Chromium to test in: the one named by CHROMIUM_PATH, else the first on PATH, else the test tool's own (nothing).
 */
export function chromium() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH
  const folders = (process.env.PATH ?? '').split(delimiter)
  return folders.flatMap((folder) => names.map((name) => join(folder, name))).find((path) => existsSync(path))
}

const answers = (command, ...words) => {
  try {
    return execFileSync(command, words, { stdio: ['ignore', 'pipe', 'ignore'] })
      .toString()
      .trim()
  } catch {
    return ''
  }
}

const run = (command, ...words) => execFileSync(command, words, { stdio: 'inherit' })

/** Installs what the browser tests lack: Chromium and a font with Chinese characters. */
export function installBrowser() {
  const asRoot = process.getuid?.() === 0 && answers('which', 'apt-get')
  const lacking = [
    !chromium() && 'chromium',
    process.platform === 'linux' && !answers('fc-list', ':lang=zh-cn', 'family') && 'fonts-noto-cjk',
  ].filter(Boolean)
  if (!lacking.length) return
  if (asRoot) {
    run('apt-get', 'update', '-qq')
    run('apt-get', 'install', '-y', '-qq', '--no-install-recommends', 'fontconfig', ...lacking)
  } else if (!chromium()) {
    run('npx', 'playwright', 'install', 'chromium')
  }
}
