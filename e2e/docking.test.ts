/*
 * Checks that one and the same video element plays on from the player into the dock and back
 * again. The test docks a film by going back, moves a player in a lineup meanwhile, reopens the
 * film and finally closes it from the dock. The time read before reopening is the mark that
 * playback has to pass afterwards.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { isAccessible } from './support/accessibility'
import { takePicture } from './support/browser'
import { leagueCards, openSignedIn } from './support/signIn'
import { useLeague } from './support/useLeague'
import { arrives, becomes } from './support/waits'

const button = (within: Locator | Page, name: RegExp | string) =>
  within.getByRole('button', { exact: true, name })
const cards = (within: Locator | Page) => within.getByTestId('baseMyTeamPlayerCard')
const film = (page: Page) => page.locator('video')
const dock = (page: Page) => page.getByTestId('VIDEO_DOCK_SCREEN')

/**
 * Waits until the page's first video is running and past `from` seconds. While there is no video
 * the function gives null, so the wait goes on. A film that is stuck at 0 doesn't pass the default
 * of 0.2.
 */
const untilPlaying = (page: Page, from = 0.2) =>
  page.waitForFunction((time) => {
    const video = document.querySelector('video')
    return video && !video.paused && video.currentTime > time
  }, from)

const timeOf = (page: Page) => film(page).evaluate((video: HTMLVideoElement) => video.currentTime)

/** Moves the first player who may move, and returns what the app says of it. */
const changeLineup = async (page: Page) => {
  const slots = button(cards(page), 'Slot')
  await slots.first().click()
  const choice = page.getByText('MOVE PLAYER TO SLOT BELOW').locator('visible=true')
  await arrives(choice)
  // The locator searches anew, so it finds the slots that are on show after the first click. The
  // last visible one is the target.
  await button(cards(page), 'Slot').locator('visible=true').last().click()
  const toast = page.getByTestId('toast').getByText(/ moved to /)
  await toast.waitFor()
  return toast.textContent()
}

describe('a docked film', () => {
  const league = useLeague({ seasonStart: { week: 7, day: 'Sunday', time: '12:00' } })

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}, it plays on while its viewer sets his lineup`, async () => {
      const { complaints, page, profile } = await openSignedIn(league().origin, size)
      await button(page, 'No, thanks').click()
      await page.getByTestId('VIDEO_CARD').first().click()
      await untilPlaying(page)
      // A handle stays tied to this very element, whereas a locator searches again at each use.
      // The comparison after reopening depends on that.
      const picture = await film(page).elementHandle()
      await page.goBack()
      await dock(page).waitFor()
      await takePicture(page, `${size}-docked`)
      await isAccessible(page)

      await leagueCards(page).first().click()
      await page.getByTestId('TEAM_ROSTER_TAB').click()
      await cards(page).first().waitFor()
      assert.ok(await changeLineup(page))
      await takePicture(page, `${size}-docked-lineup`)

      // A film that started again from 0 would not pass this mark at once: docked at 12 seconds,
      // it has to get beyond 12.
      const before = await timeOf(page)
      await button(dock(page), /^Open /).click()
      await page.getByRole('dialog', { name: 'Video player' }).waitFor()
      await untilPlaying(page, before)
      assert.ok(await film(page).evaluate((video, first) => video === first, picture))
      await takePicture(page, `${size}-undocked`)

      await page.goBack()
      // The button may have either name, but both have to lead to "Play".
      await button(dock(page), /^(Pause|Stop)$/).click()
      await button(dock(page), 'Play').waitFor()
      await button(dock(page), 'Close').click()
      await becomes(page, () => film(page).count(), 0)
      await cards(page).first().waitFor()
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }
})
