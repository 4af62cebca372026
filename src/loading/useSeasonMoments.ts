import { useEffect, useEffectEvent } from 'react'
import { seasonMoment } from './seasonMoment'

/** Calls `load` at each season moment, such as a kickoff, while the screen is in view. */
export const useSeasonMoments = (isShown: boolean, load: () => void) => {
  const run = useEffectEvent(load)
  useEffect(() => {
    if (isShown) return seasonMoment.subscribe(() => run())
  }, [isShown])
}
