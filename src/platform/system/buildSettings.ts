import Constants from 'expo-constants'

const settings: Readonly<Record<string, unknown>> = Constants.expoConfig?.extra?.settings ?? {}

/** A setting of this build, by its whole name; `app.config.ts` hands the settings over. */
export const buildSetting = (name: string, fallback: string): string => {
  const value = settings[name]
  return typeof value === 'string' && value ? value : fallback
}
