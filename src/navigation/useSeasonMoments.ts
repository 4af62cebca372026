import { useEffect, useEffectEvent } from 'react'
import { seasonMoment } from './seasonMoment'

/** Runs whenever loaded data becomes outdated while the screen is in view. */
export const useSeasonMoments = (isShown: boolean, load: () => void) => {
  const run = useEffectEvent(load)
  useEffect(() => {
    if (isShown) return seasonMoment.subscribe(() => run())
  }, [isShown])
}
