// Measures how smoothly the table of players' statistics scrolls, and what one change redraws.
// npx tsx bench/statsTable.ts builds the gallery first; GALLERY=<folder> uses an existing build.
import path from 'node:path'
import type { Page } from 'playwright-core'
import { closeBrowser, newProfile, openApp } from '../e2e/support/browser'
import { openLeague } from '../e2e/support/league'
import { letPass } from '../e2e/support/waits'
import { buildApp } from './support/buildApp'
import { isQuick } from './support/isQuick'
import { longestTask } from './support/longestTask'
import { runToEnd } from './support/runToEnd'

// In ms, for quick scrolling through 2,000 players. Users notice tasks above 50 ms; the limit is
// higher, for busy machines.
const TASK_LIMIT = 100
const RUNS = isQuick ? 1 : 3
const STEPS = isQuick ? 10 : 120
const STEP_TIME = 16
const WAYS = { down: [0, 150], sideways: [45, 0] } as const

/** Counts the rows that are drawn during `act`. The gallery's page marks each of them. */
const countRedraws = async (page: Page, act: () => Promise<void>) => {
  await page.evaluate(() => performance.clearMarks())
  await act()
  return page.evaluate(
    () => performance.getEntriesByType('mark').filter(({ name }) => name.startsWith('row ')).length,
  )
}

const watchPlayer = (page: Page) =>
  page.getByRole('button', { name: 'Watch player', exact: true }).first()

/** Reloads the page and scrolls the table. */
const scroll = async (page: Page, [x, y]: readonly [x: number, y: number]) => {
  await page.reload()
  await watchPlayer(page).waitFor()
  await letPass(page, 1000)
  await page.mouse.move(300, 600)
  return longestTask(page, async () => {
    for (let step = 0; step < STEPS; step += 1) {
      await page.mouse.wheel(x, y)
      await page.waitForTimeout(STEP_TIME)
    }
  })
}

const run = async () => {
  const { GALLERY } = process.env
  const webRoot = GALLERY
    ? path.resolve(GALLERY)
    : buildApp('gallery', { settings: { ROOT: 'gallery/Gallery' } })
  const league = await openLeague({ webRoot })
  const profile = await newProfile('phone')
  const { page } = await openApp(profile, league.origin, '/statistics')
  await watchPlayer(page).waitFor()
  await letPass(page, 1000)

  const redraws = await countRedraws(page, async () => {
    await watchPlayer(page).click()
    await page.getByRole('button', { name: 'Unwatch player' }).waitFor()
    await letPass(page, 500)
  })
  console.log(`Rows drawn anew for one changed player: ${redraws}`)
  if (redraws !== 1) process.exitCode = 1

  for (const [name, way] of Object.entries(WAYS)) {
    const runs: number[] = []
    while (runs.length < RUNS) runs.push(await scroll(page, way))
    // Other work on the machine can only make tasks longer, so the shortest run counts.
    const longest = Math.min(...runs)
    console.log(`Longest task of scrolling ${name}: ${longest.toFixed(0)} ms (limit ${TASK_LIMIT})`)
    if (longest > TASK_LIMIT && !isQuick) process.exitCode = 1
  }

  await profile.close()
  await closeBrowser()
  await league.close()
}

runToEnd(run)
