// Measures how quickly the player search and players' profiles respond.
// npx tsx bench/market.ts builds the app first; WEB_ROOT=<folder> uses an existing build.
import { once } from 'node:events'
import type { Page } from 'playwright-core'
import { closeBrowser, newProfile, openApp } from '../e2e/support/browser'
import { type OpenLeague, openLeague } from '../e2e/support/league'
import { leagueCards, signIn } from '../e2e/support/signIn'
import { letPass, repeatUntil } from '../e2e/support/waits'
import { avatarsDrawnBy, watchDrawings } from './liveScreens/drawings'
import { findApp } from './support/buildApp'
import { isQuick } from './support/isQuick'
import { judge, judgeTasks } from './support/judge'
import { runToEnd } from './support/runToEnd'

const STEPS = isQuick ? 5 : 35
/** The league with the most available players. */
const LEAGUE = 'The Overtime Society'

/**
 * The wheel turns wherever the pointer is, so callers place the mouse over the list first.
 */
const scroll = async (page: Page, steps: number, x: number, y: number) => {
  for (let step = 0; step < steps; step += 1) await page.mouse.wheel(x, y)
}

/** Delays the server's answers until the returned function is called. */
const holdReplies = async (page: Page, asked: RegExp) => {
  const release = new EventTarget()
  // Listens before the route exists, so a release can't be missed. The promise stays resolved
  // afterwards: later requests pass at once, although the route is never removed.
  const released = once(release, 'release')
  await page.route(asked, async (route) => {
    await released
    await route.fallback()
  })
  return () => release.dispatchEvent(new Event('release'))
}

const openTab = (page: Page, name: string) => page.getByTestId(`${name}_TAB`).click()
const playersOf = (page: Page) => page.getByTestId('ADD_PLAYERS_SCREEN').getByRole('rowheader')

/** Checks that new statistics for the roster don't redraw the avatars in the player search. */
const judgeAvatars = async (page: Page, league: OpenLeague) => {
  const answer = await holdReplies(page, /weekstats/)
  // Waits from before the tab opens, as the request could otherwise be gone before anyone looks
  // for it.
  const poll = page.waitForRequest(/weekstats/)
  await openTab(page, 'TEAM_ROSTER')
  await poll
  await openTab(page, 'ADD_PLAYERS')
  await letPass(page, 1000)
  // The held request reaches the server only after this, so its reply is made with the clock
  // already put forward.
  league.clock.putForward(60_000)
  const drawn = await avatarsDrawnBy(page, async () => {
    // Set up before the release for the same reason as the request above. The body must have
    // arrived, and the page gets another 500 ms to draw, before counting ends.
    const reply = page.waitForResponse(/weekstats/)
    answer()
    await (await reply).finished()
    await letPass(page, 500)
  })
  const listed = await playersOf(page).count()
  judge(`Of ${listed} players’ avatars, drawn anew by a poll`, drawn, 0)
}

/**
 * Leaves out profiles inside an inert element, so that clicks and texts belong to the one in use
 * when several are in the page.
 */
const card = (page: Page) =>
  page.locator('xpath=//*[@data-testid="playerProfile"][not(ancestor::*[@inert])]')

/** Counts the frames that show a profile without its header. */
const watchHeaders = () => {
  // Playwright sends this function to the page as text, so it can use only what the page itself
  // has, and the count lives on the window.
  window.bareFrames = 0
  const look = () => {
    for (const bare of document.querySelectorAll('[data-testid="playerProfileLoading"]')) {
      const { left, right } = bare.getBoundingClientRect()
      // Counts a profile only if it covers the middle of the screen. At a width of 400, one from 0
      // to 400 counts, but a neighbour waiting at 400 to 800 doesn't.
      if (left < innerWidth / 2 && right > innerWidth / 2) window.bareFrames += 1
    }
    requestAnimationFrame(look)
  }
  look()
}

declare global {
  interface Window {
    bareFrames: number
  }
}

const judgeProfiles = async (page: Page) => {
  await playersOf(page).first().getByRole('button', { name: 'view player info' }).click()
  await card(page).getByRole('tab', { name: 'Stats' }).click()
  await card(page).getByRole('table').last().waitFor()
  await letPass(page, 1000)
  await judgeTasks('scrolling a game log', page, async () => {
    // Down by 10 × 50 pixels, then 10 × 90 = 900 to the right and as far back.
    await scroll(page, 10, 0, 50)
    await scroll(page, 10, 90, 0)
    await scroll(page, 10, -90, 0)
  })
  await card(page).getByRole('tab', { name: 'Overview' }).click()

  // From here on replies are held, so the next profile has to appear with what the app already
  // has.
  const answer = await holdReplies(page, /\/(v2|v3|football|content)\//)
  const name = () => card(page).getByRole('heading').nth(1).innerText()
  await page.evaluate(watchHeaders)
  await judgeTasks('turning to the next profile', page, async () => {
    const before = await name()
    // Drags 250 pixels to the left in three moves. The turn is over once the heading of the
    // profile in use differs from the one read before.
    await page.mouse.move(330, 500)
    await page.mouse.down()
    await page.mouse.move(80, 500, { steps: 3 })
    await page.mouse.up()
    await repeatUntil(
      page,
      async () => (await name()) !== before,
      () => letPass(page, 20),
    )
  })
  // Read before the replies are released, so it covers just the time without them.
  judge('Frames of a profile without header', await page.evaluate(() => window.bareFrames), 0)
  answer()
  await card(page).getByRole('button', { name: 'close' }).click()
}

const judgeTyping = async (page: Page) => {
  const name = 'dravenridge'
  const field = page.getByLabel('Search for players by name')
  const answer = await holdReplies(page, /\/league\/players/)
  await judgeTasks('typing while no answer comes', page, async () => {
    // Empties the field first, so that only the typed letters count. If 9 of the 11 letters
    // arrive, the result is 2.
    await field.fill('')
    await field.pressSequentially(name, { delay: 50 })
  })
  judge('Letters missing in the field', name.length - (await field.inputValue()).length, 0)
  answer()
}

const run = async () => {
  const league = await openLeague({ webRoot: findApp() })
  const profile = await newProfile('phone')
  // Comes before the app opens, so that drawings are watched from the start.
  await watchDrawings(profile)
  const { page } = await openApp(profile, league.origin)
  await signIn(page)
  await page.getByRole('button', { name: 'No, thanks' }).click()
  await leagueCards(page).filter({ hasText: LEAGUE }).click()
  await openTab(page, 'ADD_PLAYERS')
  await playersOf(page).first().waitFor()
  await letPass(page, 1000)

  await page.mouse.move(200, 600)
  await judgeTasks('scrolling the search', page, () => scroll(page, STEPS, 0, 400))
  // This and the next two each begin on the player search and leave it open again, which the
  // following one relies on.
  await judgeAvatars(page, league)
  await judgeProfiles(page)
  await judgeTyping(page)

  await profile.close()
  await closeBrowser()
  await league.close()
}

runToEnd(run)
