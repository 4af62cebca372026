/*
 * Plays through trades in the browser: accepting with a drop, approving, vetoing, countering,
 * voting, and starting an offer. Each test opens the trades of one named league as one of two
 * users, acts on the cards, and waits for the message or the change of the list that follows. The
 * server's data tell in advance which player to tick and confirm a drop afterwards. Where another
 * manager has to react, the league's clock is put forward instead of waiting.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { MINUTE } from '@/util/durations'
import { RESERVE } from '../server/leagues/rosters/slots'
import { isUndroppable } from '../server/leagues/rosters/undroppable'
import { isAccessible } from './support/accessibility'
import { type SizeName, takePicture } from './support/browser'
import type { OpenLeague } from './support/league'
import { shortNameOf } from './support/names'
import { ownTeam } from './support/ownTeam'
import { HOME, leagueCards, openSignedIn, ROBIN } from './support/signIn'
import { useLeague } from './support/useLeague'
import { becomes, goOnBy, letPass, repeatUntil, showsToast } from './support/waits'

const TRADER = { email: 'trader@league.test', password: ROBIN.password }

const button = (within: Locator | Page, name: RegExp | string) =>
  within.getByRole('button', { name, exact: true }).filter({ visible: true })
const cards = (page: Page) => page.getByTestId('tradeCard')
const dialog = (page: Page) => page.getByRole('alertdialog')
/**
 * The name may be a part of the label, so 'Round 3' ticks the first visible draft pick of that
 * round, whatever follows in its label.
 */
const tick = (page: Page, name: string) =>
  page.getByRole('checkbox', { name }).filter({ visible: true }).first().click()

/** Signs in and opens the trades of one of the user's leagues. */
const openTrades = async (league: OpenLeague, size: SizeName, user: typeof ROBIN, name: string) => {
  const { complaints, page, profile } = await openSignedIn(league.origin, size, HOME, user)
  await button(page, 'No, thanks').click()
  await leagueCards(page).filter({ hasText: name }).first().click()
  await goOnBy(page.getByTestId('TEAM_ROSTER_TRADES_BUTTON'))
  // Waits for a trade, so this works only for leagues that have at least one in the list.
  await cards(page).first().waitFor()
  return { complaints, page, profile }
}

/** Refreshes the list if it is at its top. Otherwise, this only scrolls up. */
const pullDown = async (page: Page) => {
  // The wheel acts on what is under the pointer, so the pointer has to be on the list first.
  await page.getByTestId('TRADES_SCREEN').hover()
  await page.mouse.wheel(0, -9999)
  await letPass(page, 1000)
}

describe('trades', () => {
  const league = useLeague()

  /**
   * A team's players next week, when trades of locked players take effect: best first, without the
   * reserve.
   */
  const playersOf = (email: string, name: string) => {
    const { leagues, season } = league()
    const own = ownTeam(league(), email, name)
    // A player without a projection counts as 0 and comes after those who are expected to score.
    // With 95 and 120 points, the difference is 25, which puts the player with 120 first.
    const promise = leagues.projectedSeasonPoints(own.league.id)
    return leagues
      .roster(own.league.id, own.team.id, season.currentWeek() + 1)
      .filter(({ slotId }) => slotId !== RESERVE)
      .map(({ playerId }) => playerId)
      .sort((one, other) => (promise.get(other) ?? 0) - (promise.get(one) ?? 0))
      .flatMap((playerId) => season.player(playerId) ?? [])
  }

  test('a commissioner drops a player to accept a trade, approves it and vetoes another', async () => {
    const name = 'Sunday Couch Coaches'
    const { complaints, page, profile } = await openTrades(league(), 'phone', ROBIN, name)
    await isAccessible(page)
    await takePicture(page, 'phone-trades')

    const offer = cards(page).filter({ hasText: 'Trading depth for a star.' })
    await goOnBy(button(offer, 'Accept Trade'))
    await page.getByText('Select 1 player to drop').waitFor()
    // The list starts with the best player, so the search from its end gives the worst one who may
    // be dropped. It has to happen before the trade, which changes the roster.
    const worst = playersOf(ROBIN.email, name).findLast((player) => !isUndroppable(player))
    assert.ok(worst)
    await tick(page, shortNameOf(worst))
    await takePicture(page, 'phone-trade-drop')
    await showsToast(page, 'Trade Accepted', button(page, 'Accept trade').click())

    const accepted = cards(page).filter({ hasText: 'You accepted' })
    await goOnBy(button(accepted, 'Approve'))
    await showsToast(page, 'Trade Approved', button(dialog(page), 'Approve Trade').click())
    // The roster of next week is read again here. `includes` compares objects by identity, so this
    // relies on the season giving the same object for a player each time.
    assert.ok(!playersOf(ROBIN.email, name).includes(worst))

    const other = cards(page).filter({ hasText: 'Accepted league trade' })
    await showsToast(page, 'Trade Vetoed', goOnBy(button(other, 'Veto')))
    // The toast can come before the list is up to date, so the card's disappearance is polled.
    await becomes(page, () => other.count(), 0)
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('an offer is countered with players and draft picks, and the other manager answers', async () => {
    const name = 'Handshake Dynasty'
    const { complaints, page, profile } = await openTrades(league(), 'phone', TRADER, name)
    const fair = cards(page).filter({ hasNotText: 'Trading depth for a star.' }).first()
    await button(fair, 'Counter trade').click()
    await page.getByText('Select which player(s) to receive from:').waitFor()
    await isAccessible(page)
    // isVisible answers at once and doesn't wait, so the page is scrolled by 900 pixels between
    // the checks until a draft pick of round 3 comes into view.
    await repeatUntil(
      page,
      () =>
        page
          .getByRole('checkbox', { name: /^Round 3/ })
          .last()
          .isVisible(),
      () => page.mouse.wheel(0, 900),
    )
    await tick(page, 'Round 3')
    await takePicture(page, 'phone-trade-receive')
    await goOnBy(button(page, 'Continue'))

    const offering = page.getByText('Select which player(s) to offer in return')
    await offering.waitFor()
    // After a reload, the step before still has the chosen player and draft pick.
    await page.reload()
    await offering.waitFor()
    await goOnBy(button(page, 'Go back'))
    await page.getByText('Select which player(s) to receive from:').waitFor()
    // Nothing is ticked again here. That this leads on shows that the choice made before the
    // reload is still there.
    await goOnBy(button(page, 'Continue'))
    await offering.waitFor()
    // This step lists the user's own players, so the one to offer comes from the trader's roster.
    // The first is the best.
    const [best] = playersOf(TRADER.email, name)
    assert.ok(best)
    await takePicture(page, 'phone-trade-offer')
    await tick(page, shortNameOf(best))
    await repeatUntil(
      page,
      () =>
        page
          .getByRole('checkbox', { name: /^Round 4/ })
          .last()
          .isVisible(),
      () => page.mouse.wheel(0, 900),
    )
    await tick(page, 'Round 4')
    await goOnBy(button(page, 'Continue'))

    await page.getByLabel('Comment text field').fill('He likes the sea.')
    await isAccessible(page)
    await takePicture(page, 'phone-trade-confirm')
    await page.reload()
    // The comment, too, must survive a reload. It is read only once, so it has to be back as soon
    // as the field is.
    assert.equal(await page.getByLabel('Comment text field').inputValue(), 'He likes the sea.')
    await showsToast(page, 'Trade Request Created', button(page, 'Propose trade').click())

    const proposed = cards(page).filter({ hasText: 'He likes the sea.' })
    await proposed.waitFor()
    // The other manager's answer depends on the league's time, so two minutes are skipped instead
    // of waited for.
    league().clock.putForward(2 * MINUTE)
    // One pull may only scroll up without refreshing, so it is repeated until the answered offer
    // has left the list.
    await repeatUntil(
      page,
      async () => (await proposed.count()) === 0,
      () => pullDown(page),
    )
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('on a tablet: a manager votes against a trade, and a new offer starts with a choice of teams', async () => {
    const name = 'The Ballot Box'
    const { complaints, page, profile } = await openTrades(league(), 'tablet', TRADER, name)
    const voting = page.getByRole('button', { name: 'Trade Voting' }).first()
    await voting.click()
    await page.getByText('YOU VOTED AGAINST').first().waitFor()

    // Unlike a counter offer, a new one has no other team yet, so the app has to ask for it first.
    await goOnBy(button(page, 'Propose trade'))
    await page.getByText('Select a Team to Trade With', { exact: true }).waitFor()
    await takePicture(page, 'tablet-trade-teams')
    await isAccessible(page)
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})
