/*
 * Plays streams that have ads built into them and checks what the player makes of the ad breaks.
 * The tests jump to chosen seconds of the stream and look for the countdown that is shown during
 * an ad. Because a jump only works within the part that has loaded so far, each one waits for the
 * stream to reach its target first.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { takePicture } from '../e2e/support/browser'
import { press as pressInPlayer, untilPlaying } from '../e2e/support/films'
import { becomes } from '../e2e/support/waits'
import { galleryOfTests } from './support'

/** The league's clock starts while Sunday's late games are on. */
const { league, open } = galleryOfTests({
  seasonStart: { day: 'Sunday', time: '17:30', week: 7 },
})

/**
 * Takes the last button of this name, as the page may hold several.
 */
const press = (page: Page, name: string) =>
  page.getByRole('button', { exact: true, name }).last().click()

/**
 * Matches a countdown below one minute, such as "Ad : (0:07)".
 */
const countdown = (page: Page) => page.getByText(/^Ad : \(0:\d\d\)$/)

/** Waits until the stream reaches this second, and goes there. */
const passTo = async (page: Page, second: number) => {
  // Before the video exists or has a seekable part, the result is falsy and the wait goes on. The
  // end must lie beyond the target, not just at it.
  await page.waitForFunction((time) => {
    const { seekable } = document.querySelector('video') ?? {}
    return seekable?.length && seekable.end(0) > time
  }, second)
  await page.locator('video').evaluate((video: HTMLVideoElement, time) => {
    video.currentTime = time
  }, second)
}

test('a video’s time doesn’t include the ads in its stream', async () => {
  const { page, complaints, close } = await open('stitchedStreams', 'tablet')
  await press(page, 'A video with ads')
  await countdown(page).waitFor()
  await passTo(page, 11.5)
  await countdown(page).waitFor({ state: 'detached' })

  await untilPlaying(page, 13)
  // The controls of a playing video disappear.
  await pressInPlayer(page, 'Pause')
  const line = page.getByRole('slider', { name: 'Scrubber' })
  // The element's own time was set to 11.5 seconds, yet the slider must show less than 10, because
  // the ad before the film doesn't count.
  assert.match((await line.getAttribute('aria-valuetext')) ?? '', /^00:0\d of 20:00$/)
  await takePicture(page, 'stitched-film')
  await pressInPlayer(page, 'Play')

  // A jump to this second lands in a later ad break.
  await passTo(page, 407.5)
  await countdown(page).waitFor()
  assert.deepEqual(complaints, [])
  await close()
})

test('a game has two ad breaks, and the player tells the server which program is on', async () => {
  const { page, complaints, close } = await open('stitchedStreams')
  let session = ''
  // Until the games have loaded, the player shows a channel, which has a session of its own.
  page.on('request', (request) => {
    // Requests for other addresses keep the value found so far, and a later match replaces it. So
    // the game's session takes the place of the channel's.
    session = /sessions\/([^/]+)\/access\.json$/.exec(request.url())?.[1] ?? session
  })
  await press(page, 'A game with ads')
  await countdown(page).waitFor()
  await takePicture(page, 'stitched-game')
  // This request comes from the test and not from the page. It is repeated, since the player may
  // report the program a little later than the countdown appears.
  await becomes(
    page,
    async () => (await fetch(`${league().origin}/server/session?anvsid=${session}`)).json(),
    { dfp_ad_video: '/qorn' },
  )

  // The clock has to move before the jump, which waits until the stream goes beyond second 13.
  league().clock.putForward(12_000)
  await passTo(page, 13)
  await countdown(page).waitFor({ state: 'detached' })
  // The second break: the countdown had gone and must come back.
  await passTo(page, 20.5)
  await countdown(page).waitFor()
  assert.deepEqual(complaints, [])
  await close()
})
