import { leagueActions } from '@/store/actionTypes/league'
import { matchupActions } from '@/store/actionTypes/matchup'
import { playerActions } from '@/store/actionTypes/player'
import { teamActions } from '@/store/actionTypes/team'
import { teamRosterActions } from '@/store/actionTypes/teamRoster'
import { tradeActions } from '@/store/actionTypes/trade'
import { userActions } from '@/store/actionTypes/user'
import { reduceErrors } from '@/store/errors'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'
import { operationTypes } from '@/util/actionTypes'
import { valueAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import { LEAGUE_OPERATIONS } from './leagueOperations'
import {
  clearErrors,
  mergeIn,
  takeAutoSwapPlayers,
  takeLeaguePoints,
  takeTeamSettings,
} from './leagueUpdates'
import { reduceUserLeagues } from './replies'
import type { LeagueState } from './types'

export const getInitialLeagueState = (): LeagueState => ({ status: leagueActions.START })

/** Replies of other areas that carry the user's leagues along. */
const CARRIERS = [
  matchupActions.GET_GAME_MATCHUP_SUCCESS,
  teamRosterActions.GET_TEAM_ROSTER_SUCCESS,
  teamRosterActions.EDIT_TEAM_ROSTER_SUCCESS,
  teamRosterActions.OPTIMIZE_LINEUP_SUCCESS,
  tradeActions.GET_PROPOSED_TRADES_SUCCESS,
  tradeActions.GET_ACCEPTED_TRADES_SUCCESS,
  playerActions.ADD_PLAYER_SUCCESS,
  playerActions.DROP_PLAYER_SUCCESS,
]

const AUTO_SWAPS = [
  leagueActions.GET_TEAM_AUTO_SWAP_PLAYERS_SUCCESS,
  leagueActions.EDIT_TEAM_AUTO_SWAP_PLAYERS_SUCCESS,
]

type Update = (state: LeagueState, payload: never) => LeagueState | null

/** A reply without these members tells nothing, so it changes nothing. */
const unlessItLacks =
  (members: readonly string[], update: Update) => (state: LeagueState, payload: never) =>
    payload && members.every((member) => valueAt(payload, member)) ? update(state, payload) : null

const takeCarriedLeagues = (state: LeagueState, { response }: { response: unknown }) => {
  const { leagues, users } = reduceUserLeagues(response)
  return mergeIn(state, { leagues, users })
}

const same = (state: LeagueState) => state

const FAILURES = {
  byId: (state: LeagueState, failure: unknown) => ({ ...state, errors: reduceErrors(failure) }),
  list: (state: LeagueState, failure: unknown) => {
    const errors = valueAt(failure, 'data', 'errors')
    return { ...state, errors: Array.isArray(errors) ? errors.filter(isRecord) : undefined }
  },
}

const purgeAll = ({ gameSeasonMap, joinLeagueUrls, leagueHistory, status }: LeagueState) => ({
  status,
  ...(gameSeasonMap && { gameSeasonMap }),
  ...(joinLeagueUrls && { joinLeagueUrls }),
  ...(leagueHistory && { leagueHistory }),
  errors: null,
  joinableLeagues: null,
  joinedLeagueId: null,
  topFreeAgents: null,
})

/** A visitor's empty list tells nothing of whoever signs in; a league that he looked at stays. */
const forgetEmptyList = ({ leagues = {}, ...state }: LeagueState): LeagueState =>
  Object.keys(leagues).length ? { ...state, leagues } : state

const operations = LEAGUE_OPERATIONS.flatMap(({ operations: names, ...rules }) =>
  names.map((name) => ({ ...rules, types: operationTypes(leagueActions, name) })),
)

export const leagueReducer = sliceReducer<LeagueState>({
  initial: getInitialLeagueState,
  on: {
    ...Object.fromEntries(
      operations.flatMap(({ clearsErrors, errors, needs, success = same, types }) => [
        [types.pending, clearsErrors ? clearErrors : same],
        [types.success, needs ? unlessItLacks(needs, success) : success],
        [types.failure, errors ? FAILURES[errors] : same],
      ]),
    ),
    ...Object.fromEntries(
      CARRIERS.map((type) => [type, unlessItLacks(['response'], takeCarriedLeagues)]),
    ),
    ...Object.fromEntries(
      AUTO_SWAPS.map((type) => [type, unlessItLacks(['params', 'response'], takeAutoSwapPlayers)]),
    ),
    [leagueActions.GET_LEAGUE_POINTS_SUCCESS]: takeLeaguePoints,
    [teamActions.EDIT_LEAGUE_TEAM_SETTINGS_SUCCESS]: takeTeamSettings,
    [leagueActions.PURGE_ALL]: purgeAll,
    [userActions.LOGIN_SUCCESS]: forgetEmptyList,
    [leagueActions.PURGE_ERRORS]: clearErrors,
  },
  // Live updates that no screen waits for leave the status to the operations.
  becomes: {
    [leagueActions.GET_LEAGUE_POINTS_SUCCESS]: null,
    [leagueActions.GET_TOP_FREE_AGENTS_SUCCESS]: null,
    [teamActions.EDIT_LEAGUE_TEAM_SETTINGS_SUCCESS]: null,
    [userActions.LOGIN_SUCCESS]: null,
  },
  foreground: pendingOnForeground(leagueActions, [
    'CREATE_AUTOPICK_TEAM',
    'CREATE_LEAGUE',
    'EDIT_DIVISIONS',
    'EDIT_DRAFT_STATUS',
    'EDIT_SETTINGS',
    'EDIT_PUBLISH_SETTINGS',
    'GET_LEAGUE_SETTINGS',
    'GET_LEAGUE_STANDINGS',
    'GET_LEAGUE_DIRECTORY',
    'GET_LEAGUE_DIRECTORY_DRAFT_DATES',
    'GET_USER_LEAGUES',
    'JOIN_LEAGUE',
    'JOIN_LIVE_DRAFT_LOBBY_LEAGUE',
    'GET_TOP_FREE_AGENTS',
    'GET_LEAGUE_JOIN_LEAGUE_URL',
  ]),
})
