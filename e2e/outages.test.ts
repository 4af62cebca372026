import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Page, Route } from 'playwright-core'
import { SECOND } from '@/util/durations'
import { newProfile, openApp, takePicture } from './support/browser'
import { button, openFilm, player, press, untilPlaying } from './support/films'
import { openSignedIn } from './support/signIn'
import { useLeague } from './support/useLeague'
import { goOnBy, letPass } from './support/waits'
import { allowLocation, untilPlaying as untilLive } from './support/watching'

/** The late games are live. */
const SUNDAY = { week: 7, day: 'Sunday', time: '17:30' } as const

/** Of a video's requests, the first one fails, or all of them for some seconds. */
interface Outage {
  readonly name: string
  readonly seconds?: number
  /** Status of the answers; missing if they are lost. */
  readonly status?: number
}

const OUTAGES: readonly Outage[] = [
  { name: 'a missing file', status: 404 },
  { name: 'an overloaded server', status: 503 },
  { name: '3 seconds without answers', seconds: 3 },
  { name: '10 seconds with missing files', seconds: 10, status: 404 },
  { name: '10 seconds with an overloaded server', seconds: 10, status: 503 },
  { name: '40 seconds without answers', seconds: 40 },
]

/** The play service and all files of videos. */
const EVERYTHING = '**/{play,videos}/**'

/** Begins an outage for a page. Returns a function that ends it. `files` fail if only one does. */
const breakOff = async (page: Page, files: string, { seconds, status }: Outage) => {
  // If the play service says that a video is missing, this is true.
  const url = !seconds ? files : status === 404 ? '**/videos/**' : EVERYTHING
  const fail = (route: Route) => (status ? route.fulfill({ status }) : route.abort())
  await page.route(url, fail, seconds ? {} : { times: 1 })
  return () => (seconds ? page.unroute(url) : undefined)
}

/** Waits until the video plays, and has loaded more than before the outage. */
const playsOn = (page: Page) =>
  page.waitForFunction(() => {
    const video = document.querySelector('video')
    const { buffered, currentTime = 0, dataset, paused } = video ?? {}
    const loaded = buffered?.length ? buffered.end(buffered.length - 1) : 0
    const { from = 0, loaded: before = 0 } = dataset ?? {}
    return !paused && currentTime > Number(from) + 0.2 && loaded > Number(before)
  })

/** Jumps to a part of the film that hasn't loaded. Each one is before the last. */
const jump = (page: Page, turn: number) =>
  page.locator('video').evaluate(
    (video: HTMLVideoElement, from) => {
      video.currentTime = from
      video.dataset.from = String(from)
    },
    1100 - turn * 180,
  )

/** Notes how much of the video has loaded before the outage. */
const stay = (page: Page) =>
  page.locator('video').evaluate((video: HTMLVideoElement) => {
    video.dataset.loaded = String(video.buffered.end(video.buffered.length - 1))
  })

const openOpeningNight = async (origin: string) => {
  const profile = await newProfile('phone')
  const { page } = await openApp(profile, origin)
  await openFilm(page, 'Opening night')
  await untilPlaying(page)
  return page
}

interface Video {
  readonly name: string
  /** The files of which one fails in the shortest outages. */
  readonly files: string
  readonly open: (origin: string) => Promise<Page>
  /** Called when the outage has begun. */
  readonly begin: (page: Page, turn: number) => Promise<unknown>
  readonly check?: (page: Page) => Promise<unknown>
}

const VIDEOS: readonly Video[] = [
  {
    name: 'a film that has loaded a minute ahead',
    files: '**/pieces/**',
    open: async (origin: string) => {
      const page = await openOpeningNight(origin)
      await page.waitForFunction(() => {
        const { buffered } = document.querySelector('video') ?? {}
        return buffered?.length && buffered.end(buffered.length - 1) > 60
      })
      return page
    },
    begin: stay,
    // After an error there would be another element.
    check: (page: Page) => page.locator('video[data-loaded]').waitFor(),
  },
  {
    name: 'a film with captions',
    files: '**/captions/**',
    open: async (origin: string) => {
      const page = await openOpeningNight(origin)
      await press(page, 'Closed Captions')
      return page
    },
    begin: jump,
    check: (page: Page) =>
      player(page)
        .getByText(/full house|three steps|high|good!|crowd|same spot|their feet|a night/)
        .waitFor(),
  },
  {
    name: 'a live game',
    files: '**/streams/**',
    open: async (origin: string) => {
      const profile = await newProfile('phone')
      await allowLocation(profile)
      const { page } = await openApp(profile, origin)
      await goOnBy(button(page, 'Watch live'))
      await untilLive(page)
      return page
    },
    begin: stay,
    // The stream can have moved on by 20 seconds before the player follows it.
    check: (page: Page) =>
      page.waitForFunction(() => {
        const { currentTime = 0, seekable } = document.querySelector('video') ?? {}
        return seekable?.length && seekable.end(seekable.length - 1) - currentTime < 25
      }),
  },
  {
    name: 'a story',
    files: '**/files/**',
    open: async (origin: string) => {
      const { page } = await openSignedIn(origin, 'phone', '/team')
      await button(page, 'No, thanks').click()
      await button(page, /^Stories of /)
        .first()
        .waitFor()
      return page
    },
    begin: async (page: Page, turn: number) => {
      if (turn) await page.keyboard.press('Escape')
      await goOnBy(button(page, /^Stories of /).nth(turn))
    },
  },
]

/** Lets a page go through all outages. */
const goThrough = async (page: Page, { begin, check, files, name }: Video) => {
  for (const [turn, outage] of OUTAGES.entries()) {
    const mend = await breakOff(page, files, outage)
    await begin(page, turn)
    await letPass(page, (outage.seconds ?? 0) * SECOND)
    await takePicture(page, `phone-${name} after ${outage.name}`.replaceAll(' ', '-'))
    const text = await page.locator('body').innerText()
    assert.doesNotMatch(text, /different video|no longer available/, outage.name)
    assert.equal(text.includes('More Details'), text.includes('Reload'), outage.name)
    await mend()
    await playsOn(page)
    await check?.(page)
  }
}

describe('outages', () => {
  const league = useLeague({ seasonStart: SUNDAY })

  test('after each outage, videos play on by themselves', { concurrency: true }, async (all) => {
    const running: Promise<void>[] = []
    for (const video of VIDEOS) {
      // One page after another, since a slow machine can't start them all at once.
      const page = await video.open(league().origin)
      running.push(all.test(video.name, () => goThrough(page, video)))
    }
    await Promise.all(running)
  })
})
