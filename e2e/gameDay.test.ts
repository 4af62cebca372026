import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { RESERVE } from '../server/leagues/slots'
import { isAccessible } from './support/accessibility'
import { takePicture } from './support/browser'
import { ownTeam } from './support/ownTeam'
import { leagueCards, openSignedIn, ROBIN } from './support/signIn'
import { useLeague } from './support/useLeague'
import { becomes, goOnBy, repeatUntil } from './support/waits'

const WEEK = 8
const NAME = 'Sunday Couch Coaches'

const button = (within: Locator | Page, name: string) =>
  within.getByRole('button', { name, exact: true }).filter({ visible: true })
const toast = (page: Page, text: string | RegExp) => page.getByTestId('toast').getByText(text)

/** Who can be ticked in the list that is open, and who can't. */
const boxes = (page: Page, disabled: boolean) =>
  page.getByRole('checkbox', { disabled }).filter({ visible: true })

describe('while the games are on', () => {
  const league = useLeague({ seasonStart: { week: WEEK, day: 'Sunday', time: '14:00' } })

  test('a trade fills the next week, and nothing is offered that the league would refuse', async () => {
    const { team } = ownTeam(league(), ROBIN.email, NAME)
    /** How many have a place in each of the coming weeks. */
    const sizes = () =>
      [WEEK, WEEK + 1, WEEK + 2].map(
        (week) => Object.values(team.rosters[week] ?? {}).filter((id) => id !== RESERVE).length,
      )
    const { complaints, page, profile } = await openSignedIn(league().origin, 'phone')
    await button(page, 'No, thanks').click()
    await leagueCards(page).filter({ hasText: NAME }).click()
    await goOnBy(page.getByTestId('TEAM_ROSTER_TRADES_BUTTON'))

    const offer = page.getByTestId('tradeCard').filter({ hasText: 'Quantity for quality.' })
    await goOnBy(button(offer, 'Accept Trade'))
    await page.getByText(`from Week ${WEEK + 1} at the earliest.`).waitFor()
    await page.getByText('In reserve: makes no room').first().waitFor({ state: 'attached' })
    await isAccessible(page)
    await boxes(page, false).last().click()
    await button(page, 'Accept trade').click()
    await toast(page, 'Trade Accepted').waitFor()
    const accepted = page.getByTestId('tradeCard').filter({ hasText: 'You accepted' })
    await goOnBy(button(accepted, 'Approve'))
    await button(page, 'Approve Trade').last().click()
    await toast(page, 'Trade Approved').waitFor()
    assert.deepEqual(sizes(), [14, 15, 15])

    await page.getByTestId('ADD_PLAYERS_TAB').click()
    const market = page.getByTestId('ADD_PLAYERS_SCREEN')
    await button(market, 'Locked').first().waitFor()
    await repeatUntil(
      page,
      async () => (await button(market, 'Add Player').count()) > 0,
      async () => {
        await market.hover()
        await page.mouse.wheel(0, 900)
      },
    )
    await button(market, 'Add Player').first().click()
    await page.getByText(`Your roster is full from Week ${WEEK + 1} on.`).waitFor()
    for (const note of ['Locked this week', 'Leaves with the next week']) {
      await page.getByText(note).first().waitFor({ state: 'attached' })
    }
    await takePicture(page, 'phone-game-day-drop')
    await boxes(page, false).last().click()
    await button(page, 'Add Player').last().click()
    await toast(page, /Added$/).waitFor()
    await becomes(page, async () => sizes(), [14, 15, 15])
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})
