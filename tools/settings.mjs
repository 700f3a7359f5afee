import { existsSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { parseEnv } from 'node:util'
import { expoEnvironment, root } from './packages.mjs'

/** The finance service that the settings name: the environment, or the files that Expo reads where it is silent. */
export function apiHost(mode) {
  const files = [`.env.${mode}.local`, '.env.local', `.env.${mode}`, '.env'].map((name) => join(root, name))
  const written = files.filter(existsSync).map((file) => parseEnv(readFileSync(file, 'utf8')))
  const named = [process.env, ...written].find(({ EXPO_PUBLIC_API_HOST: host }) => host !== undefined)
  return named?.EXPO_PUBLIC_API_HOST
}

const withoutSettings = Object.entries(expoEnvironment).filter(([name]) => !name.startsWith('EXPO_PUBLIC_'))

/** The app that is tried and tested on this machine asks whoever delivers it, never a service from the settings. */
export const demoEnvironment = { ...Object.fromEntries(withoutSettings), EXPO_NO_DOTENV: '1' }
