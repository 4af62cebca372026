import { keepUnchanged } from '@/util/deepMerge'
import { memoize, objectEqualityCheck } from '@/util/memoize'
import { isRecord } from '@/util/values'

/**
 * Memoises what a screen shows. It is computed again when a source changes; unchanged parts stay
 * the same objects, so that their components aren't drawn again.
 */
export const keptView = <Sources extends readonly unknown[], View>(
  shape: (...sources: Sources) => View,
  isEqual = objectEqualityCheck,
) => {
  let held: View | undefined
  return memoize((...sources: Sources) => {
    held = keepUnchanged(held, shape(...sources))
    return held
  }, isEqual)
}

const withoutStatus = (slice: unknown) => (isRecord(slice) ? { ...slice, status: null } : slice)

const hasSameData: typeof objectEqualityCheck = (before, now) =>
  before === now || objectEqualityCheck(withoutStatus(before), withoutStatus(now))

/** Compares slices but ignores their status, which changes with every request. */
export const areSlicesSame: typeof objectEqualityCheck = (before, now) =>
  before === now ||
  (isRecord(before) &&
    isRecord(now) &&
    Object.keys(now).every((name) => hasSameData(before[name], now[name])))
