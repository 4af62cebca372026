/*
 * Looks up the names and pictures of teams, managers and users for display. Teams lead to people
 * through their manager ids, which are then looked up among the slice's users. What is missing
 * never throws here, but the result differs: some functions give "" and others undefined, so
 * callers must know which one they get.
 */
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { isolateName } from '@/util/isolateName'
import { doesExist } from '@/util/values'
import { getLeague, getTeam, getUser, type HeldLeagues } from './selectors'
import type { VuzazadLeague, VuzazadTeam } from './types'

interface TeamInLeague {
  readonly league: VuzazadLeague | null | undefined
  readonly teamId: string | null | undefined
}

export const getTeamName = (team: TeamInLeague) => getTeam(team)?.name ?? ''

export const getTeamImageUrl = (team: TeamInLeague) => getTeam(team)?.imageUrl

/** The team's large picture if it has one and `large` is true, otherwise the small one. */
export const getLeagueTeamImageUrl = (
  team: Partial<VuzazadTeam> | null | undefined,
  large = true,
): string => (large && team?.imageUrlLarge) || team?.imageUrl || ''

export const getTeamManagerName = ({
  leagueId,
  leagueState,
  teamId,
}: {
  readonly leagueId: string
  readonly leagueState: HeldLeagues
  readonly teamId: string
}) => {
  const team = getTeam({ league: getLeague({ leagueId, leagueState }), teamId })
  return getUser({ userId: team?.managerUserId, users: leagueState.users })?.name
}

/** For example "Ann & Bob". Co-managers see their own name first. */
export const getTeamManagerNames = ({
  loginUserId,
  team,
  users,
}: {
  readonly loginUserId?: string | undefined
  readonly team: Partial<VuzazadTeam> | null | undefined
  readonly users: HeldLeagues['users']
}) => {
  const managerIds = [team?.managerUserId, team?.coManagerUserId]
  // A user who isn't loaded gives undefined here and is filtered out below, so a single known name
  // stands without "&".
  const names = managerIds.map((userId) => getUser({ userId, users })?.name)
  // If Ann manages the team and Bob co-manages it, Bob sees his name before Ann's. Only the names
  // are reversed, and `isManager` works with the ids in either order.
  if (loginUserId && loginUserId === team?.coManagerUserId) names.reverse()
  return {
    isManager: Boolean(loginUserId) && managerIds.includes(loginUserId),
    managerNames: names.filter(doesExist).map(isolateName).join(' & '),
  }
}

export const getUserDisplayName = ({
  leagueState,
  userState,
}: {
  readonly leagueState: HeldLeagues
  readonly userState: RootState['userState']
}) => getUser({ userId: getUserId(userState), users: leagueState.users })?.name ?? ''
