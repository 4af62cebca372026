import type { InitialState } from '@react-navigation/native'
import { createContext, useEffect, useState } from 'react'
import { askForAccount } from '@/auth/askForAccount'
import { getLeague } from '@/domain/league/selectors'
import { selectOwnLeague } from '@/domain/selected/selectOwnLeague'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { useHasStarted } from '@/loading/useHasStarted'
import { stepsTo } from '@/navigation/appAddresses'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, needsLeague, SCREENS } from '@/navigation/screens'
import { areLeaguesKnown } from '@/screens/home/getHome'
import { getStore } from '@/store/getStore'
import { setLeagueId } from '@/store/selectedSlice'
import { isLoggedIn } from '@/store/userSelectors'
import { textOrEmpty } from '@/util/conversions'
import { tellNoTeam } from './signInForLink'

interface App {
  /** `undefined` if the page's address names no screen, until the user opens one. */
  readonly getState: () => InitialState | undefined
}

/**
 * Drafts are only for signed-in users, but don't wait for the list of their leagues: it may fail to
 * load while the draft's clock runs.
 */
const DRAFTS: readonly string[] = [
  NAVIGATORS.DRAFT_CLIENT,
  NAVIGATORS.DRAFT_SETTINGS,
  NAVIGATORS.MOCK_DRAFT,
  SCREENS.LIVE_DRAFT_LOBBY.KEY,
]

/** Screens and flows that wait for the user's leagues, besides those that show a league. */
const WITH_LEAGUES: readonly string[] = [
  NAVIGATORS.VELORA_DASHBOARD,
  SCREENS.EDIT_LEAGUE_ORDER.KEY,
  SCREENS.IMPERSONATE_USER.KEY,
  SCREENS.LEAGUE_PUSH_NOTIFICATIONS.KEY,
  SCREENS.LEAGUE_REMINDER_TO_ACTIVATE.KEY,
  SCREENS.PUSH_NOTIFICATIONS.KEY,
]

export const waitsForLeagues = (name: string) => needsLeague(name) || WITH_LEAGUES.includes(name)

const isForMembers = (name: string) => waitsForLeagues(name) || DRAFTS.includes(name)

/** Whether the screen in view is only for signed-in users, and the league that its address names. */
const screenInView = (app: App) => {
  const state = app.getState()
  const steps = state ? stepsTo(state) : []
  const showsLeague = steps.some(({ name }) => needsLeague(name))
  return {
    isForMembers: steps.some(({ name }) => isForMembers(name)),
    leagueId: showsLeague ? textOrEmpty(steps.at(-1)?.params.leagueId) : '',
  }
}

/**
 * Resolves once it's known which leagues the user plays in, or that nobody is signed in. The screens
 * that wait for the leagues load them.
 */
const untilLeaguesAreKnown = () =>
  new Promise<void>((resolve) => {
    const { getState, subscribe } = getStore()
    const check = () => {
      if (!areLeaguesKnown(getState())) return
      stopListening()
      resolve()
    }
    const stopListening = subscribe(check)
    check()
  })

type Drawable = 'home' | 'withoutLeagues' | 'all'

/** The screens that can be drawn. Those that wait for the user's leagues come last. */
export const DrawableScreens = createContext<Drawable>('all')

/**
 * Lets the screens open after the start. If the screen in view needs an account, guests sign in first.
 * Most such screens also wait until the user's leagues are known. If the screen in view isn't for this
 * user, home opens, and the league from before the start is selected again.
 */
const openScreens = async (
  app: App,
  formerLeagueId: string,
  allow: (screens: Drawable) => void,
) => {
  const { dispatch, getState } = getStore()
  const goHome = () => {
    dispatch(setLeagueId(formerLeagueId))
    // If the page was reloaded during the start, the former league is the address's, not the user's.
    dispatch(selectOwnLeague())
    NavigationService.navigate(SCREENS.HOME.KEY)
  }
  if (screenInView(app).isForMembers && !(await askForAccount())) goHome()
  allow('withoutLeagues')
  await untilLeaguesAreKnown()
  // The user may have opened another screen meanwhile, or signed out.
  const { leagueId } = screenInView(app)
  const { leagueState, userState } = getState()
  if (leagueId && isLoggedIn(userState) && !getLeague({ leagueId, leagueState })) {
    tellNoTeam()
    goHome()
  }
  allow('all')
}

/**
 * Opens the screen at the page's address, or home if the user may not see it. The address selects its
 * league at once, so a league that the user opens during the start simply replaces it. Returns the
 * value for `DrawableScreens`.
 */
export const useOpenAddress = (app: App) => {
  const hasStarted = useHasStarted()
  const [drawable, setDrawable] = useState<Drawable>('home')
  const [formerLeagueId] = useState(() => getSelectedLeagueId(getStore().getState().selectedState))
  useEffect(() => {
    const { leagueId } = screenInView(app)
    if (leagueId) getStore().dispatch(setLeagueId(leagueId))
  }, [app])
  useEffect(() => {
    if (hasStarted) openScreens(app, formerLeagueId, setDrawable)
  }, [app, formerLeagueId, hasStarted])
  return drawable
}
