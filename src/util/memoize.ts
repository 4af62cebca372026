import { isRecord } from './values'

export type Equality = (before: unknown, now: unknown) => boolean

/** Compares lists and records by their members, one level deep. */
export const objectEqualityCheck: Equality = (before, now) => {
  if (before === now) return true
  if (Array.isArray(before) && Array.isArray(now)) {
    return before.length === now.length && before.every((item, index) => item === now[index])
  }
  if (!isRecord(before) || !isRecord(now)) return false
  const keys = Object.keys(before)
  return (
    keys.length === Object.keys(now).length &&
    keys.every((key) => Object.hasOwn(now, key) && before[key] === now[key])
  )
}

const areEqual = (before: readonly unknown[], now: readonly unknown[], isEqual: Equality) =>
  before.length === now.length && now.every((value, index) => isEqual(before[index], value))

/**
 * Remembers the last arguments and their result, so that a selector returns the same object until
 * its inputs change. A null result isn't remembered.
 */
export const memoize = <Arguments extends readonly unknown[], Result>(
  compute: (...values: Arguments) => Result,
  isEqual: Equality = objectEqualityCheck,
) => {
  let held: { readonly values: Arguments; readonly result: Result } | undefined
  return (...values: Arguments): Result => {
    const isHit = held && held.result !== null && areEqual(held.values, values, isEqual)
    const result = held && isHit ? held.result : compute(...values)
    held = { values, result }
    return result
  }
}

/**
 * Remembers the last successful result. Callers with equal arguments share one request. Failures
 * are forgotten, and results older than `maximumAge` ms are requested again; 0 sets no limit.
 */
export const memoizeSuccess = <Arguments extends readonly unknown[], Result>(
  compute: (...values: Arguments) => Result,
  isEqual: Equality = objectEqualityCheck,
  maximumAge = 0,
) => {
  let held: { readonly values: Arguments; readonly result: Result; readonly at: number } | undefined
  return (...values: Arguments): Result => {
    const now = Date.now()
    const isStale = held && maximumAge > 0 && now - held.at > maximumAge
    if (held && held.result !== null && !isStale && areEqual(held.values, values, isEqual)) {
      return held.result
    }
    held = undefined
    const result = compute(...values)
    held = { values, result, at: now }
    if (!(result instanceof Promise)) return result
    const forgetFailure = (error: unknown) => {
      // A newer result is forgotten, too, which costs at most one more request.
      held = undefined
      throw error
    }
    // This promise settles like `result`, so it has the same type.
    return result.catch(forgetFailure) as Result
  }
}
