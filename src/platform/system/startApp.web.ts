import type { registerRootComponent } from 'expo'

// The rest of `expo` is for native modules, which the first view in a browser doesn't use.
export const startApp: typeof registerRootComponent =
  require('expo/src/launch/registerRootComponent').default
