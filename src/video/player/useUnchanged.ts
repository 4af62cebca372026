import { useState } from 'react'
import { isSameMoment, keepUnchanged } from '@/util/deepMerge'

/** A function that is written anew does what it did. */
const isSamePart = (held: unknown, next: unknown) =>
  (typeof held === 'function' && typeof next === 'function') || isSameMoment(held, next)

/** What a screen writes anew each time that it is drawn, as one value for as long as it says the same. */
export const useUnchanged = <Value extends object>(value: Value): Value => {
  const [kept, keep] = useState(value)
  const unchanged = keepUnchanged(kept, value, isSamePart)
  if (unchanged !== kept) keep(unchanged)
  return unchanged
}
