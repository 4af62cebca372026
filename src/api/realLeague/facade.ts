/*
 * Offers functions that ask the gateway's football clients about weeks, games, standings, teams
 * and rosters. `questionsTo` binds a client, and the resulting `ask…` function picks an operation
 * and its default parameters. A call then takes the token together with the parameters, opens a
 * client for that token and runs the operation. Where `listed` wraps a question, the caller gets
 * the bare list, empty if there is no reply; the others return the whole reply.
 */
import type { AuthToken } from '@/auth/authToken'
import { formattedFullDate } from '@/util/dates'
import { ClubsV2 } from '../gateway/football/apis/ClubsApi'
import { GamesV2 } from '../gateway/football/apis/GamesApi'
import { InjuriesV2 } from '../gateway/football/apis/InjuriesApi'
import { PersonsV2 } from '../gateway/football/apis/PersonsApi'
import { RostersV2 } from '../gateway/football/apis/RostersApi'
import { StandingsV2 } from '../gateway/football/apis/StandingsApi'
import { StatsLiveV2 } from '../gateway/football/apis/StatsLiveApi'
import { TeamsV2 } from '../gateway/football/apis/TeamsApi'
import { VenuesV2 } from '../gateway/football/apis/VenuesApi'
import { WeeksV2 } from '../gateway/football/apis/WeeksApi'
import { type AskedBy, listed, questionsTo } from './questions'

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

/**
 * Defaults are spread before the caller's parameters, so `limit: 20` in a call replaces 100. An
 * explicit `limit: undefined` also replaces it.
 */
const PAGE = { limit: 100 }
const WITH_IDS = { withExternalIds: true }

/**
 * No client is opened here. That happens at each call, so a call uses the token it was given.
 */
const askClubs = questionsTo(ClubsV2)
const askGames = questionsTo(GamesV2)
const askInjuries = questionsTo(InjuriesV2)
const askLive = questionsTo(StatsLiveV2)
const askPersons = questionsTo(PersonsV2)
const askRosters = questionsTo(RostersV2)
const askStandings = questionsTo(StandingsV2)
const askTeams = questionsTo(TeamsV2)
const askVenues = questionsTo(VenuesV2)
const askWeeks = questionsTo(WeeksV2)

/**
 * The arrow function only picks the method; `questionsTo` calls it with the client as `this`.
 */
const weekOfDate = askWeeks((api) => api.weeksDateDateGet)

interface OnDate {
  readonly authToken: AuthToken
  readonly date?: Date | undefined
}

/** The week of a date. Default: today. */
export const getWeekByDate = ({ authToken: token, date = new Date() }: OnDate) =>
  weekOfDate({ token, date: formattedFullDate(date) })

/**
 * An undefined `date` triggers the default in `getWeekByDate`, which is the device's date. The
 * app's changeable time in `clock.ts` has no influence on it.
 */
export const getCurrentWeek = (authToken: AuthToken, date?: Date) =>
  getWeekByDate({ authToken, date })

/**
 * `listed` covers a missing reply, not a failed request: that still rejects.
 */
export const getWeeksBySeason = listed(
  askWeeks((api) => api.weeksSeasonSeasonGet, PAGE),
  ({ weeks }) => weeks,
)
export const getWeeksBySeasonSeasonType = listed(
  askWeeks((api) => api.weeksSeasonSeasonSeasonTypeSeasonTypeGet, PAGE),
  ({ weeks }) => weeks,
)
/**
 * Not wrapped in `listed`, so the result is the operation's reply itself and may lack a value.
 */
export const getWeeksBySeasonSeasonTypeWeek = askWeeks(
  (api) => api.weeksSeasonSeasonSeasonTypeSeasonTypeWeekWeekGet,
)

export const getGamesV2 = listed(
  askGames((api) => api.gamesSeasonSeasonSeasonTypeSeasonTypeWeekWeekGet, WITH_IDS),
  ({ games }) => games,
)
export const getGameByIdV2 = askGames((api) => api.gamesGameIdGet, WITH_IDS)
export const getGameByExternalId = askGames((api) => api.gamesExternalIdSourceIdGet, WITH_IDS)

const standings = listed(
  askStandings((api) => api.standingsGet, PAGE),
  ({ weeks }) => weeks,
)

/**
 * Replaces the operation's `seasonType` with an optional one, since `getStandings` fills it in.
 */
type StandingsAsked = Omit<AskedBy<typeof standings>, 'seasonType'> & {
  readonly seasonType?: string
}

/** `seasonType` defaults to the regular season. */
export const getStandings = ({ seasonType = SEASON_TYPES.REG, ...asked }: StandingsAsked) =>
  standings({ ...asked, seasonType })

export const getStatsLiveGameSummaries = listed(
  askLive((api) => api.statsLiveGameSummariesGet),
  ({ data }) => data,
)

/**
 * Kept separate so that the exported function can take its parameter type from it and catch its
 * rejection.
 */
const gameSummary = askLive((api) => api.statsLiveGameSummariesGameIdGet)

/** Resolves with null if the request fails. */
export const getStatsLiveGameSummariesByGameId = (asked: AskedBy<typeof gameSummary>) =>
  gameSummary(asked).catch(() => null)

/** The events of a live game, such as plays, scores and injuries. */
export const getTeamLiveGameStats = askLive((api) => api.statsLiveGameTimelineGameIdGet, PAGE)

export const getTeamById = askTeams((api) => api.teamsTeamIdGet)
export const getTeams = listed(
  askTeams((api) => api.teamsGet, PAGE),
  ({ teams }) => teams,
)
/**
 * The clubs of a given season come from the rosters client, not from the teams client that
 * `getTeams` uses.
 */
export const getTeamsBySeason = listed(
  askRosters((api) => api.teamsHistoryGet, PAGE),
  ({ teams }) => teams,
)
export const getVenues = listed(
  askVenues((api) => api.venuesGet, { limit: 50 }),
  ({ venues }) => venues,
)

/** The rosters of all 32 clubs. */
export const getRosters = listed(
  askRosters((api) => api.rostersGet, { limit: 32 }),
  ({ rosters }) => rosters,
)

/**
 * Unlike `getRosters` it sets no limit; `firstRoster` uses just the first entry.
 */
const findRosters = askRosters((api) => api.rostersGet)

interface InSeason {
  readonly season: number | string
  readonly token: AuthToken
}

/**
 * Gives undefined in three cases: no reply, an empty list, and a null first entry, which `??
 * undefined` converts.
 */
const firstRoster = async (asked: AskedBy<typeof findRosters>) =>
  (await findRosters(asked))?.rosters[0] ?? undefined

/**
 * The ID is required because it is what ties the first roster in the reply to the wanted club. The
 * next function does the same for a person.
 */
export const getRosterByTeamId = (asked: InSeason & { readonly teamId: string }) =>
  firstRoster(asked)
export const getRosterByPersonId = (asked: InSeason & { readonly personId: string }) =>
  firstRoster(asked)

export const getDepthChart = askClubs((api) => api.clubsDepthchartTeamTeamIdGet)
export const getInjuriesStatsById = askInjuries((api) => api.injuriesReportGameGet)
export const getPersonById = askPersons((api) => api.personsPersonIdGet)
