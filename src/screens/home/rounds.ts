import { useEffect, useEffectEvent } from 'react'
import { observed } from '@/util/observed'

/**
 * Counts the loads of the user's leagues, except automatic updates. In each new round, home's other
 * sections load as well. They follow this count by themselves, so that a round doesn't redraw home.
 */
export const rounds = observed(0)

/** Calls `load` in each new round. */
export const useRounds = (load: () => void) => {
  const run = useEffectEvent(load)
  useEffect(() => rounds.subscribe(() => run()), [])
}
