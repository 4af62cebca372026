import gt from 'semver/functions/gt'
import valid from 'semver/functions/valid'

/** Whether the league requires a newer app. An invalid minimum counts as none. */
export const isOutdated = (version: string, minimum: string | null | undefined) =>
  Boolean(minimum && valid(minimum) && valid(version) && gt(minimum, version))
