import { useState } from 'react'
import { keepUnchanged } from '@/util/deepMerge'

/** What a screen writes anew each time that it is drawn, as one value for as long as it says the same. */
export const useUnchanged = <Value extends object>(value: Value): Value => {
  const [kept, keep] = useState(value)
  const unchanged = keepUnchanged(kept, value)
  if (unchanged !== kept) keep(unchanged)
  return unchanged
}
