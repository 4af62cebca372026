/*
 * Runs the app against a league that stands in the middle of a Sunday, when some players are
 * locked and others can still be moved. The tests read the server's rosters beside the page, and
 * so can compare what the league did with what the app shows. One goes through a trade and a
 * pickup that count from the next week. The other lets the page miss an answer and then a kickoff,
 * and checks that it catches up.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { MINUTE } from '@/util/durations'
import { BENCH, isStarterSlot, RESERVE } from '../server/leagues/rosters/slots'
import type { Player } from '../server/season/types'
import { isAccessible } from './support/accessibility'
import { takePicture } from './support/browser'
import { shortNameOf } from './support/names'
import { ownTeam } from './support/ownTeam'
import { leagueCards, openSignedIn, ROBIN } from './support/signIn'
import { useLeague } from './support/useLeague'
import { becomes, goOnBy, repeatUntil, showsToast } from './support/waits'

const WEEK = 8
const NAME = 'Sunday Couch Coaches'

const button = (within: Locator | Page, name: string) =>
  within.getByRole('button', { name, exact: true }).filter({ visible: true })

/** The checkboxes of players who can be selected. */
const boxes = (page: Page) =>
  page.getByRole('checkbox', { disabled: false }).filter({ visible: true })

describe('during live games', () => {
  const league = useLeague({ seasonStart: { week: WEEK, day: 'Sunday', time: '14:00' } })

  test('a trade takes effect next week, and the app offers no move that the league would refuse', async () => {
    const { team } = ownTeam(league(), ROBIN.email, NAME)
    /** Numbers of players outside the reserve, this week and in the next two. */
    const sizes = () =>
      [WEEK, WEEK + 1, WEEK + 2].map(
        (week) => Object.values(team.rosters[week] ?? {}).filter((id) => id !== RESERVE).length,
      )
    const { complaints, page, profile } = await openSignedIn(league().origin, 'phone')
    await button(page, 'No, thanks').click()
    await leagueCards(page).filter({ hasText: NAME }).click()
    await goOnBy(page.getByTestId('TEAM_ROSTER_TRADES_BUTTON'))

    const offer = page.getByTestId('tradeCard').filter({ hasText: 'Trading depth for a star.' })
    await goOnBy(button(offer, 'Accept Trade'))
    await page.getByText(`in Week ${WEEK + 1} at the earliest.`).waitFor()
    // Being attached is enough, as the note may lie outside the visible part of the list.
    await page.getByText('On reserve: won’t free a spot').first().waitFor({ state: 'attached' })
    await isAccessible(page)
    await boxes(page).last().click()
    // The click is handed over unfinished, so the wait for the toast overlaps with it and can
    // catch a message that soon disappears.
    await showsToast(page, 'Trade Accepted', button(page, 'Accept trade').click())
    const accepted = page.getByTestId('tradeCard').filter({ hasText: 'You accepted' })
    await goOnBy(button(accepted, 'Approve'))
    await showsToast(page, 'Trade Approved', button(page, 'Approve Trade').last().click())
    // These are weeks 8, 9 and 10 as the server has them. From week 9 the roster holds 15 players
    // and is full, which is why the pickup below has to drop somebody.
    assert.deepEqual(sizes(), [14, 15, 15])

    await page.getByTestId('ADD_PLAYERS_TAB').click()
    const market = page.getByTestId('ADD_PLAYERS_SCREEN')
    await button(market, 'Locked').first().waitFor()
    await repeatUntil(
      page,
      async () => (await button(market, 'Add Player').count()) > 0,
      async () => {
        // The pointer has to be over the market, or the wheel would scroll something else.
        await market.hover()
        await page.mouse.wheel(0, 900)
      },
    )
    await button(market, 'Add Player').first().click()
    await page.getByText(`Your roster is full in Week ${WEEK + 1}.`).waitFor()
    for (const note of ['Locked this week', 'Leaving next week']) {
      await page.getByText(note).first().waitFor({ state: 'attached' })
    }
    await takePicture(page, 'phone-game-day-drop')
    await boxes(page).last().click()
    await showsToast(page, /Added$/, button(page, 'Add Player').last().click())
    // One player comes and one goes, so 15 + 1 - 1 leaves 15, and this week stays at 14.
    await becomes(page, async () => sizes(), [14, 15, 15])
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('the roster shows a move whose answer got lost, and a kickoff that happened while offline', async () => {
    const { clock, leagues, season } = league()
    const own = ownTeam(league(), ROBIN.email, NAME)
    const places = () => leagues.roster(own.league.id, own.team.id, WEEK)
    const gameOf = ({ clubAbbreviation }: Player) => season.gameOfClub(clubAbbreviation, WEEK)
    // Picks a starter who can still be moved and whose club has a game this week, since the test
    // needs a kickoff that lies ahead. Clubs without a game give nothing and are passed over.
    const player = places()
      .filter(({ isEditable, slotId }) => isEditable && isStarterSlot(slotId))
      .flatMap(({ playerId }) => season.player(playerId) ?? [])
      .find(gameOf)
    const game = player && gameOf(player)
    assert.ok(game)
    const { page, profile } = await openSignedIn(league().origin, 'phone', '/team')
    await button(page, 'No, thanks').click()
    const card = page.getByTestId('baseMyTeamPlayerCard').filter({ hasText: shortNameOf(player) })
    await goOnBy(button(card, 'Slot'))

    // The server makes the move, but its answer gets lost.
    await page.route('**/league/team/editroster*', async (route) => {
      // Awaited, so that the league has changed the roster before the page sees a failure.
      await route.fetch()
      await route.abort()
    })
    await showsToast(
      page,
      'Edit Roster failed, please try again.',
      goOnBy(button(page.getByTestId('keeperLeaguePostDraftPlayerCard').last(), 'Slot')),
    )
    // Reads the roster anew: the player is on the bench although the app reported a failure. The
    // card then has to show the same without a reload.
    assert.equal(places().find(({ playerId }) => playerId === player.id)?.slotId, BENCH)
    await card.getByText('BN', { exact: true }).waitFor()

    await profile.setOffline(true)
    // The league's clock passes the kickoff by a minute while the page can't hear of it, so the
    // button stays until the network is back.
    clock.putForwardTo(game.kickoff + MINUTE)
    await button(card, 'Slot').waitFor()
    await profile.setOffline(false)
    await button(card, 'Slot').waitFor({ state: 'detached' })
    await profile.close()
  })
})
