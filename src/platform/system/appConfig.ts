import Constants from 'expo-constants'

/** What `app.config.ts` says. */
export const appConfig = Constants.expoConfig
