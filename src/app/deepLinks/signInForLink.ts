import { getRecentState } from '@/api/vuzazad/actions/game'
import { getUserLeagues } from '@/api/vuzazad/actions/league'
import { askForAccount } from '@/auth/askForAccount'
import { getStore } from '@/store/getStore'
import { setLeagueId } from '@/store/selectedSlice'
import { untilInForeground } from './untilInForeground'

/** Asks for a sign-in if necessary, and selects the link's league. */
export const signInForLink = async (leagueId?: string) => {
  if (!(await askForAccount())) throw new Error('Nobody has signed in')
  // Android opens links while the app is still in the background.
  await untilInForeground()
  const { dispatch, getState } = getStore()
  // When the store learns that a new week has begun, it can forget the selected one. So the
  // season's state loads before the link selects its week.
  await Promise.all([dispatch(getUserLeagues({})), dispatch(getRecentState())])
  if (!leagueId) return
  if (!Object.hasOwn(getState().leagueState.leagues ?? {}, leagueId)) {
    throw new Error(`League ${leagueId} not populated`)
  }
  dispatch(setLeagueId(leagueId))
}
