import { createRequire } from 'node:module'
import { join } from 'node:path'
import { expoEnvironment, root } from './packages.mjs'

/** The settings of `npm start` ("development") or of a build ("production"), as Expo itself will read them. */
export function readSettings(mode) {
  const { parseProjectEnv } = createRequire(join(root, 'node_modules/expo/bin/cli'))('@expo/env')
  return { ...parseProjectEnv(root, { mode, silent: true }).env, ...process.env }
}

const withoutSettings = Object.entries(expoEnvironment).filter(([name]) => !name.startsWith('EXPO_PUBLIC_'))

/** The app that is tried and tested on this machine asks whoever delivers it, never a service from the settings. */
export const demoEnvironment = { ...Object.fromEntries(withoutSettings), EXPO_NO_DOTENV: '1' }
