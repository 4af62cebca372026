import update from 'immutability-helper'

interface Specification {
  readonly [key: string]: unknown
}

const isNested = (value: unknown): value is Specification =>
  typeof value === 'object' && value !== null

/**
 * Applies a nested update, such as {leagues: {7: {name: {$set: 'Aces'}}}}, and creates every level
 * that the target lacks. What lies beside the changed paths stays the very same.
 */
const safeUpdate = <Target extends object>(
  target: Target | null | undefined,
  specification: Specification,
): Target => {
  const safe = Object.entries(specification).map(([key, value]) => {
    const isCommand = key.startsWith('$')
    if (isCommand || !isNested(value)) return [key, value]
    return [key, (held: object | undefined) => safeUpdate(held, value)]
  })
  // The levels that the target lacks are those that the update has just named.
  return update(target || {}, Object.fromEntries(safe)) as Target
}

export default safeUpdate
