/*
 * Reports some of home's button presses to analytics and opens the matching navigator or screen.
 * The non-participating handlers hand their navigation to an account check, which may stop it,
 * while the participating handlers navigate directly after tracking. Tracking comes first in these
 * four handlers, so a press counts even if the user never gets to the form.
 */
import { askForAccount } from '@/auth/askForAccount'
import { Analytics } from '@/config/analytics/Analytics'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { trackingValues } from '@/tracking/trackingValues'

// Actions of home's buttons for joining, creating and sorting leagues.

const { action } = trackingValues

/**
 * Takes the navigation as a callback, since it may run only after the awaited answer. A falsy
 * answer drops it.
 */
export const onNavigateLoginRequired = async (
  navigate: () => void,
  icampaign: string,
): Promise<void> => {
  if (await askForAccount(icampaign)) navigate()
}

export const onSetLeaguesOrderPress = () => debouncedNavigate(SCREENS.EDIT_LEAGUE_ORDER.KEY)

export const onNonParticipatingJoinLeagueButtonPress = () => {
  Analytics.shared.trackAction(action.nonParticipatingJoinLeagueButton)
  // Isn't awaited, so the handler returns while the account question may still be open.
  onNavigateLoginRequired(
    () => debouncedNavigate(NAVIGATORS.JOIN_LEAGUE, { screen: SCREENS.JOIN_LEAGUE.KEY }),
    'qorid-nav-prm-home_join_a_league',
  )
}

export const onNonParticipatingCreateLeagueButtonPress = () => {
  Analytics.shared.trackAction(action.nonParticipatingCreateLeagueButton)
  onNavigateLoginRequired(
    () => debouncedNavigate(NAVIGATORS.CREATE_LEAGUE, { screen: SCREENS.CREATE_LEAGUE.KEY }),
    'qorid-nav-prm-home_create_a_league',
  )
}

export const onParticipatingJoinLeagueButtonPress = () => {
  Analytics.shared.trackAction(action.participatingJoinLeagueButton)
  debouncedNavigate(NAVIGATORS.JOIN_LEAGUE)
}

export const onParticipatingCreateLeagueButtonPress = () => {
  Analytics.shared.trackAction(action.participatingCreateLeagueButton)
  debouncedNavigate(NAVIGATORS.CREATE_LEAGUE)
}
