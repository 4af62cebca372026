import { readdirSync, statSync } from 'node:fs'
import path from 'node:path'
import type { BrowserContext, Page, Response } from 'playwright-core'
import { closeBrowser, newProfile } from '../e2e/support/browser'
import { type OpenLeague, openLeague } from '../e2e/support/league'
import { leagueCards, signIn } from '../e2e/support/signIn'
import { buildApp } from './support/buildApp'

// From the request of the page to the user's leagues on the screen, beside the least app of the same
// toolkit. What decides it is the script that has to be there for the first view.
const SCRIPT_LIMIT = 1_500_000
const ROUNDS = 11

interface Site {
  readonly league: OpenLeague
  readonly profile: BrowserContext
  readonly page: Page
  readonly isThere: () => Promise<void>
}

const open = async (
  webRoot: string,
  firstView: (page: Page) => ReturnType<Page['getByTestId']>,
) => {
  const league = await openLeague({ webRoot })
  const profile = await newProfile('phone')
  const page = await profile.newPage()
  const isThere = () => firstView(page).first().waitFor()
  return { league, profile, page, isThere }
}

/** Milliseconds until the first view stands. */
const start = async ({ isThere, league, page }: Site) => {
  await page.goto('about:blank')
  const begin = performance.now()
  await page.goto(league.origin, { waitUntil: 'commit' })
  await isThere()
  return performance.now() - begin
}

/** The bytes of all scripts that the first view waits for. */
const weigh = async (site: Site) => {
  const scripts: Response[] = []
  const note = (response: Response) => {
    if (response.request().resourceType() === 'script') scripts.push(response)
  }
  site.page.on('response', note)
  await start(site)
  site.page.off('response', note)
  const bodies = await Promise.all(scripts.map((script) => script.body()))
  return bodies.reduce((sum, { length }) => sum + length, 0)
}

const median = (numbers: readonly number[]) =>
  numbers.toSorted((one, other) => one - other)[numbers.length >> 1] ?? Number.NaN

const androidBytes = (folder: string) => {
  const scripts = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) =>
    file.endsWith('.hbc'),
  )
  return scripts.reduce((sum, file) => sum + statSync(path.join(folder, file)).size, 0)
}

const inMegabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`

const run = async () => {
  const app = await open(buildApp('app'), leagueCards)
  const shellBuild = buildApp('shell', { project: path.join(__dirname, 'startUp/shell') })
  const shell = await open(shellBuild, (page) => page.getByTestId('text'))
  await app.page.goto(app.league.origin)
  await signIn(app.page)
  await app.isThere()

  const [appScript, shellScript] = [await weigh(app), await weigh(shell)]
  const times = { app: [] as number[], shell: [] as number[] }
  for (let round = 0; round < ROUNDS; round += 1) {
    times.app.push(await start(app))
    times.shell.push(await start(shell))
  }
  const [appTime, shellTime] = [median(times.app), median(times.shell)]
  console.log(
    `The user's leagues stand after ${appTime.toFixed(0)} ms, the bare shell after ${shellTime.toFixed(0)} ms: ${(appTime / shellTime).toFixed(2)} times`,
  )
  console.log(
    `Script before the first view: ${inMegabytes(appScript)} (limit ${inMegabytes(SCRIPT_LIMIT)}), the shell's ${inMegabytes(shellScript)}`,
  )
  const android = buildApp('android', { platform: 'android' })
  console.log(`Android bundle: ${inMegabytes(androidBytes(android))}`)

  for (const { league, profile } of [app, shell]) {
    await profile.close()
    await league.close()
  }
  await closeBrowser()
  if (appScript > SCRIPT_LIMIT) {
    console.error('The first view waits for too much script')
    process.exitCode = 1
  }
}

run()
