import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, type SizeName, takePicture } from './support/browser'
import { button, openFilm, player, press, untilPlaying } from './support/films'
import { useLeague } from './support/useLeague'
import { becomes, holdRequests } from './support/waits'

/** The developer setting that switches ads on. */
const ADS_ON = { name: 'root', value: JSON.stringify({ debugState: { hasVideoAds: true } }) }

const FILM = 'Two minutes of kicks'

const countdown = (page: Page) => player(page).getByText(/^Ad : \(0:\d\d\)$/)

const areFilmsReady = () =>
  [...document.querySelectorAll('video')].every(({ readyState }) => readyState > 2)

/** During an ad, the last video element is the ad's. */
const isPaused = (page: Page) =>
  page
    .locator('video')
    .last()
    .evaluate((video: HTMLVideoElement) => video.paused)

/** The film loads after its ad has started, since a film that is ready soon starts without it. */
const openWithAd = async (page: Page) => {
  const loadFilm = await holdRequests(page, '**/videos/pieces/**')
  await openFilm(page, FILM)
  await countdown(page).waitFor()
  loadFilm()
  // While the film is loading, its events can arrive between two key presses.
  await page.waitForFunction(areFilmsReady)
}

/** Ads repeat until they are skipped. On a slow machine, they would end before the checks do. */
const repeatAds = () => {
  const { play } = HTMLMediaElement.prototype
  HTMLMediaElement.prototype.play = function () {
    this.loop = this.src.includes('/ads/')
    return play.call(this)
  }
}

/** In seconds. */
const SKIPPABLE_AFTER = 3

/** How much of the ad has played. */
const playedOfAd = (page: Page) =>
  page
    .locator('video')
    .last()
    .evaluate(({ played }: HTMLVideoElement) => played.end(played.length - 1))

/** A film counts as watched after its first second. */
const untilCounted = (page: Page) => untilPlaying(page, 1.5)

const close = async (page: Page) => {
  await page.keyboard.press('Escape')
  await player(page).waitFor({ state: 'detached' })
}

describe('ads before films', () => {
  const league = useLeague()

  const openHome = async (size: SizeName, { hasAds = true } = {}) => {
    const profile = await newProfile(size, {
      cookies: [],
      origins: [{ localStorage: hasAds ? [ADS_ON] : [], origin: league().origin }],
    })
    await profile.addInitScript(repeatAds)
    const { complaints, page } = await openApp(profile, league().origin)
    const asked: string[] = []
    page.on('request', (request) => {
      const { pathname } = new URL(request.url())
      if (pathname.startsWith('/gampad/')) asked.push(pathname)
    })
    return { asked, complaints, page, profile }
  }

  /** Event → number of ads, as the league's site shows them. */
  const counts = async () => {
    const reply = await fetch(`${league().origin}/league-site/ads`)
    const found = (await reply.text()).matchAll(/<p>([^<]+): (\d+)<\/p>/g)
    return Object.fromEntries([...found].map(([, moment, count]) => [moment, Number(count)]))
  }

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}, an ad can be opened, closed and skipped, and its views, clicks and skips are counted`, async () => {
      const before = await counts()
      const { asked, complaints, page, profile } = await openHome(size)
      await openWithAd(page)
      const opening = page.waitForEvent('popup')
      // A double click must open the advertiser's page only once, even if the second click is late.
      await button(player(page), 'Learn More').dblclick({ delay: 600 })
      const adPage = await opening
      await adPage.getByRole('heading', { name: 'Your ad here' }).waitFor()
      await adPage.close()
      // Browsers with a window don't do this by themselves, and refuse full screen to other pages.
      await page.bringToFront()
      await becomes(page, () => isPaused(page), true)
      await button(player(page), 'Play').click()
      await becomes(page, () => isPaused(page), false)
      await close(page)

      // The film doesn't count as watched yet, so an ad comes again.
      await openWithAd(page)
      const canSkip = await button(player(page), 'Skip Ad').isVisible()
      assert.ok(!canSkip || (await playedOfAd(page)) >= SKIPPABLE_AFTER)
      // After a click on the ad, the keys still control it.
      const ad = (await page.locator('video').last().boundingBox()) ?? assert.fail()
      await page.mouse.click(ad.x + ad.width / 4, ad.y + ad.height / 4)
      for (const paused of [true, false]) {
        await page.keyboard.press('Space')
        await becomes(page, () => isPaused(page), paused)
      }
      await button(player(page), 'Fullscreen').click()
      await page.waitForFunction(() => document.fullscreenElement)
      await button(player(page), 'Skip Ad').waitFor()
      await takePicture(page, `${size}-ad-fullscreen`)
      await button(player(page), 'Fullscreen').click()
      await page.waitForFunction(() => !document.fullscreenElement)
      await takePicture(page, `${size}-ad`)
      await isAccessible(page)
      await button(player(page), 'Skip Ad').dblclick()
      await untilCounted(page)
      assert.equal(await page.locator('video').count(), 1)
      await press(page, 'Pause')
      await becomes(page, () => isPaused(page), true)
      await close(page)

      // Only every second film has an ad.
      await openFilm(page, FILM)
      await untilPlaying(page)
      assert.equal(asked.length, 2)
      await close(page)

      const after = { Shown: 2, Skipped: 1, Clicked: 1, 'Watched to the end': 0 }
      for (const [moment, count] of Object.entries(after)) {
        await becomes(page, async () => (await counts())[moment], (before[moment] ?? 0) + count)
      }
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }

  test('a film starts without its ad if the ad is missing, damaged or slow', async () => {
    const { asked, complaints, page, profile } = await openHome('phone')
    const sellAs = (unit: string) =>
      page.route(/gampad/, (route) =>
        route.continue({ url: route.request().url().replace('/video/home', `/video/${unit}`) }),
      )
    const services = [
      () => sellAs('unsold'),
      () => sellAs('torn'),
      () => league().fault('/gampad/ads', 'slow', { ms: 60_000 }),
      () => league().fault('/ads/films/*', 'slow', { ms: 60_000 }),
    ]
    for (const [index, change] of services.entries()) {
      await change()
      await page.evaluate(() => localStorage.removeItem('videosWatched'))
      await openFilm(page, FILM)
      await untilPlaying(page)
      assert.equal(asked.length, index + 1)
      assert.equal(await countdown(page).count(), 0)
      await close(page)
      await page.unrouteAll()
      await league().mend()
    }
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('without the developer setting there are no ads', async () => {
    const { asked, page, profile } = await openHome('phone', { hasAds: false })
    await openFilm(page, FILM)
    await untilPlaying(page)
    assert.deepEqual(asked, [])
    await profile.close()
  })
})
