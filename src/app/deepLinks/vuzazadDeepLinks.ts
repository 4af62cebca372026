/*
 * Connects the addresses of links with the actions that open their screens. An action is built
 * from the inside out: the innermost function navigates, `inWeek` selects a week before it, and
 * `signedIn` or `inLeague` first waits for `signInForLink`. If that rejects, the rejection leaves
 * the action and nothing further runs, so neither week nor screen changes. Tabs are opened through
 * `showTab`, which also builds the way back.
 */
import { getLeagueSettings } from '@/api/vuzazad/actions/league'
import { isOnLeagueSite } from '@/config/bootstrap/selectors'
import { GRIFFON_PATH, GRIFFON_SESSION_PARAM_NAME } from '@/config/constants/adobeIdentity'
import { VALID_URL_REGEX } from '@/config/constants/links'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_TRADE_MACHINE } from '@/config/features/features'
import { LogMonitor } from '@/config/log/LogMonitor'
import { keepInvitation } from '@/domain/invitation/invitationSlice'
import type { Target } from '@/navigation/jumps'
import { NavigationService } from '@/navigation/NavigationService'
import type { Tab } from '@/navigation/navigators'
import { rememberPlace } from '@/navigation/rememberPlace'
import { firstScreenIn, NAVIGATORS, SCREENS, type ScreenIn } from '@/navigation/screens'
import { openUrl } from '@/platform/system/links'
import { getStore } from '@/store/getStore'
import { setWeek } from '@/store/selectedSlice'
import { type DeepLinks, type LinkParams, linkTo } from './findDeepLink'
import { signInForLink } from './signInForLink'

/**
 * The wrappers call such a function without awaiting it. One that does asynchronous work has to
 * handle its own errors, as `showWebPage` does.
 */
type Open = (link: LinkParams) => void

/**
 * Indexing the mapped type with `Tab` gives a union of pairs, one for each tab. So the compiler
 * rejects a screen that belongs to another tab.
 */
type PlaceInTab = {
  readonly [Holder in Tab]: readonly [tab: Holder, target: Target<ScreenIn<Holder>>]
}[Tab]

/** Opens a tab with the given screen. The back button leads to the tab's first screen. */
const showTab = (...[tab, { params, screen }]: PlaceInTab) => {
  // For the waivers in the team tab, the routes are team and waivers with index 1. For the team
  // itself there is one route with index 0, since adding the first screen again would make the
  // back button show it twice.
  const first = firstScreenIn(tab)
  const shown = { name: screen, params }
  const routes = screen === first ? [shown] : [{ name: first }, shown]
  const state = { index: routes.length - 1, routes }
  NavigationService.navigate(NAVIGATORS.APP, { screen: tab, params: { state } })
}

const showTeam = () => showTab(NAVIGATORS.TEAM, { screen: SCREENS.TEAM.KEY })
const showTrades = () => showTab(NAVIGATORS.TEAM, { screen: SCREENS.TRADES.KEY })

/**
 * Calls `signInForLink` without a league, so the selected league stays as it is.
 */
const signedIn = (open: Open) => async (link: LinkParams) => {
  await signInForLink()
  open(link)
}

const inLeague = (open: Open) => async (link: LinkParams) => {
  // Ends before the sign-in, so an address without a league doesn't bother guests with it.
  if (!link.leagueId) return
  await signInForLink(link.leagueId)
  open(link)
}

/**
 * Belongs inside `inLeague` or after `signInForLink`. The season's state has loaded by then, so
 * the news of a new week can't undo this selection.
 */
const inWeek =
  (open: Open): Open =>
  (link) => {
    const week = Number(link.week)
    // "4" selects week 4. A missing week or "next" becomes NaN and "0" becomes 0, and in these
    // cases the selected week stays.
    if (week) getStore().dispatch(setWeek(week))
    open(link)
  }

/**
 * Links come from outside. Only http and https are allowed, since other schemes could run scripts
 * or open files. Pages of other sites open in the browser, where they can't pass for the league's.
 */
const showWebPage: Open = ({ title, url = '' }) => {
  // `canParse` has to come first because `new URL` throws on text that it can't parse. If either
  // check fails, nothing opens.
  if (!VALID_URL_REGEX.test(url) || !URL.canParse(url)) return
  if (isOnLeagueSite(new URL(url))) {
    NavigationService.navigate(SCREENS.WEB_VIEW.KEY, { URI: url, TITLE: title })
  } else {
    // Nobody awaits this promise, so a failure is logged here instead of becoming an unhandled
    // rejection.
    openUrl(url).catch((error) => LogMonitor.recordNonFatalError(error))
  }
}

const showHome: Open = (link) =>
  NavigationService.navigate(SCREENS.HOME.KEY, {
    griffonSessionId: link[GRIFFON_SESSION_PARAM_NAME],
  })

const showTradeMachine = () => {
  if (!FeatureService.shared.isKeyEnabled(FEATURE_TRADE_MACHINE)) return showTrades()
  // The trade machine lies outside the tabs, so it takes a second call. The team opens first and
  // so ends up beneath it.
  showTeam()
  NavigationService.navigate(SCREENS.TRADE_MACHINE.KEY)
}

const showRecap = inWeek(({ teamId }) =>
  showTab(NAVIGATORS.GAME_CENTER, { screen: SCREENS.MATCHUP_RECAP.KEY, params: { teamId } }),
)

const showInvitation = async (link: LinkParams) => {
  const { campaign, inviteCode, leagueId, leaguePassword, teamId } = link
  // Without both values there is nothing to join, so the link ends here, before anything is stored
  // or a sign-in is asked for.
  if (!leagueId || !leaguePassword) return
  const invitation = { campaign, inviteCode, leagueId, leaguePassword, teamId }
  const { dispatch } = getStore()
  // Comes before the sign-in, so the invitation is in the store even if the sign-in fails or the
  // user goes elsewhere.
  dispatch(keepInvitation(invitation))
  // The league isn't passed on. `signInForLink` rejects leagues in which the user has no team, and
  // that is the usual case for someone invited.
  await signInForLink()
  // Remembered only now, because `signInForLink` has already watched the time before. From here on
  // it's the loading of the settings that the user may not wait for.
  const isHere = rememberPlace()
  await dispatch(getLeagueSettings({ leagueId }))
  if (!isHere()) return
  NavigationService.navigate(NAVIGATORS.JOIN_LEAGUE, {
    screen: SCREENS.JOIN_LEAGUE_SUMMARY.KEY,
    params: invitation,
  })
}

/**
 * Names in braces become fields of the link, and a part in square brackets may be missing:
 * `/velora` and `/velora/lineup` fit the same entry.
 */
const LEAGUE = '/leagues/{leagueId}'
const TEAM = `${LEAGUE}/teams/{teamId}`

/** All links that the app can open. The first match counts. */
export const vuzazadDeepLinks: DeepLinks = {
  [GRIFFON_PATH]: { path: /\/griffon/, action: showHome },
  [SCREENS.WEB_VIEW.KEY]: linkTo('/web', showWebPage),
  [SCREENS.TRADE.KEY]: linkTo(
    `${LEAGUE}/trade`,
    inLeague(() => NavigationService.navigate(NAVIGATORS.TRADE, { screen: SCREENS.TRADE.KEY })),
  ),
  [SCREENS.TRADES.KEY]: linkTo(`${LEAGUE}/trades/{tradeId}`, inLeague(showTrades)),
  [SCREENS.TRADE_MACHINE.KEY]: linkTo(`${LEAGUE}/trades`, inLeague(showTradeMachine)),
  [SCREENS.VELORA_DASHBOARD.KEY]: linkTo(
    '/velora[/{tab}]',
    signedIn(({ tab }) =>
      NavigationService.navigate(NAVIGATORS.VELORA_DASHBOARD, {
        screen: SCREENS.VELORA_DASHBOARD.KEY,
        params: { tab },
      }),
    ),
  ),
  [SCREENS.FEED_DISCUSSION.KEY]: {
    path: /^\/leagues\/([^/]+)\/messages\/([^/]+)$/,
    pathParams: ['leagueId', 'messageId'],
    action: async (link) => {
      const { messageId } = link
      // Checked before `inLeague`, so no sign-in is asked for in vain. The constant also stays
      // narrowed to a string inside the callback below.
      if (!messageId) return
      await inLeague(() =>
        showTab(NAVIGATORS.FEED, { screen: SCREENS.FEED_DISCUSSION.KEY, params: { messageId } }),
      )(link)
    },
  },
  [SCREENS.LEAGUE.KEY]: linkTo(
    LEAGUE,
    inLeague(() => showTab(NAVIGATORS.LEAGUE, { screen: SCREENS.LEAGUE_STANDINGS.KEY })),
  ),
  [SCREENS.TEAM.KEY]: linkTo(`${TEAM}[/roster]`, inLeague(showTeam)),
  [SCREENS.GAME_CENTER.KEY]: linkTo(
    `${TEAM}/matchup`,
    inLeague(inWeek(() => showTab(NAVIGATORS.GAME_CENTER, { screen: SCREENS.MATCHUP.KEY }))),
  ),
  [SCREENS.MATCHUP_RECAP.KEY]: linkTo(`${TEAM}/matchuprecap`, async (link) => {
    // Has to finish before `showRecap`, which selects the link's week and passes on its `teamId`.
    await signInForLink(link.leagueId)
    showRecap(link)
  }),
  [SCREENS.OPTIMIZE_LINEUP.KEY]: linkTo(
    `${TEAM}/optimize-lineup`,
    inLeague(
      inWeek(() =>
        showTab(NAVIGATORS.TEAM, { screen: SCREENS.TEAM.KEY, params: { optimizeNow: true } }),
      ),
    ),
  ),
  [SCREENS.MOCK_DRAFT.KEY]: linkTo(
    '/draftcenter/mockdrafts',
    signedIn(() =>
      NavigationService.navigate(NAVIGATORS.MOCK_DRAFT, { screen: SCREENS.MOCK_DRAFT.KEY }),
    ),
  ),
  [SCREENS.WAIVERS.KEY]: linkTo(
    `${TEAM}/waivers`,
    inLeague(() =>
      showTab(NAVIGATORS.TEAM, { screen: SCREENS.WAIVERS.KEY, params: { initialTabIndex: 1 } }),
    ),
  ),
  [SCREENS.WATCH.KEY]: linkTo('/watch', ({ deeplinkSelectedStream }) =>
    NavigationService.navigate(NAVIGATORS.WATCH, {
      screen: SCREENS.WATCH.KEY,
      params: { deeplinkSelectedStream },
    }),
  ),
  [SCREENS.CREATE_LEAGUE.KEY]: linkTo('/registration/privateleaguecreate', () =>
    NavigationService.navigate(NAVIGATORS.CREATE_LEAGUE),
  ),
  [SCREENS.JOIN_LEAGUE.KEY]: linkTo('/registration/privateleaguejoin', () =>
    NavigationService.navigate(NAVIGATORS.JOIN_LEAGUE),
  ),
  [SCREENS.JOIN_LEAGUE_SUMMARY.KEY]: linkTo(
    '/registration/privateleaguejoincreateteam',
    showInvitation,
  ),
  [SCREENS.LEAGUE_RULES.KEY]: linkTo(
    '/league/{leagueId}/(?:manage|settings)',
    inLeague(() => showTab(NAVIGATORS.LEAGUE, { screen: SCREENS.LEAGUE_RULES.KEY })),
  ),
  [SCREENS.FEED.KEY]: linkTo(
    '/league/{leagueId}/discussions',
    inLeague(() => showTab(NAVIGATORS.FEED, { screen: SCREENS.FEED.KEY })),
  ),
}
