// Films the clips that the local league serves: npx tsx scripts/videos/build.ts
import { writeFileSync } from 'node:fs'
import path from 'node:path'
import { pathToFileURL } from 'node:url'
import { openBrowser } from '../openBrowser'
import { type Track, writeWebm } from './webm'

const WIDE = { width: 640, height: 360, seconds: 24 }
const TALL = { width: 360, height: 640, seconds: 15 }

const CLIPS = [
  { file: 'wide-1', title: 'GAME DAY', ...WIDE },
  { file: 'wide-2', title: 'UNDER THE LIGHTS', ...WIDE },
  { file: 'tall-1', title: 'THE WEEK AHEAD', ...TALL },
  { file: 'tall-2', title: 'ON THE SIDELINE', ...TALL },
] as const

type Clip = (typeof CLIPS)[number]

declare global {
  interface Window {
    /** In `studio.mjs`, which runs in the browser. */
    readonly film: (clip: Clip) => Promise<{ readonly picture: Track; readonly sound: Track }>
  }
}

const build = async () => {
  const browser = await openBrowser()
  const page = await browser.newPage()
  await page.goto(pathToFileURL(path.join(__dirname, 'studio.html')).href)
  for (const clip of CLIPS) {
    const file = writeWebm({ ...clip, ...(await page.evaluate((one) => window.film(one), clip)) })
    writeFileSync(path.join(__dirname, `../../server/videos/${clip.file}.webm`), file)
    console.log(clip.file, `${Math.round(file.length / 1024)} KB`)
  }
  await browser.close()
}

build()
