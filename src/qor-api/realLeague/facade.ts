/*
 * Turns the generated football operations into plain async functions that take one object with the
 * token and the parameters. `questionTo` ties a function to its family of operations, and the
 * token is used to open that family on each call, so no client is kept between calls. Questions
 * for lists unwrap the reply and give an empty list if it has none, while most others hand on the
 * reply as it is.
 */
import type { AuthToken } from '@/auth/authToken'
import { formatDate } from '@/util/dates'
import { ClubsV2 } from '../generated/football/apis/ClubsApi'
import { GamesV2 } from '../generated/football/apis/GamesApi'
import { InjuriesV2 } from '../generated/football/apis/InjuriesApi'
import { PersonsV2 } from '../generated/football/apis/PersonsApi'
import { RostersV2 } from '../generated/football/apis/RostersApi'
import { StandingsV2 } from '../generated/football/apis/StandingsApi'
import { StatsLiveV2 } from '../generated/football/apis/StatsLiveApi'
import { TeamsV2 } from '../generated/football/apis/TeamsApi'
import { VenuesV2 } from '../generated/football/apis/VenuesApi'
import { WeeksV2 } from '../generated/football/apis/WeeksApi'

// The football data that is of use outside the game's own slices, one line a question. What a
// request throws reaches the caller.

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

interface WithToken {
  readonly token: AuthToken
}

/** A question to one family of operations: the caller's token opens it anew for each call. */
export const questionTo =
  <Api>(open: (access: { readonly authToken: AuthToken }) => Api) =>
  <Params, Answer>(ask: (api: Api, params: Params) => Answer) =>
  (params: Params & WithToken): Answer =>
    ask(open({ authToken: params.token }), params)

/**
 * Sent as `limit` by several of the list questions, each of which makes a single request. Only the
 * one for a game's events also takes a `pageToken`, with which a caller can ask for a further
 * page.
 */
const PAGE = 100

/**
 * Callers may pass null as well as undefined. A default in a parameter list only replaces
 * undefined, so null goes on to the operation as it is.
 */
type Optional<Value> = Value | null | undefined

export interface InSeason {
  readonly season: number | string
}
export interface InSeasonType extends InSeason {
  readonly seasonType: string
}
/**
 * Each of these adds one key to the last, so an object that names a week also fits the questions
 * that only need its season or season type.
 */
export interface InWeek extends InSeasonType {
  readonly week: number
}
interface OfGame {
  readonly gameId: string
}
interface OfTeam {
  readonly teamId: string
}

/**
 * These calls only store the opener and settle the type of `api`; nothing is opened yet. Later,
 * `getTeamById({ teamId, token })` runs `TeamsV2({ authToken: token }).teamsTeamIdGet({ teamId
 * })`.
 */
const askClubs = questionTo(ClubsV2)
const askGames = questionTo(GamesV2)
const askInjuries = questionTo(InjuriesV2)
const askLive = questionTo(StatsLiveV2)
const askPersons = questionTo(PersonsV2)
const askRosters = questionTo(RostersV2)
const askStandings = questionTo(StandingsV2)
const askTeams = questionTo(TeamsV2)
const askVenues = questionTo(VenuesV2)
const askWeeks = questionTo(WeeksV2)

/** The week that a day falls in; today's without one. */
export const getWeekByDate = ({
  authToken,
  date = new Date(),
}: {
  readonly authToken: AuthToken
  readonly date?: Date
}) => WeeksV2({ authToken }).weeksDateDateGet({ date: formatDate(date, 'yyyy-MM-dd') })

/**
 * Leaves the key out if there is no date, and `getWeekByDate` then takes the present moment. Both
 * expect the token as `authToken`, unlike the questions made by `questionTo`, which expect
 * `token`.
 */
export const getCurrentWeek = (authToken: AuthToken, date?: Date) =>
  getWeekByDate({ authToken, ...(date && { date }) })

export const getWeeksBySeason = askWeeks(async (api, { season }: InSeason) => {
  const reply = await api.weeksSeasonSeasonGet({ season, limit: PAGE })
  // Covers a missing reply as well as a reply without weeks, so callers can loop over the result
  // at once. A failed request still rejects and isn't mistaken for an empty season.
  return reply?.weeks ?? []
})

export const getWeeksBySeasonSeasonType = askWeeks(
  async (api, { season, seasonType }: InSeasonType) => {
    const asked = { season, seasonType, limit: PAGE }
    const reply = await api.weeksSeasonSeasonSeasonTypeSeasonTypeGet(asked)
    return reply?.weeks ?? []
  },
)

/**
 * Hands on the reply for one week itself, not a list, so there is no default for an absent one.
 */
export const getWeeksBySeasonSeasonTypeWeek = askWeeks((api, asked: InWeek) =>
  api.weeksSeasonSeasonSeasonTypeSeasonTypeWeekWeekGet(asked),
)

export const getGamesV2 = askGames(async (api, { season, seasonType, week }: InWeek) => {
  const asked = { season, seasonType, week, withExternalIds: true }
  const reply = await api.gamesSeasonSeasonSeasonTypeSeasonTypeWeekWeekGet(asked)
  return reply?.games ?? []
})

export const getGameByIdV2 = askGames((api, { gameId }: OfGame) =>
  api.gamesGameIdGet({ gameId, withExternalIds: true }),
)

export const getGameByExternalId = askGames(
  (api, { id, source }: { readonly id: string; readonly source: string }) =>
    api.gamesExternalIdSourceIdGet({ id, source, withExternalIds: true }),
)

/**
 * Without a season type, this asks for 'REG'. The result is a list of weeks even if `week` narrows
 * the question to one.
 */
export const getStandings = askStandings(
  async (
    api,
    {
      season,
      seasonType = SEASON_TYPES.REG,
      week,
    }: InSeason & { readonly seasonType?: string; readonly week?: Optional<number> },
  ) => {
    const reply = await api.standingsGet({ season, seasonType, week, limit: PAGE })
    return reply?.weeks ?? []
  },
)

/**
 * An absent list becomes an empty one here, but a failed request rejects. The question for a
 * single game below differs: it turns the failure into null.
 */
export const getStatsLiveGameSummaries = askLive(
  async (api, { season, seasonType, week }: InWeek) => {
    const reply = await api.statsLiveGameSummariesGet({ season, seasonType, week })
    return reply?.data ?? []
  },
)

/** Null while the gateway can't tell. */
export const getStatsLiveGameSummariesByGameId = askLive((api, { gameId }: OfGame) =>
  api.statsLiveGameSummariesGameIdGet({ gameId }).catch(() => null),
)

/** The events of a running game. */
export const getTeamLiveGameStats = askLive(
  (
    api,
    {
      eventType,
      gameId,
      pageToken,
    }: OfGame & { readonly eventType?: Optional<string>; readonly pageToken?: Optional<string> },
  ) => api.statsLiveGameTimelineGameIdGet({ eventType, gameId, pageToken, limit: PAGE }),
)

export const getTeamById = askTeams((api, { teamId }: OfTeam) => api.teamsTeamIdGet({ teamId }))

interface TeamsFilter {
  readonly fullName?: Optional<string>
  readonly season?: Optional<number | string>
  readonly teamType?: Optional<string>
}

export const getTeams = askTeams(async (api, { fullName, season, teamType }: TeamsFilter) => {
  const reply = await api.teamsGet({ fullName, season, teamType, limit: PAGE })
  return reply?.teams ?? []
})

/**
 * Has a limit of its own, 50 unless the caller sets another, instead of `PAGE`.
 */
export const getVenues = askVenues(
  async (
    api,
    { limit = 50, season }: { readonly limit?: number; readonly season?: Optional<number> },
  ) => {
    const reply = await api.venuesGet({ limit, season })
    return reply?.venues ?? []
  },
)

/**
 * Goes through `askRosters` because `teamsHistoryGet` belongs to the roster operations, not to
 * those of `TeamsV2`. Without a `teamId`, the question is about the season as a whole.
 */
export const getTeamsBySeason = askRosters(
  async (api, { season, teamId }: InSeason & Partial<OfTeam>) => {
    const reply = await api.teamsHistoryGet({ season, teamId, limit: PAGE })
    return reply?.teams ?? []
  },
)

interface RostersFilter {
  readonly displayName?: Optional<string>
  readonly limit?: number
  readonly personId?: Optional<string>
  readonly position?: Optional<string>
  readonly season?: Optional<number | string>
  readonly status?: Optional<readonly string[]>
  readonly teamId?: Optional<string>
}

/** One club after the other: there are 32. */
export const getRosters = askRosters(async (api, { limit = 32, ...filter }: RostersFilter) => {
  const reply = await api.rostersGet({ ...filter, limit })
  return reply?.rosters ?? []
})

/**
 * Shared by the two questions below, which differ only in whether they name a club or a person.
 * Its type leaves out `limit`, since only the first entry is used.
 */
const firstRoster = askRosters(
  async (api, { personId, season, teamId }: Omit<RostersFilter, 'limit'>) => {
    const reply = await api.rostersGet({ personId, season, teamId })
    // No reply, an empty list and a null first entry all come out as undefined, so callers have
    // one case to test for.
    return reply?.rosters[0] ?? undefined
  },
)

export const getRosterByTeamId = ({ season, teamId, token }: InSeason & OfTeam & WithToken) =>
  firstRoster({ season, teamId, token })

/**
 * The person's id goes to the server as a filter; nothing is searched for here.
 */
export const getRosterByPersonId = ({
  personId,
  season,
  token,
}: InSeason & WithToken & { readonly personId: string }) => firstRoster({ personId, season, token })

/**
 * Takes no season, unlike the questions about rosters.
 */
export const getDepthChart = askClubs((api, { teamId }: OfTeam) =>
  api.clubsDepthchartTeamTeamIdGet({ teamId }),
)

/**
 * The id is that of a game, not of a person or an injury.
 */
export const getInjuriesStatsById = askInjuries((api, { gameId }: OfGame) =>
  api.injuriesReportGameGet({ gameId }),
)

/**
 * Rejects if the request fails, and otherwise hands on the reply untouched.
 */
export const getPersonById = askPersons((api, { personId }: { readonly personId: string }) =>
  api.personsPersonIdGet({ personId }),
)
