/*
 * Gathers what home needs to show the employee tournament: the user's teams on that site, its
 * leaderboard and whether to show it at all. The teams go through a memoized helper, while the
 * surrounding object is new on each call.
 */
import { getUserId } from '@/auth/userSelectors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_QOR_EMPLOYEE_TOURNAMENT } from '@/config/features/features'
import { qorEmployeeSiteId } from '@/domain/leaderboard/selectors'
import { getTeamManagerName } from '@/domain/league/names'
import { getLeagueTeamsByUserId, type HeldLeagues } from '@/domain/league/selectors'
import type { RootState } from '@/store/types'
import { memoize } from '@/util/memoize'

/**
 * The manager's name is looked up in the whole league state, so that is passed in, not just the
 * teams.
 */
const getOwnTeams = memoize((leagueState: HeldLeagues, userId: string) =>
  getLeagueTeamsByUserId({ leagueState, siteId: qorEmployeeSiteId, userId }).map(
    ({ league: { id: leagueId }, team }) => ({
      imageUrl: team.imageUrl,
      leagueId,
      managerName: getTeamManagerName({ leagueId, leagueState, teamId: team.id }),
      name: team.name ?? '',
      teamId: team.id,
    }),
  ),
)

/** The tournament of the league's own staff, and the user's teams that take part in it. */
export const getTournament = ({ leaderboardState, leagueState, userState }: RootState) => {
  // The request status is left out because it has no bearing on the teams.
  const { status: _status, ...held } = leagueState
  const teams = getOwnTeams(held, getUserId(userState))
  // Taking part in no team hides the tournament even when the feature is on. The leaderboard is
  // undefined until it is in the store.
  return {
    hasTournament:
      teams.length > 0 && FeatureService.shared.isKeyEnabled(FEATURE_QOR_EMPLOYEE_TOURNAMENT),
    leaderboard: leaderboardState.leaderboards?.[qorEmployeeSiteId],
    teams,
  }
}
