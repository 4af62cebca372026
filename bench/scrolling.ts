// Measures quick scrolling through long lists, on a processor as slow as a cheap phone's.
// npx tsx bench/scrolling.ts builds the app first; WEB_ROOT=<folder> uses an existing build.
import type { Page } from 'playwright-core'
import { closeBrowser, newProfile, openApp, SIZES } from '../e2e/support/browser'
import { openLeague } from '../e2e/support/league'
import { leagueCards, ROBIN, signIn } from '../e2e/support/signIn'
import { goOnBy, letPass } from '../e2e/support/waits'
import { DRAFTER } from '../server/leagues/owners'
import { findApp } from './support/buildApp'
import { isQuick } from './support/isQuick'
import { judgeTasks } from './support/judge'
import { runToEnd } from './support/runToEnd'

/**
 * The processor's work takes four times as long at this rate.
 */
const SLOWDOWN = 4
/** A phone's pixel density, because it changes how the browser draws. */
const SCREEN = { ...SIZES.phone, deviceScaleFactor: 2.625, mobile: false }
/**
 * A full run turns the wheel by 100 × 100 = 10,000 pixels in at least 1.6 seconds, a quick one by
 * 500 pixels.
 */
const STEPS = isQuick ? 5 : 100
/**
 * In ms, about one frame at 60 frames per second.
 */
const STEP_TIME = 16
const STEP = 100

/**
 * Nothing scrolls back at the end, so when `judgeTasks` repeats this, the list goes on from where
 * it stopped.
 */
const scrollDown = async (page: Page) => {
  for (let step = 0; step < STEPS; step += 1) {
    await page.mouse.wheel(0, STEP)
    await page.waitForTimeout(STEP_TIME)
  }
}

/** The league whose list of players has the most rows and columns. */
const openLargestLeague = (page: Page) =>
  leagueCards(page).filter({ hasText: 'The Overtime Society' }).click()

/**
 * Each `open` starts from the signed-in home and ends when the list has its first entry. An
 * `undefined` user counts as an omitted argument of `signIn`.
 */
const LISTS = [
  {
    list: 'the feed',
    user: undefined,
    open: async (page: Page) => {
      await openLargestLeague(page)
      await page.getByTestId('FEED_TAB').click()
      await page.getByTestId('leagueFeed').getByRole('button').first().waitFor()
    },
  },
  {
    list: 'the players',
    user: undefined,
    open: async (page: Page) => {
      await openLargestLeague(page)
      await page.getByTestId('ADD_PLAYERS_TAB').click()
      await page.getByTestId('ADD_PLAYERS_SCREEN').getByRole('rowheader').first().waitFor()
    },
  },
  {
    list: 'a draft’s players',
    user: { ...ROBIN, email: DRAFTER.email },
    open: async (page: Page) => {
      await goOnBy(page.getByRole('button', { name: 'Enter Draft' }).first())
      await page.getByRole('tab', { name: 'Players' }).click()
      await page.getByRole('rowheader').first().waitFor()
    },
  },
]

const run = async () => {
  const league = await openLeague({ webRoot: findApp() })
  // Each list gets a new profile, so that no sign-in or stored data carries over from the previous
  // one.
  for (const { list, open, user } of LISTS) {
    const profile = await newProfile('phone')
    const { page } = await openApp(profile, league.origin)
    await signIn(page, user)
    await page.getByRole('button', { name: 'No, thanks' }).click()
    const session = await profile.newCDPSession(page)
    // Set before the list opens, so that it is already laid out and drawn at this density.
    await session.send('Emulation.setDeviceMetricsOverride', SCREEN)
    await open(page)
    await letPass(page, 2000)
    // Comes after the list has opened and settled, so that only the scrolling is slowed down.
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
    // Wheel events go to whatever is under the pointer, so it must be over the list.
    await page.mouse.move(200, 600)
    await judgeTasks(`scrolling ${list}`, page, () => scrollDown(page))
    await profile.close()
  }
  await closeBrowser()
  await league.close()
}

runToEnd(run)
