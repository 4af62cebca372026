import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { getUserId, isLoggedIn } from '@/auth/userSelectors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_HOME_TEAM_REDIRECT } from '@/config/features/features'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { setLeagueId } from '@/store/selectedSlice'
import type { AppThunk } from '@/store/types'
import { getLastDeepLinkOpenTime } from '../deepLinks/openDeepLink'

/** A link that was opened this lately has a place of its own to lead to. */
const LINK_GOES_FIRST = 5000

/** Whether the app opens on the user's roster; selects the league that it shows. */
export const shouldRedirectToTeam =
  (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
    const isWanted =
      FeatureService.shared.isKeyEnabled(FEATURE_HOME_TEAM_REDIRECT) &&
      isLoggedIn(getState().userState) &&
      getLastDeepLinkOpenTime() < Date.now() - LINK_GOES_FIRST
    if (!isWanted) return false
    await dispatch(getUserLeaguesAndSettings({}, 'quietly'))
    const { leagueState, selectedState, userState } = getState()
    const own = getLeagueTeamsByUserId({ leagueState, userId: getUserId(userState) })
    const { league } = own.find((one) => one.league.id === selectedState.leagueId) ?? own[0] ?? {}
    if (!league) return false
    dispatch(setLeagueId(league.id))
    return true
  }
