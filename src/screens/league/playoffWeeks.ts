/*
 * Works out which playoff weeks a league has and which of them to show first. Without settings or
 * without playoffs there is no such week.
 */
import type { LeagueSettings } from '@/domain/league/types'
import {
  getPlayoffsEndWeek,
  getPlayoffsStartWeek,
  isOffseason,
  isPlayoffWeek,
} from '@/domain/league/weeks'
import { range } from '@/util/values'

interface Season {
  readonly currentWeek: number | null | undefined
  readonly leagueSettings: LeagueSettings | undefined
}

/** The week whose brackets are shown until another one is picked; none without playoffs. */
export const defaultPlayoffWeek = ({ currentWeek, leagueSettings }: Season) => {
  if (!leagueSettings?.hasPlayoffs) return undefined
  // This comes before the look at `currentWeek`, which therefore doesn't matter in the offseason.
  if (isOffseason({ leagueSettings })) return getPlayoffsEndWeek({ leagueSettings })
  // With playoffs from week 15 to 17, week 16 gives 16, while week 7 or a missing week gives 15.
  return currentWeek && isPlayoffWeek({ leagueSettings, week: currentWeek })
    ? currentWeek
    : getPlayoffsStartWeek({ leagueSettings })
}

export const playoffWeeksOf = ({ leagueSettings }: Pick<Season, 'leagueSettings'>) =>
  leagueSettings?.hasPlayoffs
    ? range(getPlayoffsStartWeek({ leagueSettings }), getPlayoffsEndWeek({ leagueSettings }))
    : []
