// Measures the time from a tap to the content of the screen that it opens.
// npx tsx bench/taps.ts builds the app first; WEB_ROOT=<folder> uses an existing build.
import { setTimeout as pause } from 'node:timers/promises'
import type { Page } from 'playwright-core'
import { closeBrowser } from '../e2e/support/browser'
import { openLeague } from '../e2e/support/league'
import { leagueCards, openSignedIn } from '../e2e/support/signIn'
import { letPass } from '../e2e/support/waits'
import { findApp } from './support/buildApp'
import { isQuick } from './support/isQuick'
import { judge } from './support/judge'
import { median } from './support/median'
import { runToEnd } from './support/runToEnd'
import { tapToContent } from './taps/tapToContent'

/** In ms. */
const TAP_LIMIT = 100
/**
 * An odd number, so that the median is the true middle: the fourth of seven sorted times.
 */
const STARTS = isQuick ? 1 : 7
/** In ms, added to each request for the slow runs. */
const LATENCY = 200
const SLOW_STARTS = isQuick ? 1 : 3
/** In ms. After this pause, home is idle. */
const REST = isQuick ? 0 : 2000

/**
 * Takes the page later, because `TAPS` is built before there is one. Elements with the same id can
 * be hidden, so only visible ones count.
 */
const byId = (id: string) => (page: Page) => page.getByTestId(id).locator('visible=true').first()
/**
 * A CSS selector instead of a locator, because `tapToContent` looks for the content inside the
 * page with `querySelectorAll`.
 */
const id = (name: string) => `[data-testid="${name}"]`

/**
 * Has its own name because the slow runs use its button and content again.
 */
const TEAM = ['Team', byId('leagueCard'), id('baseMyTeamPlayerCard')] as const

/** Screen, the button that opens it, and the content to wait for. */
const TAPS = [
  TEAM,
  ['Trades', byId('TEAM_ROSTER_TRADES_BUTTON'), `${id('TRADES_SCREEN')} ${id('tradeCard')}`],
  ['Matchup', byId('MATCHUP_TAB'), id('progressBarFill')],
  [
    'Scoreboard',
    (page: Page) => page.getByRole('button', { name: 'Scoreboard' }),
    `${id('scoreboard')} ${id('wholePoints')}`,
  ],
  ['Players', byId('ADD_PLAYERS_TAB'), `${id('ADD_PLAYERS_SCREEN')} [role="rowheader"]`],
  ['League', byId('LEAGUE_TAB'), `${id('LEAGUE_STANDINGS_SCREEN')} ${id('tableRow')}`],
  ['Feed', byId('FEED_TAB'), `${id('leagueFeed')} ${id('discussionCard')}`],
  ['Discussion', byId('discussionCard'), id('discussionEntry')],
] as const

/**
 * Leaving the app first discards everything the page holds in memory. The sign-in survives, since
 * the league cards appear without a new one.
 */
const startAnew = async (page: Page, origin: string) => {
  await page.goto('about:blank')
  await page.goto(origin)
  await leagueCards(page).first().waitFor()
  await letPass(page, REST)
}

const run = async () => {
  const league = await openLeague({ webRoot: findApp() })
  const { page, profile } = await openSignedIn(league.origin, 'phone')

  const taps = new Map<string, Awaited<ReturnType<typeof tapToContent>>[]>()
  for (let start = 0; start < STARTS; start += 1) {
    await startAnew(page, league.origin)
    // The order matters: apart from the first, each button is looked for on the page as the
    // previous taps left it.
    for (const [name, buttonOf, content] of TAPS) {
      const tap = await tapToContent(page, buttonOf(page), content)
      taps.set(name, [...(taps.get(name) ?? []), tap])
      // Lets the new screen finish its remaining work, which would otherwise count towards the
      // next tap.
      await letPass(page, 1000)
    }
  }
  // A `Map` keeps the order of insertion, so the results appear in the order of `TAPS`. Only the
  // wait is judged; the work is just printed.
  for (const [name, all] of taps) {
    const work = median(all.map((tap) => tap.work)).toFixed(0)
    const wait = median(all.map((tap) => tap.wait))
    judge(`${name}, ms from tap to content, including ${work} ms of work`, wait, TAP_LIMIT)
  }

  const firstVisits: number[] = []
  const returns: number[] = []
  // Added after the normal runs, so that they aren't delayed. From here on it holds back each
  // request that the page sends over the network, including those of `startAnew`.
  await page.route('**', async (route) => {
    await pause(LATENCY)
    await route.continue()
  })
  for (let start = 0; start < SLOW_STARTS; start += 1) {
    await startAnew(page, league.origin)
    firstVisits.push((await tapToContent(page, TEAM[1](page), TEAM[2])).wait)
    await byId('LEAGUE_TAB')(page).click()
    // Counts from 0, so this opens the third row of the standings.
    await page
      .locator(`${id('LEAGUE_STANDINGS_SCREEN')} ${id('tableRow')}`)
      .nth(2)
      .click()
    await letPass(page, 2000)
    returns.push((await tapToContent(page, byId('TEAM_ROSTER_TAB')(page), TEAM[2])).wait)
  }
  judge(`Team with ${LATENCY} ms latency, first visit`, median(firstVisits), 500)
  // This limit is shorter than the latency of 200 ms, so the team must appear without waiting for
  // a delayed request. The first visit's 500 ms leave time for two in a row.
  judge('  and back from another team', median(returns), 100)

  await profile.close()
  await closeBrowser()
  await league.close()
}

runToEnd(run)
