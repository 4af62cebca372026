import type { RosterUpdate } from '@/domain/roster/types'
import { matchupActions } from '@/store/actionTypes/matchup'
import { playerActions } from '@/store/actionTypes/player'
import { teamRosterActions } from '@/store/actionTypes/teamRoster'
import { withErrors, withoutErrors } from '@/store/errors'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'
import { mergeTeamRosters } from './rosterReplies'
import type { TeamRosterState } from './types'

export const getInitialTeamRosterState = (): TeamRosterState => ({
  status: teamRosterActions.START,
})

interface RosterPayload {
  readonly params?: {
    readonly leagueId: string
    readonly teamId: string
    readonly week?: number | string | null
    /** The week that an add or a drop shows afterwards. */
    readonly returnWeek?: number | string | null
    readonly animate?: boolean
  }
  readonly response?: unknown
}

/** Takes a reply's rosters and marks what moved, always or where the request asks for it. */
const takeRosters =
  (updateType: RosterUpdate, isAlwaysMarked = true) =>
  (state: TeamRosterState, { params, response }: RosterPayload = {}) => {
    if (!params || !response) return null
    const week = params.week ?? params.returnWeek
    if (!week) return withoutErrors(state)
    const { animate, leagueId, teamId } = params
    return {
      ...withoutErrors(state),
      teamRosters: mergeTeamRosters({
        held: state.teamRosters,
        marking: isAlwaysMarked || animate ? { leagueId, teamId, updateType } : null,
        rosterResponse: response,
        week,
      }),
    }
  }

export const teamRosterReducer = sliceReducer<TeamRosterState>({
  initial: getInitialTeamRosterState,
  on: {
    [teamRosterActions.GET_TEAM_ROSTER_PENDING]: withoutErrors,
    [teamRosterActions.GET_TEAM_ROSTER_SUCCESS]: takeRosters('optimized', false),
    [teamRosterActions.GET_TEAM_ROSTER_FAILURE]: withErrors,
    [teamRosterActions.EDIT_TEAM_ROSTER_PENDING]: withoutErrors,
    [teamRosterActions.EDIT_TEAM_ROSTER_SUCCESS]: takeRosters('swapped'),
    [teamRosterActions.EDIT_TEAM_ROSTER_FAILURE]: withErrors,
    [teamRosterActions.OPTIMIZE_LINEUP_PENDING]: withoutErrors,
    [teamRosterActions.OPTIMIZE_LINEUP_SUCCESS]: takeRosters('optimized'),
    [teamRosterActions.OPTIMIZE_LINEUP_FAILURE]: withErrors,
    [matchupActions.GET_GAME_MATCHUP_SUCCESS]: takeRosters('optimized', false),
    [playerActions.ADD_PLAYER_SUCCESS]: takeRosters('added'),
    [playerActions.DROP_PLAYER_SUCCESS]: takeRosters('added'),
    [teamRosterActions.PURGE_ALL]: getInitialTeamRosterState,
    [teamRosterActions.PURGE_ERRORS]: withoutErrors,
  },
  foreground: pendingOnForeground(teamRosterActions, ['GET_TEAM_ROSTER', 'EDIT_TEAM_ROSTER']),
})
