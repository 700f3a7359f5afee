const { join } = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
/** The gallery turns its pages by a rule that is closed to its users; ours stands in its place. */
const swipeRule = join(__dirname, 'src/platform/getSwipeDirection.ts')
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name.endsWith('/getSwipeDirection.js') ? swipeRule : name, platform)

/**
 * In the browser a module runs when something of it is first used: most of what comes at start isn't needed by then.
 */
config.transformer.getTransformOptions = (_entries, { platform }) =>
  Promise.resolve({ transform: { inlineRequires: platform === 'web' } })

/**
 * Settings are written into the code while it is transformed, and what has been transformed is kept for all later
 * builds: without this one made for another service would still talk to the first.
 */
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
config.cacheVersion = JSON.stringify(settings.sort())

/** Without "https://" the browser takes it for a path, and sends logins to whoever delivers the page. */
const broken = settings.find(([name, address]) => name.endsWith('_HOST') && address && !/^https?:\/\/./.test(address))
if (broken) {
  process.stderr.write(`${broken.join('=')} is no address: it has to begin with https://\n`)
  process.exit(1)
}

module.exports = config
