import type { LinkingOptions, ParamListBase } from '@react-navigation/native'

/** Android has no address bar: its links are opened by the app's own table. */
export const linking = (
  _navigators: readonly string[],
  _isLink?: (address: string) => boolean,
): LinkingOptions<ParamListBase> => ({
  enabled: false,
  prefixes: [],
})

/** Android's own back button closes whatever lies over the app. */
export const closeOnBack = (_close: () => void) => () => undefined
