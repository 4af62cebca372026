// `npx tsx gallery/takePictures.ts buttons cards` saves pictures of these pages in .tmp/gallery.
import { mkdirSync } from 'node:fs'
import { closeBrowser } from '../e2e/support/browser'
import { openGallery, openPage, showWhole } from './support'

const FOLDER = '.tmp/gallery'

/**
 * Saves one page at one size. Complaints from the page are printed after the file's name and don't
 * stop the run.
 */
const take = async (origin: string, name: string, size: 'phone' | 'tablet') => {
  const { page, complaints, close } = await openPage(origin, name, size)
  await showWhole(page)
  const file = `${FOLDER}/${name}-${size}.png`
  await page.screenshot({ animations: 'disabled', path: file })
  await close()
  console.log(file, ...complaints)
}

const main = async () => {
  // With this option, a folder that already exists is no error.
  mkdirSync(FOLDER, { recursive: true })
  const league = await openGallery()
  // Skips the paths of Node and the script. Without names, no picture is taken.
  for (const name of process.argv.slice(2)) {
    await take(league.origin, name, 'phone')
    await take(league.origin, name, 'tablet')
  }
  await closeBrowser()
  await league.close()
}

// A failure ends the process with code 1.
main().catch((error: Error) => {
  console.error(error)
  process.exit(1)
})
