import { askForAccount } from '@/auth/askForAccount'
import { Analytics } from '@/config/analytics/Analytics'
import { qorEmployeeSiteId } from '@/domain/leaderboard/selectors'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { trackingValues } from '@/tracking/trackingValues'

// What the buttons of home's sections do.

const { action } = trackingValues

export const onNavigateLoginRequired = async (
  route: string,
  params: object,
  icampaign: string,
): Promise<void> => {
  if (await askForAccount(icampaign)) debouncedNavigate(route, params)
}

export const onSetLeaguesOrderPress = () => debouncedNavigate(SCREENS.EDIT_LEAGUE_ORDER.KEY)

export const onNonParticipatingJoinLeagueButtonPress = () => {
  Analytics.shared.trackAction(action.nonParticipatingJoinLeagueButton)
  onNavigateLoginRequired(
    NAVIGATORS.JOIN_LEAGUE,
    { screen: SCREENS.JOIN_LEAGUE.KEY },
    'qorid-nav-prm-home_join_a_league',
  )
}

export const onNonParticipatingCreateLeagueButtonPress = () => {
  Analytics.shared.trackAction(action.nonParticipatingCreateLeagueButton)
  onNavigateLoginRequired(
    NAVIGATORS.CREATE_LEAGUE,
    { screen: SCREENS.CREATE_LEAGUE.KEY },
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

export const onMockDraftButtonPress = () => {
  Analytics.shared.trackAction(action.homeMockDraftButton)
  onNavigateLoginRequired(
    NAVIGATORS.MOCK_DRAFT,
    { screen: SCREENS.MOCK_DRAFT.KEY },
    'qorid-nav-prm-home_mock_draft',
  )
}

const OF_TOURNAMENT = { siteId: qorEmployeeSiteId }

export const onTournamentInformationPress = () =>
  debouncedNavigate(SCREENS.TOURNAMENT_INFORMATION.KEY, OF_TOURNAMENT)

export const onTournamentFullStandingsPress = () =>
  debouncedNavigate(SCREENS.TOURNAMENT_STANDINGS.KEY, OF_TOURNAMENT)
