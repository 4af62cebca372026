import type { InitialState } from '@react-navigation/native'
import { createContext, useEffect, useState } from 'react'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { askForAccount } from '@/auth/askForAccount'
import { getLeague, isLeagueListKnown } from '@/domain/league/selectors'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { useHasStarted } from '@/loading/useHasStarted'
import { stepsTo } from '@/navigation/appAddresses'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, needsLeague, SCREENS } from '@/navigation/screens'
import { getStore } from '@/store/getStore'
import { setLeagueId } from '@/store/selectedSlice'
import { textOrEmpty } from '@/util/conversions'
import { tellNoTeam } from './signInForLink'

interface App {
  /** `undefined` if the page's address names no screen, until the user opens one. */
  readonly getState: () => InitialState | undefined
}

/** Screens and flows that are only for signed-in users, besides those that show a league. */
const FOR_MEMBERS: readonly string[] = [
  NAVIGATORS.DRAFT_CLIENT,
  NAVIGATORS.DRAFT_SETTINGS,
  NAVIGATORS.MOCK_DRAFT,
  NAVIGATORS.VELORA_DASHBOARD,
  SCREENS.EDIT_LEAGUE_ORDER.KEY,
  SCREENS.IMPERSONATE_USER.KEY,
  SCREENS.LEAGUE_PUSH_NOTIFICATIONS.KEY,
  SCREENS.LEAGUE_REMINDER_TO_ACTIVATE.KEY,
  SCREENS.LIVE_DRAFT_LOBBY.KEY,
  SCREENS.PUSH_NOTIFICATIONS.KEY,
]

/** Whether the screen in view is only for signed-in users, and the league that its address names. */
const screenInView = (app: App) => {
  const state = app.getState()
  const steps = state ? stepsTo(state) : []
  const showsLeague = steps.some(({ name }) => needsLeague(name))
  return {
    isForMembers: showsLeague || steps.some(({ name }) => FOR_MEMBERS.includes(name)),
    leagueId: showsLeague ? textOrEmpty(steps.at(-1)?.params.leagueId) : '',
  }
}

/**
 * Asks a guest to sign in if the screen in view needs it, and checks that its league is the user's.
 * Otherwise the league from before the start is selected again, and home opens.
 */
const checkScreen = async (app: App, formerLeagueId: string) => {
  if (!screenInView(app).isForMembers) return
  const { dispatch, getState } = getStore()
  const isMember = await askForAccount()
  if (isMember && !isLeagueListKnown(getState().leagueState)) {
    // After a sign-in, home shares this load.
    const { userLeaguesCacheBuster } = getState().leagueState
    await dispatch(getUserLeaguesAndSettings({ userLeaguesCacheBuster }, { quietly: true }))
  }
  // The user may have opened another screen meanwhile.
  const { leagueId } = screenInView(app)
  const { leagueState } = getState()
  if (isMember && (!leagueId || getLeague({ leagueId, leagueState }))) return
  dispatch(setLeagueId(formerLeagueId))
  // If the list of leagues hasn't loaded, nobody knows whose league it is.
  if (isMember && !isLeagueListKnown(leagueState)) return
  if (isMember) tellNoTeam()
  NavigationService.navigate(SCREENS.HOME.KEY)
}

/** Whether screens other than home can be drawn. */
export const CanOpen = createContext(true)

/**
 * Opens the screen at the page's address, or home if the user may not see it. The address selects its
 * league at once, so a league that the user opens during the start simply replaces it. Returns the
 * value for `CanOpen`.
 */
export const useOpenAddress = (app: App) => {
  const hasStarted = useHasStarted()
  const [canOpen, setCanOpen] = useState(false)
  const [formerLeagueId] = useState(() => getSelectedLeagueId(getStore().getState().selectedState))
  useEffect(() => {
    const { leagueId } = screenInView(app)
    if (leagueId) getStore().dispatch(setLeagueId(leagueId))
  }, [app])
  useEffect(() => {
    if (hasStarted) checkScreen(app, formerLeagueId).then(() => setCanOpen(true))
  }, [app, formerLeagueId, hasStarted])
  return canOpen
}
