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

/** In ms, for going back to a screen, and for opening a small one. */
const SHORT = 25
/** The longest time to open a screen, relative to a bare one with as many views. */
const MOST_BARE = 4
/** The most drawn components, relative to the usual number. */
const MOST_DRAWN = 1.1
const USUALLY_DRAWN: Readonly<Record<string, number>> = usuallyDrawn
const WALKS = 5
const OPENINGS = 10
/** Lines that explain what a step has drawn. */
const REASONS = 15

/** Step, what to press, and what is then on the screen. "Back" is to a screen that is still open. */
const WALK = [
  ['Team', 'leagueCard', 'STARTERS'],
  ['Player', 'baseMyTeamPlayerCard', 'Film Room'],
  ['Back from player', BACK, 'STARTERS'],
  ['Trades', 'Trades', 'MY TRADES'],
  ['Back from trades', BACK, 'STARTERS'],
  ['Waivers', 'Waivers', 'Waiver Priority: 2 of 10'],
  ['Back from waivers', BACK, 'STARTERS'],
  ['Matchup', 'MATCHUP', 'MATCHUP HIGHLIGHTS'],
  ['Players', 'PLAYERS', 'MOST ADDED PLAYERS'],
  ['League', 'LEAGUE', 'Standings'],
  ['Feed', 'FEED', 'Post new discussion'],
  ['Back to team', 'TEAM', 'STARTERS'],
  ['Back to matchup', 'MATCHUP', 'MATCHUP HIGHLIGHTS'],
  ['Back home', 'Navigate Home', 'MY LEAGUES'],
  ['Settings', 'Settings', 'APP SETTINGS'],
  ['Back from settings', BACK, 'MY LEAGUES'],
  ['Watch', 'Watch Live Games', 'Min. Remaining'],
  ['Back from watch', BACK, 'MY LEAGUES'],
] as const

/** The second time, the app already has everything. */
const STEPS = ['', ', second time'].flatMap((time) =>
  WALK.map(([name, press, see]) => ({ name: name + time, press, see })),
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
  console.log(`A bare screen takes ${bare.toFixed(4)} ms for each new view`)
  const walks = await repeatJourney(app, journey, WALKS)
  for (const { drawn, name, newViews } of costs) {
    const limit = name.startsWith('Back') ? SHORT : Math.max(SHORT, MOST_BARE * bare * newViews)
    const work = timeOf(walks, name)
    judge(`${name}, ms of work for ${newViews} new views and ${drawn} components`, work, limit)
  }
}

runToEnd(run)
