import { setting } from './environment/hosts'

/** How this build reaches its users; which backends it talks to is chosen apart from it. */
export const AppEnvironments = { Store: 0, Beta: 1, Debug: 2, TestFlight: 3 } as const

export type AppEnvironment = (typeof AppEnvironments)[keyof typeof AppEnvironments]

/** The first key that holds the value. */
export const getKeyByValue = <Key extends string>(
  record: Readonly<Record<Key, unknown>>,
  value: unknown,
): Key | undefined => {
  for (const key in record) if (record[key] === value) return key
  return undefined
}

export const appEnvironmentName = (value: unknown) => getKeyByValue(AppEnvironments, value)

const builtFor = appEnvironmentName(Number.parseInt(setting('APP_ENV'), 10))

export const appEnv = (name = 'production'): AppEnvironment => {
  if (builtFor) return AppEnvironments[builtFor]
  return name === 'production' ? AppEnvironments.Store : AppEnvironments.Debug
}

/** Whether the build is for those who make and try the app, not for the public. */
export const isStagingBuild = (): boolean =>
  appEnv() !== AppEnvironments.Store && appEnv() !== AppEnvironments.TestFlight

/** Whether the build is handed out inside the house only. */
export const isAppCenter = (): boolean => setting('IS_APP_CENTER') === 'true'
