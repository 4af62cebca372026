/*
 * Opens sample addresses through the real link table and checks what they lead to.
 * `NavigationService.navigate` is a spy, so no screen is drawn: `open` hands an address to
 * `openDeepLinkUrl`, waits for the asynchronous steps, and `read` turns the recorded calls into
 * short paths. Sign-in and the league requests are mocked, while the store is real and holds
 * leagues 7 and 12 before each test. `LINKS` serves twice, for the screens that open and for the
 * paths that Android hands to the app.
 */
import { getRecentState } from '@/api/vuzazad/actions/game'
import { Game } from '@/api/vuzazad/services/Game'
import { signIn } from '@/auth/session'
import { Analytics } from '@/config/analytics/Analytics'
import { leagueSite } from '@/config/environment/hosts'
import { FeatureService } from '@/config/features/FeatureService'
import { NavigationService } from '@/navigation/NavigationService'
import * as links from '@/platform/system/links'
import { appStateActions } from '@/store/actionTypes/appState'
import { gameActions } from '@/store/actionTypes/game'
import { leagueActions } from '@/store/actionTypes/league'
import { getStore } from '@/store/getStore'
import { purgeAll, setLeagueId, setWeek } from '@/store/selectedSlice'
import { sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import app from '../../../app.config'
import { deepLinkFromPushNotification, openDeepLinkUrl } from './openDeepLink'
import { vuzazadDeepLinks as deepLinks } from './vuzazadDeepLinks'

jest.mock('@/auth/session', () => ({ signIn: jest.fn() }))
// Plain actions stand in for the requests, so the leagues that `beforeEach` stores stay as they
// are. Dispatching one gives back an object, which `signInForLink` takes as a successful load.
jest.mock('@/api/vuzazad/actions/league', () => ({
  getLeagueSettings: () => ({ type: 'settings' }),
  getUserLeagues: () => ({ type: 'leagues' }),
}))

const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation()
const trackAction = jest.spyOn(Analytics.shared, 'trackAction').mockImplementation()
/**
 * With features on, `/leagues/12/trades` makes two calls: the team, then the trade machine.
 */
const isOn = jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockReturnValue(true)

interface Handed {
  readonly params?: object
  readonly screen?: string
  readonly state?: {
    readonly routes: readonly { readonly name: string; readonly params?: object }[]
  }
}

/** Opened routes, such as "app-navigator › team-navigator › team + trades", and the parameters. */
const read = ([name, params = {}]: readonly unknown[]): [string, object] => {
  // Handles three shapes: a navigator with a ready `state`, a navigator with a nested `screen`,
  // and a plain screen. For a trade, `app-navigator` has the screen `team-navigator`, whose
  // `state` has the routes team and trades, which gives "app-navigator › team-navigator › team +
  // trades".
  const { screen, params: inner, state, ...own } = params as Handed
  if (state) {
    const names = state.routes.map((route) => route.name)
    // Only the top route's parameters are reported. The spread turns missing ones into an empty
    // object.
    return [`${name} › ${names.join(' + ')}`, { ...state.routes.at(-1)?.params }]
  }
  // The trip through JSON drops parameters that are `undefined`, such as the `tab` of a plain
  // `/velora`.
  if (!screen) return [String(name), JSON.parse(JSON.stringify(params))]
  const [path, handed] = read([screen, inner])
  return [`${name} › ${path}`, { ...own, ...handed }]
}

const open = async (url: string) => {
  navigate.mockClear()
  const isLink = openDeepLinkUrl({ deepLinks, url })
  // `setImmediate` fires after the waiting promise callbacks, including those that they queue in
  // turn. Without this pause the calls would be read before the sign-in steps are through.
  await new Promise(setImmediate)
  return { isLink, opened: navigate.mock.calls.map(read) }
}

const selected = () => getStore().getState().selectedState

beforeEach(() => {
  const { dispatch } = getStore()
  const leaguesResponse = sampleReply({ 102025: [sampleLeague('7'), sampleLeague('12')] })
  dispatch({ type: leagueActions.GET_USER_LEAGUES_SUCCESS, payload: { leaguesResponse } })
  // Links wait for the foreground, so without this status no link that signs in would open
  // anything.
  dispatch({ type: appStateActions.FOREGROUND })
  dispatch(purgeAll())
})

const TEAM = 'app-navigator › team-navigator'
const GAME_CENTER = 'app-navigator › game-center-navigator'
const FEED = 'app-navigator › feed-navigator'
const LEAGUE = 'app-navigator › league-navigator'
const INVITED = '/registration/privateleaguejoincreateteam'

/**
 * An empty list means that the address counts as a link, yet opens nothing: a forbidden scheme, or
 * an invitation without its password. Leagues 13 and `constructor` aren't in the store and lead
 * home. The latter is a name that plain objects inherit, so it would pass for a league if the
 * lookup didn't ask for own properties.
 */
const LINKS: readonly [url: string, opened: readonly (readonly [string, object])[]][] = [
  ['/a/griffon/b?adb_validation_sessionid=x', [['home', { griffonSessionId: 'x' }]]],
  [
    `/web?url=${encodeURIComponent(`${leagueSite}/a?b=1`)}&title=News`,
    [['web-view', { URI: `${leagueSite}/a?b=1`, TITLE: 'News' }]],
  ],
  ['/web?url=javascript:alert(1)', []],
  ['/web?url=file:///etc/hosts', []],
  ['/leagues/12/trade', [['trade-navigator › trade', {}]]],
  ['/leagues/12/trades/9', [[`${TEAM} › team + trades`, {}]]],
  [
    '/leagues/12/trades',
    [
      [`${TEAM} › team`, {}],
      ['trade-machine', {}],
    ],
  ],
  ['/velora', [['velora-dashboard-navigator › velora-dashboard', {}]]],
  ['/velora/lineup', [['velora-dashboard-navigator › velora-dashboard', { tab: 'lineup' }]]],
  ['/leagues/12/messages/5', [[`${FEED} › feed + feed-discussion`, { messageId: '5' }]]],
  ['qorff://app/vuzazad/leagues/12', [[`${LEAGUE} › league-standings`, {}]]],
  ['/leagues/12/teams/3', [[`${TEAM} › team`, {}]]],
  ['https://any.test/leagues/12/teams/3/roster#top', [[`${TEAM} › team`, {}]]],
  ['/leagues/12/teams/3/matchup', [[`${GAME_CENTER} › matchup`, {}]]],
  [
    '/leagues/12/teams/3/matchuprecap',
    [[`${GAME_CENTER} › matchup + matchup-recap`, { teamId: '3' }]],
  ],
  ['/leagues/12/teams/3/optimize-lineup', [[`${TEAM} › team`, { optimizeNow: true }]]],
  ['/draftcenter/mockdrafts', [['mock-draft-navigator › mock-draft', {}]]],
  ['/leagues/12/teams/3/waivers', [[`${TEAM} › team + waivers`, { initialTabIndex: 1 }]]],
  [
    '/watch?deeplinkSelectedStream=a',
    [['watch-navigator › watch', { deeplinkSelectedStream: 'a' }]],
  ],
  ['/registration/privateleaguecreate', [['create-league-navigator', {}]]],
  ['/registration/privateleaguejoin', [['join-league-navigator', {}]]],
  [
    `${INVITED}?leagueId=5&leaguePassword=p`,
    [['join-league-navigator › join-league-summary', { leagueId: '5', leaguePassword: 'p' }]],
  ],
  [`${INVITED}?leagueId=5`, []],
  ['/league/12/manage', [[`${LEAGUE} › league-standings + league-rules`, {}]]],
  ['/league/12/settings', [[`${LEAGUE} › league-standings + league-rules`, {}]]],
  ['/league/12/discussions', [[`${FEED} › feed`, {}]]],
  ['/leagues/13', [['home', {}]]],
  ['/leagues/constructor', [['home', {}]]],
]

test.each(LINKS)('the screens that %s opens', async (url, opened) => {
  expect(await open(url)).toEqual({ isLink: true, opened })
})

/** Whether Android opens the link in the app. */
const isForApp = (url: string) => {
  // Android compares a `pathPattern` with the whole path and without the query, hence the cut at
  // "?" and the anchors below.
  const [path = ''] = url.split('?')
  const paths = app.android?.intentFilters?.flatMap(({ data = [] }) => data) ?? []
  return paths.some(({ pathPattern }) => new RegExp(`^${pathPattern}$`).test(path))
}

test('Android opens the supported links in the app, and no other pages of the league', () => {
  // Keeps the addresses that are bare paths. Full addresses, such as the one with the `qorff`
  // scheme, and those below `/a/` are left out.
  const links = LINKS.map(([url]) => url).filter((url) => /^\/(?!a\/)/.test(url))
  expect(links.filter((url) => !isForApp(url))).toEqual([])
  expect(
    ['/', '/home', '/team/waivers', '/league-site/help', '/v3/leagues/12'].filter(isForApp),
  ).toEqual([])
})

test('the trade machine’s link opens the trades if the feature is off', async () => {
  // Holds for the next question about a feature only, which has to be the one in
  // `showTradeMachine`. After that features are on again.
  isOn.mockReturnValueOnce(false)
  expect((await open('/leagues/12/trades')).opened).toEqual([[`${TEAM} › team + trades`, {}]])
})

test.each(['', '/', '/home', '/team/waivers', '/vuzazad/leagues/12/messages/5'])(
  'the address "%s" opens nothing, but a push notification with it opens home',
  async (url) => {
    // The last address fails because the pattern for messages is anchored at `/leagues`, so a
    // prefix isn't accepted there.
    expect(await open(url)).toEqual({ isLink: false, opened: [] })
    deepLinkFromPushNotification({ deepLinks, url })
    // `open` has recorded no call, so this one comes from the push notification. It is checked
    // without a pause, so home has to open synchronously.
    expect(navigate).toHaveBeenCalledWith('home')
  },
)

// A `leagueId` in the query wins over the one in the path. The weeks "0" and "next" become 0 and
// NaN, which are both ignored, so week 2 stays selected.
test.each([
  ['/leagues/12/teams/3/matchup?week=4', { leagueId: '12', week: 4 }],
  ['/leagues/12/teams/3/matchup?leagueId=7', { leagueId: '7', week: undefined }],
  ['/leagues/7/teams/3/matchup?week=0', { leagueId: '7', week: 2 }],
  ['/leagues/7/teams/3/matchup?week=next', { leagueId: '7', week: 2 }],
])('the league and the week that %s selects', async (url, selection) => {
  const { dispatch } = getStore()
  dispatch(setLeagueId('7'))
  // Only the rows that expect week 2 start with it, which shows that the link left the week alone.
  if (selection.week === 2) dispatch(setWeek(2))
  await open(url)
  expect(selected()).toMatchObject(selection)
})

test('a link selects its own week, even if a new week has just begun', async () => {
  const { dispatch, getState } = getStore()
  const inWeek = (week: number) => sampleReply({ 102025: [] }, { state: { week } })
  dispatch({ type: gameActions.GET_STATE_SUCCESS, payload: inWeek(5) })
  // The store knows week 5, but the next load brings week 6. The link has to wait for that load
  // before it selects week 5, or the selection could be forgotten.
  jest.spyOn(Game, 'state').mockResolvedValue(inWeek(6))
  await open('/leagues/7/teams/3/matchuprecap?week=5')
  // Loads the state once more after the link, so the check also covers a later answer with the
  // same new week.
  await dispatch(getRecentState())
  expect(getState().gameState.vuzazad?.currentWeek).toBe(6)
  expect(selected().week).toBe(5)
})

test('leaving the sign-in page leads home, and the press on the widget is reported', async () => {
  jest.mocked(signIn).mockRejectedValueOnce(new Error('Login failed'))
  const { opened } = await open('/leagues/12?widgetlink=matchupleague')
  expect(opened).toEqual([['home', {}]])
  // The press is reported even though the sign-in failed.
  expect(trackAction).toHaveBeenCalledWith(
    expect.objectContaining({
      linkName: 'Razedod Matchup Widget',
      linkType: 'League Access Point',
    }),
  )
})

test('a link opens once the app is in the foreground', async () => {
  getStore().dispatch({ type: appStateActions.BACKGROUND })
  // `open` has already waited for the promises, so only the missing foreground holds the link
  // back.
  expect((await open('/leagues/12')).opened).toEqual([])
  getStore().dispatch({ type: appStateActions.FOREGROUND })
  await new Promise(setImmediate)
  // No calls came before, so this count covers the whole test: the link opens once, not again with
  // later changes of the store.
  expect(navigate).toHaveBeenCalledTimes(1)
})

test('a page of another site opens in the browser', async () => {
  // The mock has to return a promise, since `showWebPage` attaches a `catch` to the result.
  const openUrl = jest.spyOn(links, 'openUrl').mockResolvedValue()
  const { opened } = await open('/web?url=https%3A%2F%2Fsite.test%2Flogin&title=QOR%20Account')
  expect(opened).toEqual([])
  expect(openUrl).toHaveBeenCalledWith('https://site.test/login')
})
