const path = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')
const appConfig = require('../../../metro.config')

// The app's packages and its own way to build, so that only what they hold differs.
const config = getDefaultConfig(__dirname)
config.watchFolders = [path.join(__dirname, '../../../node_modules')]
config.resolver.resolveRequest = appConfig.resolver.resolveRequest

module.exports = config
