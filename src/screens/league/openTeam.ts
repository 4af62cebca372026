/*
 * Decides where a press on a team leads. Managers and co-managers of the team get to their own
 * team's tab, and everyone else to the screen for opponents' rosters.
 */
import { getUserId } from '@/auth/userSelectors'
import { isTeamManagerOrCoManager } from '@/domain/league/roles'
import { getLeague, getTeam } from '@/domain/league/selectors'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import type { AppThunk } from '@/store/types'
import type { PressedTeam } from './standings/TeamCell'

/** Opens a team of the selected league; the user's own in its tab, where he can change it. */
export const openTeam =
  ({ teamId, teamName }: PressedTeam): AppThunk =>
  (_dispatch, getState) => {
    // A cell may have no team behind it, and pressing it then does nothing.
    if (!teamId) return
    const { leagueState, selectedState, userState } = getState()
    const leagueId = getSelectedLeagueId(selectedState)
    const team = getTeam({ league: getLeague({ leagueId, leagueState }), teamId })
    // The team is looked up in the selected league, so the same user can be sent to different
    // screens in different leagues.
    if (isTeamManagerOrCoManager({ team, userId: getUserId(userState) })) {
      debouncedNavigate(NAVIGATORS.TEAM, { pop: true, screen: SCREENS.TEAM.KEY })
    } else {
      // This screen is told which team to show, unlike the tab above, which gets no id.
      debouncedNavigate(SCREENS.TEAM_ROSTER_OPPONENT.KEY, { leagueId, teamId, teamName })
    }
  }
