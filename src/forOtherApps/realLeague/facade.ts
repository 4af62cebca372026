import { GamesV2 } from '@/api/gateway/football/apis/GamesApi'
import { RostersV2 } from '@/api/gateway/football/apis/RostersApi'
import { StandingsV2 } from '@/api/gateway/football/apis/StandingsApi'
import { StatsLiveV2 } from '@/api/gateway/football/apis/StatsLiveApi'
import { WeeksV2 } from '@/api/gateway/football/apis/WeeksApi'
import type { AuthToken } from '@/auth/authToken'
import { formattedFullDate } from '@/util/dates'
import { ClubsV2 } from '../gateway/football/apis/ClubsApi'
import { InjuriesV2 } from '../gateway/football/apis/InjuriesApi'
import { PersonsV2 } from '../gateway/football/apis/PersonsApi'
import { TeamsV2 } from '../gateway/football/apis/TeamsApi'
import { VenuesV2 } from '../gateway/football/apis/VenuesApi'
import { listed, requestTo } from './requests'

// Loads football data and returns it; the store doesn't keep it. Failed requests reject, unless a
// function says otherwise.

export const SEASON_TYPES = {
  HOF: 'HOF',
  PRE: 'PRE',
  REG: 'REG',
  POST: 'POST',
  PRO: 'PRO',
  SB: 'SB',
} as const

export const GAME_TYPE_MESSAGES = {
  CANCELLED: 'GAME HAS BEEN CANCELLED',
  FULL: '',
  MATCHUP_UNKNOWN: 'MATCHUP TO BE DETERMINED',
  TBD: 'TO BE DETERMINED',
} as const

const PAGE = { limit: 100 }
const WITH_IDS = { withExternalIds: true }

const weekOfDate = requestTo(WeeksV2, (api) => api.weeksDateDateGet)

interface OnDate {
  readonly authToken: AuthToken
  readonly date?: Date | undefined
}

/** The week of a date. Default: today. */
export const getWeekByDate = ({ authToken: token, date = new Date() }: OnDate) =>
  weekOfDate({ token, date: formattedFullDate(date) })

export const getCurrentWeek = (authToken: AuthToken, date?: Date) =>
  getWeekByDate({ authToken, date })

export const getWeeksBySeason = listed(
  requestTo(WeeksV2, (api) => api.weeksSeasonSeasonGet, PAGE),
  ({ weeks }) => weeks,
)
export const getWeeksBySeasonSeasonType = listed(
  requestTo(WeeksV2, (api) => api.weeksSeasonSeasonSeasonTypeSeasonTypeGet, PAGE),
  ({ weeks }) => weeks,
)
export const getWeeksBySeasonSeasonTypeWeek = requestTo(
  WeeksV2,
  (api) => api.weeksSeasonSeasonSeasonTypeSeasonTypeWeekWeekGet,
)

export const getGamesV2 = listed(
  requestTo(GamesV2, (api) => api.gamesSeasonSeasonSeasonTypeSeasonTypeWeekWeekGet, WITH_IDS),
  ({ games }) => games,
)
export const getGameByIdV2 = requestTo(GamesV2, (api) => api.gamesGameIdGet, WITH_IDS)
export const getGameByExternalId = requestTo(
  GamesV2,
  (api) => api.gamesExternalIdSourceIdGet,
  WITH_IDS,
)

const standings = listed(
  requestTo(StandingsV2, (api) => api.standingsGet, PAGE),
  ({ weeks }) => weeks,
)

type StandingsParams = Omit<Parameters<typeof standings>[0], 'seasonType'> & {
  readonly seasonType?: string
}

/** `seasonType` defaults to the regular season. */
export const getStandings = ({ seasonType = SEASON_TYPES.REG, ...params }: StandingsParams) =>
  standings({ ...params, seasonType })

export const getStatsLiveGameSummaries = listed(
  requestTo(StatsLiveV2, (api) => api.statsLiveGameSummariesGet),
  ({ data }) => data,
)

const gameSummary = requestTo(StatsLiveV2, (api) => api.statsLiveGameSummariesGameIdGet)

/** Resolves with null if the request fails. */
export const getStatsLiveGameSummariesByGameId = (params: Parameters<typeof gameSummary>[0]) =>
  gameSummary(params).catch(() => null)

/** The events of a live game, such as plays, scores and injuries. */
export const getTeamLiveGameStats = requestTo(
  StatsLiveV2,
  (api) => api.statsLiveGameTimelineGameIdGet,
  PAGE,
)

export const getTeamById = requestTo(TeamsV2, (api) => api.teamsTeamIdGet)
export const getTeams = listed(
  requestTo(TeamsV2, (api) => api.teamsGet, PAGE),
  ({ teams }) => teams,
)
export const getTeamsBySeason = listed(
  requestTo(RostersV2, (api) => api.teamsHistoryGet, PAGE),
  ({ teams }) => teams,
)
export const getVenues = listed(
  requestTo(VenuesV2, (api) => api.venuesGet, { limit: 50 }),
  ({ venues }) => venues,
)

/** The rosters of all 32 clubs. */
export const getRosters = listed(
  requestTo(RostersV2, (api) => api.rostersGet, { limit: 32 }),
  ({ rosters }) => rosters,
)

const findRosters = requestTo(RostersV2, (api) => api.rostersGet)

interface InSeason {
  readonly season: number | string
  readonly token: AuthToken
}

const firstRoster = async (params: Parameters<typeof findRosters>[0]) =>
  (await findRosters(params))?.rosters[0] ?? undefined

export const getRosterByTeamId = (params: InSeason & { readonly teamId: string }) =>
  firstRoster(params)
export const getRosterByPersonId = (params: InSeason & { readonly personId: string }) =>
  firstRoster(params)

export const getDepthChart = requestTo(ClubsV2, (api) => api.clubsDepthchartTeamTeamIdGet)
export const getInjuriesStatsById = requestTo(InjuriesV2, (api) => api.injuriesReportGameGet)
export const getPersonById = requestTo(PersonsV2, (api) => api.personsPersonIdGet)
