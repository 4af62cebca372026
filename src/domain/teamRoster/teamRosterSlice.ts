import type { RosterPlayerSlot } from '@/domain/roster/types'
import { teamRosterActions } from '@/store/actionTypes/teamRoster'
import type { ErrorMessages } from '@/store/errors'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'

export interface TeamRosterState {
  readonly status: string
  readonly errors?: ErrorMessages | null
  /** League → team → week → its entries. */
  readonly teamRosters?: Readonly<
    Record<string, Readonly<Record<string, Readonly<Record<string, readonly RosterPlayerSlot[]>>>>>
  >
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
