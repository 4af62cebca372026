/*
 * Checks how a docked film gets on with the rest of the app: it must leave content uncovered, give
 * way to a game's film and end with its user's session. The first test takes one docked player
 * through several screens and compares the boxes of elements. The helpers for this measure once,
 * so `becomes` repeats them where the layout may still be moving. The second test follows a
 * position in the video into the request that saves it.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { takePicture } from './support/browser'
import { button, openFilm, untilPlaying } from './support/films'
import { leagueCards, openSignedIn } from './support/signIn'
import { useLeague } from './support/useLeague'
import { arrives, becomes, goOnBy } from './support/waits'

const dock = (page: Page) => page.getByTestId('VIDEO_DOCK_SCREEN')

/**
 * Tells whether two boxes don't overlap. It is enough that they clear each other on one axis, and
 * touching edges count as apart: a box from y 0 to 60 is apart from one that starts at y 60. An
 * element that isn't visible has no box, which fails the assertion instead of passing as apart.
 */
const areApart = async (one: Locator, other: Locator) => {
  const [a, b] = [await one.boundingBox(), await other.boundingBox()]
  assert.ok(a && b)
  const isBeside = a.x + a.width <= b.x || b.x + b.width <= a.x
  return isBeside || a.y + a.height <= b.y || b.y + b.height <= a.y
}

/**
 * Stricter than `areApart`: being side by side isn't enough, as only the vertical positions count.
 */
const isAbove = async (one: Locator, other: Locator) => {
  const [a, b] = [await one.boundingBox(), await other.boundingBox()]
  assert.ok(a && b)
  return a.y + a.height <= b.y
}

/** Checks that a list can be scrolled until its last element is clear of the docked film. */
const isInReach = async (last: Locator) => {
  const page = last.page()
  // This alone may leave the element beneath the dock, because being covered doesn't count as
  // being out of view. The wheel then scrolls the rest of the way.
  await last.scrollIntoViewIfNeeded()
  // The wheel acts on whatever is under the pointer, so the pointer has to be over the content
  // first.
  await page.mouse.move(200, 300)
  await page.mouse.wheel(0, 2000)
  await becomes(page, () => areApart(last, dock(page)), true)
  // A trial click makes the checks of a real one, such as whether something else would receive it,
  // but doesn't press. That matters for a button like "Delete Account".
  await last.click({ trial: true })
}

describe('a docked film', () => {
  // The late games are live.
  const league = useLeague({ seasonStart: { day: 'Sunday', time: '17:30', week: 7 } })

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}, it skips broken films, leaves all content in reach and closes when a game is opened`, async () => {
      const { complaints, page, profile } = await openSignedIn(league().origin, size)
      await profile.grantPermissions(['geolocation'])
      await profile.setGeolocation({ latitude: 40.7, longitude: -74 })

      // Breaks one asset, so that there is a film to skip on the way from "Two minutes of kicks"
      // to "Touchdown!".
      await league().fault('/play/v1/asset/opening-night', 'broken')
      await openFilm(page, 'Two minutes of kicks')
      await untilPlaying(page)
      await page.goBack()
      await dock(page).filter({ hasText: 'Two minutes of kicks' }).waitFor()
      assert.ok(await areApart(page.getByTestId('CONSENT_BANNER'), dock(page)))
      await button(page, 'No, thanks').click()
      // Jumps to one second before the end, so the film runs out by itself and the dock has to
      // move on to the next one.
      await page.locator('video').evaluate((video: HTMLVideoElement) => {
        video.currentTime = video.duration - 1
      })
      await dock(page).filter({ hasText: 'Touchdown!' }).waitFor()
      await league().mend()

      // Opening a film without a connection brings up the toast that is measured against the dock.
      await profile.setOffline(true)
      await goOnBy(page.getByTestId('VIDEO_CARD').filter({ hasText: 'Two minutes' }).first())
      const toast = page.getByTestId('toast')
      await arrives(toast)
      assert.ok(await areApart(toast, dock(page)))
      await takePicture(page, `${size}-docked-toast`)
      await profile.setOffline(false)

      await page.getByTestId('home').evaluate((home) => home.scrollTo(0, 0))
      await goOnBy(button(page, 'Settings'))
      await isInReach(button(page, 'Delete Account'))
      await page.goBack()
      await goOnBy(leagueCards(page).first())
      await goOnBy(page.getByTestId('TEAM_ROSTER_TAB'))
      await isInReach(button(page, 'View All Players'))
      await takePicture(page, `${size}-docked-end`)
      await goOnBy(page.getByRole('button', { name: / QB / }).first())
      await becomes(page, () => isAbove(dock(page), button(page, 'Compare').first()), true)
      await takePicture(page, `${size}-docked-profile`)
      await page.goBack()

      await goOnBy(button(page, /^Watch/).first())
      // The dock has to be gone first, so that the docked film isn't taken for the game's.
      await dock(page).waitFor({ state: 'detached' })
      await untilPlaying(page)
      await takePicture(page, `${size}-docked-game`)
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }

  test('it ends when its user signs out, and its last position is saved for them', async () => {
    const { complaints, page, profile } = await openSignedIn(league().origin, 'phone')
    await button(page, 'No, thanks').click()
    await openFilm(page, 'Opening night')
    await untilPlaying(page)
    await page.goBack()
    await dock(page).waitFor()
    await page.getByTestId('home').evaluate((home) => home.scrollTo(0, 0))
    await goOnBy(button(page, 'Settings'))
    await page.locator('video').evaluate((video: HTMLVideoElement) => {
      video.currentTime = 601
    })
    await untilPlaying(page, 601)
    await button(dock(page), 'Pause').click()
    // Listening starts before the sign-out, which may send the request at once. The pattern ends
    // in `$`, so an address that goes on after `history` doesn't match.
    const keeping = page.waitForRequest(/utilities\/v1\/history$/)
    await goOnBy(page.getByTestId('SETTINGS_LOG_OUT_BUTTON'))
    await goOnBy(button(page.getByRole('dialog'), 'Log Out'))
    await page.locator('video').waitFor({ state: 'detached' })
    const request = await keeping
    // `response()` gives null for a request that failed. The status is then undefined, and the
    // comparison fails.
    assert.equal((await request.response())?.status(), 200)
    const { id, time } = request.postDataJSON()
    assert.equal(id, 'opening-night')
    // The video was moved to 601 and played on from there, so a saved time of 600 or less would be
    // an older position.
    assert.ok(time > 600, `${time}`)
    await dock(page).waitFor({ state: 'detached' })
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})
