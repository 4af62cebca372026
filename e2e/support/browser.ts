import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core'

/** The windows in which the app must look right. */
export const SIZES = {
  phone: { width: 412, height: 915 },
  tablet: { width: 1280, height: 800 },
  desktop: { width: 1920, height: 1080 },
} as const

export type SizeName = keyof typeof SIZES

/** Nothing here takes so long but on a machine that has much else to do. */
export const PATIENCE = 60_000

let browser: Promise<Browser> | undefined
let isShared = false

const launched = () => {
  browser ??= chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
  })
  return browser
}

/** What the browser keeps for the app. */
export type Storage = Awaited<ReturnType<BrowserContext['storageState']>>

/** A browser profile of its own: nobody is signed in and nothing is stored but what is handed in. */
export const newProfile = async (size: SizeName, storage?: Storage): Promise<BrowserContext> => {
  const profile = await (await launched()).newContext({
    viewport: SIZES[size],
    screen: SIZES[size],
    hasTouch: size !== 'desktop',
    locale: 'en-US',
    timezoneId: 'America/New_York',
    ...(storage && { storageState: storage }),
  })
  profile.setDefaultTimeout(PATIENCE)
  return profile
}

/** Opens the app and keeps what the page complains of, so that a test can ask for silence. */
export const openApp = async (profile: BrowserContext, origin: string, path = '/') => {
  const page = await profile.newPage()
  const complaints: string[] = []
  page.on('pageerror', (error) => complaints.push(error.message))
  await page.goto(`${origin}${path}`)
  return { page, complaints }
}

const pageInView = async (page: Page) =>
  `${page.url()}\n${await page.locator('body').innerText({ timeout: 5000 }).catch(String)}`

/** Where each open page stands and what it says, for whoever asks why a test has failed. */
export const pagesInView = async () => {
  const pages = (await browser)?.contexts().flatMap((profile) => profile.pages()) ?? []
  return (await Promise.all(pages.map(pageInView))).join('\n\n')
}

/** Ends all profiles, and the browser too unless it is shared. */
export const closeBrowser = async () => {
  const running = await browser
  if (isShared) {
    await Promise.all((running?.contexts() ?? []).map((profile) => profile.close()))
    return
  }
  browser = undefined
  await running?.close()
}

/** Keeps the browser for whoever comes next, until the answer is called. */
export const shareBrowser = () => {
  isShared = true
  return () => {
    isShared = false
    return closeBrowser()
  }
}

/** A picture for a person to look at, fades ended, where E2E_PICTURES names a folder for them. */
export const takePicture = async (page: Page, name: string) => {
  const folder = process.env.E2E_PICTURES
  if (folder) await page.screenshot({ animations: 'disabled', path: `${folder}/${name}.png` })
}
