import { useEffect, useState } from 'react'
import { useHasStarted } from '@/navigation/useHasStarted'
import { useLoad, useLoadOnce } from '@/navigation/useLoad'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import type { Manner } from '@/store/asyncAction'
import type { Home } from './getHome'

/** Time to draw the league cards before anything else is read, in milliseconds. */
const FIRST_LOOK = 150

/**
 * How often the leagues have come, counted once they have been drawn: what stands below them loads
 * after them each time. At 0 only the first view is shown.
 */
const useRound = () => {
  const [loads, setLoads] = useState(0)
  const [round, setRound] = useState(0)
  useEffect(() => {
    if (!loads) return
    const timer = setTimeout(() => setRound(loads), FIRST_LOOK)
    return () => clearTimeout(timer)
  }, [loads])
  return { begin: () => setLoads((count) => count + 1), hasCards: loads > 0, round }
}

interface Source extends FocusProps, Pick<Home, 'areLeaguesKnown' | 'isSignedIn'> {
  /** Those of the last run, which are in view until the new ones have come. */
  readonly lastLeagues: object | null
  readonly loadLeagueCards: () => Promise<boolean>
  readonly loadPlayoffs: () => Promise<boolean>
  readonly resetLastError: () => void
}

/** Loads the user's leagues whenever he comes to home, and then how they fare in the playoffs. */
export const useLeagues = ({ areLeaguesKnown, isFocused, isSignedIn, ...source }: Source) => {
  const { begin, hasCards, round } = useRound()
  const loadCards = async (_manner?: Manner, _isAnew?: boolean, isAged?: boolean) => {
    const hasCome = await source.loadLeagueCards()
    // The sections below stay as they are while the user reads them.
    if (!isAged) begin()
    return hasCome
  }
  const hasStarted = useHasStarted()
  const cards = useLoad(isFocused && hasStarted, loadCards, [isSignedIn], {
    isKnown: !hasCards && source.lastLeagues !== null,
  })
  const playoffs = useLoadOnce(round > 0, source.loadPlayoffs, [round])

  const reload = () => {
    if (!hasStarted) return
    // Without this, data from a moment ago wouldn't be loaded again.
    source.resetLastError()
    cards.reload()
  }
  return {
    areAwaited: !hasCards || (!areLeaguesKnown && cards.status !== 'failed'),
    haveFailed: cards.status === 'failed' || playoffs.status === 'failed',
    isLoading: cards.status === 'loading',
    reload,
    round,
  }
}
