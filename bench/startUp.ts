// Measures the time until the user's leagues are visible, and compares it with the start of an
// empty app ("shell"). The time depends mostly on the size of the first script and, on slow
// networks, on the number of requests that wait for each other ("rounds").
// npx tsx bench/startUp.ts builds the app first. WEB_ROOT=<folder> uses an existing build and skips
// the Android build.
import { readdirSync, statSync } from 'node:fs'
import path from 'node:path'
import type { Page } from 'playwright-core'
import { closeBrowser, newProfile } from '../e2e/support/browser'
import { type OpenLeague, openLeague } from '../e2e/support/league'
import { leagueCards, signIn } from '../e2e/support/signIn'
import { type FirstView, startApp } from './startUp/firstView'
import { visitFirst } from './startUp/firstVisit'
import { roundsOf } from './startUp/rounds'
import { buildApp } from './support/buildApp'
import { isQuick } from './support/isQuick'
import { judge } from './support/judge'
import { median } from './support/median'
import { runToEnd } from './support/runToEnd'

/** In bytes. */
const MOST_SCRIPT = 1_350_000
const MOST_ROUNDS = 5
/** The app's time, relative to the shell's. */
const MOST_SHELLS = 1.5
/** In ms, added to each request for the slow starts. */
const LATENCY = 200
/** In ms, for a slow start. */
const LONGEST = 900
/** In ms, for a slow start on a device that hasn't shown the leagues before. */
const LONGEST_NEW = 1000
// In ms, for a first visit on a slow connection: until the logo appears, and until home does.
const LONGEST_BLANK = 800
const LONGEST_FIRST = 4000
const STARTS = isQuick ? 1 : 15
const SLOW_STARTS = isQuick ? 1 : 5

interface Site {
  readonly page: Page
  readonly league: OpenLeague
  /** `testID` of the element whose appearance ends the measurement. */
  readonly firstView: string
}

const open = async (webRoot: string, firstView: string): Promise<Site> => {
  const league = await openLeague({ webRoot })
  const page = await (await newProfile('phone')).newPage()
  return { page, league, firstView }
}

const openSignedIn = async (webRoot: string) => {
  const app = await open(webRoot, 'leagueCard')
  await app.page.goto(app.league.origin)
  await signIn(app.page)
  await leagueCards(app.page).first().waitFor()
  return app
}

const close = async ({ league, page }: Site) => {
  await page.context().close()
  await league.close()
}

const start = ({ firstView, league, page }: Site) => startApp(page, league.origin, firstView)

/** Starts both alternately, so that other work on the machine slows down both. */
const startInTurn = async (app: Site, shell: Site) => {
  const views: { readonly app: FirstView; readonly shell: FirstView }[] = []
  while (views.length < STARTS) views.push({ app: await start(app), shell: await start(shell) })
  return views
}

/** Switches off the browser's cache, and delays each request. */
const slowDown = async ({ league, page }: Site) => {
  const session = await page.context().newCDPSession(page)
  await session.send('Network.enable')
  await session.send('Network.setCacheDisabled', { cacheDisabled: true })
  await league.fault('/*', 'slow', { ms: LATENCY })
}

const startSlowly = async (app: Site, prepare?: () => Promise<void>) => {
  const views: FirstView[] = []
  while (views.length < SLOW_STARTS) {
    await prepare?.()
    views.push(await start(app))
  }
  return views
}

const judgeFirstVisits = async (league: OpenLeague) => {
  const visits: Awaited<ReturnType<typeof visitFirst>>[] = []
  while (visits.length < SLOW_STARTS) visits.push(await visitFirst(league))
  const timesOf = (step: keyof (typeof visits)[number]) =>
    median(visits.map((visit) => visit[step]))
  judge('First visit, until the logo appears', timesOf('seesAfter'), LONGEST_BLANK, inMilliseconds)
  judge('  Until home appears', timesOf('startsAfter'), LONGEST_FIRST, inMilliseconds)
}

const forgetLeagues = (page: Page) => page.evaluate(() => localStorage.removeItem('homeState'))

const timeOf = (views: readonly FirstView[]) => median(views.map(({ standsAfter }) => standsAfter))

/** Other work on the machine can only add rounds, so the smallest number counts. */
const fewestRounds = (views: readonly FirstView[]) =>
  views
    .map(({ requests }) => roundsOf(requests, LATENCY))
    .reduce((fewest, rounds) => (rounds.length < fewest.length ? rounds : fewest))

const scriptBytes = ({ requests }: FirstView) =>
  requests.reduce((sum, { bytes, path }) => sum + (path.endsWith('.js') ? bytes : 0), 0)

const androidBytes = (folder: string) => {
  const scripts = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) =>
    file.endsWith('.hbc'),
  )
  return scripts.reduce((sum, file) => sum + statSync(path.join(folder, file)).size, 0)
}

const inMegabytes = (bytes: number) => `${(bytes / 1e6).toFixed(3)} MB`
const inMilliseconds = (time: number) => `${time.toFixed(0)} ms`

/** Also fails in quick runs, since the size doesn't depend on the machine. */
const judgeScript = (bytes: number) => {
  judge('  Script', bytes, MOST_SCRIPT, inMegabytes)
  if (!(bytes <= MOST_SCRIPT)) process.exitCode = 1
}

const printRounds = (rounds: ReturnType<typeof fewestRounds>) => {
  for (const [index, round] of rounds.entries()) {
    console.log(`  ${index + 1}.`)
    for (const { from, path, to } of round) {
      console.log(`     ${from.toFixed(0).padStart(5)} to ${to.toFixed(0).padStart(5)} ms  ${path}`)
    }
  }
}

const run = async () => {
  const built = process.env.WEB_ROOT && path.resolve(process.env.WEB_ROOT)
  const project = path.join(__dirname, 'startUp/shell')
  const app = await openSignedIn(built || buildApp('app'))
  const shell = await open(buildApp('shell', { project }), 'text')

  const views = await startInTurn(app, shell)
  const appTime = timeOf(views.map((view) => view.app))
  const shellTime = timeOf(views.map((view) => view.shell))
  console.log(`The empty app appears after ${inMilliseconds(shellTime)}`)
  console.log(`The user’s leagues appear after ${inMilliseconds(appTime)}`)
  judge('  Times as long as the empty app', appTime / shellTime, MOST_SHELLS, (share) =>
    share.toFixed(2),
  )

  await judgeFirstVisits(app.league)

  await slowDown(app)
  const slow = await startSlowly(app)
  judgeScript(Math.min(...slow.map(scriptBytes)))
  judge(`  With ${LATENCY} ms latency`, timeOf(slow), LONGEST, inMilliseconds)
  judge('  Rounds of requests', fewestRounds(slow).length, MOST_ROUNDS)
  printRounds(fewestRounds(slow))
  const first = await startSlowly(app, () => forgetLeagues(app.page))
  judge('Without saved leagues', timeOf(first), LONGEST_NEW, inMilliseconds)
  judge('  Rounds of requests', fewestRounds(first).length, MOST_ROUNDS)
  printRounds(fewestRounds(first))

  await close(app)
  await close(shell)
  await closeBrowser()
  if (built) return
  const android = buildApp('android', { platform: 'android' })
  console.log(`Android bundle: ${inMegabytes(androidBytes(android))}`)
}

runToEnd(run)
