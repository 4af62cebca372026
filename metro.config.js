const path = require('node:path')
const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')

// Exports that follow later changes of a module cost a sixth of the script, and nobody needs them:
// no module here changes what it has exported.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS ??= 'false'

const config = getDefaultConfig(__dirname)

// A browser build holds the app's settings, which its cache would keep when they change.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp)

// ROOT=gallery/Gallery builds the gallery of the kit in the app's place.
const root = process.env.ROOT && path.join(__dirname, process.env.ROOT)
const ENTRY = path.join(__dirname, 'index.ts')

const ADDRESSES = /\/get(PathFromState|StateFromPath)\.js$/

/** What a release for browsers does without: who asks for it, and for what. */
const DISPENSABLE = [
  // The whole toolkit, to take one part of it.
  [/@react-navigation\/stack\/lib\/module\/views\/InteractionManager\.js$/, /^react-native/],
  // Lists in sections that are animated themselves; there are none here.
  [/react-native-web\/dist\/vendor\/react-native\/Animated\/Animated\.js$/, /AnimatedSectionList$/],
  // The app writes and reads its addresses itself; the gallery leaves that to the library.
  ...(root ? [] : [[/@react-navigation\/core\/lib\/module\/index\.js$/, ADDRESSES]]),
  // Navigators described by records, a drawer, and a search in the header.
  [/@react-navigation\/native\/lib\/module\/index\.js$/, /\/createSta\w+\.js$/],
  [/@react-navigation\/routers\/lib\/module\/index\.js$/, /\/DrawerRouter\.js$/],
  [/@react-navigation\/elements\/lib\/module\/.*$/, /\/(Button|HeaderSearchBar)\.js$/],
  // What tells developers of styles that can't be.
  [/react-native-web\/dist\/exports\/StyleSheet\/index\.js$/, /^\.\/validate$/],
]

/** What a browser gets from the app in the place of a package's: who asks for it, and for what. */
const REPLACED = [
  // The toolkit's own lets no list be pulled down to load it anew.
  [/./, /\/exports\/RefreshControl$/, 'refreshControl.web.tsx'],
  [/@react-navigation\/(elements|stack)\//, /^color$/, 'color.web.ts'],
  [/@react-navigation\/(bottom-tabs|stack)\//, /^react-native-screens$/, 'stackedScreen.web.tsx'],
]

config.resolver.resolveRequest = (context, name, platform) => {
  const { dev, originModulePath } = context
  const isDispensable = DISPENSABLE.some(
    ([asking, asked]) => asking.test(originModulePath) && asked.test(name),
  )
  if (isDispensable && platform === 'web' && !dev) return { type: 'empty' }
  const [, , own] =
    REPLACED.find(([asking, asked]) => asking.test(originModulePath) && asked.test(name)) ?? []
  if (own && platform === 'web') {
    return { type: 'sourceFile', filePath: path.join(__dirname, 'src/platform/views', own) }
  }
  const isRoot = root && originModulePath === ENTRY && name === '@/app/App'
  return context.resolveRequest(context, isRoot ? root : name, platform)
}

module.exports = config
