import { useCallback, useEffect, useRef, useState } from 'react'
import { useHasStarted } from '@/loading/useHasStarted'
import { type LoadManner, useLoad } from '@/loading/useLoad'
import { useStillWanted } from '@/loading/useStillWanted'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import type { Home } from './getHome'
import { rounds, useRounds } from './rounds'

/** In ms. Time to draw the league cards before other sections load. */
const FIRST_LOOK = 150

/** Begins a round once the cards have been drawn. */
const useNextRound = () => {
  const [loads, setLoads] = useState(0)
  const [hasBegun, setBegun] = useState(false)
  useEffect(() => {
    if (!loads) return
    const timer = setTimeout(() => {
      setBegun(true)
      rounds.set(rounds.get() + 1)
    }, FIRST_LOOK)
    return () => clearTimeout(timer)
  }, [loads])
  return { begin: () => setLoads((count) => count + 1), hasBegun, hasCards: loads > 0 }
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
  const { loadPlayoffs, resetLastError } = source
  const { begin, hasBegun, hasCards } = useNextRound()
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
  const [havePlayoffsFailed, setPlayoffsFailed] = useState(false)
  const ask = useStillWanted()
  useRounds(async () => {
    const isWanted = ask()
    const hasWorked = await loadPlayoffs()
    if (isWanted()) setPlayoffsFailed(!hasWorked)
  })

  const latest = useRef(cards)
  latest.current = cards
  // The function stays the same, so that a load doesn't draw the whole list again.
  const reload = useCallback(() => {
    if (!hasStarted) return
    // `resetLastError` also clears the cache, so that everything loads again.
    resetLastError()
    latest.current.reload()
  }, [hasStarted, resetLastError])
  return {
    areAwaited: !hasCards || (!areLeaguesKnown && cards.status !== 'failed'),
    haveFailed: cards.status === 'failed' || havePlayoffsFailed,
    isLoading: cards.status === 'loading',
    reload,
    /** False while only the first view is drawn. */
    showsAll: hasBegun,
  }
}
