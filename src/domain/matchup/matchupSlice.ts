/*
 * Holds the loaded matchups, the last error and the loading status in one slice of the store.
 * Replies pass through `takeMatchups` or `takeRecap`, which clear the error and hand the merging
 * to the functions for replies. Replies to roster loads, roster edits and lineup optimizing take
 * the same path as matchup replies, so they are read in the same shape.
 */
import { matchupActions } from '@/store/actionTypes/matchup'
import { teamRosterActions } from '@/store/actionTypes/teamRoster'
import { userActions } from '@/store/actionTypes/user'
import { needing, operations, sliceReducer } from '@/store/sliceReducer'
import { isRecord } from '@/util/values'
import { mergeMatchupRecapWithTeamMatchups, mergeTeamMatchups } from './matchupReplies'
import type { MatchupState } from './types'

/**
 * `teamMatchups` is absent until something loads or `forget` sets it to an empty object, so
 * readers must allow for both.
 */
export const getInitialMatchupState = (): MatchupState => ({
  errors: null,
  status: matchupActions.START,
})

const withoutErrors = (state: MatchupState): MatchupState => ({ ...state, errors: null })
const withFailure = (state: MatchupState, errors: unknown): MatchupState => ({ ...state, errors })

const forget = (): MatchupState => ({ ...getInitialMatchupState(), teamMatchups: {} })

interface MatchupPayload {
  readonly params: {
    readonly leagueId: string
    readonly teamId: number | string
    readonly week: number | string
  }
  readonly response: unknown
}

/**
 * `takeMatchups` and `takeRecap` destructure both of these from the payload.
 */
const NEEDS = ['params', 'response']

/**
 * An empty league id adds nothing to the spread: the error is cleared and the held matchups stay
 * as they are.
 */
const takeMatchups = (
  state: MatchupState,
  { params: { leagueId }, response }: MatchupPayload,
): MatchupState => ({
  ...withoutErrors(state),
  ...(leagueId && {
    teamMatchups: mergeTeamMatchups(state.teamMatchups, { leagueId, matchupsResponse: response }),
  }),
})

/**
 * Returns null instead of a new state if the response isn't a record, so only a record is ever
 * stored as a recap.
 */
const takeRecap = (state: MatchupState, { params, response }: MatchupPayload) =>
  isRecord(response)
    ? {
        ...withoutErrors(state),
        teamMatchups: mergeMatchupRecapWithTeamMatchups(state.teamMatchups, {
          ...params,
          matchupRecap: response,
        }),
      }
    : null

/**
 * A failure keeps the matchups that have already loaded and changes only `errors`.
 */
const load = { needs: NEEDS, pending: withoutErrors, success: takeMatchups, failure: withFailure }

export const matchupReducer = sliceReducer<MatchupState>({
  initial: getInitialMatchupState,
  operations: [
    operations(matchupActions, {
      GET_GAME_MATCHUP: load,
      GET_GAME_MATCHUP_RECAP: { ...load, success: takeRecap, onReturn: null },
      GET_GAME_SCOREBOARD: {},
    }),
    operations(teamRosterActions, { GET_TEAM_ROSTER: load }),
  ],
  on: {
    [teamRosterActions.EDIT_TEAM_ROSTER_SUCCESS]: needing(NEEDS, takeMatchups),
    [teamRosterActions.OPTIMIZE_LINEUP_SUCCESS]: needing(NEEDS, takeMatchups),
    [matchupActions.PURGE_ALL]: forget,
    [matchupActions.PURGE_ERRORS]: withoutErrors,
    [userActions.LOGIN_SUCCESS]: forget,
  },
  becomes: {
    [matchupActions.PURGE_ALL]: matchupActions.START,
    [userActions.LOGIN_SUCCESS]: matchupActions.START,
  },
})
