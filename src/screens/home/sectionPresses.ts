/*
 * Handles presses on home's mock draft and tournament buttons. The mock draft goes through
 * `onNavigateLoginRequired`, while the tournament's screens open without that step.
 */
import { Analytics } from '@/config/analytics/Analytics'
import { qorEmployeeSiteId } from '@/domain/leaderboard/selectors'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { trackingValues } from '@/tracking/trackingValues'
import { onNavigateLoginRequired } from './joinPresses'

// Actions of home's buttons below the leagues.

export const onMockDraftButtonPress = () => {
  // Tracked before the sign-in is dealt with, so the press counts even if the draft isn't opened.
  Analytics.shared.trackAction(trackingValues.action.homeMockDraftButton)
  onNavigateLoginRequired(
    () => debouncedNavigate(NAVIGATORS.MOCK_DRAFT, { screen: SCREENS.MOCK_DRAFT.KEY }),
    'qorid-nav-prm-home_mock_draft',
  )
}

/**
 * Shared, so that both tournament screens get the same site.
 */
const OF_TOURNAMENT = { siteId: qorEmployeeSiteId }

export const onTournamentInformationPress = () =>
  debouncedNavigate(SCREENS.TOURNAMENT_INFORMATION.KEY, OF_TOURNAMENT)

export const onTournamentFullStandingsPress = () =>
  debouncedNavigate(SCREENS.TOURNAMENT_STANDINGS.KEY, OF_TOURNAMENT)
