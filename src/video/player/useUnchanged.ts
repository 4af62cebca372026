import { useState } from 'react'
import { isSameMoment, keepUnchanged } from '@/util/deepMerge'

/** Two functions count as equal, since screens create them again in each render. */
const isSamePart = (held: unknown, next: unknown) =>
  (typeof held === 'function' && typeof next === 'function') || isSameMoment(held, next)

/** Returns the same object for as long as the values in it are equal. */
export const useUnchanged = <Value extends object>(value: Value): Value => {
  const [kept, keep] = useState(value)
  const unchanged = keepUnchanged(kept, value, isSamePart)
  if (unchanged !== kept) keep(unchanged)
  return unchanged
}
