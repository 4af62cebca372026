import type { StatLine } from '@/domain/player/types'
import type { SeasonWeekStats, StatsByWeek } from './types'

interface PlayerPeriod {
  readonly playerId: string | null | undefined
  readonly season: string
  /** Default: the season's totals. */
  readonly week?: number | string | null | undefined
}

/** A player's statistics for a week or season, from a field of the slice such as `stats`. */
export const getHeldLine = (
  stats: StatsByWeek | null | undefined,
  { playerId, season, week }: PlayerPeriod,
): StatLine | undefined =>
  (week ? stats?.[season]?.[week] : stats?.season?.[season])?.[playerId ?? '']

/** Season → week → the player's statistics, from a field of the slice such as `stats`. */
export const getPlayerLines = (
  stats: StatsByWeek | null | undefined,
  playerId: string | null | undefined,
): SeasonWeekStats =>
  Object.fromEntries(
    Object.entries(stats ?? {}).map(([season, weeks]) => [
      season,
      Object.fromEntries(
        Object.entries(weeks).flatMap(([week, lines]) => {
          const line = lines[playerId ?? '']
          return line ? [[week, line]] : []
        }),
      ),
    ]),
  )
