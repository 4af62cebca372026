const path = require('node:path')
const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')

// Live bindings would make the script a sixth larger. No module here changes its exports later.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS ??= 'false'

const config = getDefaultConfig(__dirname)

// Browser builds contain the app's settings, so changed settings need a new cache.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp)

// `npm test` sets this, since it runs other checks beside a build.
if (process.env.WORKERS) config.maxWorkers = Number(process.env.WORKERS)

// ROOT=gallery/Gallery builds the gallery of the UI kit instead of the app.
const root = process.env.ROOT && path.join(__dirname, process.env.ROOT)
const ENTRY = path.join(__dirname, 'index.ts')

const ADDRESSES = /\/get(PathFromState|StateFromPath)\.js$/

/** Imports to leave out of browser releases: [importing file, imported module]. */
const DISPENSABLE = [
  // Imports all of React Native for `InteractionManager`, which the library can do without.
  [/@react-navigation\/stack\/lib\/module\/views\/InteractionManager\.js$/, /^react-native/],
  // Animated section lists, which the app doesn't use.
  [/react-native-web\/dist\/vendor\/react-native\/Animated\/Animated\.js$/, /AnimatedSectionList$/],
  // The app has its own code for addresses. The gallery uses the library's.
  ...(root ? [] : [[/@react-navigation\/core\/lib\/module\/index\.js$/, ADDRESSES]]),
  // Parts of React Navigation that the app doesn't use.
  [/@react-navigation\/native\/lib\/module\/index\.js$/, /\/createSta\w+\.js$/],
  [/@react-navigation\/routers\/lib\/module\/index\.js$/, /\/DrawerRouter\.js$/],
  [/@react-navigation\/elements\/lib\/module\/.*$/, /\/(Button|HeaderSearchBar)\.js$/],
  // For gestures on phones.
  [/@react-navigation\/stack\/.*\/useKeyboardManager\.js$/, /\/exports\/TextInput$/],
  // For reading dates, and for words such as "last Friday". The app only writes dates.
  [/date-fns\/locale\/en-US\.js$/, /\/(formatRelative|match)\.js$/],
  // Messages about invalid styles, for developers.
  [/react-native-web\/dist\/exports\/StyleSheet\/index\.js$/, /^\.\/validate$/],
]

/** Modules that the app replaces in browsers: [importing file, imported module, replacement]. */
const REPLACED = [
  // The original doesn't support pull to refresh.
  [/./, /\/exports\/RefreshControl$/, 'refreshControl.web.tsx'],
  [/@react-navigation\/(elements|stack)\//, /^color$/, 'color.web.ts'],
  [/@react-navigation\/(bottom-tabs|stack)\//, /^react-native-screens$/, 'stackedScreen.web.tsx'],
  // Navigators that are described by an object. The app writes them as components.
  [/@react-navigation\/core\//, /\/StaticNavigation\.js$/, 'unused.web.ts'],
  // Prefixes for the style `cross-fade`.
  [/\/prefixStyles\/static\.js$/, /\/crossFade$/, 'unused.web.ts'],
]

config.resolver.resolveRequest = (context, name, platform) => {
  const { dev } = context
  // Windows writes paths with backslashes.
  const originModulePath = context.originModulePath.replaceAll('\\', '/')
  const isDispensable = DISPENSABLE.some(
    ([asking, asked]) => asking.test(originModulePath) && asked.test(name),
  )
  if (isDispensable && platform === 'web' && !dev) return { type: 'empty' }
  // The Android package has its fonts from `scripts/prebuild/withFonts.ts`.
  if (platform === 'android' && name.endsWith('.ttf')) return { type: 'empty' }
  const [, , own] =
    REPLACED.find(([asking, asked]) => asking.test(originModulePath) && asked.test(name)) ?? []
  if (own && platform === 'web') {
    return { type: 'sourceFile', filePath: path.join(__dirname, 'src/platform/views', own) }
  }
  const isRoot = root && context.originModulePath === ENTRY && name === '@/app/App'
  return context.resolveRequest(context, isRoot ? root : name, platform)
}

module.exports = config
