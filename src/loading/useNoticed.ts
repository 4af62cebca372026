import { useEffect, useState } from 'react'

/** In ms. Users need this time to notice a change before they press. */
const REACTION_TIME = 400

/**
 * Whether the user has had time to notice the latest change of `shown`. Until then, a press may be
 * meant for what was there before, so the buttons should be disabled.
 */
export const useNoticed = (
  shown: string,
  isSame: (before: string, now: string) => boolean = Object.is,
) => {
  const [last, setLast] = useState({ isNoticed: true, shown })
  if (shown !== last.shown) {
    setLast({ isNoticed: last.isNoticed && isSame(last.shown, shown), shown })
  }
  useEffect(() => {
    if (last.isNoticed) return
    const timer = setTimeout(() => setLast({ ...last, isNoticed: true }), REACTION_TIME)
    return () => clearTimeout(timer)
  }, [last])
  return last.isNoticed
}
