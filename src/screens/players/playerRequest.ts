import type { SelectedId } from '@/domain/selected/selectors'
import { columnOf } from '@/domain/stats/columns'
import { getPeriod, type Period, type PlayerSearchFilters } from './playerFilters'

const PLAYERS_PER_PAGE = 25

const sortTypeOf = (statId: string, statsType: string, { severalWeeks }: Period) => {
  const { isRank, sortedAs } = columnOf(statId)
  if (isRank) return 'ranks'
  if (statsType === 'stats' && severalWeeks) return severalWeeks
  if (statId === 'pts') return statsType === 'stats' ? 'stats' : 'projectedStats'
  return sortedAs ? 'advanced' : statsType
}

interface PlayerSearch {
  readonly filters: PlayerSearchFilters
  readonly sortStatId: string
}

/** Prefix for the keys of a team's lists, since each team has its own watch list. */
export const ownerOfList = ({ leagueId, teamId }: Pick<SelectedId, 'leagueId' | 'teamId'>) =>
  `${leagueId}-${teamId}:`

/** The request for a page of the list; `offset` is the index of its first player. */
export const playerRequest = (
  id: SelectedId,
  { filters, sortStatId }: PlayerSearch,
  { count = PLAYERS_PER_PAGE, offset = 0 } = {},
) => {
  const { leagueId, season: currentSeason, week: currentWeek } = id
  const { playerName, playerStatus, position, statsType } = filters
  const period = getPeriod(filters, { season: currentSeason })
  const { season, severalWeeks, week } = period
  const { isLeastFirst, isRank, sortedAs = sortStatId } = columnOf(sortStatId)
  const ofPeriod = { season, week }
  const ofGames = { season, week: week ?? String(currentWeek) }
  return {
    // The server's cache may hold the watch list from before its last change.
    bustCache: playerStatus === 'watchlist',
    count,
    gamesWeek: season === currentSeason ? Number(ofGames.week) : null,
    leagueId,
    listKey: `${ownerOfList(id)}${[currentWeek, ...Object.values(filters), sortStatId]}`,
    offset,
    playerStatus: playerStatus.replace(/^team-/, ''),
    position: position === 'ALL' ? undefined : position,
    query: playerName || undefined,
    // The week of the players' owners, which doesn't depend on the week of the statistics.
    selectedWeek: currentWeek,
    sort: {
      ...ofPeriod,
      statId: sortedAs,
      type: sortTypeOf(sortStatId, statsType, period),
    },
    // Without an order, the server lists the best rank first.
    sortOrder: isLeastFirst && !isRank ? 'asc' : undefined,
    stats: [
      { ...ofPeriod, type: severalWeeks ?? statsType },
      { ...ofPeriod, type: 'ranks' },
      { ...ofGames, type: 'qorGames' },
      { ...ofGames, type: 'qorTeamOpponents' },
      { ...ofPeriod, type: statsType === 'researchStats' ? 'projectedStats' : 'advanced' },
    ],
  }
}
