/*
 * Joins a league and then opens it, in three stages: an account, a place in the league, and
 * navigation. Without an account the thunk stops quietly. Without a place it first tries to enter
 * the league as one already joined, and failing that it reports the failure and reloads the teams.
 */
import { joinLeague } from '@/api/vuzazad/actions/registration'
import { Analytics } from '@/config/analytics/Analytics'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { enterJoinedLeague, enterLeague } from '@/screens/join/enterLeague'
import { tellJoinFailure } from '@/screens/join/joinFailure'
import { requireAccount } from '@/screens/join/requireAccount'
import { takePlace } from '@/screens/join/takePlace'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { loadLeagueTeams } from './loadLeague'

/** Joins a league from the directory, and opens the new team. */
export const joinFanLeague =
  (leagueId: string, isHere: () => boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { fanLeaguesJoinButton, fanLeaguesSignUp } = trackingValues.action
    Analytics.shared.trackAction(fanLeaguesJoinButton)
    // The button action is tracked even if the user stops here; the sign-up action needs an
    // account.
    if (!(await requireAccount())) return
    Analytics.shared.trackAction(fanLeaguesSignUp)
    const joinedId = await dispatch(takePlace(joinLeague({ leagueId })))
    if (joinedId === undefined) {
      // Must come before the failure message, so that a user who gets into the league this way
      // isn't told that joining failed.
      if (await dispatch(enterJoinedLeague(leagueId, isHere))) return
      dispatch(tellJoinFailure(isHere))
      // Another user may have taken the last place.
      dispatch(loadLeagueTeams(leagueId))
      return
    }
    await dispatch(
      enterLeague({
        isHere,
        leagueId: joinedId,
        message: "You've successfully joined a league",
        otherwise: () => NavigationService.navigate(SCREENS.HOME.KEY),
        tab: NAVIGATORS.TEAM,
      }),
    )
  }
