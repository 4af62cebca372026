import { FeatureService } from '@/config/features/FeatureService'
import { i18nService } from '@/i18n/i18nService'
import { keepUnchanged } from '@/util/deepMerge'
import { memoize, objectEqualityCheck } from '@/util/memoize'
import { isRecord } from '@/util/values'

/**
 * Memoises what a screen shows. It is computed again when a source, the language or a feature flag
 * changes; unchanged parts stay the same objects, so that their components aren't drawn again.
 */
export const keptView = <Sources extends readonly unknown[], View>(
  shape: (...sources: Sources) => View,
  isEqual = objectEqualityCheck,
) => {
  let held: View | undefined
  const update = memoize((_language: string, _flagChanges: number, ...sources: Sources) => {
    held = keepUnchanged(held, shape(...sources))
    return held
  }, isEqual)
  return (...sources: Sources) =>
    update(i18nService.language(), FeatureService.shared.changes.get(), ...sources)
}

/** Members that change with most requests, and that no view shows. */
const UNSHOWN = ['playerId', 'serverTime', 'status', 'statUpdateId', 'watchlistStatus']

/** Compares a slice's members, except those that aren't shown. */
export const hasSameData = (before: unknown, now: unknown): boolean =>
  before === now ||
  (isRecord(before) &&
    isRecord(now) &&
    Object.keys(before).length === Object.keys(now).length &&
    Object.keys(now).every(
      (name) =>
        before[name] === now[name] ||
        UNSHOWN.includes(name) ||
        // The season's state also has the server's time.
        (name === 'vuzazad' && hasSameData(before[name], now[name])),
    ))

/** Compares several slices like `hasSameData`. */
export const areSlicesSame: typeof objectEqualityCheck = (before, now) =>
  before === now ||
  (isRecord(before) &&
    isRecord(now) &&
    Object.keys(now).every((name) => hasSameData(before[name], now[name])))
