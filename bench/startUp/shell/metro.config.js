const path = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')
const appConfig = require('../../../metro.config')

const ADDRESSES = /\/get(PathFromState|StateFromPath)\.js$/
const APP = path.join(__dirname, '../../..')

// The app's packages and its own way to build, so that only what they hold differs.
const config = getDefaultConfig(__dirname)
config.watchFolders = [path.join(APP, 'node_modules')]
config.resolver.resolveRequest = (context, name, platform) => {
  // The app has addresses of its own.
  if (ADDRESSES.test(name)) return context.resolveRequest(context, name, platform)
  const found = appConfig.resolver.resolveRequest(context, name, platform)
  // What the app puts in a package's place is no part of the toolkit.
  const isOfApp = found.filePath?.startsWith(path.join(APP, 'src'))
  return isOfApp ? context.resolveRequest(context, name, platform) : found
}

module.exports = config
