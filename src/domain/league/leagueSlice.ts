/*
 * Defines the reducer that owns the league state, by linking action types to the functions that
 * compute the next state. Operations with a request cycle are configured by outcome: what a start,
 * a success and a failure do, and which payload members a success needs. Other actions are linked
 * one by one, including replies for matchups, rosters, trades and players that bring leagues
 * along. The update functions live in `leagueUpdates` and `membershipUpdates`; only sign-out and
 * sign-in are handled here.
 */
import { leagueActions } from '@/store/actionTypes/league'
import { matchupActions } from '@/store/actionTypes/matchup'
import { playerActions } from '@/store/actionTypes/player'
import { teamActions } from '@/store/actionTypes/team'
import { teamRosterActions } from '@/store/actionTypes/teamRoster'
import { tradeActions } from '@/store/actionTypes/trade'
import { userActions } from '@/store/actionTypes/user'
import { withErrorList, withErrors } from '@/store/errors'
import { needing, operations, sliceReducer } from '@/store/sliceReducer'
import * as updates from './leagueUpdates'
import * as membership from './membershipUpdates'
import type { LeagueState } from './types'

/**
 * Members other than `status` are absent, not null, until an action sets them, so readers have to
 * allow for undefined.
 */
export const getInitialLeagueState = (): LeagueState => ({ status: leagueActions.START })

/** Replies for other slices, which contain leagues too. */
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

const { clearErrors } = updates

/** A new request clears the errors of the last one. */
const clearingErrors = { pending: clearErrors, failure: withErrors }
/** Errors of the version-3 backend are stored as a list, not by id. */
const editV3 = { ...clearingErrors, success: clearErrors, failure: withErrorList }

/**
 * Shared by activating a league and by sending a reminder to do so, which treat their replies
 * alike.
 */
const activation = {
  needs: ['results'],
  success: updates.renewBuster,
  failure: withErrors,
  onReturn: null,
}

/**
 * Builds the new state from named members, so whatever isn't named, such as `leagues` and `users`,
 * is dropped. A new member that must outlive sign-out has to be added here. The conditional
 * spreads keep absent members absent instead of adding them as undefined.
 */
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

/** At sign-in, the user's leagues count as not loaded. Leagues that a visitor has opened stay. */
const forgetList = ({ previousLeagues: _, ...state }: LeagueState): LeagueState => state

/**
 * Wrapped once because reading and editing the swaps are both answered in the same form; a payload
 * without either member is ignored.
 */
const takeAutoSwapPlayers = needing(['params', 'response'], updates.takeAutoSwapPlayers)

/**
 * In entries that spread a shared set, members written after the spread win; that is how the
 * version-3 edits get a list of errors instead of errors by id. Top free agents are quiet: a
 * success stores the players but leaves `status` pending, and a return to the foreground then sets
 * the failure status. The carrier types all get the same handler, which needs a `response`. An
 * action type that shouldn't show up in `status` has to be set to null under `becomes`, as well as
 * having its handler under `on`.
 */
export const leagueReducer = sliceReducer<LeagueState>({
  initial: getInitialLeagueState,
  operations: operations(leagueActions, {
    ACTIVATE_LEAGUE: activation,
    APPLY_JOIN_LEAGUE: { needs: ['results'], failure: withErrors, onReturn: null },
    CREATE_AUTOPICK_TEAM: {
      needs: ['results'],
      success: membership.takeNewAutopick,
      failure: withErrors,
    },
    CREATE_LEAGUE: { needs: [], success: membership.takeNewLeague, failure: withErrors },
    DELETE_LEAGUE: { success: membership.removeLeague, onReturn: null },
    DELETE_TEAMS: { ...editV3, onReturn: null },
    EDIT_DIVISIONS: editV3,
    EDIT_DRAFT_STATUS: {
      needs: ['autopicksResponse'],
      pending: clearErrors,
      success: membership.takeAutopicks,
    },
    EDIT_LEAGUES_ORDER: {
      needs: ['leaguesResponse'],
      success: updates.takeLeaguesOrder,
      failure: withErrors,
      onReturn: null,
    },
    EDIT_PUBLISH_SETTINGS: { ...clearingErrors, success: clearErrors },
    EDIT_SCORING_V3: { ...editV3, onReturn: null },
    EDIT_SETTINGS: {
      ...clearingErrors,
      needs: ['editSettingsResponse'],
      success: updates.takeEditedSettings,
    },
    EDIT_SETTINGS_V3: { ...editV3, onReturn: null },
    GET_LEAGUE_ALMANAC: {
      needs: ['response'],
      success: updates.takeAlmanac,
      failure: withErrors,
      onReturn: null,
    },
    GET_LEAGUE_DIRECTORY: {
      ...clearingErrors,
      needs: ['games'],
      success: membership.takeDirectory,
    },
    GET_LEAGUE_DIRECTORY_DRAFT_DATES: {
      ...clearingErrors,
      needs: ['games'],
      success: membership.takeDraftDates,
    },
    GET_LEAGUE_JOIN_LEAGUE_URL: { success: membership.takeJoinLeagueUrl },
    GET_LEAGUE_SETTINGS: {
      needs: ['settingsResponse'],
      success: updates.takeSettings,
      failure: withErrors,
    },
    GET_LEAGUE_STANDINGS: { needs: ['standingsResponse'], success: updates.takeStandings },
    GET_LEAGUE_TEAMS: {
      ...clearingErrors,
      needs: ['leagueTeamsResponse'],
      success: updates.takeTeams,
      onReturn: null,
    },
    GET_LEAGUE_TEAMS_AND_SETTINGS: {
      ...clearingErrors,
      needs: ['leagueTeamsResponse', 'settingsResponse'],
      success: updates.takeTeamsAndSettings,
      onReturn: null,
    },
    GET_TOP_FREE_AGENTS: {
      success: updates.takeTopFreeAgents,
      failure: withErrors,
      isQuiet: true,
    },
    GET_USER_LEAGUES: { needs: ['leaguesResponse'], success: updates.takeUserLeagues },
    GET_USER_LEAGUES_AND_SETTINGS: { onReturn: null },
    JOIN_LEAGUE: { needs: ['results'], success: membership.takeNewLeague, failure: withErrors },
    JOIN_LIVE_DRAFT_LOBBY_LEAGUE: {
      needs: ['results'],
      success: membership.takeJoinedLeague,
      failure: withErrors,
    },
    REMINDER_ACTIVATE_LEAGUE: activation,
  }),
  on: {
    ...Object.fromEntries(
      CARRIERS.map((type) => [type, needing(['response'], updates.takeCarriedLeagues)]),
    ),
    [leagueActions.EDIT_TEAM_AUTO_SWAP_PLAYERS_SUCCESS]: takeAutoSwapPlayers,
    [leagueActions.GET_TEAM_AUTO_SWAP_PLAYERS_SUCCESS]: takeAutoSwapPlayers,
    [leagueActions.GET_LEAGUE_POINTS_SUCCESS]: updates.takeLeaguePoints,
    [teamActions.EDIT_LEAGUE_TEAM_SETTINGS_SUCCESS]: updates.takeTeamSettings,
    [leagueActions.PURGE_ALL]: purgeAll,
    [userActions.LOGIN_SUCCESS]: forgetList,
    [leagueActions.PURGE_ERRORS]: clearErrors,
  },
  // These actions don't change `status`.
  becomes: {
    [leagueActions.GET_LEAGUE_POINTS_SUCCESS]: null,
    [teamActions.EDIT_LEAGUE_TEAM_SETTINGS_SUCCESS]: null,
    [userActions.LOGIN_SUCCESS]: null,
  },
})
