import { getEndWeek, getStartWeek, type SeasonClock, type Settings } from '@/domain/league/weeks'
import { memoize } from '@/util/memoize'
import { range } from '@/util/values'

/** The current week, or the nearest week of the league's regular season. */
export const getCurrentLeagueWeek = ({
  game,
  leagueSettings,
}: {
  readonly game: SeasonClock | null | undefined
  readonly leagueSettings: Settings
}): number => {
  const current = game?.currentWeek
  if (!leagueSettings) return current || 1
  const playoffsStart = leagueSettings.playoffsStartWeek
  const last =
    playoffsStart && playoffsStart > 1 ? playoffsStart - 1 : getEndWeek({ leagueSettings })
  const first = getStartWeek({ leagueSettings })
  if (current && current > last) return last
  return Math.max(first, current || first)
}

export const getWeekArray = memoize(
  ({ startWeek, endWeek }: { readonly startWeek: number; readonly endWeek: number }) =>
    range(startWeek, endWeek),
)
