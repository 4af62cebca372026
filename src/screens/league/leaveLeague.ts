import { getUserLeagues } from '@/api/vuzazad/actions/league'
import { getLeague } from '@/domain/league/selectors'
import { i18nService } from '@/i18n/i18nService'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { showAlert } from '@/store/flowSlice'
import { setLeagueId } from '@/store/selectedSlice'
import type { AppThunk } from '@/store/types'
import { isolateName } from '@/util/isolateName'

/** Closes a league that the user no longer has, and opens the home screen. */
export const leaveLeague = (): AppThunk => (dispatch) => {
  NavigationService.navigate(SCREENS.HOME.KEY)
  // Closes the league's tabs, so that the back button and their address no longer lead to them.
  NavigationService.goBack(NAVIGATORS.APP)
  dispatch(setLeagueId(''))
}

const leaveIfGone =
  (leagueId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const league = getLeague({ leagueId, leagueState: getState().leagueState })
    if (!league || !(await dispatch(getUserLeagues({}, 'quietly')))) return
    const { leagueState, selectedState } = getState()
    if (selectedState.leagueId !== leagueId || getLeague({ leagueId, leagueState })) return
    dispatch(leaveLeague())
    const name = isolateName(league.name ?? '')
    const message = i18nService.t('leagueStandingsScreen.leagueIsGone', { name })
    dispatch(showAlert({ message, type: 'warning' }))
  }

/**
 * Runs `load` for a league's tab. If it fails because the league was deleted or the user lost their
 * team, home opens with an alert.
 */
export const loadInLeague =
  (leagueId: string, load: AppThunk<Promise<boolean>>): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const hasWorked = await dispatch(load)
    if (!hasWorked) await dispatch(leaveIfGone(leagueId))
    return hasWorked
  }
