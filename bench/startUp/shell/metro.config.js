const path = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')
const appConfig = require('../../../metro.config')

const ADDRESSES = /\/get(PathFromState|StateFromPath)\.js$/
const APP = path.join(__dirname, '../../..')

// Uses the app's packages and build settings, so that only the code differs.
const config = getDefaultConfig(__dirname)
config.watchFolders = [path.join(APP, 'node_modules')]
config.resolver.resolveRequest = (context, name, platform) => {
  // The app has its own code for addresses and leaves out these modules. The shell keeps them.
  if (ADDRESSES.test(name)) return context.resolveRequest(context, name, platform)
  const found = appConfig.resolver.resolveRequest(context, name, platform)
  // The app replaces some modules of packages with its own. The shell uses the originals.
  const isOfApp = found.filePath?.startsWith(path.join(APP, 'src'))
  return isOfApp ? context.resolveRequest(context, name, platform) : found
}

module.exports = config
