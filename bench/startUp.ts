// npx tsx bench/startUp.ts builds what it measures; WEB_ROOT=<folder> names a build of the app that
// is there already, and leaves out the one for Android.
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

// How long the user waits for his leagues on a device that has shown them before, from the request of
// the page, beside the least app of the same toolkit. What decides it is the script that has to be
// there first and, on a slow network, how often a request has to wait for another.
const MOST_SCRIPT = 1_350_000
const MOST_ROUNDS = 5
const MOST_SHELLS = 1.5
const LATENCY = 200
const LONGEST = 900
/** On a device that doesn't know the leagues yet. */
const LONGEST_NEW = 1000
// The same for a first visit on a slow connection.
const LONGEST_BLANK = 800
const LONGEST_FIRST = 4000
const STARTS = isQuick ? 1 : 15
const SLOW_STARTS = isQuick ? 1 : 5

interface Site {
  readonly page: Page
  readonly league: OpenLeague
  /** What is on the screen when it has started. */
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

/** In turn, so that whatever else the machine does holds up the one as much as the other. */
const startInTurn = async (app: Site, shell: Site) => {
  const views: { readonly app: FirstView; readonly shell: FirstView }[] = []
  while (views.length < STARTS) views.push({ app: await start(app), shell: await start(shell) })
  return views
}

/** The browser has none of the files, and asks for six of them at once; each takes its time. */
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
  judge('First visit: the emblem', timesOf('seesAfter'), LONGEST_BLANK, inMilliseconds)
  judge('  Home', timesOf('startsAfter'), LONGEST_FIRST, inMilliseconds)
}

const forgetLeagues = (page: Page) => page.evaluate(() => localStorage.removeItem('homeState'))

const timeOf = (views: readonly FirstView[]) => median(views.map(({ standsAfter }) => standsAfter))

/** Whatever else the machine does can only add to what a view seems to have waited for. */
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

/** However busy the machine is, the script is as long. */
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
  console.log(`The bare shell stands after ${inMilliseconds(shellTime)}`)
  console.log(`The user’s leagues stand after ${inMilliseconds(appTime)}`)
  judge('  Bare shells', appTime / shellTime, MOST_SHELLS, (share) => share.toFixed(2))

  await judgeFirstVisits(app.league)

  await slowDown(app)
  const slow = await startSlowly(app)
  judgeScript(Math.min(...slow.map(scriptBytes)))
  judge(`  With ${LATENCY} ms latency`, timeOf(slow), LONGEST, inMilliseconds)
  judge('  Rounds of requests', fewestRounds(slow).length, MOST_ROUNDS)
  printRounds(fewestRounds(slow))
  const first = await startSlowly(app, () => forgetLeagues(app.page))
  judge('Where the device doesn’t know them yet', timeOf(first), LONGEST_NEW, inMilliseconds)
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
