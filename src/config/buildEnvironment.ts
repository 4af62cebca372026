import { setting } from './environment/hosts'

/** How a build is distributed. The backends are chosen separately. */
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

/** Whether the build is for developers and testers. `TestFlight` builds count as public ones. */
export const isStagingBuild = (): boolean =>
  appEnv() !== AppEnvironments.Store && appEnv() !== AppEnvironments.TestFlight

/** Whether the build is for tests. Its measurements are kept apart from those of users. */
export const __TEST__ = setting('UNIT_TEST') === 'true'

/** Whether the build is distributed only inside the company. */
export const isAppCenter = (): boolean => setting('IS_APP_CENTER') === 'true'
