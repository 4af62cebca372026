/*
 * Decides whether the app lands on the user's team and, if so, leaves that team's league selected
 * in the store. The cheap checks come first, so the leagues are only requested when a redirect is
 * still possible.
 */
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_HOME_TEAM_REDIRECT } from '@/config/features/features'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { setLeagueId } from '@/store/selectedSlice'
import type { AppThunk } from '@/store/types'
import { getUserId, isLoggedIn } from '@/store/userSelectors'
import { getLastDeepLinkOpenTime } from '../deepLinks/openDeepLink'

/** In ms. A link opened more recently than this decides which screen opens. */
const LINK_GOES_FIRST = 5000

/** Whether the app opens on the user's team. Also selects its league. */
export const shouldRedirectToTeam =
  (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
    const isWanted =
      FeatureService.shared.isKeyEnabled(FEATURE_HOME_TEAM_REDIRECT) &&
      isLoggedIn(getState().userState) &&
      getLastDeepLinkOpenTime() < Date.now() - LINK_GOES_FIRST
    if (!isWanted) return false
    await dispatch(getUserLeaguesAndSettings({}, { quietly: true }))
    // Read only after the load, since a snapshot from before the await would lack leagues that
    // have just arrived.
    const { leagueState, selectedState, userState } = getState()
    const own = getLeagueTeamsByUserId({ leagueState, userId: getUserId(userState) })
    // Keeps the selected league if the user has a team in it, else takes their first. With teams
    // in leagues 4 and 9, a selected 9 stays, while a selected 7 gives 4. Without teams, `league`
    // is undefined and nothing is selected.
    const { league } = own.find((one) => one.league.id === selectedState.leagueId) ?? own[0] ?? {}
    if (!league) return false
    dispatch(setLeagueId(league.id))
    return true
  }
