// Makes the local league's videos, or only those that are named:
// npx tsx scripts/videos/build.ts [tall-1 ...]
import { writeFileSync } from 'node:fs'
import path from 'node:path'
import { pathToFileURL } from 'node:url'
import type { Page } from 'playwright-core'
import { PREVIEW_TILE } from '../../server/videos/films'
import { writeBif } from '../../server/videos/streams/bif'
import { openBrowser } from '../openBrowser'
import { type Track, writeWebm } from './webm'

const WIDE = { width: 640, height: 360, seconds: 24, bitrate: 140_000 }
const TALL = { width: 360, height: 640, seconds: 15, bitrate: 140_000 }
/** For slow connections and previews. */
const SMALL = { width: 256, height: 144, seconds: 24, bitrate: 30_000 }

const AD = { isAd: true, seconds: 12, title: 'YOUR AD HERE' }

/**
 * Later spreads win, so `AD` has to come last: `ad-1` keeps the size and bitrate of `WIDE`, but
 * lasts 12 seconds instead of 24. Its `isAd` makes the studio draw the billboard instead of the
 * stadium.
 */
const CLIPS = [
  { file: 'wide-1', title: 'GAME DAY', ...WIDE },
  { file: 'wide-1-small', title: 'GAME DAY', ...SMALL },
  { file: 'wide-2', title: 'UNDER THE LIGHTS', ...WIDE },
  { file: 'wide-2-small', title: 'UNDER THE LIGHTS', ...SMALL },
  { file: 'tall-1', title: 'THE WEEK AHEAD', ...TALL },
  { file: 'tall-2', title: 'ON THE SIDELINE', ...TALL },
  { file: 'ad-1', ...WIDE, ...AD },
  { file: 'ad-1-small', ...SMALL, ...AD },
  { file: 'ad-1-tall', ...TALL, ...AD },
] as const

/** One picture per second, which the video player shows while the user seeks. */
const PREVIEWS = [
  { file: 'wide-1', title: 'GAME DAY', ...SMALL },
  { file: 'wide-2', title: 'UNDER THE LIGHTS', ...SMALL },
] as const

type Clip = (typeof CLIPS)[number]

/**
 * Only types. The callbacks given to `page.evaluate` run in the browser, so they can't reach this
 * module's variables and get the clip as an argument.
 */
declare global {
  interface Window {
    // These functions are in `studio.mjs`, which runs in the browser.
    readonly film: (clip: Clip) => Promise<{ readonly picture: Track; readonly sound: Track }>
    readonly arrange: (pictures: readonly string[], tile: typeof PREVIEW_TILE) => Promise<string>
    /** JPEG files in base64. */
    readonly photograph: (clip: (typeof PREVIEWS)[number]) => Promise<readonly string[]>
  }
}

const write = (file: string, content: Buffer) => {
  writeFileSync(path.join(__dirname, '../../server/videos', file), content)
  console.log(file, `${Math.round(content.length / 1024)} KB`)
}

/**
 * The tracks come back from the browser as plain data, with their bytes in base64. The clip adds
 * its size and length for the file.
 */
const film = async (page: Page, clip: Clip) => {
  const tracks = await page.evaluate((one) => window.film(one), clip)
  write(`${clip.file}.webm`, writeWebm({ ...clip, ...tracks }))
}

const photograph = async (page: Page, clip: (typeof PREVIEWS)[number]) => {
  const pictures = await page.evaluate((one) => window.photograph(one), clip)
  // The decoded files go into the BIF, with a step of 1 to match the one picture per second that
  // the studio takes.
  const files = pictures.map((picture) => Buffer.from(picture, 'base64'))
  write(`${clip.file}.bif`, writeBif({ pictures: files, step: 1 }))
  // The base64 pictures go back to the browser, because the canvas that combines them is there.
  const sheet = await page.evaluate(([all, tile]) => window.arrange(all, tile), [
    pictures,
    PREVIEW_TILE,
  ] as const)
  write(`${clip.file}.jpg`, Buffer.from(sheet, 'base64'))
}

const wanted = process.argv.slice(2)
/**
 * Previews share their name with the wide clip, so `wide-1` makes the video, the BIF and the
 * sheet, while `wide-1-small` makes just a video.
 */
const isWanted = ({ file }: { readonly file: string }) =>
  wanted.length === 0 || wanted.includes(file)

const build = async () => {
  const browser = await openBrowser()
  const page = await browser.newPage()
  await page.goto(pathToFileURL(path.join(__dirname, 'studio.html')).href)
  // One page does all the work, so each clip is awaited before the next one starts.
  for (const clip of CLIPS.filter(isWanted)) await film(page, clip)
  for (const clip of PREVIEWS.filter(isWanted)) await photograph(page, clip)
  await browser.close()
}

build()
