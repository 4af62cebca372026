// Measures what each tap costs in the script engine of Android phones. Phones are about four times
// slower than a computer.
// HERMES=/path/to/hermes npx tsx bench/phoneTaps.ts builds the app first; ANDROID=<folder> uses an
// existing build that is a plain script. More settings:
// --quick          only counts the components that are drawn, without measuring times
// WHY='Back home'  also prints where React began to draw in this step, and why
// UPDATE=1         only updates phoneTaps/drawn.json, the usual numbers of drawn components
import { readFileSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import type { StepCost } from '../phone/messages'
import { signInMessage } from '../phone/support/signIn'
import { openTestServer } from '../server/testing/testServer'
import usuallyDrawn from './phoneTaps/drawn.json'
import { recordJourney, repeatJourney } from './phoneTaps/followJourney'
import { BACK, type Journey } from './phoneTaps/journey'
import { buildApp } from './support/buildApp'
import { isQuick } from './support/isQuick'
import { judge } from './support/judge'
import { median } from './support/median'
import { runToEnd } from './support/runToEnd'

/** The most drawn components, relative to the usual number. */
const MOST_DRAWN = 1.1
const USUALLY_DRAWN: Readonly<Record<string, number>> = usuallyDrawn
const WALKS = 5
const OPENINGS = 10
/** Lines that explain what a step has drawn. */
const REASONS = 15

/**
 * Step, what to press, what is then on the screen, and the longest time for it, in ms. "Back" is to
 * a screen that is still open. Good times are 25 ms for that, and four bare screens for others.
 */
const WALK = [
  ['Team', 'leagueCard', 'STARTERS', 170],
  ['Player', 'baseMyTeamPlayerCard', 'Film Room', 90],
  ['Back from player', BACK, 'STARTERS', 30],
  ['Trades', 'Trades', 'MY TRADES', 150],
  ['Back from trades', BACK, 'STARTERS', 30],
  ['Waivers', 'Waivers', 'Waiver Priority: 2 of 10', 70],
  ['Back from waivers', BACK, 'STARTERS', 30],
  ['Matchup', 'MATCHUP', 'MATCHUP HIGHLIGHTS', 160],
  ['Players', 'PLAYERS', 'MOST ADDED PLAYERS', 170],
  ['League', 'LEAGUE', 'Standings', 90],
  ['Feed', 'FEED', 'Post new discussion', 80],
  ['Back to team', 'TEAM', 'STARTERS', 50],
  ['Back to matchup', 'MATCHUP', 'MATCHUP HIGHLIGHTS', 50],
  ['Back home', 'Navigate Home', 'MY LEAGUES', 60],
  ['Settings', 'Settings', 'APP SETTINGS', 30],
  ['Back from settings', BACK, 'MY LEAGUES', 20],
  ['Watch', 'Watch Live Games', 'Min. Remaining', 150],
  ['Back from watch', BACK, 'MY LEAGUES', 20],
] as const

/** The second time, the app already has everything. */
const STEPS = ['', ', second time'].flatMap((time) =>
  WALK.map(([name, press, see, limit]) => ({ limit, name: name + time, press, see })),
)

const SCRIPT = { options: ['--no-bytecode', '--no-minify'], platform: 'android' }

const readScript = (folder: string) => {
  const { fileMetadata } = JSON.parse(readFileSync(path.join(folder, 'metadata.json'), 'utf8'))
  return readFileSync(path.join(folder, fileMetadata.android.bundle), 'utf8')
}

const recordWalk = async (app: string) => {
  const { clock, server } = await openTestServer()
  const league = await server.listen({ host: '127.0.0.1', port: 0 })
  const start: Journey['start'] = [
    ['press', 'SIGN_IN_TEXT'],
    ['post', 'ACCOUNT_PAGE', JSON.stringify(await signInMessage(league))],
    ['press', 'Yes to all'],
  ]
  const journey = { league, now: clock.now, replies: {}, start, steps: STEPS }
  const recorded = await recordJourney(app, journey)
  await server.close()
  return recorded
}

const explain = ({ drawnFrom }: StepCost) => {
  const places = Object.entries(drawnFrom).sort(([, one], [, other]) => other - one)
  for (const [place, count] of places.slice(0, REASONS)) {
    console.log(`${String(count).padStart(7)} from ${place}`)
  }
}

/** Also fails in quick runs, since these numbers are the same on every machine. */
const judgeDrawn = (cost: StepCost) => {
  const { drawn, name } = cost
  const limit = Math.ceil((USUALLY_DRAWN[name] ?? 0) * MOST_DRAWN)
  judge(`${name}, drawn components`, drawn, limit)
  const { WHY } = process.env
  if (drawn > limit || (WHY && name.startsWith(WHY))) explain(cost)
  if (drawn > limit) process.exitCode = 1
}

const update = (costs: readonly StepCost[]) => {
  const drawn = Object.fromEntries(costs.map((cost) => [cost.name, cost.drawn]))
  const file = path.join(__dirname, 'phoneTaps/drawn.json')
  writeFileSync(file, `${JSON.stringify(drawn, null, 2)}\n`)
}

const timeOf = (costs: readonly StepCost[], name: string) =>
  median(costs.filter((cost) => cost.name === name).map(({ work }) => work))

/** How long a screen without anything but React Native takes for each new view, in ms. */
const measureBareScreen = async () => {
  const settings = { ROOT: 'bench/phoneTaps/BareScreen' }
  const app = readScript(buildApp('bareScreen', { ...SCRIPT, settings }))
  const steps = Array.from({ length: OPENINGS }, () => [
    { name: 'open', press: 'toggle', see: 'Open' },
    { name: 'close', press: 'toggle', see: 'Closed' },
  ])
  const journey = { league: '', now: 0, replies: {}, start: [], steps: steps.flat() }
  const costs = await repeatJourney(app, journey, WALKS)
  return timeOf(costs, 'open') / (costs[0]?.newViews ?? 0)
}

const run = async () => {
  const { ANDROID, HERMES, UPDATE } = process.env
  if (!HERMES) {
    console.log('Note: taps weren’t measured as on a phone. To do so, set HERMES=/path/to/hermes.')
    return
  }
  const app = readScript(ANDROID || buildApp('phone', SCRIPT))
  const { costs, journey } = await recordWalk(app)
  if (UPDATE) return update(costs)
  for (const cost of costs) judgeDrawn(cost)
  if (process.exitCode) console.log('If the app must draw so much, accept it with UPDATE=1')
  if (isQuick) return

  const bare = await measureBareScreen()
  const walks = await repeatJourney(app, journey, WALKS)
  for (const { limit, name } of STEPS) {
    const views = costs.find((cost) => cost.name === name)?.newViews ?? 0
    const screens = (timeOf(walks, name) / (bare * views)).toFixed(0)
    const opened = name.startsWith('Back') ? '' : `, as long as ${screens} bare screens`
    judge(`${name}, ms of work for ${views} new views${opened}`, timeOf(walks, name), limit)
  }
}

runToEnd(run)
