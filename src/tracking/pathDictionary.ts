import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { page, type ViewTrackingData } from './trackingData'
import { trackingValues } from './trackingValues'

/** A page's view, or what makes one of the route's parameters; nothing when none is to be sent. */
export type TrackedPage =
  | ViewTrackingData
  | ((
      path: string,
      params: Readonly<Record<string, unknown>> | undefined,
    ) => ViewTrackingData | undefined)

type Pages = Readonly<Record<string, TrackedPage>>

const { view } = trackingValues

const below = (navigators: readonly string[], pages: Pages): Pages =>
  Object.fromEntries(
    Object.entries(pages).map(([screen, shown]) => [[...navigators, screen].join('/'), shown]),
  )

const belowTab = (tab: string, pages: Pages) => below([NAVIGATORS.MAIN, NAVIGATORS.APP, tab], pages)

/** The views that page tracking sends by itself, by the names of the focused routes. */
export const pathDictionary: Pages = {
  ...below([NAVIGATORS.ADD_PLAYER], {
    [SCREENS.ADD_PLAYER.KEY]: view.addPlayer,
    [SCREENS.ADD_PLAYER_WAIVER_BID.KEY]: page('team', 'players', 'enter bid amount'),
  }),
  ...below([NAVIGATORS.MAIN], {
    [SCREENS.HOME.KEY]: view.home,
    [SCREENS.TOURNAMENT_INFORMATION.KEY]: view.tournamentInformationScreen,
    [SCREENS.TOURNAMENT_STANDINGS.KEY]: view.tournamentStandingsScreen,
    [SCREENS.LEAGUE_REMINDER_TO_ACTIVATE.KEY]: page(
      'home',
      'activate league',
      'remind commissioner',
    ),
  }),
  ...below([NAVIGATORS.CREATE_LEAGUE], {
    [SCREENS.CREATE_LEAGUE.KEY]: page('home', 'join a league', 'create a free league'),
  }),
  ...below([NAVIGATORS.JOIN_LEAGUE], {
    [SCREENS.CUSTOM_LEAGUES.KEY]: page('home', 'join a league', 'custom league'),
    [SCREENS.JOIN_LEAGUE.KEY]: page('home', 'join a league', 'free league'),
    [SCREENS.RECEIVED_INVITE.KEY]: page('home', 'join a league', 'received invite'),
  }),
  ...belowTab(NAVIGATORS.FEED, {
    [SCREENS.FEED_DISCUSSION.KEY]: page('feed', 'my feed', 'discussion post'),
  }),
  ...belowTab(NAVIGATORS.LEAGUE, {
    [SCREENS.LEAGUE_PUBLISH.KEY]: page('league', 'setup', 'publish league'),
    [SCREENS.LEAGUE_RULES.KEY]: page('vuzazad', 'league rules', 'landing'),
  }),
  ...belowTab(NAVIGATORS.TEAM, {
    [SCREENS.EDIT_TEAM.KEY]: page('team', 'roster', 'edit team info'),
    [SCREENS.TRADES.KEY]: view.trades,
    [SCREENS.WAIVERS.KEY]: view.waiversPending,
  }),
  ...belowTab(NAVIGATORS.PLAYERS, { [SCREENS.PLAYERS.KEY]: view.players }),
  ...below([NAVIGATORS.PROPOSE_TRADE], {
    [SCREENS.PROPOSE_TRADE.KEY]: page('team', 'propose trade', 'select player(s) to receive'),
    [SCREENS.PROPOSE_TRADE_SEND.KEY]: page('team', 'propose trade', 'select player(s) to offer'),
    [SCREENS.PROPOSE_TRADE_DROP.KEY]: page('team', 'propose trade', 'select player(s) to drop'),
    [SCREENS.PROPOSE_TRADE_CONFIRM.KEY]: page('team', 'propose trade', 'finalize trade'),
  }),
  [SCREENS.PUSH_NOTIFICATIONS_OPT_IN.KEY]: page('on boarding', 'push notifications', 'opt in'),
  ...below([NAVIGATORS.SETTINGS], {
    [SCREENS.LEAGUE_PUSH_NOTIFICATIONS.KEY]: page(
      'settings',
      'push notifications',
      'league notifications',
    ),
    [SCREENS.PUSH_NOTIFICATIONS.KEY]: page(
      'settings',
      'push notifications',
      'general notifications',
    ),
    [SCREENS.SETTINGS.KEY]: page('settings', 'settings', 'landing'),
    [SCREENS.WEB_VIEW.KEY]: (_path, params) =>
      params?.viewType ? page('web_view', 'Privacy Policy', 'landing') : undefined,
  }),
  ...below([NAVIGATORS.TEAM_LOGOS], {
    [SCREENS.TEAM_LOGOS.KEY]: page('team', 'roster', 'edit team info:QOR team logos'),
  }),
  ...below([NAVIGATORS.TRADE], {
    [SCREENS.TRADE.KEY]: view.trade,
    [SCREENS.TRADE_PROPOSE.KEY]: view.tradePropose,
    [SCREENS.TRADE_DROP.KEY]: view.tradeDrop,
    [SCREENS.TRADE_REVIEW.KEY]: view.tradeReview,
  }),
}
