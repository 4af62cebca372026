/*
 * Tests the playback of videos in the browser: the controls, the screens that open a video,
 * errors, live streams, damaged data, and the position kept for later. The tests press what a user
 * would press, but judge by the video element itself, whose time, speed and pause they read from
 * the page. What can't be had on demand is imitated, such as a hidden page, a turned device, a
 * broken piece of a stream or a lost connection. Waits for playback are often given a time, so
 * that a test goes on only when the film has got that far.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Page, Route } from 'playwright-core'
import { MINUTE } from '@/util/durations'
import { PIECE_SECONDS } from '../server/videos/streams/cutFilm'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, takePicture } from './support/browser'
import { areHidden, button, openFilm, player, press, untilPlaying } from './support/films'
import { openSignedIn } from './support/signIn'
import { useLeague } from './support/useLeague'
import { arrives, becomes, goOnBy, holdRequests, repeatUntil } from './support/waits'

const stories = (page: Page) => page.getByRole('dialog', { name: 'Stories' })
const scrubber = (page: Page) => player(page).getByRole('slider', { name: 'Scrubber' })

const close = async (page: Page) => {
  await page.keyboard.press('Escape')
  // Waits until the dialog has left the document, so that the next step can't find the one that is
  // closing.
  await page.getByRole('dialog').waitFor({ state: 'detached' })
}

/** The state of the video element. */
const film = (page: Page) =>
  page.locator('video').evaluate((video: HTMLVideoElement) => ({
    behind: video.seekable.length
      ? video.seekable.end(video.seekable.length - 1) - video.currentTime
      : 0,
    isPaused: video.paused,
    rate: video.playbackRate,
    time: video.currentTime,
  }))

/** Plays a stream from just before `time`, where its data arrives damaged `times` times. */
const playDamaged = async (page: Page, time: number, times: number) => {
  const damage = async (route: Route) => {
    const response = await route.fetch()
    const body = await response.body()
    // Zeros everything after the name of the `mdat` box, which holds the pictures or sound of an
    // MP4 piece. The boxes before it, the length and the headers stay as they were, so the piece
    // arrives normally and fails only when it is decoded.
    await route.fulfill({ body: body.fill(0, body.indexOf('mdat') + 4), response })
  }
  // Pieces are numbered by their start, so `time` has to be a multiple of PIECE_SECONDS. With a
  // fraction, no request would match. The route must be there before the jump below makes the
  // player load the piece.
  await page.route(`**/pieces/*/${time / PIECE_SECONDS}.m4s`, damage, { times })
  await page.locator('video').evaluate((video: HTMLVideoElement, start) => {
    video.currentTime = start
  }, time - 1)
}

/** Moves the app to the background or back. */
const setHidden = (page: Page, isHidden: boolean) =>
  page.evaluate((hidden) => {
    // The browser's own `hidden` can't be assigned, so a property of the document itself covers
    // it. It has to be configurable, or the second call couldn't define it again. No event comes
    // from this, so the next line sends one.
    Object.defineProperty(document, 'hidden', { configurable: true, value: hidden })
    document.dispatchEvent(new Event('visibilitychange'))
  }, isHidden)

/** Rotates the device. */
const turn = async (page: Page) => {
  const { height, width } = page.viewportSize() ?? assert.fail()
  await page.setViewportSize({ height: width, width: height })
  // A new viewport size doesn't set the type and angle of the screen's orientation, so they are
  // overridden through the DevTools protocol, which needs a Chromium browser.
  const session = await page.context().newCDPSession(page)
  // `height` and `width` are still those from before the turn. A portrait screen of 400 by 800
  // thus becomes 800 by 400, with an angle of 90.
  await session.send('Emulation.setDeviceMetricsOverride', {
    deviceScaleFactor: 1,
    height: width,
    mobile: false,
    screenOrientation:
      height > width
        ? { angle: 90, type: 'landscapePrimary' }
        : { angle: 0, type: 'portraitPrimary' },
    width: height,
  })
}

const openTab = (page: Page, name: string) => goOnBy(page.getByTestId(`${name}_TAB`))

/** Screens with videos, and how to find a video on each. */
const PLACES = [
  {
    place: 'feed',
    find: async (page: Page) => {
      await openTab(page, 'FEED')
      await goOnBy(page.getByRole('tab', { name: 'Razedod News' }))
      return page.getByTestId('vuzazadNews').getByTestId('VIDEO_CARD').first()
    },
  },
  {
    place: 'matchup',
    find: async (page: Page) => {
      await openTab(page, 'MATCHUP')
      return button(page, /Touchdown!$/).first()
    },
  },
  {
    place: 'stories',
    find: async (page: Page) => {
      await openTab(page, 'TEAM_ROSTER')
      return button(page, /^Stories of /).first()
    },
  },
  {
    place: 'film-room',
    find: async (page: Page) => {
      // Opens no tab itself, so it needs the roster that the entry before has left open. The order
      // of the entries matters.
      await goOnBy(button(page, / QB .* Points/).first())
      // Leaves out a profile inside an inert part of the page, where nothing can be pressed.
      const profile = page.locator('[data-testid=playerProfile]:not([inert] *)')
      await goOnBy(profile.getByRole('tab', { name: 'Film Room' }))
      return button(profile, /Touchdown!$/).first()
    },
  },
]

describe('videos', () => {
  const league = useLeague()

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}, the controls work, and the video continues in the background`, async () => {
      const profile = await newProfile(size)
      const { complaints, page } = await openApp(profile, league().origin)
      // Holds back the preview pictures until the scrubber is being dragged, to see that the
      // player still shows them when they come late.
      const loadPreviews = await holdRequests(page, '**/videos/previews/**')
      await openFilm(page, 'Two minutes of kicks')
      await untilPlaying(page)
      await areHidden(page).waitFor()
      await takePicture(page, `${size}-video`)
      // The player loads the font of its error message early, to have it without a connection.
      await page.waitForFunction(() => document.fonts.check('1em QuentaSans-Light'))
      // The controls have disappeared by themselves. This click brings them back, and only then
      // can Pause be pressed.
      await areHidden(page).click()
      await areHidden(page).waitFor({ state: 'detached' })
      await press(page, 'Pause')
      await becomes(page, async () => (await film(page)).isPaused, true)
      await takePicture(page, `${size}-video-paused`)
      await isAccessible(page)

      const bar = await scrubber(page).boundingBox()
      assert.ok(bar)
      const height = bar.y + bar.height / 3
      await page.mouse.move(bar.x + bar.width / 4, height)
      await page.mouse.down()
      await page.mouse.move(bar.x + bar.width / 2, height, { steps: 5 })
      // The mouse button is still down, so the preview has to appear during the drag, not after
      // it.
      loadPreviews()
      await player(page).locator('img[src^="data:image/jpeg"]').first().waitFor()
      await takePicture(page, `${size}-video-sought`)
      await page.mouse.up()
      // The drag has ended in the middle of the bar, which is second 60 of this film. Rounding
      // allows for the width of a pixel.
      await becomes(page, async () => Math.round((await film(page)).time), 60)

      await press(page, 'Toggle options menu')
      await button(player(page), /Speed/).click()
      await takePicture(page, `${size}-video-speed`)
      await button(player(page), /1.5x/).click()
      await becomes(page, async () => (await film(page)).rate, 1.5)
      await page.keyboard.press('Escape')
      const crowd = player(page).getByText('[The crowd sings]')
      await press(page, 'Closed Captions')
      await press(page, 'Play')
      await crowd.waitFor()
      await takePicture(page, `${size}-video-captions`)

      await press(page, 'Fullscreen')
      await page.waitForFunction(() => document.fullscreenElement)
      await page.keyboard.press('Escape')
      await page.waitForFunction(() => !document.fullscreenElement)
      await turn(page)
      // Playing on from 60 shows that the turn hasn't started the film again from the beginning.
      await untilPlaying(page, 60)
      await takePicture(page, `${size}-video-turned`)

      await setHidden(page, true)
      const { time } = await film(page)
      // The time is read after the page was hidden, so half a second more proves that the film
      // plays on in the background.
      await untilPlaying(page, time + 0.5)
      await setHidden(page, false)
      await untilPlaying(page, time + 1)
      // On a phone in landscape, the first Escape only leaves full screen.
      const hasLeft = async () => !(await player(page).count())
      await repeatUntil(page, hasLeft, () => page.keyboard.press('Escape'))
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}, a league’s videos play, and closing them leads back to their screen`, async () => {
      const { complaints, page, profile } = await openSignedIn(league().origin, size, '/team')
      await button(page, 'No, thanks').click()
      for (const { find, place } of PLACES) {
        // The locator is kept, because the same clip has to be back in its place after the video
        // is closed.
        const clip = await find(page)
        await goOnBy(clip)
        // Stories open in a dialog of their own and other clips in the player, so the video may be
        // in either.
        await player(page).or(stories(page)).locator('video').waitFor()
        await untilPlaying(page)
        await takePicture(page, `${size}-video-${place}`)
        await close(page)
        await arrives(clip)
      }
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }

  test('each further tap after a double tap on the picture seeks again, though the controls disappear', async () => {
    const profile = await newProfile('phone')
    const { complaints, page } = await openApp(profile, league().origin)
    await openFilm(page, 'Opening night')
    await untilPlaying(page)
    await press(page, 'Pause')
    await becomes(page, async () => (await film(page)).isPaused, true)
    // The player seeks from and to whole seconds.
    const start = Math.floor((await film(page)).time)
    const box = (await page.getByTestId('touch-panel').boundingBox()) ?? assert.fail()
    // Taps near the right edge, where a double tap seeks forward.
    const tap = () => page.touchscreen.tap(box.x + box.width * 0.9, box.y + box.height / 3)
    // For the app, no time passes between the taps, even on a busy machine.
    await page.clock.install()
    // The time to pause at has to lie ahead, hence the minute. Until the clock resumes, the app's
    // timers stand still, so all taps belong to one series.
    await page.clock.pauseAt(Date.now() + MINUTE)
    for (let taps = 0; taps < 4; taps += 1) await tap()
    await page.clock.resume()
    // The first two taps make the double tap, and the second, third and fourth each seek by 10
    // seconds: 3 × 10 = 30.
    await becomes(page, async () => (await film(page)).time, start + 30)
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('a video that can’t play says why, and closing it leads home', async () => {
    const profile = await newProfile('phone')
    const { complaints, page } = await openApp(profile, league().origin)
    const films = [
      ['Inside the locker room', 'Sign in with your TV provider to watch this.'],
      ['Last season’s anthem', 'This video is no longer available.'],
      ['The oldest tape', 'Sorry! A network error has been detected.'],
    ] as const
    for (const [title, text] of films) {
      await openFilm(page, title)
      await player(page).getByText(text).waitFor()
      // The last word of the title names the picture: "room", "anthem" or "tape".
      await takePicture(page, `phone-video-${title.split(' ').at(-1)}`)
      await isAccessible(page)
      await button(player(page), 'Close').click()
      await player(page).waitFor({ state: 'detached' })
    }
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('a film continues in a small window when the user leaves the page', async () => {
    const profile = await newProfile('phone')
    // Keeps the app's handler for leaving the page, to call it in the test.
    await profile.addInitScript(() => {
      const { mediaSession } = navigator
      // Whatever the action, its handler goes to the same place, so the one set last counts. When
      // the app removes it by setting null, `leavePage` becomes null as well.
      mediaSession.setActionHandler = (_action, handler) => {
        Object.assign(window, { leavePage: handler })
      }
    })
    const { page } = await openApp(profile, league().origin)
    await openFilm(page, 'Two minutes of kicks')
    await untilPlaying(page)
    await page.evaluate('window.leavePage()')
    await page.waitForFunction(() => document.pictureInPictureElement)
    // The time is read once the small window is open, so the film has to go on from there.
    await untilPlaying(page, (await film(page)).time)
    await page.evaluate(() => document.exitPictureInPicture())
    await press(page, 'Pause')
    // After the pause, the app has to take its handler back, so that leaving the page no longer
    // opens a small window.
    await page.waitForFunction('!window.leavePage')
    await profile.close()
  })

  test('a live stream is marked as live, pauses in the background, and continues at the live position', async () => {
    const profile = await newProfile('tablet')
    const { complaints, page } = await openApp(profile, league().origin)
    await openFilm(page, 'Live: every touchdown')
    await untilPlaying(page)
    await setHidden(page, true)
    // Unlike a film, which plays on in the background, a live stream has to stop there.
    await becomes(page, async () => (await film(page)).isPaused, true)
    await setHidden(page, false)
    await untilPlaying(page)
    await press(page, 'Stop')
    await player(page).getByText('LIVE', { exact: true }).waitFor()
    await takePicture(page, 'tablet-video-live')
    const { time } = await film(page)
    league().clock.putForward(MINUTE)
    await press(page, 'Play')
    // A minute has passed on the league's clock while the stream stood still. Continuing at the
    // old position would take 50 seconds to get here, so this expects a jump.
    await untilPlaying(page, time + 50)
    // `behind` is the distance from the end of what can be sought, which is the live position of a
    // stream.
    assert.ok((await film(page)).behind < 15)
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('a film plays on after damaged data, unless the data stays damaged', async () => {
    const profile = await newProfile('phone')
    const { complaints, page } = await openApp(profile, league().origin)
    await openFilm(page, 'Opening night')
    await untilPlaying(page)
    // Backwards, because the player has already loaded what comes later.
    for (const time of [900, 600]) {
      // Only one answer is damaged, so when the player asks again, it gets the real piece.
      await playDamaged(page, time, 1)
      // Playback started a second before the damaged piece, so a second after its start, the
      // player must have got into it.
      await untilPlaying(page, time + 1)
    }
    // Now each new attempt gets damaged data as well, so the player has to give up and say so.
    await playDamaged(page, 300, Number.POSITIVE_INFINITY)
    await player(page).getByText('Something has gone wrong with the video.').waitFor()
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('a DASH film plays with its captions and after damaged data, and makes way for the next film', async () => {
    const profile = await newProfile('phone')
    const { complaints, page } = await openApp(profile, league().origin)
    const askForDash = (route: Route) => {
      const wishes = route.request().postDataJSON()
      // The other wishes of the player are sent on unchanged.
      return route.continue({ postData: { ...wishes, forceDASH: true } })
    }
    // Applies to one request only, so the film that follows is asked for in the usual way.
    await page.route('**/play/v1/asset/**', askForDash, { times: 1 })
    await openFilm(page, 'Two minutes of kicks')
    await untilPlaying(page)
    await press(page, 'Closed Captions')
    await playDamaged(page, 60, 1)
    await untilPlaying(page, 61)
    await player(page)
      .getByText(/another one|on their feet|What a night/)
      .waitFor()
    await button(player(page), /Opening night/).click()
    // The duration tells the films apart. Without this check, the wait for playback could still be
    // met by the DASH film.
    await page.waitForFunction(() => document.querySelector('video')?.duration === 1200)
    await untilPlaying(page)
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('how far the user has watched offline is saved after a restart of the app', async () => {
    const { complaints, page, profile } = await openSignedIn(league().origin, 'phone')
    await openFilm(page, 'Opening night')
    await untilPlaying(page)
    await page.locator('video').evaluate((video: HTMLVideoElement) => {
      video.currentTime = 700
    })
    await untilPlaying(page, 701)
    // The connection has to be gone before the video is closed, so that the position can't be sent
    // and must be kept on the device.
    await profile.setOffline(true)
    await close(page)
    await page.close()
    // Listens on the whole profile, because the page is closed and the request will come from one
    // opened later. This has to start before the connection is back.
    const saving = profile.waitForEvent('request', (request) =>
      request.url().endsWith('/utilities/v1/history'),
    )
    await profile.setOffline(false)
    // Opens the app in the same profile, which still has what the closed page stored.
    const { complaints: later } = await openApp(profile, league().origin)
    const { id, time } = (await saving).postDataJSON()
    assert.equal(id, 'opening-night')
    assert.ok(time >= 700, `${time}`)
    assert.deepEqual([...complaints, ...later], [])
    await profile.close()
  })

  test('a long film continues where the user left it', async () => {
    const { complaints, page, profile } = await openSignedIn(league().origin, 'phone')
    await openFilm(page, 'Opening night')
    await untilPlaying(page)
    await press(page, 'Pause')
    const bar = await scrubber(page).boundingBox()
    assert.ok(bar)
    // The middle of the bar is second 600 of this film's 1200. The wait below asks for 590 only,
    // because a pixel of the bar stands for several seconds.
    await page.mouse.click(bar.x + bar.width / 2, bar.y + bar.height / 3)
    await press(page, 'Play')
    await untilPlaying(page, 590)
    // Closing the video saves the position, so the wait for the response has to begin before that.
    const keeping = page.waitForResponse(/utilities\/v1\/history$/)
    await close(page)
    const request = (await keeping).request()
    const { uid } = request.postDataJSON()
    // Asks the service directly for what it has kept, with the headers of the app's own request,
    // so that it answers for the same user.
    const kept = await fetch(`${request.url()}/${uid}`, { headers: await request.allHeaders() })
    const [{ id, time }] = await kept.json()
    assert.equal(id, 'opening-night')
    assert.ok(time >= 590 && time < 620, `${time}`)

    await openFilm(page, 'Opening night')
    await untilPlaying(page, time + 0.5)
    // Together with the wait above, this shows that the film was taken up at the kept position and
    // not somewhere later.
    assert.ok((await film(page)).time < time + 15)
    await takePicture(page, 'phone-video-taken-up')
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})
