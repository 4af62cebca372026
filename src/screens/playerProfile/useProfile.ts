import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react'
import { incrementPlayerDetailCount } from '@/domain/stats/openProfiles'
import { useLoad } from '@/loading/useLoad'
import { MINUTE } from '@/util/durations'
import type { Refreshed } from './profileLoads'

/** In milliseconds. A card that the user swipes past sooner loads nothing. */
const LINGERED = 500

interface Loads {
  readonly closeProfile: (playerId: string) => void
  readonly loadFilmRoom: (playerId: string) => Promise<boolean>
  readonly loadGameLog: (playerId: string, season: string) => Promise<boolean>
  readonly loadProfile: (playerId: string) => Promise<boolean>
  readonly refreshProfile: (playerId: string, refreshed: Refreshed) => Promise<boolean>
  readonly updateProfile: (playerId: string) => Promise<boolean>
}

interface Card {
  readonly isFocused: boolean
  readonly isOffline: boolean
  readonly loadImmediate?: boolean | undefined
  readonly playerId: string
}

type Retry = () => Promise<unknown>

export interface Failures {
  readonly details?: Retry | undefined
  readonly film?: Retry | undefined
  readonly gameLog?: Retry | undefined
}

const useLingered = (isFocused: boolean) => {
  const [hasLingered, setLingered] = useState(false)
  useEffect(() => {
    const wait = isFocused ? setTimeout(() => setLingered(true), LINGERED) : undefined
    return () => {
      clearTimeout(wait)
      setLingered(false)
    }
  }, [isFocused])
  return hasLingered
}

/** Loads a player's card. The Film Room and other seasons' games load when the user opens them. */
export const useProfile = (card: Card, loads: Loads) => {
  const { isFocused, isOffline, loadImmediate, playerId } = card
  const hasLingered = useLingered(isFocused)
  const [isFilmLoading, setFilmLoading] = useState(false)
  const [pickedSeason, setPickedSeason] = useState<string>()
  /** Functions that try the tabs' failed loads again. */
  const [failed, setFailed] = useState<Omit<Failures, 'details'>>({})
  const newestLoads = useRef<Partial<Record<keyof Failures, () => Promise<boolean>>>>({})
  const pulledTab = useRef('')
  const hasFilm = useRef(false)

  const run = useCallback(async (what: keyof typeof failed, load: () => Promise<boolean>) => {
    const tell = (retry?: Retry) => setFailed((others) => ({ ...others, [what]: retry }))
    const attempt = async () => {
      tell()
      // A late failure no longer matters if the user has picked another season.
      if (!(await load()) && newestLoads.current[what] === load) tell(attempt)
    }
    newestLoads.current[what] = load
    await attempt()
  }, [])

  const close = useEffectEvent(() => loads.closeProfile(playerId))
  useEffect(() => {
    incrementPlayerDetailCount(playerId)
    return close
  }, [playerId])

  const pull = () =>
    loads.refreshProfile(playerId, {
      gameLogSeason: pulledTab.current === 'stats' ? pickedSeason : undefined,
      hasVideos: pulledTab.current !== 'stats',
    })
  const details = useLoad(
    hasLingered || (isFocused && Boolean(loadImmediate)),
    async ({ byTimer, fresh, quietly }) => {
      if (!fresh) return loads.loadProfile(playerId)
      if (!quietly) return pull()
      // A failed update counts as a success, so that the card keeps its data. After an update by a
      // timer, `useLoad` itself keeps what the card shows: its data or an error.
      return (await loads.updateProfile(playerId)) || !byTimer
    },
    [playerId],
    { changes: [isOffline], maxAge: MINUTE },
  )

  const { loadFilmRoom, loadGameLog } = loads
  // Memoised, since new functions would redraw the tabs and the whole game log.
  const openFilmRoom = useCallback(async () => {
    if (hasFilm.current) return
    hasFilm.current = true
    await run('film', async () => {
      setFilmLoading(true)
      const hasWorked = await loadFilmRoom(playerId)
      setFilmLoading(false)
      return hasWorked
    })
  }, [loadFilmRoom, playerId, run])
  const pickSeason = useCallback(
    (season: string) => {
      if (season === pickedSeason) return
      setPickedSeason(season)
      run('gameLog', () => loadGameLog(playerId, season))
    },
    [loadGameLog, pickedSeason, playerId, run],
  )
  const retryFailed = () => {
    for (const retry of Object.values(failed)) retry?.()
  }
  const refresh = (tab: string) => {
    pulledTab.current = tab
    hasFilm.current = false
    details.refresh()
    retryFailed()
  }
  const reload = () => {
    retryFailed()
    return details.reload()
  }
  return {
    failed: { ...failed, details: details.status === 'failed' ? reload : undefined },
    isFilmLoading,
    isLoading: details.status === 'loading',
    isRefreshing: details.isRefreshing,
    openFilmRoom,
    pickedSeason,
    pickSeason,
    refresh,
    retryFailed,
  }
}
