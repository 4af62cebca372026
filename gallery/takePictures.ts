// npx tsx gallery/takePictures.ts buttons cards: pictures of these pages in .tmp/gallery.
import { mkdirSync } from 'node:fs'
import type { Page } from 'playwright-core'
import { closeBrowser } from '../e2e/support/browser'
import { letPass } from '../e2e/support/waits'
import { openGallery, openPage } from './support'

const FOLDER = '.tmp/gallery'

/** A page scrolls inside the window, so the window grows until nothing is left to scroll. */
const showWhole = async (page: Page) => {
  const hidden = await page
    .getByTestId('galleryPage')
    .last()
    .evaluate((box) => box.scrollHeight - box.clientHeight)
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 }
  await page.setViewportSize({ width, height: Math.min(height + hidden, 8000) })
  await letPass(page, 500)
}

const take = async (origin: string, name: string, size: 'phone' | 'tablet') => {
  const { page, complaints, close } = await openPage(origin, name, size)
  await showWhole(page)
  const file = `${FOLDER}/${name}-${size}.png`
  await page.screenshot({ animations: 'disabled', path: file })
  await close()
  console.log(file, ...complaints)
}

const main = async () => {
  mkdirSync(FOLDER, { recursive: true })
  const league = await openGallery()
  for (const name of process.argv.slice(2)) {
    await take(league.origin, name, 'phone')
    await take(league.origin, name, 'tablet')
  }
  await closeBrowser()
  await league.close()
}

main().catch((error: Error) => {
  console.error(error)
  process.exit(1)
})
