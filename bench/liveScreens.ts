// Measures whether screens stay quick during live games, and which parts of them are drawn anew.
// Plays a Sunday thirty times faster, so that the app polls new statistics every second.
// npx tsx bench/liveScreens.ts builds the app first; WEB_ROOT=<folder> uses an existing build.
import type { Page } from 'playwright-core'
import { closeBrowser, newProfile, openApp } from '../e2e/support/browser'
import { type OpenLeague, openLeague } from '../e2e/support/league'
import { leagueCards, signIn } from '../e2e/support/signIn'
import { letPass } from '../e2e/support/waits'
import { MAIN_USER } from '../server/leagues/owners'
import { isStarterSlot } from '../server/leagues/rosters/slots'
import { drawingsOf, watchDrawings } from './liveScreens/drawings'
import { holdReplies } from './liveScreens/heldReplies'
import { findApp } from './support/buildApp'
import { isQuick } from './support/isQuick'
import { longestTask } from './support/longestTask'
import { runToEnd } from './support/runToEnd'

/** In ms. Longer tasks are noticeable. */
const TASK_LIMIT = 50
const HALF_MINUTE = 30_000
const SECONDS = isQuick ? 2 : 10
const RUNS = isQuick ? 1 : 3
const YARDS = 30
const MOST_POLLS = 20

/** Screen, number of rows for each player, and how to open the screen. */
const SCREENS = [
  ['Roster', 1, (page: Page) => page.getByTestId('TEAM_ROSTER_TAB').click()],
  ['Matchup', 1, (page: Page) => page.getByTestId('MATCHUP_TAB').click()],
  ['Scoreboard', 0, (page: Page) => page.getByRole('button', { name: 'Scoreboard' }).click()],
] as const

/** A starter of the user's first team whose game has started. */
const findRunner = ({ leagues, season }: OpenLeague) => {
  const week = season.currentWeek()
  const [league] = leagues.leaguesOf(MAIN_USER.userId)
  const team = league && leagues.teamOf(league.id, MAIN_USER.userId)
  const starters = team
    ? leagues.roster(league.id, team.id, week).filter(({ slotId }) => isStarterSlot(slotId))
    : []
  const clubsInPlay = season
    .gamesOfWeek(week)
    .filter((game) => season.gameState(game).phase !== 'PREGAME')
    .flatMap(({ awayAbbreviation, homeAbbreviation }) => [awayAbbreviation, homeAbbreviation])
  const runner = starters.find(({ playerId }) =>
    clubsInPlay.includes(season.player(playerId)?.clubAbbreviation ?? ''),
  )
  if (!runner) throw new Error('Nobody of the team has played yet')
  return runner.playerId
}

const run = async () => {
  const league = await openLeague({ webRoot: findApp() })
  const profile = await newProfile('phone')
  await watchDrawings(profile)
  const { page } = await openApp(profile, league.origin)
  await signIn(page)
  await leagueCards(page).first().click()
  await page.clock.install()

  /** Moves the page's clock half a minute forward, so that the app polls. Takes a second. */
  const playOn = async () => {
    await page.clock.fastForward(HALF_MINUTE)
    await letPass(page, 1000)
  }
  const followGames = async () => {
    for (let second = 0; second < SECONDS; second += 1) {
      league.clock.putForward(HALF_MINUTE)
      await playOn()
    }
  }

  for (const [name, rowsOfPlayer, open] of SCREENS) {
    await open(page)
    await letPass(page, 2000)
    await playOn()

    const runs: number[] = []
    while (runs.length < RUNS) runs.push(await longestTask(page, followGames))
    // Other work on the machine can only make tasks longer, so the shortest run counts.
    const longest = Math.min(...runs)
    console.log(`${name}: longest task ${longest.toFixed(0)} ms (limit ${TASK_LIMIT})`)
    if (longest > TASK_LIMIT && !isQuick) process.exitCode = 1

    const replies = await holdReplies(page, findRunner(league))
    await playOn()
    await replies.arrived()
    // Once a poll draws nothing, the screen has the held replies.
    for (let poll = 0; poll < MOST_POLLS; poll += 1) {
      const drawn = await drawingsOf(page, playOn)
      if (drawn.others.length + drawn.rows.length + drawn.totals === 0) break
    }
    const { others, rows, totals } = await drawingsOf(page, () => {
      replies.run(YARDS)
      return playOn()
    })
    console.log(
      `  Drawn for one player’s new statistics: rows ${rows.length}, totals of matchups ${totals}`,
    )
    for (const row of rows) console.log(`    ${row}`)
    if (others.length) console.log(`  and needlessly: ${others.join(', ')}`)
    if (rows.length !== rowsOfPlayer || totals !== 1 || others.length) process.exitCode = 1
    await page.unrouteAll({ behavior: 'wait' })
  }

  await profile.close()
  await closeBrowser()
  await league.close()
}

runToEnd(run)
