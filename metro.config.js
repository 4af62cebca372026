const path = require('node:path')
const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')

// Exports that follow later changes of a module cost a sixth of the script, and nobody needs them:
// no module here changes what it has exported.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS ??= 'false'

const config = getDefaultConfig(__dirname)

// A browser build holds the app's settings, which its cache would keep when they change.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp)

/** What a release for browsers does without: who asks for it, and for what. */
const DISPENSABLE = [
  // The whole toolkit, to take one part of it.
  [/@react-navigation\/stack\/lib\/module\/views\/InteractionManager\.js$/, /^react-native/],
  // Lists in sections that are animated themselves; there are none here.
  [/react-native-web\/dist\/vendor\/react-native\/Animated\/Animated\.js$/, /AnimatedSectionList$/],
  // What tells developers of styles that can't be.
  [/react-native-web\/dist\/exports\/StyleSheet\/index\.js$/, /^\.\/validate$/],
]

// The navigation library's own addresses: the app makes its own from the table of its screens.
const OTHER_ADDRESSES = [
  /@react-navigation\/core\/lib\/module\/index\.js$/,
  /^\.\/get(PathFromState|StateFromPath)\.js$/,
]

// In a browser, the toolkit's own lets no list be pulled down to load it anew.
const REFRESH_CONTROL = path.join(__dirname, 'src/platform/views/refreshControl.web.tsx')

// ROOT=gallery/Gallery builds the gallery of the kit in the app's place.
const root = process.env.ROOT && path.join(__dirname, process.env.ROOT)
const ENTRY = path.join(__dirname, 'index.ts')

config.resolver.resolveRequest = (context, name, platform) => {
  const { dev, originModulePath } = context
  const isDispensable = (root ? DISPENSABLE : [...DISPENSABLE, OTHER_ADDRESSES]).some(
    ([asking, asked]) => asking.test(originModulePath) && asked.test(name),
  )
  if (isDispensable && platform === 'web' && !dev) return { type: 'empty' }
  if (platform === 'web' && name.endsWith('/exports/RefreshControl')) {
    return { type: 'sourceFile', filePath: REFRESH_CONTROL }
  }
  const isRoot = root && originModulePath === ENTRY && name === '@/app/App'
  return context.resolveRequest(context, isRoot ? root : name, platform)
}

module.exports = config
