import { getUserLeagues } from '@/api/vuzazad/actions/league'
import { getLeague } from '@/domain/league/selectors'
import { i18nService } from '@/i18n/i18nService'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { showAlert } from '@/store/flowSlice'
import { setLeagueId } from '@/store/selectedSlice'
import type { AppThunk } from '@/store/types'
import { isolateName } from '@/util/isolateName'
import { leagueNames } from './leagueNames'

/** Closes a league that the user no longer has, and opens the home screen. */
export const leaveLeague = (): AppThunk => (dispatch) => {
  NavigationService.navigate(SCREENS.HOME.KEY)
  // Closes the league's tabs, so that the back button and their address no longer lead to them.
  NavigationService.goBack(NAVIGATORS.APP)
  dispatch(setLeagueId(''))
}

/**
 * Opens home with an alert if the selected league has disappeared from the list of leagues: it was
 * deleted, or the user lost their team. Returns whether home was opened.
 */
export const leaveIfGone = (): AppThunk<boolean> => (dispatch, getState) => {
  const { leagueState, selectedState } = getState()
  const { leagueId = '' } = selectedState
  const leagueName = leagueNames.get(leagueId)
  const isListed = !leagueState.leagues || getLeague({ leagueId, leagueState })
  if (leagueName === undefined || isListed) return false
  dispatch(leaveLeague())
  const name = isolateName(leagueName)
  const message = i18nService.t('leagueStandingsScreen.leagueIsGone', { name })
  dispatch(showAlert({ message, type: 'warning' }))
  return true
}

/**
 * Runs `load` for a league's tab, and then `leaveIfGone`. After a failed load, the list of leagues
 * loads again first.
 */
export const loadInLeague =
  (leagueId: string, load: AppThunk<Promise<boolean>>): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const find = () => getLeague({ leagueId, leagueState: getState().leagueState })
    const league = find()
    if (league) leagueNames.set(leagueId, league.name ?? '')
    const hasWorked = await dispatch(load)
    if (!hasWorked && find()) await dispatch(getUserLeagues({}, 'quietly'))
    if (getState().selectedState.leagueId === leagueId) dispatch(leaveIfGone())
    return hasWorked
  }
