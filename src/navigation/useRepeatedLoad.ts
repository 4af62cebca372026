import { useEffect, useEffectEvent } from 'react'
import { useIsInFront } from '@/platform/system/useIsInFront'
import { repeatedLoad } from '@/util/repeatedLoad'
import type { Subject } from './useShown'

/**
 * Loads when a screen comes into view, and again after the milliseconds that the load answers with,
 * or no more after null. It rests while the screen is out of view or another app lies over this one.
 */
export const useRepeatedLoad = (
  isShown: boolean,
  load: () => Promise<number | null>,
  subject: Subject = [],
) => {
  const run = useEffectEvent(load)
  const isInFront = useIsInFront()
  const shown = isShown && isInFront && JSON.stringify(subject)
  useEffect(() => {
    if (!shown) return
    const { start, stop } = repeatedLoad(() => run())
    start()
    return stop
  }, [shown])
}
