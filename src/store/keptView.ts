import { keepUnchanged } from '@/util/deepMerge'
import { memoize, objectEqualityCheck } from '@/util/memoize'
import { isRecord } from '@/util/values'

/**
 * Shapes what a screen shows, anew only when one of the sources has changed. Whatever a change
 * leaves as it was stays the same object, so that nothing draws again for it.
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

/** Out of view a screen keeps what it last showed, and nothing is worked out for it. */
export const heldOutOfView = <View>() => {
  let held: View | undefined
  return (isInView: boolean, getView: () => View): View => {
    if (!held || isInView) held = getView()
    return held
  }
}

const withoutStatus = (slice: unknown) => (isRecord(slice) ? { ...slice, status: null } : slice)

/** For a view of several slices: every request changes their status, and nothing that is shown. */
export const areSlicesSame: typeof objectEqualityCheck = (before, now) =>
  before === now ||
  (isRecord(before) &&
    isRecord(now) &&
    Object.keys(now).every((name) =>
      objectEqualityCheck(withoutStatus(before[name]), withoutStatus(now[name])),
    ))
