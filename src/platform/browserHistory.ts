import type { LinkingOptions, ParamListBase } from '@react-navigation/native'

/** Android has no address bar: its links are opened by the app's own table. */
export const linking = (): LinkingOptions<ParamListBase> => ({ enabled: false, prefixes: [] })
