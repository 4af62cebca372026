import type { ComponentProps } from 'react'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { textParams } from '@/navigation/textParams'
import { useHasStarted } from '@/navigation/useHasStarted'
import { type RouteScreen, withRouteParams } from '@/navigation/withRouteParams'
import { AddPlayerStackNavigator } from '@/screens/addPlayer/AddPlayerStackNavigator'
import { ArticleScreen } from '@/screens/article/ArticleScreen'
import { CommissionerToolsStackNavigator } from '@/screens/commissioner/CommissionerToolsStackNavigator'
import { forManagers } from '@/screens/commissioner/frame/forManagers'
import { CommissionerToolsInviteManagerScreen } from '@/screens/commissioner/managers/CommissionerToolsInviteManagerScreen'
import { CommissionerToolsRemoveTeamsScreen } from '@/screens/commissioner/teams/CommissionerToolsRemoveTeamsScreen'
import { ComparePlayersScreen } from '@/screens/comparePlayers/ComparePlayersScreen'
import { comparisonOf } from '@/screens/comparePlayers/comparisonOf'
import { LiveDraftLobbyScreen } from '@/screens/draft/lobby/LiveDraftLobbyScreen'
import { MockDraftStackNavigator } from '@/screens/draft/mock/MockDraftStackNavigator'
import { DraftRoomScreen, roomOf } from '@/screens/draft/room/DraftRoomScreen'
import { DraftSettingsStackNavigator } from '@/screens/draft/settings/DraftSettingsStackNavigator'
import { FeedStackNavigator } from '@/screens/feed/FeedStackNavigator'
import { GameCenterStackNavigator } from '@/screens/gameCenter/GameCenterStackNavigator'
import { CreateLeagueStackNavigator } from '@/screens/join/createLeague/CreateLeagueStackNavigator'
import { FanLeaguesFiltersScreen } from '@/screens/join/fanLeagues/filters/FanLeaguesFiltersScreen'
import { JoinLeagueStackNavigator } from '@/screens/join/JoinLeagueStackNavigator'
import { LeagueStackNavigator } from '@/screens/league/LeagueStackNavigator'
import { EditLeagueOrderScreen } from '@/screens/leagueOrder/EditLeagueOrderScreen'
import { PlayerProfileCarouselStackNavigator } from '@/screens/playerProfile/PlayerProfileCarouselStackNavigator'
import { PlayersStackNavigator } from '@/screens/players/PlayersStackNavigator'
import { ClaimixScreen } from '@/screens/premium/claimix/ClaimixScreen'
import { claimixOf } from '@/screens/premium/claimix/claimixFilters'
import { TradeAnalyzerScreen } from '@/screens/premium/tradeAnalyzer/TradeAnalyzerScreen'
import { TradeMachineScreen } from '@/screens/premium/tradeMachine/TradeMachineScreen'
import { VeloraDashboardStackNavigator } from '@/screens/premium/VeloraDashboardStackNavigator'
import { LeagueReminderToActivateScreen } from '@/screens/reminder/LeagueReminderToActivateScreen'
import { PushNotificationsOptInScreen } from '@/screens/settings/notifications/PushNotificationsOptInScreen'
import { SettingsStackNavigator } from '@/screens/settings/SettingsStackNavigator'
import { EditTeamRosterScreen } from '@/screens/team/lineup/EditTeamRosterScreen'
import { editedPlaceOf, optimizationOf } from '@/screens/team/lineup/lineupRoutes'
import { OptimizeLineupScreen } from '@/screens/team/lineup/OptimizeLineupScreen'
import { PhotoEditorScreen } from '@/screens/team/photoEditor/PhotoEditorScreen'
import { photoToEdit } from '@/screens/team/photoEditor/photoToEdit'
import { TeamStackNavigator } from '@/screens/team/TeamStackNavigator'
import { TeamLogosStackNavigator } from '@/screens/team/teamLogos/TeamLogosStackNavigator'
import { TournamentInformationScreen } from '@/screens/tournament/TournamentInformationScreen'
import { TournamentStandingsScreen } from '@/screens/tournament/TournamentStandingsScreen'
import { AcceptTradeStackNavigator } from '@/screens/trades/accept/AcceptTradeStackNavigator'
import { TradeStackNavigator } from '@/screens/trades/builder/TradeStackNavigator'
import { ProposeTradeStackNavigator } from '@/screens/trades/propose/ProposeTradeStackNavigator'
import { WebViewScreen } from '@/screens/webView/WebViewScreen'
import { WatchStackNavigator } from '@/watch/screen/WatchStackNavigator'
import { MVPDStackNavigator } from '@/watch/tvProviders/MVPDStackNavigator'
import { AdInterstitialScreen, adOf } from '../adInterstitial/AdInterstitialScreen'
import { CelebrationScreen } from '../celebrations/CelebrationScreen'
import { AppBottomTabNavigator } from './AppBottomTabNavigator'
import { webPageOf } from './webPageOf'
import { withOwnLeague } from './withOwnLeague'

export { WatchButton } from '@/watch/callToAction/WatchButton'
export { WatchLiveCallToAction } from '@/watch/callToAction/WatchLiveCallToAction'

const SCREENS_OF_ROUTES: Readonly<Record<string, RouteScreen>> = {
  [NAVIGATORS.ACCEPT_TRADE]: AcceptTradeStackNavigator,
  [NAVIGATORS.ADD_PLAYER]: AddPlayerStackNavigator,
  [NAVIGATORS.APP]: AppBottomTabNavigator,
  [NAVIGATORS.COMMISSIONER_TOOLS]: CommissionerToolsStackNavigator,
  [NAVIGATORS.CREATE_LEAGUE]: CreateLeagueStackNavigator,
  [NAVIGATORS.DRAFT_CLIENT]: withRouteParams(DraftRoomScreen, roomOf, { anew: true }),
  [NAVIGATORS.DRAFT_SETTINGS]: DraftSettingsStackNavigator,
  [NAVIGATORS.FEED]: FeedStackNavigator,
  [NAVIGATORS.GAME_CENTER]: GameCenterStackNavigator,
  [NAVIGATORS.JOIN_LEAGUE]: JoinLeagueStackNavigator,
  [NAVIGATORS.LEAGUE]: LeagueStackNavigator,
  [NAVIGATORS.MOCK_DRAFT]: MockDraftStackNavigator,
  [NAVIGATORS.MVPD]: MVPDStackNavigator,
  [NAVIGATORS.PLAYERS]: PlayersStackNavigator,
  [NAVIGATORS.PLAYER_PROFILE_CAROUSEL]: PlayerProfileCarouselStackNavigator,
  [NAVIGATORS.PROPOSE_TRADE]: ProposeTradeStackNavigator,
  [NAVIGATORS.SETTINGS]: SettingsStackNavigator,
  [NAVIGATORS.TEAM]: TeamStackNavigator,
  [NAVIGATORS.TEAM_LOGOS]: TeamLogosStackNavigator,
  [NAVIGATORS.TRADE]: TradeStackNavigator,
  [NAVIGATORS.VELORA_DASHBOARD]: VeloraDashboardStackNavigator,
  [NAVIGATORS.WATCH]: WatchStackNavigator,
  [SCREENS.AD_INTERSTITIAL.KEY]: withRouteParams(AdInterstitialScreen, adOf),
  [SCREENS.ARTICLE.KEY]: withRouteParams(
    ArticleScreen,
    textParams('category', 'siteSubsection', 'title', 'url'),
    { anew: true },
  ),
  [SCREENS.CELEBRATION.KEY]: CelebrationScreen,
  [SCREENS.CLAIMIX.KEY]: withOwnLeague(withRouteParams(ClaimixScreen, claimixOf, { anew: true })),
  [SCREENS.COMMISSIONER_TOOLS_REMOVE_TEAMS.KEY]: forManagers(
    withRouteParams(CommissionerToolsRemoveTeamsScreen, () => ({})),
  ),
  [SCREENS.COMMISSIONER_TOOLS_INVITE_MANAGER.KEY]: forManagers(
    withRouteParams(CommissionerToolsInviteManagerScreen, textParams('managerType', 'teamId'), {
      anew: true,
    }),
  ),
  [SCREENS.COMPARE_PLAYERS.KEY]: withRouteParams(ComparePlayersScreen, comparisonOf),
  [SCREENS.EDIT_LEAGUE_ORDER.KEY]: withRouteParams(EditLeagueOrderScreen, () => ({})),
  [SCREENS.EDIT_ROSTER_LINEUP.KEY]: withRouteParams(EditTeamRosterScreen, editedPlaceOf, {
    anew: true,
  }),
  [SCREENS.FAN_LEAGUES_FILTERS.KEY]: withRouteParams(FanLeaguesFiltersScreen, () => ({})),
  [SCREENS.LEAGUE_REMINDER_TO_ACTIVATE.KEY]: withRouteParams(
    LeagueReminderToActivateScreen,
    textParams('gameId'),
  ),
  [SCREENS.LIVE_DRAFT_LOBBY.KEY]: withRouteParams(LiveDraftLobbyScreen, textParams('draftFormat')),
  [SCREENS.OPTIMIZE_LINEUP.KEY]: withRouteParams(OptimizeLineupScreen, optimizationOf),
  [SCREENS.PHOTO_EDITOR.KEY]: withRouteParams(PhotoEditorScreen, photoToEdit, { anew: true }),
  [SCREENS.PUSH_NOTIFICATIONS_OPT_IN.KEY]: withRouteParams(
    PushNotificationsOptInScreen,
    () => ({}),
  ),
  [SCREENS.TOURNAMENT_INFORMATION.KEY]: withRouteParams(
    TournamentInformationScreen,
    textParams('siteId'),
  ),
  [SCREENS.TOURNAMENT_STANDINGS.KEY]: withRouteParams(
    TournamentStandingsScreen,
    textParams('siteId'),
  ),
  [SCREENS.TRADE_ANALYZER.KEY]: withOwnLeague(
    withRouteParams(TradeAnalyzerScreen, textParams('tradeId'), { anew: true }),
  ),
  [SCREENS.TRADE_MACHINE.KEY]: withOwnLeague(withRouteParams(TradeMachineScreen, () => ({}))),
  [SCREENS.WEB_VIEW.KEY]: withRouteParams(WebViewScreen, webPageOf),
}

/** The screen or flow of a route, by the table above. */
export const ScreenOfRoute = (props: ComponentProps<RouteScreen>) => {
  const Screen = SCREENS_OF_ROUTES[props.route.name]
  if (!useHasStarted()) return <ScreenLoading />
  return Screen ? <Screen {...props} /> : null
}
