/*
 * Plays a film in the browser and compares the measurements that the league's server has received
 * with what the viewer did. With consent, the tests pause, seek, resume and leave at known
 * positions, and expect one note for each step, in order. After a refusal, no list may hold a
 * note. The server keeps the notes between tests, so they are deleted before each one.
 */
import assert from 'node:assert/strict'
import { beforeEach, describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { newProfile, openApp, type SizeName, takePicture } from './support/browser'
import { button, openFilm, player, press, untilPlaying } from './support/films'
import { useLeague } from './support/useLeague'
import { becomes, letPass } from './support/waits'

interface Note {
  readonly event?: string
  readonly position?: string
}

type Measured = Readonly<Record<string, readonly Note[]>>

const timeOf = (page: Page) =>
  page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime)

const seekToMiddle = async (page: Page) => {
  const bar = await player(page).getByRole('slider', { name: 'Scrubber' }).boundingBox()
  assert.ok(bar)
  // Half of the bar's width is the middle of the film, at about 60 seconds.
  await page.mouse.click(bar.x + bar.width / 2, bar.y + bar.height / 3)
}

const close = async (page: Page) => {
  await page.keyboard.press('Escape')
  await player(page).waitFor({ state: 'detached' })
}

describe('watching a video', () => {
  const league = useLeague()
  beforeEach(() => fetch(`${league().origin}/measurements`, { method: 'DELETE' }))

  const measured = async (): Promise<Measured> =>
    (await fetch(`${league().origin}/measurements`)).json()

  const openHome = async (size: SizeName) => {
    const profile = await newProfile(size)
    const { complaints, page } = await openApp(profile, league().origin)
    await button(page, 'Choose').waitFor()
    return { complaints, page, profile }
  }

  for (const size of ['phone', 'tablet'] as const) {
    test(`is measured on a ${size} if the viewer has agreed`, async () => {
      const { complaints, page, profile } = await openHome(size)
      await button(page, 'Choose').click()
      await page.getByRole('switch', { name: 'Analytics' }).click()
      await button(page, 'Save').click()
      await openFilm(page, 'Two minutes of kicks')
      await untilPlaying(page, 1)
      await press(page, 'Pause')
      // Read after the pause, so the position stands still and can be compared exactly with the
      // note.
      const pausedAt = await timeOf(page)
      await seekToMiddle(page)
      await press(page, 'Play')
      await untilPlaying(page, 62)
      const leftAt = await timeOf(page)
      await close(page)

      // Where each event should happen, in seconds.
      const places = { leave: leftAt, pause: pausedAt, resume: 60, seek: 60, session: 0, start: 0 }
      const order = ['session', 'start', 'pause', 'seek', 'resume', 'leave']
      const ofAudience = async () => (await measured()).comscore ?? []
      await becomes(page, async () => (await ofAudience()).map(({ event }) => event), order)
      for (const { event, position } of await ofAudience()) {
        // An event without an expected place gets NaN. No comparison with NaN is true, so the
        // assertion fails instead of skipping it. Otherwise 2 seconds of difference are allowed: a
        // seek noted at 61.4 is 1.4 away from 60 and passes.
        const place = Object.entries(places).find(([name]) => name === event)?.[1] ?? Number.NaN
        assert.ok(Math.abs(Number(position) - place) <= 2, `${event} at ${position}, not ${place}`)
      }
      // Less strict than the check above: each event must be in this list at least once, in
      // whatever order, and further ones are allowed.
      const missing = async () => {
        const { media = [] } = await measured()
        return order.filter((event) => !media.some((note) => note.event === event))
      }
      await becomes(page, missing, [])
      const { adNonces, attribution } = await measured()
      // Both lists must exist and be empty; a missing one would be undefined and fail.
      assert.deepEqual([adNonces, attribution], [[], []])

      await page.goto(`${league().origin}/league-site/measurements`)
      // The number in the link is that of the six events in order.
      await page.getByRole('link', { name: /^Audience · 6$/ }).click()
      await page.getByText(/start at 0 s/).waitFor()
      await takePicture(page, `${size}-measurements`)
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }

  test('isn’t measured if the viewer has refused', async () => {
    const { page, profile } = await openHome('phone')
    await button(page, 'No, thanks').click()
    await openFilm(page, 'Two minutes of kicks')
    await untilPlaying(page, 1)
    await close(page)
    // Nothing can be awaited when no note is expected, so this leaves time for a late one to
    // arrive.
    await letPass(page, 500)
    assert.deepEqual(Object.values(await measured()).flat(), [])
    await profile.close()
  })
})
