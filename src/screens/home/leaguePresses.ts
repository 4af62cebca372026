/*
 * Reacts to presses on league cards by opening a screen, or by reactivating last season's league.
 * The openers select the league in the store before they navigate. Reactivation waits for the
 * server, reports the outcome, and on success reloads the leagues so that the store has the new
 * one.
 */
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { activateLeague } from '@/api/vuzazad/actions/registration'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { showDialog } from '@/platform/dialog'
import { leagueActions } from '@/store/actionTypes/league'
import { showAlert } from '@/store/flowSlice'
import { setLeagueId } from '@/store/selectedSlice'
import type { AppThunk } from '@/store/types'
import { valueAt } from '@/util/shapeRecord'

/**
 * Takes the target first and returns an action creator, so each opener below differs only in its
 * navigator and parameters.
 */
const openWithLeague =
  (navigator: string, paramsOf: (leagueId: string) => object) =>
  (leagueId: string): AppThunk =>
  (dispatch) => {
    // Must come before navigating, since most of the targets get no league id in their parameters.
    dispatch(setLeagueId(leagueId))
    debouncedNavigate(navigator, paramsOf(leagueId))
  }

export const openLeague = openWithLeague(NAVIGATORS.APP, () => ({ screen: NAVIGATORS.LEAGUE }))
export const openTeam = openWithLeague(NAVIGATORS.APP, () => ({ screen: NAVIGATORS.TEAM }))
export const openMatchup = openWithLeague(NAVIGATORS.APP, () => ({
  screen: NAVIGATORS.GAME_CENTER,
  params: { screen: SCREENS.GAME_CENTER.KEY },
}))
export const enterDraft = openWithLeague(NAVIGATORS.DRAFT_CLIENT, (leagueId) => ({ leagueId }))

/** The commissioner brings the league back; last season's game names it. */
export const openReminder =
  (gameId: string): AppThunk =>
  () =>
    debouncedNavigate(SCREENS.LEAGUE_REMINDER_TO_ACTIVATE.KEY, { gameId })

/**
 * Reads the first entry's message at data.errors. Any other shape gives an empty string, which
 * lets the caller fall back to its own text.
 */
const serverMessage = (error: unknown) => {
  const errors = valueAt(error, 'data', 'errors')
  const message = Array.isArray(errors) && valueAt(errors[0], 'message')
  return typeof message === 'string' ? message : ''
}

export const bringLeagueBack =
  (league: { readonly gameId: string; readonly leagueId: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Ignores a second press while the first request is still running.
    if (getState().leagueState.status === leagueActions.ACTIVATE_LEAGUE_PENDING) return
    try {
      await dispatch(activateLeague(league))
    } catch (error) {
      const message = serverMessage(error) || 'Something went wrong. Please try again later.'
      showDialog({ title: 'Error', message })
      return
    }
    const message = 'Congratulations! Your league has been reactivated.'
    dispatch(showAlert({ message, type: 'success' }))
    // Reads the state again after the request, because a value taken earlier could be out of date.
    const { userLeaguesCacheBuster } = getState().leagueState
    await dispatch(getUserLeaguesAndSettings({ userLeaguesCacheBuster }))
  }
