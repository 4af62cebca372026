import {
  type Browser,
  type BrowserContext,
  chromium,
  type Page,
  type Request,
} from 'playwright-core'
import { browserToLaunch } from '../../scripts/checks/browser.mjs'

export const SIZES = {
  phone: { width: 412, height: 915 },
  tablet: { width: 1280, height: 800 },
  desktop: { width: 1920, height: 1080 },
} as const

export type SizeName = keyof typeof SIZES

/** In ms. Only a very busy machine needs this long for a step. */
export const PATIENCE = 60_000

/** Saves much time: a test closes its pages before their optimized code would pay off. */
const WITHOUT_OPTIMIZING = '--js-flags=--no-maglev,--no-turbofan'

let browser: Promise<Browser> | undefined
/** Only test files share the browser. Benchmarks measure an ordinary one. */
let isShared = false

const launched = () => {
  browser ??= chromium.launch({
    ...browserToLaunch(),
    args: [
      '--disable-background-networking',
      '--disable-component-update',
      // The headless shell refuses them in any case: see `allowNotifications`.
      '--disable-notifications',
      '--disable-sync',
      ...(isShared ? [WITHOUT_OPTIMIZING] : []),
    ],
  })
  return browser
}

/** In ms. Each request for data or a font is delayed by up to this time. Default: not at all. */
const LONGEST_DELAY = Number(process.env.E2E_DELAY ?? 0)

const delayRequests = (profile: BrowserContext) =>
  profile.route('**/*', async (route) => {
    if (['fetch', 'font', 'xhr'].includes(route.request().resourceType())) {
      // Most requests are delayed only a little, as on a real network.
      const delay = Math.random() ** 2 * LONGEST_DELAY
      await new Promise((end) => setTimeout(end, delay))
    }
    // The page may have closed in the meantime.
    await route.fallback().catch(() => undefined)
  })

/** The cookies and stored data of a browser profile. */
export type Storage = Awaited<ReturnType<BrowserContext['storageState']>>

/** Opens a new browser profile, which is empty but for the given storage. */
export const newProfile = async (
  size: SizeName,
  storage?: Storage,
  pixelRatio = 1,
): Promise<BrowserContext> => {
  const profile = await (await launched()).newContext({
    viewport: SIZES[size],
    screen: SIZES[size],
    deviceScaleFactor: pixelRatio,
    hasTouch: size !== 'desktop',
    locale: 'en-US',
    timezoneId: 'America/New_York',
    ...(storage && { storageState: storage }),
  })
  profile.setDefaultTimeout(PATIENCE)
  if (LONGEST_DELAY) await delayRequests(profile)
  const close = profile.close.bind(profile)
  profile.close = async () => {
    // A request that a test answers itself may still be under way, and would then fail the test.
    const ignoring = { behavior: 'ignoreErrors' } as const
    await Promise.all([profile, ...profile.pages()].map((place) => place.unrouteAll(ignoring)))
    await close()
  }
  return profile
}

/** The app finds notifications allowed, which the browsers of the tests lack. */
export const allowNotifications = async (profile: BrowserContext) => {
  const allow = () =>
    Object.assign(window, {
      Notification: {
        permission: 'granted',
        async requestPermission() {
          return this.permission
        },
      },
    })
  await profile.addInitScript(allow)
  await Promise.all(profile.pages().map((page) => page.evaluate(allow)))
}

/** Page → its failed requests, each with the reason and how long it took. */
const failedRequests = new WeakMap<Page, string[]>()

const noteFailedRequests = (page: Page) => {
  const failed: string[] = []
  failedRequests.set(page, failed)
  const sentAt = new WeakMap<Request, number>()
  page.on('request', (request) => sentAt.set(request, Date.now()))
  page.on('requestfailed', (request) => {
    const seconds = ((Date.now() - (sentAt.get(request) ?? 0)) / 1000).toFixed(1)
    failed.push(`${request.url()}: ${request.failure()?.errorText} after ${seconds} s`)
  })
}

/** Opens the app and collects the page's errors in `complaints`. */
export const openApp = async (profile: BrowserContext, origin: string, path = '/') => {
  const page = await profile.newPage()
  noteFailedRequests(page)
  const complaints: string[] = []
  page.on('pageerror', (error) => complaints.push(error.message))
  await page.goto(`${origin}${path}`)
  return { page, complaints }
}

const describeVideos = (videos: readonly Element[]) =>
  videos
    .filter((video) => video instanceof HTMLVideoElement)
    .map(({ currentTime, error, paused, src }) =>
      [src, paused ? 'paused' : 'playing', `at ${currentTime} s`, error?.message].join(' '),
    )

const pageInView = async (page: Page) => {
  const text = await page.locator('body').innerText({ timeout: 5000 }).catch(String)
  const videos = await page
    .locator('video')
    .evaluateAll(describeVideos)
    .catch((reason) => [String(reason)])
  return [page.url(), text, ...videos, ...(failedRequests.get(page) ?? []).slice(-10)].join('\n')
}

/** Address, text, videos and last failed requests of all open pages, to explain a failed test. */
export const pagesInView = async () => {
  const pages = (await browser)?.contexts().flatMap((profile) => profile.pages()) ?? []
  return (await Promise.all(pages.map(pageInView))).join('\n\n')
}

/** Closes all profiles, and the browser unless it is shared. */
export const closeBrowser = async () => {
  const running = await browser
  if (isShared) {
    await Promise.all((running?.contexts() ?? []).map((profile) => profile.close()))
    return
  }
  browser = undefined
  await running?.close()
}

/** Keeps the browser open for further test files. Returns a function that closes it. */
export const shareBrowser = () => {
  isShared = true
  return () => {
    isShared = false
    return closeBrowser()
  }
}

/** Saves a screenshot if E2E_PICTURES names a folder. */
export const takePicture = async (page: Page, name: string) => {
  const folder = process.env.E2E_PICTURES
  if (folder) await page.screenshot({ animations: 'disabled', path: `${folder}/${name}.png` })
}
