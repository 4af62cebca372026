const path = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')

// Exports that follow later changes of a module cost a sixth of the script, and nobody needs them:
// no module here changes what it has exported.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS ??= 'false'

const config = getDefaultConfig(__dirname)

// Asks for the whole toolkit to take one part of it, which a browser build does without.
const GREEDY = /@react-navigation\/stack\/lib\/module\/views\/InteractionManager\.js$/

// ROOT=gallery/Gallery builds the gallery of the kit in the app's place.
const root = process.env.ROOT && path.join(__dirname, process.env.ROOT)
const ENTRY = path.join(__dirname, 'index.ts')

config.resolver.resolveRequest = (context, name, platform) => {
  const { originModulePath } = context
  if (platform === 'web' && name.startsWith('react-native') && GREEDY.test(originModulePath)) {
    return { type: 'empty' }
  }
  const isRoot = root && originModulePath === ENTRY && name === '@/app/App'
  return context.resolveRequest(context, isRoot ? root : name, platform)
}

module.exports = config
