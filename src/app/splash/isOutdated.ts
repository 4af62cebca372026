import gt from 'semver/functions/gt'
import valid from 'semver/functions/valid'

/** Whether the app is older than the minimum version. An invalid minimum counts as none. */
export const isOutdated = (version: string, minimum: string | null | undefined) =>
  Boolean(minimum && valid(minimum) && valid(version) && gt(minimum, version))
