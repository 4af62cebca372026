import { matchupActions } from '@/store/actionTypes/matchup'
import { teamRosterActions } from '@/store/actionTypes/teamRoster'
import { userActions } from '@/store/actionTypes/user'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'
import { isRecord } from '@/util/values'
import { mergeMatchupRecapWithTeamMatchups, mergeTeamMatchups } from './matchupReplies'
import type { MatchupState } from './types'

export const getInitialMatchupState = (): MatchupState => ({
  errors: null,
  status: matchupActions.START,
})

const withoutErrors = (state: MatchupState): MatchupState => ({ ...state, errors: null })
const withErrors = (state: MatchupState, errors: unknown): MatchupState => ({ ...state, errors })

const forget = (): MatchupState => ({ ...getInitialMatchupState(), teamMatchups: {} })

interface MatchupPayload {
  readonly params?: {
    readonly leagueId: string
    readonly teamId: number | string
    readonly week: number | string
  }
  readonly response?: unknown
}

const takeMatchups = (state: MatchupState, { params, response }: MatchupPayload = {}) => {
  if (!params || !response) return null
  const { leagueId } = params
  if (!leagueId) return withoutErrors(state)
  return {
    ...withoutErrors(state),
    teamMatchups: mergeTeamMatchups(state.teamMatchups, { leagueId, matchupsResponse: response }),
  }
}

const takeRecap = (state: MatchupState, { params, response }: MatchupPayload = {}) => {
  if (!params || !isRecord(response)) return null
  const recap = { ...params, matchupRecap: response }
  return {
    ...withoutErrors(state),
    teamMatchups: mergeMatchupRecapWithTeamMatchups(state.teamMatchups, recap),
  }
}

export const matchupReducer = sliceReducer<MatchupState>({
  initial: getInitialMatchupState,
  on: {
    [matchupActions.GET_GAME_MATCHUP_PENDING]: withoutErrors,
    [matchupActions.GET_GAME_MATCHUP_SUCCESS]: takeMatchups,
    [matchupActions.GET_GAME_MATCHUP_FAILURE]: withErrors,
    [matchupActions.GET_GAME_MATCHUP_RECAP_PENDING]: withoutErrors,
    [matchupActions.GET_GAME_MATCHUP_RECAP_SUCCESS]: takeRecap,
    [matchupActions.GET_GAME_MATCHUP_RECAP_FAILURE]: withErrors,
    [teamRosterActions.GET_TEAM_ROSTER_PENDING]: withoutErrors,
    [teamRosterActions.GET_TEAM_ROSTER_SUCCESS]: takeMatchups,
    [teamRosterActions.GET_TEAM_ROSTER_FAILURE]: withErrors,
    [teamRosterActions.EDIT_TEAM_ROSTER_SUCCESS]: takeMatchups,
    [teamRosterActions.OPTIMIZE_LINEUP_SUCCESS]: takeMatchups,
    [matchupActions.PURGE_ALL]: forget,
    [matchupActions.PURGE_ERRORS]: withoutErrors,
    [userActions.LOGIN_SUCCESS]: forget,
  },
  statuses: [
    matchupActions.GET_GAME_SCOREBOARD_PENDING,
    matchupActions.GET_GAME_SCOREBOARD_SUCCESS,
    matchupActions.GET_GAME_SCOREBOARD_FAILURE,
  ],
  becomes: {
    [matchupActions.PURGE_ALL]: matchupActions.START,
    [userActions.LOGIN_SUCCESS]: matchupActions.START,
  },
  foreground: {
    ...pendingOnForeground(matchupActions, ['GET_GAME_MATCHUP', 'GET_GAME_SCOREBOARD']),
    ...pendingOnForeground(teamRosterActions, ['GET_TEAM_ROSTER']),
  },
})
