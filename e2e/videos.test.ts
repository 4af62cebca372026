/*
 * Plays films in a browser against a league server and checks the state of the video element
 * itself, not just the labels of its controls. The tests scroll home to a card and open it in the
 * player dialog. Where a film can be played, they wait for its position to move before they use
 * the controls, which are brought back first because they can disappear. All tests take the league
 * from one useLeague call, but each has its own profile and closes it at the end.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, takePicture } from './support/browser'
import { openSignedIn } from './support/signIn'
import { useLeague } from './support/useLeague'
import { becomes, goOnBy, letPass, repeatUntil } from './support/waits'

const button = (page: Page, name: string) => page.getByRole('button', { exact: true, name })

const player = (page: Page) => page.getByRole('dialog', { name: 'Video player' })

/**
 * Scrolls home by 400 pixels at a time, because isVisible answers at once and doesn't wait for a
 * card. If several cards have the title, the first is taken. It returns once the dialog is there,
 * which says nothing yet about whether the film plays.
 */
const openFilm = async (page: Page, title: string) => {
  const story = page.getByTestId('VIDEO_CARD').filter({ hasText: title }).first()
  await page.getByTestId('home').waitFor()
  await repeatUntil(
    page,
    () => story.isVisible(),
    () => page.getByTestId('home').evaluate((home) => home.scrollBy(0, 400)),
  )
  await goOnBy(story)
  await player(page).waitFor()
}

/**
 * The time is rounded down so that it can be compared with whole seconds: a film paused at 60.4 s
 * gives 60.
 */
const film = (page: Page) =>
  page.locator('video').evaluate((video: HTMLVideoElement) => ({
    isPaused: video.paused,
    rate: video.playbackRate,
    time: Math.floor(video.currentTime),
  }))

/**
 * A video stops being paused as soon as play is called, even if no picture has come yet, so the
 * position must have passed a mark too. The mark is handed over as an argument, since the function
 * runs in the page and can't see variables of the test.
 */
const untilPlaying = (page: Page, from = 0.2) =>
  page.waitForFunction((time) => {
    const video = document.querySelector('video')
    return video && !video.paused && video.currentTime > time
  }, from)

/** They leave a playing film alone after a while. */
const showControls = async (page: Page) => {
  await becomes(page, () => page.getByRole('progressbar', { name: 'Loading' }).count(), 0)
  // count doesn't wait, so the loading bar must be gone before this looks. The click is left out
  // if the controls are still there.
  if (await button(page, 'Show controls').count()) await page.mouse.click(60, 300)
  await button(page, 'Close').waitFor()
}

/** Another page comes before this one, or goes. */
const setHidden = (page: Page, isHidden: boolean) =>
  page.evaluate((hidden) => {
    // This property of the document itself covers the browser's own getter. Without configurable,
    // the second call would throw when it sets another value. No event follows from the change, so
    // it is sent by hand.
    Object.defineProperty(document, 'hidden', { configurable: true, value: hidden })
    document.dispatchEvent(new Event('visibilitychange'))
  }, isHidden)

describe('videos', () => {
  const league = useLeague()

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}, a film is led as its viewer wants it, and waits while he is away`, async () => {
      const profile = await newProfile(size)
      const { complaints, page } = await openApp(profile, league().origin)
      await openFilm(page, 'Two minutes of kicks')
      await untilPlaying(page)
      await showControls(page)
      await button(page, 'Pause').click()
      await takePicture(page, `${size}-video-paused`)
      await isAccessible(page)

      const bar = await page.getByRole('slider', { name: 'Scrubber' }).boundingBox()
      assert.ok(bar)
      const height = bar.y + bar.height / 3
      await page.mouse.move(bar.x + bar.width / 4, height)
      await page.mouse.down()
      // The steps send moves in between, as a real drag does, and the preview picture must appear
      // before the button is released. Half of the bar is half of two minutes, so the paused film
      // must then stand at 60 s.
      await page.mouse.move(bar.x + bar.width / 2, height, { steps: 5 })
      await player(page).locator('img[src^="data:image/jpeg"]').first().waitFor()
      await takePicture(page, `${size}-video-sought`)
      await page.mouse.up()
      await becomes(page, async () => (await film(page)).time, 60)

      await button(page, 'Closed Captions').click()
      await button(page, 'Toggle options menu').click()
      await page.getByRole('button', { name: /Speed/ }).click()
      await takePicture(page, `${size}-video-speed`)
      await page.getByText('1.5x').click()
      await page.keyboard.press('Escape')
      await becomes(page, async () => (await film(page)).rate, 1.5)

      await showControls(page)
      await button(page, 'Play').click()
      await untilPlaying(page, 60)
      await player(page).getByText('[The crowd sings]').waitFor()
      await setHidden(page, true)
      await becomes(page, async () => (await film(page)).isPaused, true)
      // Read while the film is paused, so it is the place to go on from. If it stopped at 63.7 s,
      // time is 63, and a reading above 65 right after the return would mean that it had run on
      // unseen.
      const { time } = await film(page)
      await setHidden(page, false)
      await untilPlaying(page, time)
      assert.ok((await film(page)).time <= time + 2)

      const { height: high, width } = page.viewportSize() ?? { height: 0, width: 0 }
      await page.setViewportSize({ height: width, width: high })
      await untilPlaying(page, time)
      await takePicture(page, `${size}-video-turned`)
      await page.keyboard.press('Escape')
      await player(page).waitFor({ state: 'detached' })
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }

  test('what can’t be watched says why, and leads back to home', async () => {
    const profile = await newProfile('phone')
    const { page } = await openApp(profile, league().origin)
    const films = [
      ['The locker room camera', 'Sign in with your TV provider to watch this.'],
      ['Last season’s anthem', 'This video is no longer available.'],
      ['The oldest tape', 'Fumble! Looks like there was a problem with the video.'],
    ] as const
    for (const [title, text] of films) {
      await openFilm(page, title)
      await player(page).getByText(text).waitFor()
      await isAccessible(page)
      await button(page, 'Close').click()
      await player(page).waitFor({ state: 'detached' })
    }
    await profile.close()
  })

  test('a live stream says so, and stays at its edge', async () => {
    const profile = await newProfile('phone')
    const { page } = await openApp(profile, league().origin)
    await openFilm(page, 'Live: from stadium to stadium')
    await untilPlaying(page)
    await showControls(page)
    await player(page).getByText('LIVE', { exact: true }).waitFor()
    // Seconds between the picture and the newest moment that can be reached. With nothing to seek
    // in, the result is NaN, and the comparison at the end fails instead of passing by chance.
    const edge = () =>
      page
        .locator('video')
        .evaluate(({ currentTime, seekable }: HTMLVideoElement) =>
          seekable.length ? seekable.end(seekable.length - 1) - currentTime : Number.NaN,
        )
    const before = await edge()
    await button(page, 'Stop').click()
    // Long enough to tell the two cases apart: from 3 s behind, a stream that went on where it
    // stopped would be about 9 s behind, but less than 7 is demanded.
    await letPass(page, 6000)
    await showControls(page)
    await button(page, 'Play').click()
    await untilPlaying(page)
    assert.ok((await edge()) < before + 4, `${before} s behind, then ${await edge()}`)
    await profile.close()
  })

  test('how far a user has come in a long film is kept', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    await openFilm(page, 'Opening night')
    await untilPlaying(page)
    await showControls(page)
    const bar = await page.getByRole('slider', { name: 'Scrubber' }).boundingBox()
    assert.ok(bar)
    await page.mouse.click(bar.x + bar.width / 2, bar.y + bar.height / 3)
    await untilPlaying(page, 590)
    // Closing the player sends this request, so the wait must begin before the key is pressed. It
    // is awaited only afterwards, or the test would stand still here.
    const keeping = page.waitForRequest(/utilities\/v1\/history$/)
    await page.keyboard.press('Escape')
    const { finished, id, time, type } = (await keeping).postDataJSON()
    assert.deepEqual([finished, id, type], [false, 'opening-night', 'replays'])
    assert.ok(time >= 590 && time < 620, `${time}`)
    await profile.close()
  })
})
