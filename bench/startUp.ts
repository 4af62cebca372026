// npx tsx bench/startUp.ts builds what it measures; WEB_ROOT=<folder> names a build of the app that
// is there already, and leaves the other two out.
import { readdirSync, statSync } from 'node:fs'
import path from 'node:path'
import { setTimeout as pause } from 'node:timers/promises'
import type { Page } from 'playwright-core'
import { closeBrowser, newProfile } from '../e2e/support/browser'
import { openLeague } from '../e2e/support/league'
import { leagueCards, signIn } from '../e2e/support/signIn'
import { type FirstView, startApp } from './startUp/firstView'
import { roundsOf } from './startUp/rounds'
import { buildApp } from './support/buildApp'
import { isQuick } from './support/isQuick'

// From the request of the page to the user's leagues on the screen, beside the least app of the same
// toolkit. What decides it is the script that has to be there for the first view and, on a slow
// network, how often a request has to wait for another.
const SCRIPT_LIMIT = 1_464_000
const ROUND_LIMIT = 5
const LATENCY = 200
const STARTS = isQuick ? 1 : 11
const SLOW_STARTS = 3

interface Site {
  readonly page: Page
  readonly origin: string
  readonly firstView: string
  readonly close: () => Promise<void>
}

const open = async (webRoot: string, firstView: string): Promise<Site> => {
  const league = await openLeague({ webRoot })
  const profile = await newProfile('phone')
  const page = await profile.newPage()
  const close = async () => {
    await profile.close()
    await league.close()
  }
  return { page, origin: league.origin, firstView, close }
}

const openSignedIn = async (webRoot: string) => {
  const app = await open(webRoot, 'leagueCard')
  await app.page.goto(app.origin)
  await signIn(app.page)
  await leagueCards(app.page).first().waitFor()
  return app
}

const startOften = async ({ firstView, origin, page }: Site, starts: number) => {
  const views: FirstView[] = []
  while (views.length < starts) views.push(await startApp(page, origin, firstView))
  return views
}

/** Each request takes the latency, however many are under way; the browser's cache is off. */
const slowDown = ({ page }: Site) =>
  page.route('**', async (route) => {
    await pause(LATENCY)
    await route.continue()
  })

const median = (numbers: readonly number[]) =>
  numbers.toSorted((one, other) => one - other)[numbers.length >> 1] ?? Number.NaN

const timeOf = (views: readonly FirstView[]) =>
  `${median(views.map(({ standsAfter }) => standsAfter)).toFixed(0)} ms`

const inMegabytes = (bytes: number) => `${(bytes / 1e6).toFixed(3)} MB`

const androidBytes = (folder: string) => {
  const scripts = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) =>
    file.endsWith('.hbc'),
  )
  return scripts.reduce((sum, file) => sum + statSync(path.join(folder, file)).size, 0)
}

const scriptBytes = ({ requests }: FirstView) =>
  requests.reduce((sum, { bytes, path }) => sum + (path.endsWith('.js') ? bytes : 0), 0)

const measure = async (name: string, site: Site) => {
  const quick = await startOften(site, STARTS)
  await slowDown(site)
  const slow = await startOften(site, SLOW_STARTS)
  await site.close()
  // Whatever else the machine does can only add to what the view seems to have waited for.
  const script = Math.min(...slow.map(scriptBytes))
  const [rounds = []] = slow
    .map(({ requests }) => roundsOf(requests, LATENCY))
    .sort((one, other) => one.length - other.length)
  console.log(`${name}: ${timeOf(quick)}, with ${LATENCY} ms latency ${timeOf(slow)}`)
  console.log(`  Script before the first view: ${inMegabytes(script)}`)
  return { rounds, script }
}

const run = async () => {
  const built = process.env.WEB_ROOT && path.resolve(process.env.WEB_ROOT)
  const app = await openSignedIn(built || buildApp('app'))
  const { rounds, script } = await measure('The user’s leagues stand', app)
  console.log(`  Rounds of requests: ${rounds.length}`)
  for (const [index, round] of rounds.entries()) {
    console.log(`  ${index + 1}.`)
    for (const { from, path, to } of round) {
      console.log(`     ${from.toFixed(0).padStart(5)} to ${to.toFixed(0).padStart(5)} ms  ${path}`)
    }
  }
  if (!built) {
    const project = path.join(__dirname, 'startUp/shell')
    await measure('The bare shell', await open(buildApp('shell', { project }), 'text'))
    const android = buildApp('android', { platform: 'android' })
    console.log(`Android bundle: ${inMegabytes(androidBytes(android))}`)
  }
  await closeBrowser()
  if (script > SCRIPT_LIMIT) {
    console.error(`The first view waits for more script than ${inMegabytes(SCRIPT_LIMIT)}`)
    process.exitCode = 1
  }
  if (rounds.length > ROUND_LIMIT) {
    console.error(`The first view waits for more than ${ROUND_LIMIT} rounds of requests`)
    process.exitCode = 1
  }
}

run().catch((error: unknown) => {
  console.error(error)
  process.exit(1)
})
