/*
 * Asks the statistics API about games, seasons, careers and rankings, and picks the season that is
 * worth showing in a given week. Most questions are wrapped by askStats, while the two season
 * questions about one person take the token themselves and return the API's promise. The team-wide
 * question joins these parts: getStatsSeason picks the season, the roster of that season gives the
 * players, and one request for each player brings the numbers.
 */
import type { AuthToken } from '@/auth/authToken'
import { doesExist } from '@/util/values'
import { StatsV2 } from '../generated/football/apis/StatsApi'
import {
  getRosterByTeamId,
  type InSeason,
  type InSeasonType,
  questionTo,
  SEASON_TYPES,
} from './facade'

// What players and clubs have done, in a game, a season or a career.

interface OfGame {
  readonly gameId: string
}
interface OfPerson {
  readonly personId: string
}
interface OfTeam {
  readonly teamId: string
}

const askStats = questionTo(StatsV2)

export const getTeamGameStats = askStats((api, { gameId, teamId }: OfGame & OfTeam) =>
  api.statsHistoricalGameGameIdTeamTeamIdGet({ gameId, teamId }),
)

export const getTeamSeasonStats = askStats(
  (api, { season, seasonType, teamId }: InSeasonType & OfTeam) =>
    api.statsHistoricalSeasonSeasonSeasonTypeSeasonTypeTeamTeamIdGet({
      season,
      seasonType,
      teamId,
    }),
)

export const getTeamSeasonOpponentStats = askStats(
  (api, { season, seasonType, teamId }: InSeasonType & OfTeam) =>
    api.statsHistoricalSeasonSeasonSeasonTypeSeasonTypeTeamTeamIdOpponentGet({
      season,
      seasonType,
      teamId,
    }),
)

export const getPlayerGameStatsByGame = askStats((api, { gameId, personId }: OfGame & OfPerson) =>
  api.statsHistoricalGameGameIdPersonPersonIdGet({ gameId, personId }),
)

export const getPlayerGameStatsByGameByTeam = askStats((api, { gameId, teamId }: OfGame & OfTeam) =>
  api.statsHistoricalGameGameIdPersonsTeamTeamIdGet({ gameId, teamId, limit: 200 }),
)

export const getPlayerGameStatsBySeason = askStats(
  (api, { personId, season }: InSeason & OfPerson) =>
    api.statsHistoricalPersonPersonIdGamesSeasonSeasonGet({ personId, season }),
)

interface Ranking {
  readonly seasonType: string
  readonly statCategory: string
  readonly statName: string
}
interface Sorted {
  readonly sortOrder?: string | null
}

/**
 * Both rankings of persons ask for this many entries; the team rankings take their limit from the
 * caller instead.
 */
const LEADERS = 5

export const getPersonRankingsCareerStats = askStats(
  (api, { seasonType, sortOrder, statCategory, statName }: Ranking & Sorted) =>
    api.statsHistoricalRankingsPersonsCareerStatCategoryStatNameGet({
      seasonType,
      sortOrder,
      statCategory,
      statName,
      limit: LEADERS,
    }),
)

export const getPersonRankingsSeasonStats = askStats(
  (api, { season, seasonType, statCategory, statName }: InSeason & Ranking) =>
    api.statsHistoricalRankingsPersonsSeasonStatCategoryStatNameGet({
      season,
      seasonType,
      statCategory,
      statName,
      limit: LEADERS,
    }),
)

interface TeamRanking extends InSeason, Ranking, Sorted {
  readonly limit?: number
}

export const getTeamStatsLeaders = askStats((api, ranking: TeamRanking) =>
  api.statsHistoricalRankingsTeamsStatCategoryStatNameGet(ranking),
)

export const getTeamOpponentsStatsLeaders = askStats((api, ranking: TeamRanking) =>
  api.statsHistoricalRankingsTeamsOpponentsStatCategoryStatNameGet(ranking),
)

type PersonSeason = InSeasonType & OfPerson

/**
 * Returns the API's own promise, so a caller can handle a failure for one person, as
 * getPlayerSeasonStatsForTeam does with its catch.
 */
export const getPersonSeasonStatsForCurrentTeam = (authToken: AuthToken, asked: PersonSeason) =>
  StatsV2({ authToken }).statsHistoricalSeasonSeasonSeasonTypeSeasonTypePersonPersonIdGet(asked)

export const getPersonSeasonStatsForAllTeams = (authToken: AuthToken, asked: PersonSeason) =>
  StatsV2({ authToken }).statsHistoricalPersonPersonIdSeasonSeasonSeasonTypeSeasonTypeGet(asked)

interface SeasonWeek {
  readonly seasonType: string
  readonly seasonValue: number
  readonly weekValue: number
}

/** The season whose statistics tell something in that week: before the first games the last one. */
export const getStatsSeason = ({ seasonType, seasonValue, weekValue }: SeasonWeek) => {
  const { HOF, PRE, REG } = SEASON_TYPES
  const isBeforeGames = weekValue === 0 || weekValue === 1
  // In week 0 or 1 of PRE or HOF the season steps back by one: PRE week 1 of 2025 gives REG of
  // 2024.
  if ((seasonType === HOF || seasonType === PRE) && isBeforeGames) {
    return { seasonType: REG, seasonValue: seasonValue - 1 }
  }
  // In week 1 of REG the preseason of the same year is used, so REG week 1 of 2025 gives PRE of
  // 2025, and week 2 gives REG of 2025. PRE from week 2 on stays PRE. All other types, HOF from
  // week 2 on included, end as REG.
  const isPreseason = seasonType === PRE || (seasonType === REG && weekValue === 1)
  return { seasonType: isPreseason ? PRE : REG, seasonValue }
}

/** The season of each player of a club; who has none is left out. */
export const getPlayerSeasonStatsForTeam = async ({
  clientToken: token,
  teamId,
  ...week
}: OfTeam & SeasonWeek & { readonly clientToken: AuthToken }) => {
  const { seasonType, seasonValue } = getStatsSeason(week)
  // The roster is asked for the chosen season, not for the week's own, so before the first games
  // it is last season's roster. A failure here rejects the whole call, and a missing roster gives
  // an empty list.
  const roster = await getRosterByTeamId({ season: seasonValue, teamId, token })
  const persons = (roster?.persons ?? []).filter(doesExist)
  // The requests run side by side. Each one turns its own failure into null, because a single
  // rejection would otherwise make Promise.all reject and lose the other players' numbers.
  const seasons = await Promise.all(
    persons.map(({ id }) =>
      getPersonSeasonStatsForCurrentTeam(token, {
        season: String(seasonValue),
        seasonType,
        personId: String(id),
      }).catch(() => null),
    ),
  )
  return seasons.filter(doesExist).map((season) => {
    // Found by id and not by position, since the filter above shifts the indexes: if the second of
    // three requests failed, the third player's season is now at index 1.
    const member = persons.find(({ id }) => id === season.person?.id)
    // The empty object lets a season without a matching roster entry through, with null for both
    // fields.
    const { jerseyNumber, position } = member ?? {}
    return {
      ...season,
      person: {
        ...season.person,
        jerseyNumber: jerseyNumber || null,
        position: position || null,
      },
    }
  })
}
