import { isLeagueFull, isLeaguePostDraft } from '@/domain/league/roles'
import {
  findTeamForUserId,
  getLeague,
  getTeam,
  getTeamsInLeague,
  hasLeagueSettings,
} from '@/domain/league/selectors'
import { getError } from '@/store/errors'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import type { Invitation } from './joining'

export const isMember = ({ leagueState, userState }: RootState, { leagueId }: Invitation) =>
  Boolean(findTeamForUserId({ leagueId, leagueState, userId: getUserId(userState) }))

/** Whether the server has no league with this id. */
export const isLeagueGone = ({ leagueState }: RootState, leagueId: string) =>
  !hasLeagueSettings({ leagueId, leagueState }) &&
  getError({ key: 'leagueId', state: leagueState }) !== undefined

/** The team whose manager the user is invited to help, unless somebody else already does. */
export const getTeamToHelp = (
  { leagueState }: RootState,
  { inviteCode, leagueId, teamId }: Invitation,
) => {
  const team = getTeam({ league: getLeague({ leagueId, leagueState }), teamId })
  return inviteCode && team?.managerUserId && !team.coManagerUserId ? team : undefined
}

export type Lateness = 'hasDrafted' | 'isFull' | 'isGone'

/**
 * The reason why an invitation is no longer valid, or `undefined` if it still is. Even in a full
 * league, and after the draft, users can take over a team without a manager, or help a manager.
 */
export const getLateness = (state: RootState, invitation: Invitation): Lateness | undefined => {
  const { leagueId } = invitation
  if (isLeagueGone(state, leagueId)) return 'isGone'
  const { leagueState } = state
  const league = getLeague({ leagueId, leagueState })
  const hasPlace =
    getTeamToHelp(state, invitation) ||
    getTeamsInLeague({ leagueId, leagueState }).some(({ managerUserId }) => !managerUserId)
  if (hasPlace || isMember(state, invitation)) return undefined
  if (isLeaguePostDraft({ league })) return 'hasDrafted'
  return isLeagueFull({ league }) ? 'isFull' : undefined
}
