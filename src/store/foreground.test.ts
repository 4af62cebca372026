/*
 * Checks what a return to the foreground does to a status that still says pending. Each row puts
 * one slice into a pending state, dispatches `FOREGROUND` and compares the status. Depending on
 * the request, it becomes that request's failure, goes back to the slice's start or stays pending.
 * A second return must then change nothing.
 */
import { appStateActions } from './actionTypes/appState'
import { configActions } from './actionTypes/config'
import { contentActions } from './actionTypes/content'
import { countryCodesActions } from './actionTypes/countryCodes'
import { currentActions } from './actionTypes/current'
import { draftPicksActions } from './actionTypes/draftPicks'
import { draftTimesActions } from './actionTypes/draftTimes'
import { feedActions } from './actionTypes/feed'
import { gameActions } from './actionTypes/game'
import { leaderboardActions } from './actionTypes/leaderboard'
import { leagueActions } from './actionTypes/league'
import { listActions } from './actionTypes/list'
import { matchupActions } from './actionTypes/matchup'
import { playerActions } from './actionTypes/player'
import { playerStatsActions } from './actionTypes/playerStats'
import { qorActions } from './actionTypes/qor'
import { teamActions } from './actionTypes/team'
import { teamRosterActions } from './actionTypes/teamRoster'
import { tradeActions } from './actionTypes/trade'
import { userActions } from './actionTypes/user'
import { userPreferenceActions } from './actionTypes/userPreference'
import { waiverActions } from './actionTypes/waiver'
import { createVuzazadStore } from './getStore'
import type { RootState } from './types'

/**
 * Reads the status of whichever slice a row names. Not all slices have one, `errorState` for
 * example, so the spread starts from null. The slice has to come second, or null would replace its
 * real status.
 */
const statusOf = (state: RootState, slice: keyof RootState) => {
  const { status }: { status?: string | null } = { status: null, ...state[slice] }
  return status
}

/**
 * Taken out of the object because two slices, `matchupState` and `teamRosterState`, follow this
 * same request.
 */
const { GET_TEAM_ROSTER_FAILURE, GET_TEAM_ROSTER_PENDING } = teamRosterActions

// A row holds the slice, the pending type and the status expected after the return. Where the
// third value repeats the second, the return must leave the request alone. One slice can do both:
// in `feedState`, a pending `POST_MESSAGE` fails, while pending `GET_MESSAGE_COMMENTS` stays.
// `countryCodesState` and `currentState` expect short words, because their `becomes` tables
// translate the action types. `currentState` stays 'pending' since its operation sets `onReturn:
// null`.
test.each<[keyof RootState, string, string]>([
  ['configState', configActions.GET_BOOTSTRAP_PENDING, configActions.GET_BOOTSTRAP_FAILURE],
  ['contentState', contentActions.GET_MIXED_PENDING, contentActions.GET_MIXED_FAILURE],
  ['countryCodesState', countryCodesActions.GET_COUNTRY_CODES_PENDING, 'failure'],
  ['currentState', currentActions.GET_SEASON_PENDING, 'pending'],
  [
    'draftPicksState',
    draftPicksActions.GET_DRAFT_PICKS_PENDING,
    draftPicksActions.GET_DRAFT_PICKS_FAILURE,
  ],
  ['draftTimesState', draftTimesActions.DRAFT_TIMES_PENDING, draftTimesActions.DRAFT_TIMES_FAILURE],
  ['feedState', feedActions.POST_MESSAGE_PENDING, feedActions.POST_MESSAGE_FAILURE],
  ['feedState', feedActions.GET_MESSAGE_COMMENTS_PENDING, feedActions.GET_MESSAGE_COMMENTS_PENDING],
  ['gameState', gameActions.GET_STATE_PENDING, gameActions.START],
  ['leaderboardState', leaderboardActions.GET_LEADERBOARD_PENDING, leaderboardActions.START],
  ['leagueState', leagueActions.GET_USER_LEAGUES_PENDING, leagueActions.GET_USER_LEAGUES_FAILURE],
  [
    'leagueState',
    leagueActions.GET_USER_LEAGUES_AND_SETTINGS_PENDING,
    leagueActions.GET_USER_LEAGUES_AND_SETTINGS_PENDING,
  ],
  ['listState', listActions.GET_LIST_PENDING, listActions.GET_LIST_FAILURE],
  [
    'matchupState',
    matchupActions.GET_GAME_MATCHUP_PENDING,
    matchupActions.GET_GAME_MATCHUP_FAILURE,
  ],
  ['matchupState', GET_TEAM_ROSTER_PENDING, GET_TEAM_ROSTER_FAILURE],
  ['playerState', playerActions.ADD_PLAYER_PENDING, playerActions.ADD_PLAYER_FAILURE],
  [
    'playerStatsState',
    playerActions.GET_PLAYER_DETAILS_PENDING,
    playerActions.GET_PLAYER_DETAILS_FAILURE,
  ],
  [
    'playerStatsState',
    playerStatsActions.GET_PLAYER_STATS_WEEK_STATS_PENDING,
    playerStatsActions.GET_PLAYER_STATS_WEEK_STATS_FAILURE,
  ],
  [
    'playerVideosState',
    playerActions.GET_PLAYER_VIDEOS_PENDING,
    playerActions.GET_PLAYER_VIDEOS_FAILURE,
  ],
  ['qorState', qorActions.GET_QOR_SCHEDULE_PENDING, qorActions.START],
  ['qorState', qorActions.GET_PAVIX_QOR_TEAMS_PENDING, qorActions.GET_PAVIX_QOR_TEAMS_PENDING],
  [
    'teamState',
    teamActions.EDIT_LEAGUE_TEAM_ALERTS_PENDING,
    teamActions.EDIT_LEAGUE_TEAM_ALERTS_FAILURE,
  ],
  ['teamState', teamActions.GET_TEAM_LOGOS_PENDING, teamActions.GET_TEAM_LOGOS_PENDING],
  ['teamRosterState', GET_TEAM_ROSTER_PENDING, GET_TEAM_ROSTER_FAILURE],
  ['tradeState', tradeActions.VETO_TRADE_PENDING, tradeActions.VETO_TRADE_FAILURE],
  ['tradeState', tradeActions.GET_TRADE_COACH_PENDING, tradeActions.GET_TRADE_COACH_PENDING],
  ['userState', userActions.LOGOUT_PENDING, userActions.LOGOUT_FAILURE],
  ['userState', userActions.LOGIN_PENDING, userActions.LOGIN_PENDING],
  [
    'userPreferenceState',
    userPreferenceActions.GET_DISMISSED_SITE_MESSAGE_PENDING,
    userPreferenceActions.GET_DISMISSED_SITE_MESSAGE_FAILURE,
  ],
  [
    'userPreferenceState',
    userPreferenceActions.CHECK_LOCATION_SERVICES_ACCESS_PENDING,
    userPreferenceActions.CHECK_LOCATION_SERVICES_ACCESS_PENDING,
  ],
  [
    'waiverState',
    waiverActions.GET_WAIVER_REQUESTS_PENDING,
    waiverActions.GET_WAIVER_REQUESTS_FAILURE,
  ],
])('in %s, the status %s is %s after a return to the foreground', (slice, pending, status) => {
  // Several slices occur in more than one row, so a shared store would let an earlier row's status
  // affect a later one.
  const { dispatch, getState } = createVuzazadStore()
  // Only the type is sent, so the pending handlers tested here have to manage without a payload.
  // No request runs, and nothing but the next action can settle the status.
  dispatch({ type: pending })
  dispatch({ type: appStateActions.FOREGROUND })
  expect(statusOf(getState(), slice)).toBe(status)
  // `toBe` compares identity, so the second return has to hand back this very object. An equal
  // copy would fail, as it would look like a change to whatever compares states by reference. This
  // also covers the rows that stay pending.
  const settled = getState()[slice]
  dispatch({ type: appStateActions.FOREGROUND })
  expect(getState()[slice]).toBe(settled)
})
