import { useEffect, useEffectEvent } from 'react'
import type { MockDraftLeague } from '@/domain/draft/types'
import { useLoad } from '@/loading/useLoad'
import { useIsInFront } from '@/platform/system/useIsInFront'
import { leagueNow } from '@/util/leagueTime'

/** In ms. Other users take teams all the time. */
const LONGEST_PAUSE = 30_000
/** In ms. The backend's answer after this no longer lists a draft that has begun. */
const AFTER_START = 1000

/** The pause before the next load, in ms. It ends when the next draft begins. */
const pauseBefore = (leagues: readonly MockDraftLeague[], now: number) => {
  const pauses = leagues.map((league) => Date.parse(league.draftDateTime) + AFTER_START - now)
  return Math.min(LONGEST_PAUSE, ...pauses.filter((pause) => pause > 0))
}

/** Loads the mock drafts, and keeps them up to date while they are in view. */
export const useMockDrafts = (
  isFocused: boolean,
  leagues: readonly MockDraftLeague[] | undefined,
  load: () => Promise<boolean>,
) => {
  const drafts = useLoad(isFocused, () => load())
  const update = useEffectEvent(drafts.update)
  const isInFront = useIsInFront()
  useEffect(() => {
    if (!(isFocused && isInFront && leagues)) return
    const timer = setTimeout(() => update(), pauseBefore(leagues, leagueNow()))
    return () => clearTimeout(timer)
  }, [isFocused, isInFront, leagues])
  return drafts
}
