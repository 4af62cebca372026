/*
 * Drives two browser windows against one league server: one profile opens the page that acts as a
 * television, the other signs in to the app and sends it a film or a live channel. The tests act
 * on one side and wait for the effect on the other, through its buttons, its texts or the state of
 * its video element. For lost connections they cut the television's line with the server's fault
 * call, take one profile offline, or both. The browser is closed before each test, but the league
 * server is shared.
 */
import assert from 'node:assert/strict'
import { beforeEach, describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { isAccessible } from './support/accessibility'
import { closeBrowser, newProfile, openApp, takePicture } from './support/browser'
import { button, openFilm, player, press, untilPlaying } from './support/films'
import { leagueCards, openSignedIn } from './support/signIn'
import { useLeague } from './support/useLeague'
import { becomes, goOnBy } from './support/waits'
import { allowLocation } from './support/watching'

/** Opens the page that acts as a television, in another browser window. */
const openTelevision = async (origin: string) => {
  // The television has a profile of its own, so a test can take it offline or intercept its
  // requests without touching the app.
  const profile = await newProfile('tablet')
  const page = await profile.newPage()
  await page.goto(`${origin}/league-site`)
  await page.getByRole('link', { name: 'Television' }).click()
  await page.getByRole('heading', { name: 'Living room TV' }).waitFor()
  return { page, profile }
}

/** The state of the page's video element. */
const film = (page: Page) =>
  page.locator('video').evaluate(({ currentTime, muted, paused }: HTMLVideoElement) => ({
    isMuted: muted,
    isPaused: paused,
    time: currentTime,
  }))

/**
 * Waits for the dialog but doesn't open it, so an earlier step has to. Besides televisions, it can
 * pick "This device", which brings the film back into the app.
 */
const choose = (page: Page, screen: string) =>
  page.getByRole('dialog', { name: 'TVs' }).getByLabel(`${screen} option`).click()

/**
 * Returns no boolean: it waits until the button has the given state, and fails by timeout if it
 * never does. Without the exact match, "Captions" would also find "Closed Captions".
 */
const isPressed = (page: Page, name: string, pressed: boolean) =>
  page.getByRole('button', { exact: true, name, pressed }).waitFor()

/** A time with live games. */
const SUNDAY = { week: 7, day: 'Sunday', time: '17:30' } as const

describe('casting', () => {
  // The signature from a sign-in expires quickly here, so that televisions only accept the user if
  // the app gets a new one.
  const league = useLeague({ seasonStart: SUNDAY, signatureSeconds: 20 })
  // A television left open by the last test would disturb the next one. It closes only now, since
  // the report of a failed test describes its open pages.
  beforeEach(closeBrowser)

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}, a film continues on a television and then in the app, at the same second`, async () => {
      const { page: television } = await openTelevision(league().origin)
      const { complaints, page } = await openSignedIn(league().origin, size)
      await openFilm(page, 'Two minutes of kicks')
      await choose(page, 'Living room TV')
      await player(page)
        .getByText(/Playing on .*Living room TV/)
        .waitFor()
      await untilPlaying(television)

      // From here on, a control is pressed on one side and its effect awaited on the other, in
      // both directions: pause and play, then captions, then mute.
      await button(page, 'Pause').click()
      await becomes(television, async () => (await film(television)).isPaused, true)
      await takePicture(page, `${size}-casting`)
      await isAccessible(page)
      await isAccessible(television)
      await button(television, 'Play').click()
      await button(page, 'Pause').waitFor()
      await button(page, 'Closed Captions').click()
      await isPressed(television, 'Captions', true)
      await button(television, 'Captions').click()
      await isPressed(page, 'Closed Captions', false)
      await button(page, 'Mute').click()
      await isPressed(television, 'Mute', true)
      await button(television, 'Mute').click()
      await button(page, 'Mute').waitFor()

      // After a lost connection, commands sent meanwhile still arrive.
      await league().fault('/league-site/television/line', 'cut')
      // Pressed right after the cut, so the command has to survive until the line is back. The 10
      // in the next step matches the ten seconds of this seek.
      await button(page, 'Seek 10 Seconds Forward').click()
      await untilPlaying(television, 10)
      await takePicture(television, `${size}-casting-television`)

      await button(page, 'Cast').click()
      await isAccessible(page)
      // The television plays on until the film has moved, so this time is only a lower bound for
      // where the app starts.
      const { time } = await film(television)
      const readAt = Date.now()
      await choose(page, 'This device')
      await untilPlaying(page, time)
      const secondsSince = (moment: number) => (Date.now() - moment) / 1000
      // The upper bound: the film may be ahead by the real time that has passed, plus two seconds.
      // If it was read at 12 and 3 seconds have gone by, it must be below 17. The clock is read
      // after the film's time, so the wait for that reading counts as passed time too.
      assert.ok((await film(page)).time < time + 2 + secondsSince(readAt))
      await television.getByText(/^Open a video/).waitFor()

      await press(page, 'Cast')
      await choose(page, 'Living room TV')
      await untilPlaying(television, time)
      // Nothing is chosen in the dialog this time. When the television goes away by itself, the
      // app has to say so and carry on with the film.
      await button(television, 'Switch off').click()
      await page.getByText(/Living room TV was turned off/).waitFor()
      await untilPlaying(page, time)
      await takePicture(page, `${size}-casting-over`)
      // Comparing the list itself, and not its length, puts the complaints into the message of a
      // failed test.
      assert.deepEqual(complaints, [])
    })
  }

  test('a live channel stopped on the television can be started again, and plays on while the user is elsewhere', async () => {
    const { page: television } = await openTelevision(league().origin)
    const { complaints, page, profile } = await openSignedIn(league().origin, 'phone')
    await allowLocation(profile)
    await button(page, 'No, thanks').click()
    await leagueCards(page).first().click()
    await goOnBy(page.getByTestId('MATCHUP_TAB'))
    await goOnBy(page.getByTestId('NAVIGATOR_WATCH_BUTTON').last())
    await choose(page, 'Living room TV')
    await untilPlaying(television)
    await button(television, 'Stop').click()
    // The greeting shows that the television still belongs to Robin. These tests expect it after a
    // stop or a close, and "Open a video" once the film has moved to the app or the user has
    // signed out.
    await television.getByText(/^Hello, Robin!/).waitFor()
    await button(page, 'Play').click()
    await untilPlaying(television, (await film(television)).time)

    await page.goBack()
    const dock = page.getByTestId('VIDEO_DOCK_SCREEN')
    await button(dock, 'Stop').waitFor()
    // The time is read before the wait begins, so the channel has to go on from where it was after
    // the user left the player.
    await untilPlaying(television, (await film(television)).time)
    await takePicture(page, 'phone-casting-docked')
    await button(dock, 'Close').click()
    await television.getByText(/^Hello, Robin!/).waitFor()
    assert.deepEqual(complaints, [])
  })

  /** Plays a film on a television, from a phone. */
  const castFilm = async () => {
    // Both profiles are returned, so that a test can disconnect either side: livingRoom belongs to
    // the television, profile to the phone.
    const { page: television, profile: livingRoom } = await openTelevision(league().origin)
    const { complaints, page, profile } = await openSignedIn(league().origin, 'phone')
    await button(page, 'No, thanks').click()
    await openFilm(page, 'Two minutes of kicks')
    await choose(page, 'Living room TV')
    await untilPlaying(television)
    return { complaints, livingRoom, page, profile, television }
  }

  test('a television without a connection plays on, and the app goes on controlling it', async () => {
    const { complaints, livingRoom, page, television } = await castFilm()
    await button(page, 'Closed Captions').click()
    await isPressed(television, 'Captions', true)
    // Offline, the video can only play what it has already loaded, so this waits until the first
    // buffered range ends within a second of the film's end. For a film of 120 seconds it has to
    // end after 119. A missing video or an unknown duration gives a falsy value, and the check is
    // repeated.
    await television.waitForFunction(() => {
      const { buffered, duration } = document.querySelector('video') ?? {}
      return duration && buffered?.length && buffered.end(0) > duration - 1
    })
    await livingRoom.setOffline(true)
    // The league notices a lost connection within five seconds.
    const { time } = await film(television)
    // Fourteen more seconds outlast those five, so the pause below is pressed when the league
    // already knows that the television is gone.
    await untilPlaying(television, time + 14)
    await button(page, 'Pause').click()
    // The pause was pressed while the television was offline, so it can take effect only from here
    // on.
    await livingRoom.setOffline(false)
    await becomes(television, async () => (await film(television)).isPaused, true)
    await button(page, 'Play').click()
    await untilPlaying(television, (await film(television)).time)
    await button(page, 'Pause').waitFor()
    assert.deepEqual(complaints, [])
  })

  test('a film on a television ends after a sign-out without a connection, once the app reaches it', async () => {
    const { complaints, page, profile, television } = await castFilm()
    await page.reload()
    await page.getByTestId('VIDEO_DOCK_SCREEN').waitFor()
    await goOnBy(button(page, 'Settings'))
    await page.getByTestId('SETTINGS_LOG_OUT_BUTTON').waitFor()
    // A load that fails would cover the settings.
    await page.waitForLoadState('networkidle')

    // With the phone offline and the television's line cut, the sign-out can't reach the
    // television, which is why the film still plays after it.
    await profile.setOffline(true)
    await league().fault('/league-site/television/line', 'cut')
    await goOnBy(page.getByTestId('SETTINGS_LOG_OUT_BUTTON'))
    await goOnBy(button(page.getByRole('dialog'), 'Log Out'))
    await page.getByText(/^Log in to play/).waitFor()
    // With its page closed, the app has no running code left that could deliver the sign-out. The
    // page opened below shares only the profile, so the news has to come from what that has
    // stored.
    await page.close()
    await untilPlaying(television, (await film(television)).time)

    await profile.setOffline(false)
    const { complaints: later } = await openApp(profile, league().origin)
    await television.getByText(/^Open a video/).waitFor()
    assert.deepEqual([...complaints, ...later], [])
  })

  test('a film that the television can’t load plays once it can, and a missing one is skipped', async () => {
    const { complaints, livingRoom, page, television } = await castFilm()
    // Only the television's requests are aborted. The app's own still work, and its player has to
    // report a failure that happened elsewhere.
    await livingRoom.route('**/play/v1/asset/**', (route) => route.abort())
    await press(page, 'Skip Forward')
    await button(player(page), 'Reload').waitFor()
    await takePicture(page, 'phone-casting-failed')
    await livingRoom.unrouteAll({ behavior: 'ignoreErrors' })
    // Nobody presses "Reload": the film has to start by itself as soon as its requests get
    // through.
    await untilPlaying(television)
    await player(page)
      .getByText(/Playing on .*Living room TV/)
      .waitFor()

    // The films follow each other as "Touchdown!", "Two minutes of kicks", "Opening night". Two
    // steps back lead to the first, so that the missing one comes next. Waiting for each title
    // keeps the second press from overtaking the first.
    for (const title of ['Two minutes of kicks', 'Touchdown!']) {
      await press(page, 'Skip Backward')
      await television.getByText(title).waitFor()
    }
    await untilPlaying(television)
    await livingRoom.route('**/asset/two-minutes-of-kicks', (route) =>
      route.fulfill({ json: {}, status: 404 }),
    )
    // Jumps to the last second, so that the film ends by itself and the next one is due at once.
    await television.locator('video').evaluate((video: HTMLVideoElement) => {
      video.currentTime = video.duration - 1
    })
    await television.getByText('Opening night').waitFor()
    await untilPlaying(television)
    assert.deepEqual(complaints, [])
  })

  test('a phone that comes back leaves the television to the tablet that uses it by now', async () => {
    const { complaints, page, profile, television } = await castFilm()
    // The phone is cut off before the tablet takes over, so it can't learn of the change until it
    // is back online.
    await profile.setOffline(true)
    await league().fault('/league-site/television/line', 'cut')
    const { page: tablet } = await openSignedIn(league().origin, 'tablet')
    await openFilm(tablet, 'Opening night')
    await choose(tablet, 'Living room TV')
    await television.getByText('Opening night').waitFor()
    await untilPlaying(television)

    await profile.setOffline(false)
    await page.getByText('Another device has used your TV since then.').waitFor()
    await takePicture(page, 'phone-casting-taken')
    // The phone continues its film on its own screen, while the television has to stay with the
    // tablet's film.
    await untilPlaying(page)
    await untilPlaying(television, (await film(television)).time)
    await television.getByText('Opening night').waitFor()
    await tablet
      .getByText(/Playing on .*Living room TV/)
      .first()
      .waitFor()
    assert.deepEqual(complaints, [])
  })

  // The last test, since it ends the session that the others share.
  test('a film on a television ends when it is closed in the app, and when its user signs out', async () => {
    const { complaints, page, television } = await castFilm()
    await page.keyboard.press('Escape')
    await television.getByText(/^Hello, Robin!/).waitFor()

    // No television is chosen here. Closing a film ends only the film, and the next one opens on
    // the same television.
    await openFilm(page, 'Two minutes of kicks')
    await untilPlaying(television)
    // The restarted app docks the film again.
    await page.reload()
    await page.getByTestId('VIDEO_DOCK_SCREEN').waitFor()
    await page.getByTestId('home').evaluate((home) => home.scrollTo(0, 0))
    await goOnBy(button(page, 'Settings'))
    await goOnBy(page.getByTestId('SETTINGS_LOG_OUT_BUTTON'))
    await goOnBy(button(page.getByRole('dialog'), 'Log Out'))
    await television.getByText(/^Open a video/).waitFor()
    await page.getByTestId('VIDEO_DOCK_SCREEN').waitFor({ state: 'detached' })
    assert.deepEqual(complaints, [])
  })
})
