import { appConfig } from './appConfig'

const settings: Readonly<Record<string, unknown>> = appConfig?.extra?.settings ?? {}

/** A setting of this build. `app.config.ts` collects them. */
export const buildSetting = (name: string, fallback: string): string => {
  const value = settings[name]
  return typeof value === 'string' && value ? value : fallback
}
