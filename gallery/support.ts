import assert from 'node:assert/strict'
import path from 'node:path'
import type { Locator, Page } from 'playwright-core'
import { newProfile, openApp, SIZES, type SizeName } from '../e2e/support/browser'
import { openLeague } from '../e2e/support/league'
import { useLeague } from '../e2e/support/useLeague'
import { letPass } from '../e2e/support/waits'
import type { Settings } from '../server/settings'

/** In ms. After this pause, a control accepts another press. */
const BURST = 600

export const endBurst = (page: Page) => letPass(page, BURST)

const GALLERY = { webRoot: path.resolve(process.env.GALLERY ?? 'dist/gallery') }

export const openGallery = () => openLeague(GALLERY)

const hasLoaded = async (page: Page) => {
  await page.getByTestId('galleryPage').last().waitFor()
  await page.waitForLoadState('networkidle')
}

/** Opens a page of the gallery, and waits until it has loaded. */
export const openPage = async (origin: string, name: string, size: SizeName = 'phone') => {
  const profile = await newProfile(size)
  const { page, complaints } = await openApp(profile, origin, `/${name}`)
  await hasLoaded(page)
  /** Shows another page in the same window, which is twice as fast as opening a new one. */
  const turnTo = async (next: string) => {
    await page.setViewportSize(SIZES[size])
    await page.goto(`${origin}/${next}`)
    await hasLoaded(page)
  }
  return { page, complaints, turnTo, close: () => profile.close() }
}

/** Makes the window as tall as the page, so that everything is in view. */
export const showWhole = async (page: Page) => {
  const hidden = await page
    .getByTestId('galleryPage')
    .last()
    .evaluate((box) => box.scrollHeight - box.clientHeight)
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 }
  await page.setViewportSize({ width, height: Math.min(height + hidden, 8000) })
  await letPass(page, 500)
}

/** Opens the gallery for a file's tests, and closes it after them. */
export const galleryOfTests = (changes: Partial<Settings> = {}) => {
  const league = useLeague({ ...GALLERY, ...changes })
  return {
    league,
    open: (name: string, size?: SizeName) => openPage(league().origin, name, size),
  }
}

/** The element's position and size in the window. */
export const placeOf = async (element: Locator) => {
  const box = await element.boundingBox()
  assert.ok(box)
  return box
}
