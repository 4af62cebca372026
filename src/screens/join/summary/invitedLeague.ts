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

export type Lateness = 'hasDrafted' | 'isFull' | 'isGone'

/**
 * The reason why an invitation is no longer valid, or `undefined` if it still is. Even in a full
 * league, and after the draft, users can take over a team without a manager or join the team that
 * they were invited to as a co-manager.
 */
export const getLateness = (state: RootState, invitation: Invitation): Lateness | undefined => {
  const { inviteCode, leagueId, teamId } = invitation
  if (isLeagueGone(state, leagueId)) return 'isGone'
  const { leagueState } = state
  const league = getLeague({ leagueId, leagueState })
  const hasPlace = inviteCode
    ? getTeam({ league, teamId })
    : getTeamsInLeague({ leagueId, leagueState }).some(({ managerUserId }) => !managerUserId)
  if (hasPlace || isMember(state, invitation)) return undefined
  if (isLeaguePostDraft({ league })) return 'hasDrafted'
  return isLeagueFull({ league }) ? 'isFull' : undefined
}
