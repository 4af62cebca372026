import type { SelectedId } from '@/domain/selected/selectors'
import { getPeriod, type Period, type PlayerSearchFilters } from './playerFilters'

const PLAYERS_PER_PAGE = 25

/** Column → what the league calls it, where that differs. */
const SORT_STAT_IDS: Readonly<Record<string, string>> = {
  brivioGoalToGo: 'advancedStat_brivio_g2g',
  brivioTargets: 'advancedStat_brivio_targets',
  brivioTouches: 'advancedStat_brivio_touches',
  rankAgainstPosition: 'fanPtsAgainst_rank',
  receptionPercentage: 'advancedStat_reception_percentage',
  targets: 'advancedStat_targets',
  vuzazadPointsAllowed: 'fanPtsAgainst_pts',
}

const RANKS = new Set(['rank', 'projectedRank'])

/** The yards and points that a defence allows: the fewer, the better. */
const BEST_WHEN_LOW = new Set(['62', '54'])

const sortTypeOf = (statId: string, statsType: string, { severalWeeks }: Period) => {
  if (RANKS.has(statId)) return 'ranks'
  if (statsType === 'stats' && severalWeeks) return severalWeeks
  if (statId === 'pts') return statsType === 'stats' ? 'stats' : 'projectedStats'
  return SORT_STAT_IDS[statId] ? 'advanced' : statsType
}

interface PlayerSearch {
  readonly filters: PlayerSearchFilters
  readonly sortStatId: string
}

/** How the keys of a team's lists begin: each team watches others. */
export const ownerOfList = ({ leagueId, teamId }: Pick<SelectedId, 'leagueId' | 'teamId'>) =>
  `${leagueId}-${teamId}:`

/** What the league is asked for, from that player of the list on. */
export const playerRequest = (
  id: SelectedId,
  { filters, sortStatId }: PlayerSearch,
  { count = PLAYERS_PER_PAGE, offset = 0 } = {},
) => {
  const { leagueId, season: currentSeason, week: currentWeek } = id
  const { playerName, playerStatus, position, statsType } = filters
  const period = getPeriod(filters, { season: currentSeason })
  const { season, severalWeeks, week } = period
  const ofPeriod = { season, week }
  const ofGames = { season, week: week ?? String(currentWeek) }
  return {
    // The league may still remember the watch list as it was before its last change.
    bustCache: playerStatus === 'watchlist',
    count,
    gamesWeek: season === currentSeason ? Number(ofGames.week) : null,
    leagueId,
    listKey: `${ownerOfList(id)}${[currentWeek, ...Object.values(filters), sortStatId]}`,
    offset,
    playerStatus: playerStatus.replace(/^team-/, ''),
    position: position === 'ALL' ? undefined : position,
    query: playerName || undefined,
    // Whatever the figures are of, the league tells who has the players now.
    selectedWeek: currentWeek,
    sort: {
      ...ofPeriod,
      statId: SORT_STAT_IDS[sortStatId] ?? sortStatId,
      type: sortTypeOf(sortStatId, statsType, period),
    },
    sortOrder: BEST_WHEN_LOW.has(sortStatId) ? 'asc' : undefined,
    stats: [
      { ...ofPeriod, type: severalWeeks ?? statsType },
      { ...ofPeriod, type: 'ranks' },
      { ...ofGames, type: 'qorGames' },
      { ...ofGames, type: 'qorTeamOpponents' },
      { ...ofPeriod, type: statsType === 'researchStats' ? 'projectedStats' : 'advanced' },
    ],
  }
}
