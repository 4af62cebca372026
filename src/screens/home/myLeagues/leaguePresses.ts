/*
 * Builds the thunks behind the buttons of a league card. Opening a screen goes through
 * `openWithLeague`, which selects the league in the store before it navigates. Inviting,
 * reactivating and the autopick switch talk to the server first and tell the user if that fails.
 * Where a wait comes before a further screen or the share sheet, `rememberPlace` is asked whether
 * the user is still in the same place, so that a late answer doesn't interrupt them elsewhere.
 */
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import {
  activateLeague,
  editDraftStatus,
  getJoinLeagueUrl,
} from '@/api/vuzazad/actions/registration'
import { Analytics } from '@/config/analytics/Analytics'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_COMMISSIONER_TOOLS } from '@/config/features/features'
import { inviteFriends } from '@/domain/league/inviteFriends'
import { NavigationService } from '@/navigation/NavigationService'
import { debouncedNavigate, leagueTabsDrawn } from '@/navigation/navigationFunctions'
import { rememberPlace } from '@/navigation/rememberPlace'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { showDialog } from '@/platform/views/dialog'
import { leagueNames } from '@/screens/league/leagueNames'
import { serverMessages } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import { setLeagueId } from '@/store/selectedSlice'
import { tellNotSaved } from '@/store/tellNotSaved'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { getLastLeagues } from '../lastLeagues'

// Actions of the buttons on league cards.

const { action } = trackingValues

/**
 * Takes first the way to open a screen, then the league's id, and returns a thunk. The league is
 * already selected when `open` runs, so most callers need not pass the id on. If no stored card
 * matches, only the name is left unset; the navigation still takes place.
 */
const openWithLeague =
  (open: (leagueId: string) => void) =>
  (leagueId: string): AppThunk =>
  (dispatch, getState) => {
    // While the leagues load, only the stored cards have the name.
    const { cards } = getLastLeagues(getState()) ?? {}
    const card = cards?.leagues.find((one) => one.leagueId === leagueId)
    if (card) leagueNames.set(leagueId, card.leagueName)
    dispatch(setLeagueId(leagueId))
    open(leagueId)
  }

export const onLeagueButtonPress = openWithLeague(() =>
  debouncedNavigate(NAVIGATORS.APP, { screen: NAVIGATORS.LEAGUE }),
)
export const onLeagueCardPress = openWithLeague(() =>
  debouncedNavigate(NAVIGATORS.APP, { screen: NAVIGATORS.TEAM }),
)
export const onMatchupButtonPress = openWithLeague(() =>
  debouncedNavigate(NAVIGATORS.APP, {
    screen: NAVIGATORS.GAME_CENTER,
    params: { screen: SCREENS.MATCHUP.KEY },
  }),
)

const openDraft = openWithLeague((leagueId) =>
  debouncedNavigate(NAVIGATORS.DRAFT_CLIENT, { leagueId }),
)

export const onEnterDraftButtonPress =
  (leagueId: string): AppThunk =>
  (dispatch) => {
    Analytics.shared.trackAction(action.myLeaguesEnterDraftButton)
    dispatch(openDraft(leagueId))
  }

/**
 * Opens the league tab, and over it the draft's settings, or the league's rules if the
 * commissioner's tools are off.
 */
export const onLeagueRulesButtonPress =
  (leagueId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(onLeagueButtonPress(leagueId))
    // Must come after the press above: the place to compare with is the league tab, not home.
    const isHere = rememberPlace()
    // Until then it isn't known whether the tools are on, and "back" would skip their first screen.
    await leagueTabsDrawn
    // During the wait the user may have left the tab or chosen another league. The next screen
    // would then open over the wrong place or for the wrong league.
    if (!isHere() || getState().selectedState.leagueId !== leagueId) return
    if (FeatureService.shared.isKeyEnabled(FEATURE_COMMISSIONER_TOOLS)) {
      // `initial: false` keeps the navigator's first screen below the one opened here, so that
      // "back" leads there. The same holds for the rules in the other branch.
      NavigationService.navigate(NAVIGATORS.COMMISSIONER_TOOLS, {
        initial: false,
        screen: SCREENS.COMMISSIONER_TOOLS_DRAFT_SETTINGS.KEY,
      })
    } else {
      NavigationService.navigate(NAVIGATORS.APP, {
        screen: NAVIGATORS.LEAGUE,
        params: { initial: false, screen: SCREENS.LEAGUE_RULES.KEY },
      })
    }
  }

const TRY_LATER = 'Something went wrong. Please try again later.'

/**
 * The default applies only to undefined. An empty string would be shown as it is, so callers have
 * to turn it into undefined first.
 */
const tellError = (message = TRY_LATER) => showDialog({ title: 'Error', message })

export const onInviteFriendsButtonPress =
  (leagueId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Taken before the request, as it has to describe where the button was pressed.
    const isHere = rememberPlace()
    try {
      await dispatch(getJoinLeagueUrl({ leagueId }))
    } catch {
      tellError()
      return
    }
    if (!isHere()) return
    const analytics = action.myLeaguesInviteFriendsButton
    // The state is read again here, so it includes what the store has received during the request.
    await inviteFriends({ ...getState(), analytics, leagueId })
  }

interface PreviousLeague {
  /** Game id of last season. */
  readonly gameId: string
  readonly leagueId: string
}

/**
 * The screen gets last season's game id as a parameter, while the league's id is put into the
 * store. The opener is built at each press because it needs that press's `gameId`.
 */
export const onLeagueReminderToActivateButtonPress = ({ gameId, leagueId }: PreviousLeague) =>
  openWithLeague(() => debouncedNavigate(SCREENS.LEAGUE_REMINDER_TO_ACTIVATE.KEY, { gameId }))(
    leagueId,
  )

/** Ids of leagues that are being reactivated. */
const returning = new Set<string>()

export const onActivateLeagueButtonPress =
  (league: PreviousLeague): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Nothing waits between this check and the `add` below, so two quick presses can't both pass.
    // The check is per league, which lets another league be reactivated meanwhile.
    if (returning.has(league.leagueId)) return
    returning.add(league.leagueId)
    try {
      await dispatch(activateLeague(league))
    } catch (error) {
      Analytics.shared.trackAction(action.activateLeagueFailure)
      // The first message of the server wins. Without any message, or with an empty one, `||
      // undefined` makes `tellError` use its general text.
      tellError(serverMessages(error)[0]?.message || undefined)
      return
    } finally {
      // Runs after the `return` in `catch` too, so a refused league can be tried again.
      returning.delete(league.leagueId)
    }
    // Stands outside of the `try`, so that an error while the leagues load again isn't reported as
    // a failed reactivation.
    Analytics.shared.trackAction(action.activateLeagueSuccess)
    const message = 'Congratulations! Your league has been reactivated.'
    dispatch(showAlert({ message, type: 'success' }))
    // Read after the reactivation, so that the load below uses the store's current value and not
    // the one from the time of the press.
    const { userLeaguesCacheBuster } = getState().leagueState
    await dispatch(getUserLeaguesAndSettings({ userLeaguesCacheBuster }))
  }

export const onAutopickCardToggle =
  (change: Parameters<typeof editDraftStatus>[0]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // A falsy result counts as not saved, so a failure is expected here as a value and not as an
    // exception.
    if (!(await dispatch(editDraftStatus(change)))) dispatch(tellNotSaved())
  }
