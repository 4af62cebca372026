import { useEffect, useState } from 'react'
import { useHasStarted } from '@/loading/useHasStarted'
import { type LoadManner, useLoad, useLoadOnce } from '@/loading/useLoad'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import type { Home } from './getHome'

/** In ms. Time to draw the league cards before other sections load. */
const FIRST_LOOK = 150

/**
 * `round` counts the loads of the leagues, except automatic updates. It changes once the cards have
 * been drawn, and then the sections below load. At 0, only the first view is drawn.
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
  /** The stored leagues, which are shown until the new ones have loaded. */
  readonly lastLeagues: object | null
  readonly loadLeagueCards: () => Promise<boolean>
  readonly loadPlayoffs: () => Promise<boolean>
  readonly resetLastError: () => void
}

/** Loads the user's leagues each time home opens, and then their playoff results. */
export const useLeagues = ({ areLeaguesKnown, isFocused, isSignedIn, ...source }: Source) => {
  const { begin, hasCards, round } = useRound()
  const loadCards = async ({ byTimer }: LoadManner) => {
    const hasCome = await source.loadLeagueCards()
    // An automatic update doesn't reload the sections below, which the user may be reading.
    if (!byTimer) begin()
    return hasCome
  }
  const hasStarted = useHasStarted()
  const cards = useLoad(isFocused && hasStarted, loadCards, [isSignedIn], {
    isKnown: !hasCards && source.lastLeagues !== null,
  })
  const playoffs = useLoadOnce(round > 0, source.loadPlayoffs, [round])

  const reload = () => {
    if (!hasStarted) return
    // `resetLastError` also clears the cache, so that everything loads again.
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
