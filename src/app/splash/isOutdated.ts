import gt from 'semver/functions/gt'
import valid from 'semver/functions/valid'

/** Whether the league asks for a newer app; a minimum that is no version asks for nothing. */
export const isOutdated = (version: string, minimum: string | null | undefined) =>
  Boolean(minimum && valid(minimum) && valid(version) && gt(minimum, version))
