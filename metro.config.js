const { join } = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
/** The gallery turns its pages by a rule that is closed to its users; ours stands in its place. */
const swipeRule = join(__dirname, 'src/platform/getSwipeDirection.ts')
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name.endsWith('/getSwipeDirection.js') ? swipeRule : name, platform)

/** In the browser a module runs when something of it is first used: most of what comes at start isn't needed by then. */
config.transformer.getTransformOptions = (_entries, { platform }) =>
  Promise.resolve({ transform: { inlineRequires: platform === 'web' } })

module.exports = config
