import { teamRosterActions } from '@/store/actionTypes/teamRoster'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'

export interface TeamRosterState {
  readonly status: string
}

export const getInitialTeamRosterState = (): TeamRosterState => ({
  status: teamRosterActions.START,
})

export const teamRosterReducer = sliceReducer<TeamRosterState>({
  initial: getInitialTeamRosterState,
  on: { [teamRosterActions.PURGE_ALL]: getInitialTeamRosterState },
  statuses: Object.values(teamRosterActions),
  foreground: pendingOnForeground(teamRosterActions, ['GET_TEAM_ROSTER', 'EDIT_TEAM_ROSTER']),
})
