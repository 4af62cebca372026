import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { MINUTE } from '@/util/durations'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, SIZES, type SizeName, takePicture } from './support/browser'
import { leagueCards, openSignedIn } from './support/signIn'
import { useLeague } from './support/useLeague'
import { arrives, becomes, goOnBy, repeatUntil } from './support/waits'

const button = (within: Locator | Page, name: RegExp | string) =>
  within.getByRole('button', { exact: true, name })

const player = (page: Page) => page.getByRole('dialog', { name: 'Video player' })
const stories = (page: Page) => page.getByRole('dialog', { name: 'Stories' })
const scrubber = (page: Page) => player(page).getByRole('slider', { name: 'Scrubber' })

const openFilm = async (page: Page, title: string) => {
  const home = page.getByTestId('home')
  const card = home.getByTestId('VIDEO_CARD').filter({ hasText: title }).first()
  await home.waitFor()
  await repeatUntil(
    page,
    () => card.isVisible(),
    () => home.evaluate((list) => list.scrollBy(0, 400)),
  )
  await goOnBy(card)
  await player(page).waitFor()
}

const close = async (page: Page) => {
  await page.keyboard.press('Escape')
  await page.getByRole('dialog').waitFor({ state: 'detached' })
}

/** What the browser says of the video itself. */
const film = (page: Page) =>
  page.locator('video').evaluate((video: HTMLVideoElement) => ({
    behind: video.seekable.length
      ? video.seekable.end(video.seekable.length - 1) - video.currentTime
      : 0,
    isPaused: video.paused,
    rate: video.playbackRate,
    time: video.currentTime,
  }))

const untilPlaying = (page: Page, from = 0.2) =>
  page.waitForFunction((time) => {
    const video = document.querySelector('video')
    return video && !video.paused && video.currentTime > time
  }, from)

/** Another app comes before this one, or goes. */
const setHidden = (page: Page, isHidden: boolean) =>
  page.evaluate((hidden) => {
    Object.defineProperty(document, 'hidden', { configurable: true, value: hidden })
    document.dispatchEvent(new Event('visibilitychange'))
  }, isHidden)

/** A phone or tablet that is held upright, or on its side. */
const hold = async (page: Page, size: SizeName, isUpright: boolean) => {
  const { height, width } = SIZES[size]
  const [short, long] = [Math.min(height, width), Math.max(height, width)]
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setDeviceMetricsOverride', {
    deviceScaleFactor: 1,
    height: isUpright ? long : short,
    mobile: false,
    screenOrientation: isUpright
      ? { angle: 0, type: 'portraitPrimary' }
      : { angle: 90, type: 'landscapePrimary' },
    width: isUpright ? short : long,
  })
}

/** Controls leave a playing video alone after a while; a tap beside them brings them back. */
const showControls = async (page: Page) => {
  const hidden = button(player(page), 'Show controls')
  await becomes(page, () => player(page).getByRole('progressbar').count(), 0)
  if (await hidden.count()) await page.mouse.click(60, 300)
  await hidden.waitFor({ state: 'detached' })
}

const openTab = (page: Page, name: string) => goOnBy(page.getByTestId(`${name}_TAB`))

/** Where a league's user finds videos, and what he presses there. */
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
      await goOnBy(button(page, / QB .* Points/).first())
      const profile = page.getByTestId('playerProfile')
      await goOnBy(profile.getByRole('tab', { name: 'Film Room' }))
      return button(profile, /Touchdown!$/).first()
    },
  },
]

describe('videos', () => {
  const league = useLeague()

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}, a film is led as its viewer wants it, and waits while he is away`, async () => {
      const profile = await newProfile(size)
      const { complaints, page } = await openApp(profile, league().origin)
      await openFilm(page, 'Two minutes of kicks')
      await untilPlaying(page)
      await button(player(page), 'Show controls').waitFor()
      await takePicture(page, `${size}-video`)
      await showControls(page)
      await button(player(page), 'Pause').click()
      await becomes(page, async () => (await film(page)).isPaused, true)
      await takePicture(page, `${size}-video-paused`)
      await isAccessible(page)

      const bar = await scrubber(page).boundingBox()
      assert.ok(bar)
      const height = bar.y + bar.height / 3
      await page.mouse.move(bar.x + bar.width / 4, height)
      await page.mouse.down()
      await page.mouse.move(bar.x + bar.width / 2, height, { steps: 5 })
      await player(page).locator('img[src^="data:image/jpeg"]').first().waitFor()
      await takePicture(page, `${size}-video-sought`)
      await page.mouse.up()
      await becomes(page, async () => Math.round((await film(page)).time), 60)

      await showControls(page)
      await button(player(page), 'Toggle options menu').click()
      await button(player(page), /Speed/).click()
      await takePicture(page, `${size}-video-speed`)
      await button(player(page), /1.5x/).click()
      await becomes(page, async () => (await film(page)).rate, 1.5)
      await page.keyboard.press('Escape')
      const crowd = player(page).getByText('[The crowd sings]')
      await button(player(page), 'Closed Captions').click()
      await button(player(page), 'Play').click()
      await crowd.waitFor()
      await takePicture(page, `${size}-video-captions`)

      await showControls(page)
      await button(player(page), 'Fullscreen').click()
      await page.waitForFunction(() => document.fullscreenElement)
      await page.keyboard.press('Escape')
      await page.waitForFunction(() => !document.fullscreenElement)
      await hold(page, size, size === 'tablet')
      await untilPlaying(page, 60)
      await takePicture(page, `${size}-video-turned`)

      await setHidden(page, true)
      await becomes(page, async () => (await film(page)).isPaused, true)
      const { time } = await film(page)
      await setHidden(page, false)
      await untilPlaying(page, time)
      assert.ok((await film(page)).time < time + 5)
      await close(page)
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}, what a league shows plays, and leads back to where it was found`, async () => {
      const { complaints, page, profile } = await openSignedIn(league().origin, size)
      await button(page, 'No, thanks').click()
      await leagueCards(page).first().click()
      for (const { find, place } of PLACES) {
        const clip = await find(page)
        await goOnBy(clip)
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

  test('what can’t be watched says why, and leads back to home', async () => {
    const profile = await newProfile('phone')
    const { complaints, page } = await openApp(profile, league().origin)
    const films = [
      ['The locker room camera', 'Sign in with your TV provider to watch this.'],
      ['Last season’s anthem', 'This video is no longer available.'],
      ['The oldest tape', 'Fumble! Looks like there was a problem with the video.'],
    ] as const
    for (const [title, text] of films) {
      await openFilm(page, title)
      await player(page).getByText(text).waitFor()
      await takePicture(page, `phone-video-${title.split(' ').at(-1)}`)
      await isAccessible(page)
      await button(player(page), 'Close').click()
      await player(page).waitFor({ state: 'detached' })
    }
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('a live stream says so, and is at its edge again after a pause', async () => {
    const profile = await newProfile('tablet')
    const { complaints, page } = await openApp(profile, league().origin)
    await openFilm(page, 'Live: from stadium to stadium')
    await untilPlaying(page)
    await showControls(page)
    await player(page).getByText('LIVE', { exact: true }).waitFor()
    await takePicture(page, 'tablet-video-live')
    await isAccessible(page)
    await button(player(page), 'Pause').click()
    const { time } = await film(page)
    league().clock.putForward(MINUTE)
    await button(player(page), 'Play').click()
    await untilPlaying(page, time + 50)
    assert.ok((await film(page)).behind < 15)
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('how far a user has come in a long film is kept', async () => {
    const { complaints, page, profile } = await openSignedIn(league().origin, 'phone')
    await openFilm(page, 'Opening night')
    await untilPlaying(page)
    await showControls(page)
    const bar = await scrubber(page).boundingBox()
    assert.ok(bar)
    await page.mouse.click(bar.x + bar.width / 2, bar.y + bar.height / 3)
    await untilPlaying(page, 590)
    const keeping = page.waitForResponse(/utilities\/v1\/history$/)
    await close(page)
    const request = (await keeping).request()
    const { uid } = request.postDataJSON()
    const kept = await fetch(`${request.url()}/${uid}`, { headers: await request.allHeaders() })
    const [{ id, time }] = await kept.json()
    assert.equal(id, 'opening-night')
    assert.ok(time >= 590 && time < 620, `${time}`)
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})
