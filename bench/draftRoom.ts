// Measures whether the draft room stays quick while players are picked.
// npx tsx bench/draftRoom.ts builds the app first; WEB_ROOT=<folder> uses an existing build.
import type { Page } from 'playwright-core'
import { closeBrowser, newProfile, openApp } from '../e2e/support/browser'
import { type OpenLeague, openLeague } from '../e2e/support/league'
import { leagueCards, ROBIN, signIn } from '../e2e/support/signIn'
import { goOnBy, letPass } from '../e2e/support/waits'
import { DRAFTER } from '../server/leagues/owners'
import { findApp } from './support/buildApp'
import { isQuick } from './support/isQuick'
import { longestTask } from './support/longestTask'
import { runToEnd } from './support/runToEnd'

// In ms. A pick of another team must not interrupt the user's scrolling or typing.
const TASK_LIMIT = 50
const RUNS = isQuick ? 1 : 5
/** Half a draft, so that the tabs are full. */
const PICKS_BEFORE = 70
/** One league of each draft format. */
const LEAGUES = ['Snake River League', 'Deep Pockets Club']

/** Moves the clock forward until `count` more players have been picked. */
const playPicks = ({ clock, leagues }: OpenLeague, leagueId: string, count: number) => {
  const made = () => leagues.drafts.room(leagueId)?.picks().length ?? 0
  const wanted = made() + count
  while (made() < wanted) {
    const next = leagues.drafts.next()
    if (!next) throw new Error('The draft stands still')
    clock.putForwardTo(next.at)
    leagues.settle()
  }
}

const enterDraft = async (page: Page, name: string) => {
  const card = page
    .locator('div')
    .filter({ has: leagueCards(page).filter({ hasText: name }) })
    .filter({ has: page.getByRole('button', { name: 'Enter Draft' }) })
  await goOnBy(card.last().getByRole('button', { name: 'Enter Draft' }))
  await page.getByRole('tab').first().waitFor()
}

const judgeTabs = async (page: Page, league: OpenLeague, name: string) => {
  const leagueId = league.leagues.all.find((one) => one.name === name)?.id ?? ''
  await enterDraft(page, name)
  playPicks(league, leagueId, PICKS_BEFORE)
  for (const tab of await page.getByRole('tab').all()) {
    await tab.click()
    await letPass(page, 1000)
    const runs: number[] = []
    while (runs.length < RUNS) {
      const task = await longestTask(page, async () => {
        playPicks(league, leagueId, 1)
        await letPass(page, 1000)
      })
      runs.push(task)
    }
    // Other work on the machine can only make tasks longer, so the shortest run counts.
    const longest = Math.min(...runs)
    console.log(
      `${name}, ${await tab.innerText()}: longest task of a pick ${longest.toFixed(0)} ms (limit ${TASK_LIMIT})`,
    )
    if (longest > TASK_LIMIT && !isQuick) process.exitCode = 1
  }
}

const run = async () => {
  const league = await openLeague({ webRoot: findApp() })
  for (const name of isQuick ? LEAGUES.slice(0, 1) : LEAGUES) {
    const profile = await newProfile('phone')
    const { page } = await openApp(profile, league.origin)
    await signIn(page, { ...ROBIN, email: DRAFTER.email })
    await page.getByRole('button', { name: 'No, thanks' }).click()
    await judgeTabs(page, league, name)
    await profile.close()
  }
  await closeBrowser()
  await league.close()
}

runToEnd(run)
