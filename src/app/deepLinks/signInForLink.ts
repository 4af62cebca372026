import { getRecentState } from '@/api/vuzazad/actions/game'
import { getUserLeagues } from '@/api/vuzazad/actions/league'
import { askForAccount } from '@/auth/askForAccount'
import { rememberPlace } from '@/navigation/rememberPlace'
import { showDialog } from '@/platform/views/dialog'
import { getStore } from '@/store/getStore'
import { setLeagueId } from '@/store/selectedSlice'
import { TRY_AGAIN } from '@/store/tellFailure'
import { untilInForeground } from './untilInForeground'

const tellFailure = (message: string) => showDialog({ message, title: 'Couldn’t Open the League' })

export const tellNoTeam = () => tellFailure('You don’t have a team in this league.')

/**
 * Asks for a sign-in if necessary, and selects the link's league. Rejects if that fails, or if the
 * user has opened another screen meanwhile.
 */
export const signInForLink = async (leagueId?: string) => {
  const isHere = rememberPlace()
  if (!(await askForAccount())) throw new Error('Nobody has signed in')
  // Android opens links while the app is still in the background.
  await untilInForeground()
  const { dispatch, getState } = getStore()
  // When the store learns that a new week has begun, it can forget the selected one. So the
  // season's state loads before the link selects its week.
  const [hasLoaded] = await Promise.all([
    // If a league's link fails, the dialog below says so.
    dispatch(getUserLeagues({}, { quietly: Boolean(leagueId) })),
    dispatch(getRecentState()),
  ])
  if (!isHere()) throw new Error('The user has gone on to another screen')
  if (!leagueId) return
  if (!Object.hasOwn(getState().leagueState.leagues ?? {}, leagueId)) {
    if (hasLoaded) tellNoTeam()
    else tellFailure(TRY_AGAIN)
    throw new Error(`League ${leagueId} not populated`)
  }
  dispatch(setLeagueId(leagueId))
}
