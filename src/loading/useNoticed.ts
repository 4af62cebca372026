import { useEffect, useState } from 'react'

/** In ms. Users need this time to notice a change before they press. */
const REACTION_TIME = 400

/**
 * In ms. Users who aren't sure that a press has worked often repeat it within this time. Buttons that
 * can't be undone should be disabled for as long.
 */
export const REPETITION_TIME = 1200

/**
 * Whether the user has had time to notice the latest change of `shown`. Until then, a press may be
 * meant for what was there before, so the buttons should be disabled.
 */
export const useNoticed = (
  shown: string,
  isSame: (before: string, now: string) => boolean = Object.is,
  time = REACTION_TIME,
) => {
  const [last, setLast] = useState({ isNoticed: true, shown })
  if (shown !== last.shown) {
    setLast({ isNoticed: last.isNoticed && isSame(last.shown, shown), shown })
  }
  useEffect(() => {
    if (last.isNoticed) return
    const timer = setTimeout(() => setLast({ ...last, isNoticed: true }), time)
    return () => clearTimeout(timer)
  }, [last, time])
  return last.isNoticed
}
