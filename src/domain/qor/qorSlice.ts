/*
 * Holds the real league's data for the store, from two sources that are kept apart. Replies with
 * `qorGames`, `qorSchedule` and `qorTeams` are merged into the fields of the same names, whether
 * they come from this slice's own requests or from those for players, rosters and statistics. The
 * payloads for a week's games fill `games`, `currentWeekGames`, `pavixQorTeams` and `teamRecords`.
 * Many handlers pass their result through `mergeDeep` or `keepUnchanged`, so that a poll with
 * equal data leaves the old objects in place. The selectors' cache relies on that identity.
 */
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { leagueActions } from '@/store/actionTypes/league'
import { playerActions } from '@/store/actionTypes/player'
import { playerStatsActions } from '@/store/actionTypes/playerStats'
import { qorActions } from '@/store/actionTypes/qor'
import { teamRosterActions } from '@/store/actionTypes/teamRoster'
import { textOfError } from '@/store/errors'
import { operations, sliceReducer } from '@/store/sliceReducer'
import { keepUnchanged, mergeDeep } from '@/util/deepMerge'
import { type ReplyRecord, valueAt } from '@/util/shapeRecord'
import { reducePavixQorTeams, shapeQorGames, shapeQorSchedule, shapeQorTeams } from './qorRecords'
import { getWeekString } from './selectors'
import type {
  GameSummary,
  LoadedClub,
  QorState,
  TeamRecord,
  WeekGame,
  WeekGamesPayload,
} from './types'

/**
 * Everything but the status is missing until a reply brings it, so readers must expect undefined.
 */
export const getInitialQorState = (): QorState => ({ status: qorActions.START })

/**
 * Takes the key out instead of setting it to undefined, so a message from an earlier request is
 * gone once the next one starts.
 */
const withoutError = ({ error: _cleared, ...state }: QorState): QorState => state

/**
 * Data that has already loaded stays next to the error.
 */
const withError = (state: QorState, error: unknown): QorState => ({
  ...state,
  error: textOfError(error),
})

/** Calls `take` with the reply in the payload's field `name`. Without one, nothing changes. */
const fromReply =
  (name: string, take: (state: QorState, reply: unknown) => QorState) =>
  (state: QorState, payload?: ReplyRecord): QorState | null =>
    payload?.[name] ? take(state, payload[name]) : null

/** Takes the clubs, games and schedule from a reply of vuzazad's backend. */
const reduceGetQorSchedule = (state: QorState, reply: unknown): QorState => {
  const { qorGames = {}, qorSchedule = {}, qorTeams = {} } = state
  // The merge keeps what the reply leaves out: if it has only a new clock for g1, the stored
  // network of g1 stays, and so do the other games.
  return { ...state, ...mergeDeep({ qorGames, qorSchedule, qorTeams }, shapeQorSchedule(reply)) }
}

/**
 * In these replies the clubs sit inside a season's game, not at the top level. The game is the one
 * the reply names as current, or the first if it names none.
 */
const clubsOf = (reply: unknown) =>
  shapeQorTeams(valueAt(getCurrentSeasonOrFirstGame(reply), 'qorTeams'))

/** Updates the clubs, if any have loaded. */
const reduceResponse = (state: QorState, reply: unknown): QorState =>
  state.qorTeams ? { ...state, qorTeams: mergeDeep(state.qorTeams, clubsOf(reply)) } : state

/**
 * `gamesWeek` is the week to which the page's games belong. Without it the games and clubs are
 * still stored, but the schedule isn't touched.
 */
interface PlayersPayload {
  readonly gamesWeek?: number | null
  readonly playersResponse?: unknown
}

/** Takes the clubs and games from a page of players, and adds missing games to the schedule. */
const reducePlayersResponse = (
  state: QorState,
  { gamesWeek, playersResponse }: PlayersPayload = {},
): QorState | null => {
  if (!playersResponse) return null
  const { qorGames = {}, qorSchedule = {}, qorTeams = {} } = state
  const games = shapeQorGames(valueAt(playersResponse, 'qorGames'))
  const season = String(valueAt(getCurrentSeasonOrFirstGame(playersResponse), 'season') ?? '')
  // An unknown season or week gives an empty list, and then every game of the page counts as
  // missing from the schedule.
  const listed = (gamesWeek && qorSchedule[season]?.[gamesWeek]) || []
  // With g1 and g2 listed and a page of g2 and g3, only g3 is left, so no id gets into the week
  // twice.
  const unlisted = Object.keys(games).filter((id) => !listed.includes(id))
  const isWeekKnown = season !== '' && Boolean(gamesWeek)
  // A game in the page replaces the stored game as a whole, while clubs are merged field by field.
  // If no game is missing, `qorSchedule` isn't written, so the week's list of ids stays the same
  // object. Otherwise the listed ids keep their order and the new ones follow.
  return {
    ...state,
    qorGames: keepUnchanged(qorGames, { ...qorGames, ...games }),
    qorTeams: mergeDeep(qorTeams, clubsOf(playersResponse)),
    ...(isWeekKnown &&
      unlisted.length > 0 && {
        qorSchedule: {
          ...qorSchedule,
          [season]: { ...qorSchedule[season], [Number(gamesWeek)]: [...listed, ...unlisted] },
        },
      }),
  }
}

/**
 * Adds the club's names to each record. A record whose club isn't among `clubs` is dropped, so the
 * result can be shorter than the input.
 */
const reduceTeamRecords = (records: readonly TeamRecord[], clubs: readonly LoadedClub[]) =>
  records.flatMap((record) => {
    const club = clubs.find(({ id }) => id === record.teamId)
    return club ? [{ ...record, abbreviation: club.abbreviation, nickName: club.nickName }] : []
  })

/**
 * Leaves out games whose kickoff isn't set yet.
 */
const reduceWeekGames = (games: readonly WeekGame[]) => games.filter(({ gameTime }) => gameTime)

/**
 * Replaces the list of one week and keeps the other weeks. The clubs and records aren't kept by
 * week: they are those of the latest payload, whichever week it was for.
 */
const takeWeek = (state: QorState, payload?: WeekGamesPayload): QorState | null => {
  if (!payload) return null
  const { isDefaultWeek, teamRecords, teams, week } = payload
  const games = reduceWeekGames(payload.games)
  // Comparing the whole state at once means that loading the same week again changes nothing. For
  // the default week, `games` and `currentWeekGames` get the same array.
  return keepUnchanged(state, {
    ...state,
    games: { ...state.games, [getWeekString(week)]: games },
    ...(isDefaultWeek && { currentWeekGames: games }),
    pavixQorTeams: reducePavixQorTeams(teams),
    teamRecords: reduceTeamRecords(teamRecords, teams),
  })
}

/**
 * Spread into operations that clear the error at the start and store it on failure. Each of them
 * adds its own `success`.
 */
const load = { pending: withoutError, failure: withError, onReturn: null }

/**
 * Order matters for the clubs: `reduceResponse` ignores a reply until `qorTeams` exists, and only
 * a schedule, statistics or players reply creates it.
 */
export const qorReducer = sliceReducer<QorState>({
  initial: getInitialQorState,
  operations: [
    operations(qorActions, {
      GET_GAMES: { ...load, success: takeWeek },
      GET_CURRENT_WEEK_GAMES: { ...load, success: takeWeek },
      GET_GAME_SCORES: {
        pending: withoutError,
        // The new list replaces the old one, so a game that the reply leaves out loses its score.
        success: (state, gameDetails: readonly GameSummary[]) => ({
          ...state,
          gameDetails: keepUnchanged(state.gameDetails, gameDetails),
        }),
        onReturn: null,
      },
      GET_PAVIX_QOR_TEAMS: {
        ...load,
        success: (state, clubs?: readonly LoadedClub[]) =>
          clubs
            ? {
                ...state,
                pavixQorTeams: keepUnchanged(state.pavixQorTeams, reducePavixQorTeams(clubs)),
              }
            : null,
      },
      GET_QOR_SCHEDULE: {
        pending: withoutError,
        success: fromReply('qorScheduleResponse', reduceGetQorSchedule),
        onReturn: qorActions.START,
      },
    }),
    operations(playerActions, {
      GET_PLAYER_DETAILS: {
        success: fromReply('playerDetailsResponse', reduceResponse),
        onReturn: null,
      },
      GET_PLAYERS: { success: reducePlayersResponse, onReturn: null },
    }),
    operations(teamRosterActions, {
      GET_TEAM_ROSTER: { success: fromReply('response', reduceResponse), onReturn: null },
    }),
  ],
  on: {
    [playerStatsActions.GET_PLAYER_STATS_WEEK_STATS_SUCCESS]: fromReply(
      'statsResponse',
      reduceGetQorSchedule,
    ),
    [leagueActions.GET_TOP_FREE_AGENTS_SUCCESS]: fromReply('response', reduceResponse),
    // Names what survives; everything else goes, including the schedule, the scores and the error.
    // The conditions keep absent fields absent, instead of adding keys with undefined.
    [qorActions.PURGE_ALL]: ({ currentWeekGames, pavixQorTeams, status }) => ({
      status,
      ...(currentWeekGames && { currentWeekGames }),
      ...(pavixQorTeams && { pavixQorTeams }),
    }),
  },
  becomes: { [playerStatsActions.GET_PLAYER_STATS_WEEK_STATS_SUCCESS]: null },
})
