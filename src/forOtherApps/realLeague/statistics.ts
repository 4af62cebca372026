import type { AuthToken } from '@/auth/authToken'
import type { SeasonWeek } from '@/domain/qor/types'
import { doesExist } from '@/util/values'
import { StatsV2 } from '../gateway/football/apis/StatsApi'
import { getRosterByTeamId, SEASON_TYPES } from './facade'
import { requestTo } from './requests'

// Statistics of players and clubs in a game, a season or a career.

export const getTeamGameStats = requestTo(
  StatsV2,
  (api) => api.statsHistoricalGameGameIdTeamTeamIdGet,
)
export const getTeamSeasonStats = requestTo(
  StatsV2,
  (api) => api.statsHistoricalSeasonSeasonSeasonTypeSeasonTypeTeamTeamIdGet,
)
export const getTeamSeasonOpponentStats = requestTo(
  StatsV2,
  (api) => api.statsHistoricalSeasonSeasonSeasonTypeSeasonTypeTeamTeamIdOpponentGet,
)

export const getPlayerGameStatsByGame = requestTo(
  StatsV2,
  (api) => api.statsHistoricalGameGameIdPersonPersonIdGet,
)
export const getPlayerGameStatsByGameByTeam = requestTo(
  StatsV2,
  (api) => api.statsHistoricalGameGameIdPersonsTeamTeamIdGet,
  { limit: 200 },
)
export const getPlayerGameStatsBySeason = requestTo(
  StatsV2,
  (api) => api.statsHistoricalPersonPersonIdGamesSeasonSeasonGet,
)

const LEADERS = { limit: 5 }

export const getPersonRankingsCareerStats = requestTo(
  StatsV2,
  (api) => api.statsHistoricalRankingsPersonsCareerStatCategoryStatNameGet,
  LEADERS,
)
export const getPersonRankingsSeasonStats = requestTo(
  StatsV2,
  (api) => api.statsHistoricalRankingsPersonsSeasonStatCategoryStatNameGet,
  LEADERS,
)
export const getTeamStatsLeaders = requestTo(
  StatsV2,
  (api) => api.statsHistoricalRankingsTeamsStatCategoryStatNameGet,
)
export const getTeamOpponentsStatsLeaders = requestTo(
  StatsV2,
  (api) => api.statsHistoricalRankingsTeamsOpponentsStatCategoryStatNameGet,
)

interface PersonSeason {
  readonly personId: string
  readonly season: number | string
  readonly seasonType: string
}

export const getPersonSeasonStatsForCurrentTeam = async (
  authToken: AuthToken,
  params: PersonSeason,
) => StatsV2({ authToken }).statsHistoricalSeasonSeasonSeasonTypeSeasonTypePersonPersonIdGet(params)

export const getPersonSeasonStatsForAllTeams = async (authToken: AuthToken, params: PersonSeason) =>
  StatsV2({ authToken }).statsHistoricalPersonPersonIdSeasonSeasonSeasonTypeSeasonTypeGet(params)

/**
 * The season whose statistics are shown: last year's until week 2 of the preseason, then the
 * preseason until week 2 of the regular season, and then the regular season.
 */
export const getStatsSeason = ({ seasonType, seasonValue, weekValue }: SeasonWeek) => {
  const { HOF, PRE, REG } = SEASON_TYPES
  const isBeforeGames = weekValue === 0 || weekValue === 1
  if ((seasonType === HOF || seasonType === PRE) && isBeforeGames) {
    return { seasonType: REG, seasonValue: seasonValue - 1 }
  }
  const isPreseason = seasonType === PRE || (seasonType === REG && weekValue === 1)
  return { seasonType: isPreseason ? PRE : REG, seasonValue }
}

/** Season statistics of a club's players. Players whose request fails are left out. */
export const getPlayerSeasonStatsForTeam = async ({
  clientToken: token,
  teamId,
  ...week
}: SeasonWeek & { readonly clientToken: AuthToken; readonly teamId: string }) => {
  const { seasonType, seasonValue } = getStatsSeason(week)
  const roster = await getRosterByTeamId({ season: seasonValue, teamId, token })
  const persons = (roster?.persons ?? []).filter(doesExist)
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
    const member = persons.find(({ id }) => id === season.person?.id)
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
