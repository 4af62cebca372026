import { getLeagueSettings } from '@/api/vuzazad/actions/league'
import { isOnLeagueSite } from '@/config/bootstrap/selectors'
import { GRIFFON_PATH, GRIFFON_SESSION_PARAM_NAME } from '@/config/constants/adobeIdentity'
import { VALID_URL_REGEX } from '@/config/constants/links'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_TRADE_MACHINE } from '@/config/features/features'
import { LogMonitor } from '@/config/log/LogMonitor'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { openUrl } from '@/platform/system/links'
import { getStore } from '@/store/getStore'
import { setWeek } from '@/store/selectedSlice'
import { type DeepLinks, type LinkParams, linkTo } from './findDeepLink'
import { signInForLink } from './signInForLink'

type Open = (link: LinkParams) => void

interface Handed {
  /** The link's own texts that the screen takes over. */
  readonly names?: readonly string[]
  readonly params?: object
}

const handTo = (link: LinkParams, { names = [], params }: Handed) => ({
  ...Object.fromEntries(names.map((text) => [text, link[text]])),
  ...params,
})

/** Opens the last of these routes, each of which holds the next. */
const show = ([name = '', ...inner]: readonly string[], handed: Handed = {}): Open => {
  const within = ([screen, ...rest]: readonly string[], params: object): object =>
    screen ? { screen, params: within(rest, params) } : params
  return (link) => NavigationService.navigate(name, within(inner, handTo(link, handed)))
}

const FIRST_SCREENS = {
  [NAVIGATORS.FEED]: SCREENS.FEED.KEY,
  [NAVIGATORS.GAME_CENTER]: SCREENS.MATCHUP.KEY,
  [NAVIGATORS.LEAGUE]: SCREENS.LEAGUE_STANDINGS.KEY,
  [NAVIGATORS.TEAM]: SCREENS.TEAM.KEY,
}

type Tab = keyof typeof FIRST_SCREENS

/** Opens a tab with no more than its first screen, or with another one above, for the way back. */
const showTab =
  (tab: Tab, screen?: string, handed: Handed = {}): Open =>
  (link) => {
    const params = handTo(link, handed)
    const first = { name: FIRST_SCREENS[tab] }
    const routes = screen ? [first, { name: screen, params }] : [{ ...first, params }]
    const state = { index: routes.length - 1, routes }
    NavigationService.navigate(NAVIGATORS.APP, { screen: tab, params: { state } })
  }

const signedIn = (open: Open) => async (link: LinkParams) => {
  await signInForLink()
  open(link)
}

const inLeague = (open: Open) => async (link: LinkParams) => {
  if (!link.leagueId) return
  await signInForLink(link.leagueId)
  open(link)
}

const inWeek =
  (open: Open): Open =>
  (link) => {
    const week = Number(link.week)
    if (week) getStore().dispatch(setWeek(week))
    open(link)
  }

/**
 * Anybody can write a link. Other schemes would run scripts or open files inside the app, and a
 * foreign page could pass there for one of ours.
 */
const showWebPage: Open = ({ title, url = '' }) => {
  if (!VALID_URL_REGEX.test(url) || !URL.canParse(url)) return
  if (isOnLeagueSite(new URL(url))) {
    NavigationService.navigate(SCREENS.WEB_VIEW.KEY, { URI: url, TITLE: title })
  } else {
    openUrl(url).catch((error) => LogMonitor.recordNonFatalError(error))
  }
}

const showHome: Open = (link) =>
  NavigationService.navigate(SCREENS.HOME.KEY, {
    griffonSessionId: link[GRIFFON_SESSION_PARAM_NAME],
  })

const showTradeMachine: Open = (link) => {
  if (!FeatureService.shared.isKeyEnabled(FEATURE_TRADE_MACHINE)) {
    showTab(NAVIGATORS.TEAM, SCREENS.TRADES.KEY)(link)
    return
  }
  showTab(NAVIGATORS.TEAM)(link)
  NavigationService.navigate(SCREENS.TRADE_MACHINE.KEY)
}

const showDiscussion = showTab(NAVIGATORS.FEED, SCREENS.FEED_DISCUSSION.KEY, {
  names: ['messageId'],
})

const showRecap = inWeek(
  showTab(NAVIGATORS.GAME_CENTER, SCREENS.MATCHUP_RECAP.KEY, { names: ['teamId'] }),
)

const showInvitation = async (link: LinkParams) => {
  const { leagueId, leaguePassword } = link
  if (!leagueId || !leaguePassword) return
  await signInForLink()
  await getStore().dispatch(getLeagueSettings({ leagueId }))
  show([NAVIGATORS.JOIN_LEAGUE, SCREENS.JOIN_LEAGUE_SUMMARY.KEY], {
    names: ['campaign', 'inviteCode', 'leagueId', 'leaguePassword', 'teamId'],
  })(link)
}

const LEAGUE = '/leagues/{leagueId}'
const TEAM = `${LEAGUE}/teams/{teamId}`

/** The links that open the app, in the order in which they are tried. */
export const vuzazadDeepLinks: DeepLinks = {
  [GRIFFON_PATH]: { path: /\/griffon/, action: showHome },
  [SCREENS.WEB_VIEW.KEY]: linkTo('/web', showWebPage),
  [SCREENS.TRADE.KEY]: linkTo(
    `${LEAGUE}/trade`,
    inLeague(show([NAVIGATORS.TRADE, SCREENS.TRADE.KEY])),
  ),
  [SCREENS.TRADES.KEY]: linkTo(
    `${LEAGUE}/trades/{tradeId}`,
    inLeague(showTab(NAVIGATORS.TEAM, SCREENS.TRADES.KEY)),
  ),
  [SCREENS.TRADE_MACHINE.KEY]: linkTo(`${LEAGUE}/trades`, inLeague(showTradeMachine)),
  [SCREENS.VELORA_DASHBOARD.KEY]: linkTo(
    '/velora[/{tab}]',
    signedIn(show([NAVIGATORS.VELORA_DASHBOARD, SCREENS.VELORA_DASHBOARD.KEY], { names: ['tab'] })),
  ),
  [SCREENS.FEED_DISCUSSION.KEY]: {
    path: /^\/leagues\/([^/]+)\/messages\/([^/]+)$/,
    pathParams: ['leagueId', 'messageId'],
    action: async (link) => {
      if (link.messageId) await inLeague(showDiscussion)(link)
    },
  },
  [SCREENS.LEAGUE.KEY]: linkTo(LEAGUE, inLeague(showTab(NAVIGATORS.LEAGUE))),
  [SCREENS.TEAM.KEY]: linkTo(`${TEAM}[/roster]`, inLeague(showTab(NAVIGATORS.TEAM))),
  [SCREENS.GAME_CENTER.KEY]: linkTo(
    `${TEAM}/matchup`,
    inLeague(inWeek(showTab(NAVIGATORS.GAME_CENTER))),
  ),
  [SCREENS.MATCHUP_RECAP.KEY]: linkTo(`${TEAM}/matchuprecap`, async (link) => {
    await signInForLink(link.leagueId)
    showRecap(link)
  }),
  [SCREENS.OPTIMIZE_LINEUP.KEY]: linkTo(
    `${TEAM}/optimize-lineup`,
    inLeague(inWeek(showTab(NAVIGATORS.TEAM, undefined, { params: { optimizeNow: true } }))),
  ),
  [SCREENS.MOCK_DRAFT.KEY]: linkTo(
    '/draftcenter/mockdrafts',
    signedIn(show([NAVIGATORS.MOCK_DRAFT, SCREENS.MOCK_DRAFT.KEY])),
  ),
  [SCREENS.WAIVERS.KEY]: linkTo(
    `${TEAM}/waivers`,
    inLeague(showTab(NAVIGATORS.TEAM, SCREENS.WAIVERS.KEY, { params: { initialTabIndex: 1 } })),
  ),
  [SCREENS.WATCH.KEY]: linkTo(
    '/watch',
    show([NAVIGATORS.WATCH, SCREENS.WATCH.KEY], { names: ['deeplinkSelectedStream'] }),
  ),
  [SCREENS.CREATE_LEAGUE.KEY]: linkTo(
    '/registration/privateleaguecreate',
    show([NAVIGATORS.CREATE_LEAGUE]),
  ),
  [SCREENS.JOIN_LEAGUE.KEY]: linkTo(
    '/registration/privateleaguejoin',
    show([NAVIGATORS.JOIN_LEAGUE]),
  ),
  [SCREENS.JOIN_LEAGUE_SUMMARY.KEY]: linkTo(
    '/registration/privateleaguejoincreateteam',
    showInvitation,
  ),
  [SCREENS.LEAGUE_RULES.KEY]: linkTo(
    '/league/{leagueId}/(?:manage|settings)',
    inLeague(showTab(NAVIGATORS.LEAGUE, SCREENS.LEAGUE_RULES.KEY)),
  ),
  [SCREENS.FEED.KEY]: linkTo('/league/{leagueId}/discussions', inLeague(showTab(NAVIGATORS.FEED))),
}
