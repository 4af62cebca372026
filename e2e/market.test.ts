/*
 * Plays through the player market in a browser and compares the screen with the server's own data.
 * `openMarket` signs in and opens the market of a league, while `robinsLeague` reads free agents,
 * waivers, claims and the roster of the same league. These give the tests the names to look for,
 * and later show that a press has changed the server's data and not only the screen. Each test
 * uses another league, so that one test's moves don't change the roster of the next. The last one
 * also puts the clock forward to let the waivers run.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { BENCH } from '../server/leagues/rosters/slots'
import { isAccessible } from './support/accessibility'
import { type SizeName, takePicture } from './support/browser'
import type { OpenLeague } from './support/league'
import { shortNameOf } from './support/names'
import { ownTeam } from './support/ownTeam'
import { leagueCards, openSignedIn, ROBIN } from './support/signIn'
import { useLeague } from './support/useLeague'
import { arrives, becomes, goOnBy, showsToast } from './support/waits'

const WEEK = 8
/** No player is locked, and claims are decided the next morning. */
const TUESDAY_EVENING = { week: WEEK, day: 'Tuesday', time: '20:00' } as const

/**
 * Without `exact`, Playwright also accepts parts of names and ignores case, so `Watch` would match
 * `Unwatch player` too.
 */
const button = (within: Locator | Page, name: string) =>
  within.getByRole('button', { name, exact: true })
const toast = (page: Page, text: string) => page.getByTestId('toast').getByText(text)
/**
 * Presses a toast's button from inside the page. On a busy machine, a press from outside can come
 * after the toast has disappeared.
 */
const follow = (page: Page, name: string) =>
  page.waitForFunction((label) => {
    // `waitForFunction` repeats this function in the page until it returns true. Finding and
    // pressing the button happen in the same run, so the toast can't disappear in between.
    const found = document.querySelector<HTMLElement>(
      `[data-testid="toast"] [aria-label="${label}"]`,
    )
    found?.click()
    // While there is no such button, nothing is pressed and the result is false, which leads to
    // another try. The first press ends the wait, so the button is pressed once.
    return found !== null
  }, name)
const market = (page: Page) => page.getByTestId('ADD_PLAYERS_SCREEN')
/**
 * Takes the greatest scroll height of all elements in the market as the height of the list, so it
 * needn't know which element scrolls. The market has to be in the page, because `Math.max` without
 * values gives `-Infinity`.
 */
const heightOfList = (page: Page) =>
  market(page)
    .locator('*')
    .evaluateAll((all) => Math.max(...all.map(({ scrollHeight }) => scrollHeight)))
const rows = (page: Page) => market(page).getByRole('rowheader')
const rowOf = (page: Page, name: string) => market(page).getByRole('rowheader', { name })
/**
 * Gives the rows' labels in the order of the page. `evaluateAll` doesn't wait and returns an empty
 * list if there are no rows, so a caller has to wait for a row first or repeat the call.
 */
const listed = (page: Page) =>
  rows(page).evaluateAll((found) => found.map((row) => row.getAttribute('aria-label') ?? ''))

const openMarket = async (league: OpenLeague, size: SizeName, leagueName: string) => {
  // Switches off the celebration of last week's result, which would cover the tabs.
  await league.fault('/v1/animation', 'refused')
  const { complaints, page, profile } = await openSignedIn(league.origin, size)
  // The click waits for this question, so a sign-in that doesn't bring it up ends here with a
  // timeout.
  await button(page, 'No, thanks').click()
  await leagueCards(page).filter({ hasText: leagueName }).click()
  await page.getByTestId('ADD_PLAYERS_TAB').click()
  // The tests may call `listed` right away, because the first row is there when this function
  // returns.
  await rows(page).first().waitFor()
  return { complaints, page, profile }
}

/** One of Robin's leagues, from the server's data. */
const robinsLeague = (opened: OpenLeague, leagueName: string) => {
  const { leagues, season } = opened
  const { league, team } = ownTeam(opened, ROBIN.email, leagueName)

  // A player has two names in the tests: market rows are found by the full name; checkboxes, the
  // team's roster and the waiver report by the short one.
  const shown = (playerId: string) => {
    const player = season.player(playerId)
    assert.ok(player)
    const { firstName, lastName, position } = player
    return {
      id: playerId,
      name: `${firstName} ${lastName}`,
      position,
      shortName: shortNameOf(player),
    }
  }
  // A function and not a list, so that `has` and `spare` read the roster anew at each call. Tests
  // can therefore take them out at the start and still see later moves.
  const roster = () => leagues.roster(league.id, team.id, WEEK)
  // A player without an entry gets 0, which is earlier than the season's present time, so
  // `isOnWaivers` is false for them.
  const freeAt = ({ id }: { readonly id: string }) => league.waivers[id] ?? 0
  return {
    // Leaves out other teams' claims and those that already have an outcome. The order stays that
    // of the server, which lets a test check that a claim has moved up.
    claims: () =>
      leagues
        .waiverClaims(league.id)
        .filter(({ outcome, teamId }) => teamId === team.id && !outcome)
        .map(({ budget, dropPlayerId }) => ({ budget, dropPlayerId })),
    /** When the player's waivers end. */
    freeAt,
    // Players on waivers are in this list too. The tests tell them apart with `isOnWaivers`, since
    // they can only be claimed and not added at once.
    freeAgents: () => leagues.freeAgents(league.id, WEEK).map(shown),
    has: ({ id }: { readonly id: string }) => roster().some(({ playerId }) => playerId === id),
    isOnWaivers: (player: { readonly id: string }) => freeAt(player) > season.now(),
    /** Players on the bench, who can be dropped. */
    spare: () =>
      roster()
        .filter(({ slotId }) => slotId === BENCH)
        .map(({ playerId }) => shown(playerId)),
  }
}

const RUSHING_YARDS = '14'

describe('the player market', () => {
  const league = useLeague({ seasonStart: TUESDAY_EVENING })

  test('a free agent is found by statistics or name, and added at once', async () => {
    const { freeAgents, has, isOnWaivers } = robinsLeague(league(), 'Sunday Couch Coaches')
    const { complaints, page, profile } = await openMarket(
      league(),
      'tablet',
      'Sunday Couch Coaches',
    )
    await isAccessible(page)

    await button(page, 'Stats').click()
    await button(page, 'RB').last().click()
    await page.getByLabel('Week dropdown').selectOption({ label: 'Week 5' })
    // The columns move when the statistics of that week arrive.
    await button(page, 'WEEK').waitFor()
    await button(page, 'RUSH YDS').click()
    // Works out the ranking that the page should show: running backs by their yards in week 5,
    // with 0 for a player without a value. Sorting is stable, so players with equal yards stay in
    // the order of `freeAgents`.
    const runners = freeAgents()
      .filter(({ position }) => position === 'RB')
      .map((player) => ({
        ...player,
        yards: Number(league().season.stats(player.id, 5)[RUSHING_YARDS] ?? 0),
      }))
      .sort((one, other) => other.yards - one.yards)
    const best = runners.slice(0, 3).map(({ name }) => name)
    await becomes(page, async () => (await listed(page)).slice(0, 3), best)
    await takePicture(page, 'tablet-market')

    const wanted = runners.find((player) => !isOnWaivers(player))
    assert.ok(wanted)
    // Typed in lower case, so the row appears only if the search ignores case.
    await page.getByLabel('Search for players by name').fill(wanted.name.toLowerCase())
    await becomes(page, () => listed(page), [wanted.name])
    // The click is already under way when `showsToast` gets its promise. Awaiting the click first
    // could miss a toast that is gone quickly.
    await showsToast(
      page,
      `${wanted.name} Added`,
      button(rowOf(page, wanted.name), 'Add Player').click(),
    )
    assert.ok(has(wanted))
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('a full team drops a player for a new one, and can then claim the dropped player', async () => {
    const { freeAgents, has, isOnWaivers, spare } = robinsLeague(league(), 'Lunch Break Legends')
    const { complaints, page, profile } = await openMarket(league(), 'phone', 'Lunch Break Legends')
    const wanted = freeAgents().find((player) => !isOnWaivers(player))
    const [kept, dropped] = spare()
    assert.ok(wanted && kept && dropped)
    // One quick scroll to the end loads the next page, even if the last row is drawn late.
    for (const offset of [25, 50]) {
      // The wait is set up before the wheel turns, since the request can go out during the scroll.
      const next = page.waitForRequest(new RegExp(`/league/players\\?.*offset=${offset}`))
      // The wheel scrolls what is under the pointer, so the pointer has to be over the market. The
      // distance is meant to be longer than the list, and the browser stops at its end.
      await market(page).hover()
      const height = await heightOfList(page)
      await page.mouse.wheel(0, 100_000)
      await next
      // The next players have arrived once the list is longer by more than its spinner.
      await becomes(page, async () => (await heightOfList(page)) > height + 500, true)
    }
    const search = page.getByLabel('Search for players by name')
    await search.fill(wanted.name)
    await becomes(page, () => listed(page), [wanted.name])
    // `attached` also accepts text that is in the page without being visible.
    await page.getByText('Players found: 1', { exact: true }).waitFor({ state: 'attached' })
    await button(rowOf(page, wanted.name), 'Add Player').click()

    await arrives(page.getByText('This move will put you over the roster limit.'))
    await page.getByRole('button', { disabled: true, name: 'Add Player' }).waitFor()
    // Both players are pressed, but only the second may leave the team: the new choice has to
    // replace the first one. The roster check below tells the two apart.
    for (const { shortName } of [kept, dropped]) {
      await page.getByRole('checkbox', { name: shortName }).click()
    }
    await isAccessible(page)
    await takePicture(page, 'phone-market-drop')
    await showsToast(page, `${wanted.name} Added`, button(page, 'Add Player').last().click())
    assert.deepEqual([has(wanted), has(kept), has(dropped)], [true, true, false])
    // The focus moves to the row, since the new button at this place would undo the move.
    await rowOf(page, wanted.name).and(page.locator(':focus')).waitFor()

    await search.fill(dropped.name)
    await becomes(page, () => listed(page), [dropped.name])
    // The dropped player is on waivers now, so the row offers a claim where a free agent has `Add
    // Player`.
    await button(rowOf(page, dropped.name), 'Claim budget').waitFor()
    await page.getByTestId('TEAM_ROSTER_TAB').click()
    const team = page.getByTestId('TEAM_ROSTER_SCREEN')
    await team.getByText(wanted.shortName).first().waitFor()
    // `count()` doesn't wait. Zero means something only because the new player's name has already
    // shown that the roster is drawn.
    assert.equal(await team.getByText(dropped.shortName).count(), 0)
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('players are added to the watch list from the search and from their profiles', async () => {
    const { page, profile } = await openMarket(league(), 'phone', 'Second Chance Draft Club')
    const [first = '', second = ''] = await listed(page)
    await showsToast(
      page,
      'Added to Watch List',
      button(rowOf(page, first), 'Watch player').click(),
    )
    // The toast would cover the profile's buttons.
    await toast(page, 'Added to Watch List').waitFor({ state: 'hidden' })
    await rowOf(page, second).getByRole('button', { name: 'view player info' }).click()
    // Skips a profile inside an `inert` element, which can't be used at the moment, so that the
    // buttons are looked up in the active one.
    const card = page.locator('xpath=//*[@data-testid="playerProfile"][not(ancestor::*[@inert])]')
    // `follow` starts together with the click, because the toast can appear before the click has
    // returned.
    await Promise.all([button(card, 'Watch').click(), follow(page, 'View List')])
    // Both sides are sorted, so the order of the watch list doesn't matter.
    await becomes(page, async () => (await listed(page)).sort(), [first, second].sort())
    await arrives(rows(page).first())
    await takePicture(page, 'phone-market-watched')
    await button(rowOf(page, first), 'Unwatch player').click()
    await becomes(page, () => listed(page), [second])
    await profile.close()
  })

  test('claims can be changed until waivers run, and the report shows their results', async () => {
    const { claims, freeAgents, freeAt, has, isOnWaivers, spare } = robinsLeague(
      league(),
      'The Overtime Society',
    )
    const { complaints, page, profile } = await openMarket(
      league(),
      'phone',
      'The Overtime Society',
    )
    const wanted = freeAgents().find(isOnWaivers)
    // Two players from the bench are needed, as each of them becomes the drop of a separate claim.
    const [first, second] = spare()
    assert.ok(wanted && first && second)
    await page.getByLabel('Player Status dropdown').selectOption({ label: 'On Waivers' })
    await button(rowOf(page, wanted.name), 'Claim budget').click()
    const offer = page.getByLabel('Waiver offer amount name text field')
    await arrives(offer)
    // This amount has to survive two reloads and the way back from the next step, where the field
    // is read again.
    await offer.fill('7')
    // After a reload, the page has to load the player's data by itself.
    await page.reload()
    await page.getByText('Pending until').waitFor()
    await arrives(offer)
    await isAccessible(page)
    await takePicture(page, 'phone-market-offer')
    await button(page, 'Submit waiver claim').click()
    await page.getByRole('checkbox', { name: first.shortName }).waitFor()
    await page.reload()
    await page.getByRole('checkbox', { name: first.shortName }).waitFor()
    await goOnBy(button(page, 'Go back'))
    assert.equal(await offer.inputValue(), '7')
    await goOnBy(button(page, 'Submit waiver claim'))
    for (const { shortName } of [first, second]) {
      await page.getByRole('checkbox', { name: shortName }).click()
    }
    // After a reload, the step still has the chosen players.
    await page.reload()
    await Promise.all([button(page, 'Add 2 Waiver Claims').click(), follow(page, 'View Waivers')])
    // One offer with two chosen players makes two claims for the same player. Both carry the offer
    // of 7, in the order in which the drops were chosen.
    const claimFor = (drop: typeof first, budget: number) => ({ budget, dropPlayerId: drop.id })
    assert.deepEqual(claims(), [claimFor(first, 7), claimFor(second, 7)])

    await arrives(page.getByText('Claim 1', { exact: true }))
    await isAccessible(page)
    await takePicture(page, 'phone-market-claims')
    // The last handle belongs to the claim that drops `second`, and one step up makes it the
    // first. `claims` asks the server, so the check is repeated until the new order is saved.
    await button(page, 'Start reorder').last().press('ArrowUp')
    await becomes(page, async () => claims(), [claimFor(second, 7), claimFor(first, 7)])
    const amount = page.getByLabel('Waiver Offer Amount Text Field').first()
    // The first field now belongs to the claim that drops `second`, so its offer rises from 7 to
    // 60 and the other stays at 7.
    await amount.fill('60')
    await showsToast(page, 'Waiver Request Updated', amount.press('Enter'))
    // Deletes the claim that drops `first`, which is last since the move. The deletion takes
    // effect only after the `Yes`.
    await button(page, 'Delete').last().click()
    await showsToast(page, 'Waiver Request Deleted', button(page, 'Yes').click())
    assert.deepEqual(claims(), [claimFor(second, 60)])
    await becomes(page, () => button(page, 'Delete').count(), 1)

    // The clock goes to the moment at which this player's waivers end, so that the remaining claim
    // is decided. The reload then fetches the result.
    league().clock.putForwardTo(freeAt(wanted))
    await page.reload()
    await page.getByRole('tab', { name: 'Waiver Report' }).click()
    await page.getByText(`${wanted.shortName} ($60)`).waitFor()
    await isAccessible(page)
    await takePicture(page, 'phone-market-report')
    // Only the remaining claim may have an effect: the wanted player has come for `second`, while
    // `first` is still there because that claim was deleted.
    assert.deepEqual([has(wanted), has(first), has(second)], [true, true, false])
    await page.getByTestId('TEAM_ROSTER_TAB').click()
    await page.getByTestId('TEAM_ROSTER_SCREEN').getByText(wanted.shortName).first().waitFor()
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})
