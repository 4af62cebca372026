import { keepUnchanged } from '@/util/deepMerge'
import { memoize } from '@/util/memoize'

/**
 * Shapes what a screen shows, anew only when one of the sources has changed. Whatever a change
 * leaves as it was stays the same object, so that nothing draws again for it.
 */
export const keptView = <Sources extends readonly unknown[], View>(
  shape: (...sources: Sources) => View,
) => {
  let held: View | undefined
  return memoize((...sources: Sources) => {
    held = keepUnchanged(held, shape(...sources))
    return held
  })
}
