/*
 * Seeds three open waiver claims for the user's team in a league with a season budget, then lists
 * the changes that edit, reorder and delete them. The claims are made directly on the league while
 * the list is built, because the requests need their ids. Each check reads the claims again, so it
 * sees the league as it is after the request.
 */
import {
  deleteTeamWaiverRequest,
  editTeamWaiverRequestBudget,
  reorderTeamWaiverRequests,
} from '@/api/vuzazad/actions/waivers'
import { DAY } from '@/util/durations'
import { type Change, userId, type World } from './world'

/** Changes to claims. New claims are sent like added players. */
export const claimChanges = ({ leagues, realLeague, week }: World): readonly Change[] => {
  const hasBudget = ({ settings }: World['league']) => settings.waiverType === 'season budget'
  const league = leagues.leaguesOf(userId).find(hasBudget)
  const team = league && leagues.teamOf(league.id, userId)
  if (!team) throw new Error('The user has no team with a budget')
  const own = { leagueId: league.id, teamId: team.id }
  for (const addPlayerId of leagues.freeAgents(league.id, week).slice(0, 3)) {
    // The player goes on waivers until a day from the league's own clock, before the claim on him
    // is made.
    league.waivers[addPlayerId] = realLeague.now() + DAY
    leagues.claimPlayer({ ...own, addPlayerId, budget: 0, dropPlayerId: null, userId })
  }
  const claims = () =>
    leagues.waiverClaims(league.id).filter((one) => one.teamId === team.id && !one.outcome)
  // With claims a, b and c, the reordering sends "c,b,a", so its check expects c in front.
  // Deleting b later leaves c there.
  const [first = '', second = '', third = ''] = claims().map(({ id }) => id)

  return [
    [
      'GET /v2/league/team/editwaiverrequestbudget',
      editTeamWaiverRequestBudget({ ...own, waiverBudget: '7', waiverRequestId: first }),
      () => claims().filter(({ budget }) => budget === 7).length,
    ],
    [
      'GET /v2/league/team/reorderwaiverrequests',
      reorderTeamWaiverRequests({ ...own, waiverRequestIds: `${third},${second},${first}` }),
      () => claims()[0]?.id === third,
    ],
    [
      'GET /v2/league/team/deletewaiverrequest',
      deleteTeamWaiverRequest({ ...own, waiverRequestId: second }),
      () => claims().every(({ id }) => id !== second),
    ],
  ]
}
