const { getDefaultConfig } = require('expo/metro-config')

// Exports that follow later changes of a module cost a sixth of the script, and nobody needs them:
// no module here changes what it has exported.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS ??= 'false'

const config = getDefaultConfig(__dirname)

// Asks for the whole toolkit to take one part of it, which a browser build does without.
const GREEDY = /@react-navigation\/stack\/lib\/module\/views\/InteractionManager\.js$/

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && name.startsWith('react-native') && GREEDY.test(context.originModulePath)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform)

module.exports = config
