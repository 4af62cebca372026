/*
 * Finds the screen or flow for a route's name and puts the right loading view in front of it.
 * `LaterScreen` imports this module on demand, so the screens imported here load together with it,
 * as do the parts of home that are exported again below. `ScreenOfRoute` first asks what may be
 * drawn at the moment, then wraps screens that need a league in `OwnLeague`. Tabs pass through it
 * twice: once for the tab navigator, and once more for the flow inside each tab.
 */
import { type ComponentProps, use } from 'react'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import type { Navigator, ROOT } from '@/navigation/navigators'
import { NAVIGATORS, needsLeague, type SCREENS, type ScreenIn } from '@/navigation/screens'
import { type RouteScreen, shapedBy, withRouteParams } from '@/navigation/withRouteParams'
import { AddPlayerStackNavigator } from '@/screens/addPlayer/AddPlayerStackNavigator'
import { ArticleScreen } from '@/screens/article/ArticleScreen'
import { CommissionerToolsStackNavigator } from '@/screens/commissioner/CommissionerToolsStackNavigator'
import { forManagers } from '@/screens/commissioner/frame/forManagers'
import { CommissionerToolsInviteManagerScreen } from '@/screens/commissioner/managers/CommissionerToolsInviteManagerScreen'
import { CommissionerToolsRemoveTeamsScreen } from '@/screens/commissioner/teams/CommissionerToolsRemoveTeamsScreen'
import { ComparePlayersScreen } from '@/screens/comparePlayers/ComparePlayersScreen'
import { LiveDraftLobbyScreen } from '@/screens/draft/lobby/LiveDraftLobbyScreen'
import { MockDraftStackNavigator } from '@/screens/draft/mock/MockDraftStackNavigator'
import { DraftRoomScreen } from '@/screens/draft/room/DraftRoomScreen'
import { DraftSettingsStackNavigator } from '@/screens/draft/settings/DraftSettingsStackNavigator'
import { FeedStackNavigator } from '@/screens/feed/FeedStackNavigator'
import { GameCenterStackNavigator } from '@/screens/gameCenter/GameCenterStackNavigator'
import { LeaguesLoading } from '@/screens/home/LeaguesLoading'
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
import { editedPlaceOf } from '@/screens/team/lineup/lineupRoutes'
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
import { AskedWebPage } from '@/screens/webView/AskedWebPage'
import { WatchStackNavigator } from '@/watch/screen/WatchStackNavigator'
import { MVPDStackNavigator } from '@/watch/tvProviders/MVPDStackNavigator'
import { AdInterstitialScreen } from '../adInterstitial/AdInterstitialScreen'
import { CelebrationScreen } from '../celebrations/CelebrationScreen'
import { DrawableScreens, waitsForLeagues } from '../deepLinks/useOpenAddress'
import { AppBottomTabNavigator } from './AppBottomTabNavigator'
import { closeCardsByEscape } from './closeCardsByEscape'
import { OwnLeague } from './OwnLeague'

export { SiteMessage } from '@/components/siteMessage/SiteMessage'
export { TeamAhead } from '@/screens/team/roster/TeamAhead'
export { WatchButton } from '@/watch/callToAction/WatchButton'
export { WatchLiveCallToAction } from '@/watch/callToAction/WatchLiveCallToAction'
export { BackToProduction } from '../splash/BackToProduction'

/**
 * `satisfies` checks the names and the components but keeps the exact type of the object. The
 * names are optional in that type, so leaving out a navigator is no type error: its route just
 * draws nothing, unless the table below has it. The tab navigator can be imported here without a
 * cycle at load time, because it comes back to this module only through the dynamic import in
 * `LaterScreen`.
 */
const FLOWS = {
  [NAVIGATORS.ACCEPT_TRADE]: AcceptTradeStackNavigator,
  [NAVIGATORS.ADD_PLAYER]: AddPlayerStackNavigator,
  [NAVIGATORS.APP]: AppBottomTabNavigator,
  [NAVIGATORS.COMMISSIONER_TOOLS]: CommissionerToolsStackNavigator,
  [NAVIGATORS.CREATE_LEAGUE]: CreateLeagueStackNavigator,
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
} satisfies { readonly [Name in Navigator]?: RouteScreen }

/** Screens of the main and root navigators, except home, whose code loads at launch. */
type Later = Exclude<ScreenIn<typeof NAVIGATORS.MAIN | typeof ROOT>, typeof SCREENS.HOME.KEY>

/**
 * Flows and single screens share one table, since a route brings only its name. `Later` ties the
 * second part to the known screen names, so a name that isn't among them is a type error. The
 * wrapping by `shapedBy` and `forManagers` happens here, once, and not during a render: there, a
 * newly made component type would make React mount the screen anew and lose its state.
 */
const SCREENS_OF_ROUTES: Readonly<Record<string, RouteScreen>> = {
  ...FLOWS,
  ...withRouteParams<Later>({
    'ad-interstitial': AdInterstitialScreen,
    article: ArticleScreen,
    celebration: CelebrationScreen,
    claimix: shapedBy(claimixOf, ClaimixScreen),
    'commissioner-tools-invite-manager': forManagers(CommissionerToolsInviteManagerScreen),
    'commissioner-tools-remove-teams': forManagers(CommissionerToolsRemoveTeamsScreen),
    'compare-players': ComparePlayersScreen,
    'draft-client-navigator': DraftRoomScreen,
    'edit-league-order': EditLeagueOrderScreen,
    'edit-roster-lineup': shapedBy(editedPlaceOf, EditTeamRosterScreen),
    'fan-leagues-filters': FanLeaguesFiltersScreen,
    'live-draft-lobby': LiveDraftLobbyScreen,
    'optimize-lineup': OptimizeLineupScreen,
    'photo-editor': shapedBy(photoToEdit, PhotoEditorScreen),
    'push-notifications-opt-in': PushNotificationsOptInScreen,
    'reminder-to-activate': LeagueReminderToActivateScreen,
    'tournament-information': TournamentInformationScreen,
    'tournament-standings': TournamentStandingsScreen,
    'trade-analyzer': TradeAnalyzerScreen,
    'trade-machine': TradeMachineScreen,
    'web-view': AskedWebPage,
  }),
}

// Runs once, when this module is first loaded. Inside `ScreenOfRoute` it would run again at each
// draw of each route.
closeCardsByEscape()

/**
 * Draws any route of the table. The checks go from the widest to the narrowest: the whole app,
 * then the leagues, then the selected league.
 */
export const ScreenOfRoute = (props: ComponentProps<RouteScreen>) => {
  const { name } = props.route
  // Undefined for a name that isn't in the table. Such a route draws nothing instead of throwing.
  const Screen = SCREENS_OF_ROUTES[name]
  const drawable = use(DrawableScreens)
  // Holds back each route that comes through here. Home isn't affected, because the main stack
  // draws it directly.
  if (drawable === 'home') return <ScreenLoading />
  // Must come before `OwnLeague` is mounted. That one opens home if it finds no league to select,
  // so mounting it while the leagues are still awaited could take the user away from the address
  // they opened. Routes that don't wait for leagues go on to be drawn.
  if (drawable === 'withoutLeagues' && waitsForLeagues(name)) return <LeaguesLoading />
  // This only creates the element. React runs the screen's code when a parent draws it, so under
  // `OwnLeague` the screen doesn't start until a league is selected, and it can count on one from
  // its first render.
  const screen = Screen ? <Screen {...props} /> : null
  return needsLeague(name) ? <OwnLeague>{screen}</OwnLeague> : screen
}
