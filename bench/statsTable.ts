import type { Page } from 'playwright-core'
import { closeBrowser, newProfile, openApp } from '../e2e/support/browser'
import { openLeague } from '../e2e/support/league'
import { buildApp } from './support/buildApp'

// 2,000 players with all columns, scrolled at the pace of a quick finger. The eye sees a stop when
// one task takes more than some 50 ms; the limit leaves room for a busy machine.
const TASK_LIMIT = 100
const STEPS = 120
const STEP_TIME = 16
const WAYS = { down: [0, 150], sideways: [45, 0] } as const

interface TraceEvent {
  readonly name: string
  /** Microseconds. */
  readonly dur?: number
  readonly pid: number
  readonly tid: number
  readonly args?: { readonly name?: string }
}

/** Milliseconds of the longest task that kept the page busy while something was done with it. */
const longestTask = async (page: Page, act: () => Promise<void>) => {
  const browser = page.context().browser()
  if (!browser) throw new Error('The browser is gone')
  await browser.startTracing(page, { categories: ['toplevel', '__metadata'] })
  await act()
  const trace: { readonly traceEvents: readonly TraceEvent[] } = JSON.parse(
    String(await browser.stopTracing()),
  )
  const pageThreads = new Set(
    trace.traceEvents
      .filter(({ args }) => args?.name === 'CrRendererMain')
      .map(({ pid, tid }) => `${pid} ${tid}`),
  )
  const tasks = trace.traceEvents.filter(
    ({ name, pid, tid }) => name.endsWith('RunTask') && pageThreads.has(`${pid} ${tid}`),
  )
  if (!tasks.length) throw new Error('The browser told of no tasks')
  return Math.max(...tasks.map(({ dur = 0 }) => dur)) / 1000
}

/** The gallery's page marks each drawing of a row. */
const countRedraws = async (page: Page, act: () => Promise<void>) => {
  await page.evaluate(() => performance.clearMarks())
  await act()
  return page.evaluate(
    () => performance.getEntriesByType('mark').filter(({ name }) => name.startsWith('row ')).length,
  )
}

const run = async () => {
  const webRoot = buildApp('gallery', { settings: { ROOT: 'gallery/Gallery' } })
  const league = await openLeague({ webRoot })
  const profile = await newProfile('phone')
  const { page } = await openApp(profile, league.origin, '/statistics')
  const watchButton = page.getByRole('button', { name: 'Watch player', exact: true }).first()
  await watchButton.waitFor()
  await page.waitForTimeout(1000)

  const redraws = await countRedraws(page, async () => {
    await watchButton.click()
    await page.getByRole('button', { name: 'Unwatch player' }).waitFor()
    await page.waitForTimeout(500)
  })
  console.log(`Rows drawn anew for one changed player: ${redraws}`)
  if (redraws !== 1) process.exitCode = 1

  await page.mouse.move(300, 600)
  for (const [way, [x, y]] of Object.entries(WAYS)) {
    const longest = await longestTask(page, async () => {
      for (let step = 0; step < STEPS; step += 1) {
        await page.mouse.wheel(x, y)
        await page.waitForTimeout(STEP_TIME)
      }
    })
    console.log(
      `Longest task while scrolling ${way}: ${longest.toFixed(0)} ms (limit ${TASK_LIMIT})`,
    )
    if (longest > TASK_LIMIT) process.exitCode = 1
  }

  await profile.close()
  await closeBrowser()
  await league.close()
}

run()
