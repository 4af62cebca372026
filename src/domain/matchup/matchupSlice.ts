import { matchupActions } from '@/store/actionTypes/matchup'
import { teamRosterActions } from '@/store/actionTypes/teamRoster'
import { userActions } from '@/store/actionTypes/user'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'
import type { MatchupState } from './types'

export const getInitialMatchupState = (): MatchupState => ({ status: matchupActions.START })

export const matchupReducer = sliceReducer<MatchupState>({
  initial: getInitialMatchupState,
  on: {
    [matchupActions.PURGE_ALL]: getInitialMatchupState,
    [userActions.LOGIN_SUCCESS]: getInitialMatchupState,
  },
  statuses: [
    ...Object.values(matchupActions),
    teamRosterActions.GET_TEAM_ROSTER_PENDING,
    teamRosterActions.GET_TEAM_ROSTER_SUCCESS,
    teamRosterActions.GET_TEAM_ROSTER_FAILURE,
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
