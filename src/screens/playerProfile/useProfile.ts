import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react'
import { incrementPlayerDetailCount } from '@/domain/stats/openProfiles'
import type { Refreshed } from './profileLoads'

/** Who swipes past a card sooner than that asks nothing for it. */
const LINGERED = 500

interface Loads {
  readonly closeProfile: (playerId: string) => void
  readonly loadFilmRoom: (playerId: string) => Promise<boolean>
  readonly loadGameLog: (playerId: string, season: string) => Promise<boolean>
  readonly loadProfile: (playerId: string) => Promise<boolean>
  readonly refreshProfile: (playerId: string, refreshed: Refreshed) => Promise<boolean>
}

export interface Failures {
  readonly details?: (() => Promise<void>) | undefined
  readonly film?: (() => Promise<void>) | undefined
  readonly gameLog?: (() => Promise<void>) | undefined
}

/** Loads what the card of a player shows, as far as the user gets to see it. */
export const useProfile = (playerId: string, isFocused: boolean, loads: Loads) => {
  const [isLoading, setLoading] = useState(true)
  const [isRefreshing, setRefreshing] = useState(false)
  const [isFilmLoading, setFilmLoading] = useState(false)
  const [pickedSeason, setPickedSeason] = useState<string>()
  /** What has failed, for whoever wants to try again. */
  const [failed, setFailed] = useState<Failures>({})
  const hasAsked = useRef(false)
  const hasFilm = useRef(false)

  const run = useCallback(async (what: keyof Failures, load: () => Promise<boolean>) => {
    const tell = (retry?: () => Promise<void>) =>
      setFailed((others) => ({ ...others, [what]: retry }))
    const attempt = async () => {
      tell()
      if (!(await load())) tell(attempt)
    }
    await attempt()
  }, [])

  const close = useEffectEvent(() => loads.closeProfile(playerId))
  useEffect(() => {
    incrementPlayerDetailCount(playerId)
    return close
  }, [playerId])

  const loadFirst = useEffectEvent(async () => {
    hasAsked.current = true
    await run('details', async () => {
      setLoading(true)
      const hasWorked = await loads.loadProfile(playerId)
      setLoading(false)
      return hasWorked
    })
  })
  useEffect(() => {
    if (!isFocused || hasAsked.current) return
    const wait = setTimeout(() => loadFirst(), LINGERED)
    return () => clearTimeout(wait)
  }, [isFocused])

  const openFilmRoom = async () => {
    if (hasFilm.current) return
    hasFilm.current = true
    await run('film', async () => {
      setFilmLoading(true)
      const hasWorked = await loads.loadFilmRoom(playerId)
      setFilmLoading(false)
      return hasWorked
    })
  }
  const { loadGameLog } = loads
  // The same one each time: with a new one the whole game log would be drawn anew.
  const pickSeason = useCallback(
    (season: string) => {
      if (season === pickedSeason) return
      setPickedSeason(season)
      run('gameLog', () => loadGameLog(playerId, season))
    },
    [loadGameLog, pickedSeason, playerId, run],
  )
  const refresh = async (tab: string) => {
    hasFilm.current = false
    setRefreshing(true)
    setFailed({})
    await run('details', () =>
      loads.refreshProfile(playerId, {
        gameLogSeason: tab === 'stats' ? pickedSeason : undefined,
        hasVideos: tab !== 'stats',
      }),
    )
    setRefreshing(false)
  }
  const retryFailed = () => {
    for (const retry of Object.values(failed)) retry?.()
  }
  return {
    isFilmLoading,
    isLoading,
    isRefreshing,
    openFilmRoom,
    pickedSeason,
    pickSeason,
    refresh,
    retryFailed,
    failed,
  }
}
