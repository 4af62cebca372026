import { getUserLeagues } from '@/api/vuzazad/actions/league'
import { getLeague } from '@/domain/league/selectors'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { showAlert } from '@/store/flowSlice'
import { setLeagueId } from '@/store/selectedSlice'
import type { AppThunk } from '@/store/types'
import { isolateName } from '@/util/isolateName'

/**
 * A league can be deleted while its members look at it, and a team be taken from its manager. Whose
 * team can't be loaded learns that at home, where trying again wouldn't help.
 */
export const leaveGoneLeague =
  (leagueId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const league = getLeague({ leagueId, leagueState: getState().leagueState })
    if (!league || !(await dispatch(getUserLeagues({}, 'quietly')))) return
    const { leagueState, selectedState } = getState()
    if (selectedState.leagueId !== leagueId || getLeague({ leagueId, leagueState })) return
    NavigationService.navigate(SCREENS.HOME.KEY)
    NavigationService.goBack(NAVIGATORS.APP)
    dispatch(setLeagueId(''))
    const message = `${isolateName(league.name ?? '')} is no longer among your leagues.`
    dispatch(showAlert({ message, type: 'warning' }))
  }
