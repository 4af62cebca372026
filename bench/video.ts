// Measures how quickly films start, how smoothly they play, and whether they fill the memory.
// npx tsx bench/video.ts builds the app first; WEB_ROOT=<folder> uses an existing build.
import { readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'
import type { Page } from 'playwright-core'
import { closeBrowser, newProfile, openApp } from '../e2e/support/browser'
import { openLeague } from '../e2e/support/league'
import { goOnBy, letPass, repeatUntil } from '../e2e/support/waits'
import { findApp } from './support/buildApp'
import { isQuick } from './support/isQuick'
import { judge, judgeTasks } from './support/judge'
import { median } from './support/median'
import { runToEnd } from './support/runToEnd'

// In ms. How much later a film starts than in a plain video element.
const DELAY_LIMIT = 150
const TIMED_OPENINGS = isQuick ? 1 : 10
// In percent. How much the memory grows after many films.
const GROWTH_LIMIT = 5
const FIRST_OPENINGS = isQuick ? 1 : 20
const OPENINGS = isQuick ? 2 : 50

// Titles of two films: a touchdown of under 50 yards, which is a plain file, and a stream.
const FILE = / for [1-4]?\d yards/
const STREAM = 'Two minutes of kicks'

/** Texts that only the video player's code contains. They must not be in the first script. */
const WORDS_OF_PLAYER = ['Toggle options menu', '/play/v1/asset', 'EXT-X-MEDIA']

const checkFirstScript = (webRoot: string) => {
  const page = readFileSync(path.join(webRoot, 'index.html'), 'utf8')
  const folder = path.join(webRoot, '_expo/static/js/web')
  const found = readdirSync(folder).flatMap((name) => {
    const script = readFileSync(path.join(folder, name), 'utf8')
    const isFirst = page.includes(name)
    return WORDS_OF_PLAYER.filter((word) => script.includes(word)).map((word) => ({
      isFirst,
      word,
    }))
  })
  const missing = WORDS_OF_PLAYER.filter((known) => !found.some(({ word }) => word === known))
  if (missing.length) throw new Error(`No script says ${missing.join(', ')} any more`)
  const early = found.filter(({ isFirst }) => isFirst).map(({ word }) => word)
  if (early.length) throw new Error(`The first script says ${early.join(', ')}`)
}

declare global {
  interface Window {
    pressedAt: number
    /** In ms after the last press; 0 until there is a frame. */
    firstFrameAfter: number
  }
}

const watchFrames = () => {
  const notePress = ({ timeStamp }: Event) => {
    window.pressedAt = timeStamp
    window.firstFrameAfter = 0
  }
  const waitForFrame = ({ target }: Event) => {
    if (!(target instanceof HTMLVideoElement)) return
    target.requestVideoFrameCallback((now) => {
      window.firstFrameAfter ||= now - window.pressedAt
    })
  }
  window.addEventListener('click', notePress, true)
  // Asks for the first frame before the video loads, or it could be missed.
  window.addEventListener('loadstart', waitForFrame, true)
}

const card = (page: Page, title: RegExp | string) =>
  page.getByTestId('home').getByTestId('VIDEO_CARD').filter({ hasText: title }).first()

const open = async (page: Page, title: RegExp | string) => {
  await goOnBy(card(page, title))
  await page.waitForFunction(() => window.firstFrameAfter)
}

const close = async (page: Page) => {
  await page.keyboard.press('Escape')
  await page.locator('video').waitFor({ state: 'detached' })
}

/** Plays a file in a plain video element. */
const playBare = (page: Page, address: string) =>
  page.evaluate(async (src) => {
    const video = document.createElement('video')
    video.style.cssText = 'position: fixed; inset: 0; width: 100%; z-index: 9'
    document.body.append(video)
    const start = performance.now()
    video.src = src
    video.play()
    const frame = await new Promise<number>((show) => {
      video.requestVideoFrameCallback(show)
    })
    video.remove()
    return frame - start
  }, address)

const judgeOpenings = async (page: Page) => {
  await open(page, FILE)
  const address = await page
    .locator('video')
    .evaluate(({ currentSrc }: HTMLVideoElement) => currentSrc)
  await close(page)
  const times = { app: [] as number[], bare: [] as number[] }
  while (times.app.length < TIMED_OPENINGS) {
    times.bare.push(await playBare(page, address))
    await open(page, FILE)
    times.app.push(await page.evaluate(() => window.firstFrameAfter))
    await close(page)
  }
  console.log(`First frame in a plain video element after ${median(times.bare).toFixed(0)} ms`)
  judge('  Later in the app, in ms', median(times.app) - median(times.bare), DELAY_LIMIT)
}

const judgeMemory = async (page: Page) => {
  const session = await page.context().newCDPSession(page)
  const memoryInUse = async () => {
    await session.send('HeapProfiler.collectGarbage')
    return (await session.send('Runtime.getHeapUsage')).usedSize
  }
  let before = 0
  for (let opening = 1; opening <= OPENINGS; opening += 1) {
    await open(page, FILE)
    await close(page)
    if (opening === FIRST_OPENINGS) before = await memoryInUse()
  }
  const growth = (await memoryInUse()) / before - 1
  judge(
    `Growth of the memory in percent, from ${FIRST_OPENINGS} to ${OPENINGS} films`,
    100 * growth,
    GROWTH_LIMIT,
  )
}

const judgePlaying = async (page: Page) => {
  await repeatUntil(
    page,
    () => card(page, STREAM).isVisible(),
    () => page.getByTestId('home').evaluate((home) => home.scrollBy(0, 400)),
  )
  await open(page, STREAM)
  await judgeTasks('playing with its controls in view', page, async () => {
    // This key only shows the controls.
    await page.keyboard.press('Shift')
    await page.getByRole('button', { name: 'Show controls' }).waitFor({ state: 'detached' })
    await letPass(page, 2500)
  })
  await close(page)
}

const run = async () => {
  const webRoot = findApp()
  checkFirstScript(webRoot)
  const league = await openLeague({ webRoot })
  const profile = await newProfile('phone')
  // The compiled functions call `__name`, which the page doesn't have.
  await profile.addInitScript({ content: 'globalThis.__name = (named) => named' })
  await profile.addInitScript(watchFrames)
  const { page } = await openApp(profile, league.origin)
  await page.getByRole('button', { name: 'No, thanks' }).click()
  await judgeOpenings(page)
  await judgeMemory(page)
  await judgePlaying(page)

  await profile.close()
  await closeBrowser()
  await league.close()
}

runToEnd(run)
