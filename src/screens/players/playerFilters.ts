import { isSeasonProjectedStatsAvailable, type SeasonState } from '@/domain/game/selectors'
import { isLeaguePreDraft } from '@/domain/league/roles'
import type { LeagueSettings, VuzazadLeague } from '@/domain/league/types'
import { isInSeason, isPreseason } from '@/domain/league/weeks'
import type { SelectedId } from '@/domain/selected/selectors'
import type { ParamsOf } from '@/navigation/withRouteParams'
import { memoize } from '@/util/memoize'
import { recordAt } from '@/util/shapeRecord'

/** Which players are listed, and with which statistics. */
export interface PlayerSearchFilters {
  readonly playerName: string
  /** "available", "all", "watchlist", "rostered", "free", "waivers", or "team-" and a team's id. */
  readonly playerStatus: string
  /** "ALL" or the id of a place in the lineup. */
  readonly position: string
  /** "projectedStats", "stats" or "researchStats". */
  readonly statsType: string
  /** "season-2025", "week-7" or one of `SEVERAL_WEEKS`. */
  readonly timeType: string
}

interface Sources {
  readonly gameState: SeasonState
  readonly id: Pick<SelectedId, 'season' | 'week'>
  readonly league: Partial<VuzazadLeague> | undefined
  readonly leagueSettings: Partial<LeagueSettings> | undefined
}

/** The default filters, which depend on the time of the season. */
export const getInitialFilters = ({
  gameState,
  id,
  league,
  leagueSettings,
}: Sources): PlayerSearchFilters => {
  const state = gameState.vuzazad
  const { season, week } = id
  const everybody = { playerName: '', position: 'ALL' }

  if (isInSeason({ leagueSettings, state })) {
    const ofWeek = { statsType: 'projectedStats', timeType: `week-${week}` }
    return { ...everybody, ...ofWeek, playerStatus: 'available' }
  }
  const ofSeason = { statsType: 'stats', timeType: `season-${season}` }
  if (!isPreseason({ state })) return { ...everybody, ...ofSeason, playerStatus: 'all' }

  const playerStatus = isLeaguePreDraft({ league }) ? 'all' : 'available'
  return isSeasonProjectedStatsAvailable(gameState)
    ? { ...everybody, ...ofSeason, playerStatus, statsType: 'projectedStats' }
    : { ...everybody, ...ofSeason, playerStatus, timeType: `season-${Number(season) - 1}` }
}

/** Periods of several weeks, under the names that they have in a player's record. */
const SEVERAL_WEEKS = ['restOfSeasonProjectedStats', 'twoWeekStats', 'fourWeekStats'] as const

/** The period of the statistics: a whole season, unless `week` or `severalWeeks` is set. */
export const getPeriod = (
  { timeType }: Pick<PlayerSearchFilters, 'timeType'>,
  { season }: Pick<SelectedId, 'season'>,
) => {
  const [kind, value] = timeType.split('-')
  return {
    season: (kind === 'season' && value) || season,
    severalWeeks: SEVERAL_WEEKS.find((name) => name === timeType),
    week: kind === 'week' ? value : undefined,
  }
}

export type Period = ReturnType<typeof getPeriod>

const NAMES = ['playerName', 'playerStatus', 'position', 'statsType', 'timeType'] as const

/**
 * Reads the filters that another screen has set. Returns a new object each time they are set, even
 * to the same values, so that they apply again.
 */
const readFilters = memoize((sent: unknown): Partial<PlayerSearchFilters> => {
  const filters = recordAt(sent)
  return Object.fromEntries(
    NAMES.flatMap((name) => (typeof filters[name] === 'string' ? [[name, filters[name]]] : [])),
  )
}, Object.is)

/** The filters that another screen has set. */
export const filtersOfRoute = ({ initialFilters }: ParamsOf<'players'>) => ({
  initialFilters: readFilters(initialFilters),
})
