import { getUserLeagues } from '@/api/vuzazad/actions/league'
import {
  findTeamForUserId,
  getLeague,
  getPreviousLeague,
  isLeagueListKnown,
} from '@/domain/league/selectors'
import { i18nService } from '@/i18n/i18nService'
import { NavigationService } from '@/navigation/NavigationService'
import { rememberPlace } from '@/navigation/rememberPlace'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import type { Manner } from '@/store/asyncAction'
import { showAlert } from '@/store/flowSlice'
import { setLeagueId } from '@/store/selectedSlice'
import type { AppThunk } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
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
  const inLeague = { leagueId, leagueState }
  // Leagues of last season are in a list of their own.
  const isListed =
    !isLeagueListKnown(leagueState) || getLeague(inLeague) || getPreviousLeague(inLeague)
  if (leagueName === undefined || isListed) return false
  dispatch(leaveLeague())
  const name = isolateName(leagueName)
  const message = i18nService.t('leagueStandingsScreen.leagueIsGone', { name })
  dispatch(showAlert({ message, type: 'warning' }))
  return true
}

/** Loads the list of leagues, and then calls `leaveIfGone`. Resolves with whether it has loaded. */
export const checkLeagues =
  (manner?: Manner, isHere = rememberPlace()): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const hasLoaded = await dispatch(getUserLeagues({}, manner))
    if (hasLoaded && isHere()) dispatch(leaveIfGone())
    return hasLoaded
  }

/**
 * Runs `load` for a league's tab. If it fails, or if the user no longer has a team in the league, the
 * list of leagues is checked, because the league may be gone. The list also loads if it is still
 * missing, because the header offers the user's teams.
 */
export const loadInLeague =
  (leagueId: string, load: AppThunk<Promise<boolean>>): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const league = getLeague({ leagueId, leagueState: getState().leagueState })
    if (league) leagueNames.set(leagueId, league.name ?? '')
    const isHere = rememberPlace()
    const hasWorked = await dispatch(load)
    const check = checkLeagues({ quietly: true }, isHere)
    const { leagueState, userState } = getState()
    const team = findTeamForUserId({ leagueId, leagueState, userId: getUserId(userState) })
    if ((!hasWorked || !team) && leagueNames.has(leagueId)) await dispatch(check)
    else if (!isLeagueListKnown(leagueState)) dispatch(check)
    return hasWorked
  }
