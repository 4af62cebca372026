import { useEffect, useEffectEvent } from 'react'
import { observed } from '@/util/observed'

/**
 * Counts the loads of the user's leagues, except automatic updates. In each new round, home's other
 * sections load as well. They follow it by themselves, so that it doesn't draw all of home again.
 */
export const rounds = observed(0)

/** Calls `load` in each new round. */
export const useRounds = (load: () => void) => {
  const run = useEffectEvent(load)
  useEffect(() => rounds.subscribe(() => run()), [])
}
