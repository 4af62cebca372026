/*
 * Plays drafts in the browser and compares the page with the server's own record of them.
 * `draftOf` connects the two: it reads a league's room directly and moves the server's clock, so a
 * test can skip the other teams' turns, act on the page as the user, and wait until both sides
 * agree. Picks made on the page reach the server only after a while, so tests wait for them there
 * before they move the clock on. Pace and faults belong to the shared league and are reset after
 * each test.
 */
import assert from 'node:assert/strict'
import { afterEach, describe, test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { DAY, MINUTE } from '@/util/durations'
import { moneyLeft, nextTurn, playersOf } from '../server/draft/picks'
import { DRAFTER, MAIN_USER } from '../server/leagues/owners'
import type { League, LeagueTeam } from '../server/leagues/types'
import type { Person, Player } from '../server/season/types'
import { isAccessible } from './support/accessibility'
import { type SizeName, takePicture } from './support/browser'
import type { OpenLeague } from './support/league'
import { shortNameOf } from './support/names'
import { ownTeam } from './support/ownTeam'
import { HOME, leagueCards, openSignedIn, ROBIN } from './support/signIn'
import { useLeague } from './support/useLeague'
import { becomes, goOnBy, showsToast } from './support/waits'

/** Ignores the hidden tabs of the draft room. */
const inView = (found: Locator) =>
  found.and(found.page().locator(':not([inert] *)')).filter({ visible: true })
/**
 * The name has to match in full, case included, so "Pick" doesn't also find "Undo Last Pick".
 */
const button = (within: Locator | Page, name: string) =>
  inView(within.getByRole('button', { name, exact: true }))
const says = (page: Page, text: RegExp | string) => inView(page.getByText(text)).first().waitFor()
const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click()

/**
 * Only the last name is typed. `rowOf` tells namesakes apart by the full name.
 */
const search = (page: Page, { lastName }: Player) =>
  inView(page.getByLabel('Search players by name')).fill(lastName)
const rowOf = (page: Page, { firstName, lastName }: Player) =>
  inView(page.getByRole('rowheader', { name: `${firstName} ${lastName}` }))

const INFO = 'Player info for '
/**
 * Reads the players' names in page order, by cutting the prefix off each label. The prefix is
 * passed in as an argument because the callback runs in the browser, where this module's constants
 * don't exist.
 */
const playersIn = (page: Page) =>
  inView(page.getByLabel(INFO)).evaluateAll(
    (found, info) => found.map((one) => one.getAttribute('aria-label')?.replace(info, '')),
    INFO,
  )

/** The picks on the board, each with its number and the player's name. */
const boardOn = async (page: Page) => {
  // The number is the first run of digits after an opening bracket, so "(Pick 12)" would give 12.
  // A cell without one gives NaN, which equals no pick on the server.
  const cells = await inView(page.getByRole('button', { name: /^Player / })).evaluateAll((found) =>
    found.map((cell): [number, string] => [
      Number(/\(\D*(\d+)/.exec(cell.textContent ?? '')?.[1]),
      cell.getAttribute('aria-label')?.replace('Player ', '') ?? '',
    ]),
  )
  // The cells may stand in another order than the picks were made, as in a snake draft, where
  // every other round runs backwards.
  return cells.sort(([one], [other]) => one - other)
}

interface Own {
  readonly league: League
  readonly team: LeagueTeam
}

/** A team's draft, from the server's data. */
const draftOf = ({ clock, leagues }: OpenLeague, { league, team }: Own) => {
  // Looks the room up at each call instead of keeping it, and fails at once if the league has
  // none.
  const room = () => {
    const found = leagues.drafts.room(league.id)
    assert.ok(found)
    return found
  }
  const roster = () => playersOf(room().plan, room().picks(), team.id)
  /** Moves the server's clock forward, so that the other teams pick at once. */
  const playUntil = (isThere: () => boolean) => {
    // The limit is one day after the time of the call, so a condition that is never met ends in a
    // failure and not in an endless loop.
    const longest = clock.now() + DAY
    while (!isThere()) {
      // Steps from one due event to the next: the clock is put to its time, then the server
      // carries out what is due. The condition is checked before each step, so nothing moves if it
      // already holds, and play stops at the first event that fulfils it.
      const next = leagues.drafts.next()
      assert.ok(next && next.at < longest, 'The draft didn’t reach this point')
      clock.putForwardTo(next.at)
      leagues.settle()
    }
  }
  return {
    // Gives pairs of number and short name, the same shape as `boardOn`, so the two can be
    // compared directly. A pick whose player isn't among the plan's candidates is left out.
    board: () =>
      room()
        .picks()
        .flatMap(({ number, playerId }): [number, string][] => {
          const player = room().plan.candidate(playerId)?.player
          return player ? [[number, shortNameOf(player)]] : []
        }),
    isOver: () => league.isDrafted,
    money: () => moneyLeft(room().plan, room().picks(), team.id),
    playUntil,
    // The phase counts too, so a turn that is next in line doesn't stop the play before the draft
    // is running. If it is the team's turn already, this does nothing, so a pick made on the page
    // has to reach the server before the next call.
    playToTurn: () =>
      playUntil(
        () =>
          room().phase() === 'running' && nextTurn(room().plan, room().picks())?.teamId === team.id,
      ),
    /** The player at this rank. Choose one whom no other team will have picked. */
    player: (rank: number) => {
      // Ranks start at 1 and the pool at 0, so rank 25 is `pool[24]`. A rank beyond the pool fails
      // the assertion.
      const candidate = room().plan.pool[rank - 1]
      assert.ok(candidate)
      return candidate.player
    },
    roster,
    rosterNames: () => roster().map(shortNameOf).toSorted(),
  }
}

describe('the live draft', () => {
  const league = useLeague()
  afterEach(async () => {
    league().leagues.drafts.setPace(1)
    await league().mend()
  })

  const enterDraft = async (page: Page, leagueName: string) => {
    // Gives each turn more time, for slow machines. `playUntil` skips the waiting.
    league().leagues.drafts.setPace(1 / 4)
    // The `div`s around the card match both filters as well. Outer elements come before inner
    // ones, so `last()` below picks the innermost one that holds both the league's card and its
    // button.
    const card = page
      .locator('div')
      .filter({ has: leagueCards(page).filter({ hasText: leagueName }) })
      .filter({ has: page.getByRole('button', { name: 'Enter Draft' }) })
    await goOnBy(button(card.last(), 'Enter Draft'))
    await page.getByRole('tab').first().waitFor()
  }

  const signInAs = async ({ email }: Person, size: SizeName) => {
    // Only the email is replaced. The rest, such as the password, is taken from `ROBIN`, so these
    // people have to share it.
    const opened = await openSignedIn(league().origin, size, HOME, { ...ROBIN, email })
    await button(opened.page, 'No, thanks').click()
    return opened
  }

  /** Leaves the draft: an ad follows, then home. Only a running draft asks first. */
  const leave = async (page: Page, isOver = false) => {
    // The rating of a pick may also have a "Close" button.
    await button(page, 'Close').first().click()
    if (!isOver) await button(page, 'Yes').click()
    await page.waitForURL('**/ad-interstitial*')
    await goOnBy(button(page, 'Close'))
  }

  /** Searches for a player and picks them. */
  const take = async (page: Page, player: Player) => {
    await search(page, player)
    await button(rowOf(page, player), 'Pick').click()
  }

  /** Opens the settings and switches autopick on. */
  const switchToAutopick = async (page: Page) => {
    await button(page, 'Settings').click()
    await page.getByRole('switch', { name: 'Autopick toggle off' }).click()
    // The state is part of the switch's name, so finding it under the new name shows that the
    // change was made.
    await page.getByRole('switch', { name: 'Autopick toggle on' }).waitFor()
  }

  test('on a phone, the user drafts a team in a snake draft', async () => {
    const { complaints, page, profile } = await signInAs(DRAFTER, 'phone')
    await enterDraft(page, 'Snake River League')
    await says(page, 'Draft starts soon')
    const draft = draftOf(league(), ownTeam(league(), DRAFTER.email, 'Snake River League'))
    const [first, second, third] = [draft.player(25), draft.player(30), draft.player(35)]

    await openTab(page, 'PLAYERS')
    for (const player of [first, second]) {
      await search(page, player)
      await button(rowOf(page, player), 'Queue player').click()
      // The button's new name shows that the player is queued. Only then comes the next one, so
      // the queue starts in the order `first`, `second`.
      await button(rowOf(page, player), 'Unqueue player').waitFor()
    }
    await isAccessible(page)
    await takePicture(page, 'phone-draft-players')
    await openTab(page, 'QUEUE')
    await becomes(page, () => playersIn(page), [first, second].map(shortNameOf))
    // The last handle belongs to `second`. One step up puts that player ahead of `first`, and so
    // makes them the one picked from the queue later.
    await button(page, 'Start reorder').last().press('ArrowUp')
    await becomes(page, () => playersIn(page), [second, first].map(shortNameOf))
    await isAccessible(page)
    await takePicture(page, 'phone-draft-queue')
    await openTab(page, 'CHAT')
    await page.getByLabel('modal text field').fill('May the best team win')
    // Pressing a key needs the focus on the button, which is what makes the check of the focus
    // below meaningful.
    await button(page, 'Post').press('Enter')
    await says(page, 'May the best team win')
    // The button is disabled now, so the focus is beside it.
    await page.getByRole('region', { name: 'Chat' }).and(page.locator(':focus')).waitFor()
    await isAccessible(page)
    await takePicture(page, 'phone-draft-chat')

    draft.playToTurn()
    await openTab(page, 'QUEUE')
    await button(page, 'Add Player').first().click()
    // Waits for the server to have the pick. Until then it is still the user's turn, and
    // `playToTurn` would return without moving on.
    await becomes(page, async () => draft.roster(), [second])
    await says(page, 'Round You Picked')
    await takePicture(page, 'phone-draft-evaluator')

    await openTab(page, 'BOARD')
    draft.playToTurn()
    // The expected board is read once, while the page's is read again and again. This works
    // because the draft is waiting for the user, so no other team adds a pick meanwhile.
    await becomes(page, () => boardOn(page), draft.board())
    await isAccessible(page)
    await takePicture(page, 'phone-draft-board')
    // Leads from the board to the players, where `take` finds its search field.
    await button(page, 'your turn').click()
    await take(page, third)
    await becomes(page, async () => draft.roster(), [second, third])

    await switchToAutopick(page)
    await isAccessible(page)
    await takePicture(page, 'phone-draft-settings')
    // Reloading the settings leads back to the draft room.
    await page.reload()
    await says(page, 'You are on autopick')
    await takePicture(page, 'phone-draft-autopick')
    // Speeds up the rest of the draft. Only the current turn still lasts long, so it is skipped.
    const { length } = draft.board()
    league().leagues.drafts.setPace(2000)
    draft.playUntil(() => draft.board().length > length)
    await says(page, 'The draft has ended')
    await openTab(page, 'ROSTER')
    // Both sides are sorted, since the tab may list the team in another order than it was picked.
    // The draft is over, so the server's list no longer changes.
    await becomes(page, async () => (await playersIn(page)).toSorted(), draft.rosterNames())
    await takePicture(page, 'phone-draft-roster')
    await leave(page, true)
    await leagueCards(page).filter({ hasText: 'Snake River League' }).click()
    await page.getByTestId('TEAM_ROSTER_SCREEN').getByText(shortNameOf(second)).first().waitFor()
    await takePicture(page, 'phone-drafted-team')
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('on a tablet, the user drafts a team in a salary-cap draft', async () => {
    const { complaints, page, profile } = await signInAs(DRAFTER, 'tablet')
    await enterDraft(page, 'Deep Pockets Club')
    const draft = draftOf(league(), ownTeam(league(), DRAFTER.email, 'Deep Pockets Club'))
    const wanted = draft.player(40)
    draft.playToTurn()
    await openTab(page, 'PLAYERS')
    // In this kind of draft the button doesn't give the player to the user yet. It opens the
    // offers, and the player joins the team only when sold.
    await take(page, wanted)
    await says(page, 'Current Offer: $')
    await isAccessible(page)
    await page.getByLabel('Enter offer text field').filter({ visible: true }).fill('61')
    await takePicture(page, 'tablet-draft-offer')
    await button(page, 'Offer').click()
    await says(page, 'Current Offer: $61')
    await openTab(page, 'SALARY CAP')
    await isAccessible(page)
    await takePicture(page, 'tablet-draft-salary-cap')
    draft.playUntil(() => draft.roster().includes(wanted))
    // The offer of 61 and the 139 left add up to 200, so the player cost just what was offered.
    assert.equal(draft.money(), 139)
    await says(page, '$139')
    await takePicture(page, 'tablet-draft-sold')

    await switchToAutopick(page)
    await page.goBack()
    await leave(page)
    // With autopick on, the draft goes on without its user. It stops after more than 140 picks,
    // before the end, because the room has to be entered once more while the draft is running.
    draft.playUntil(() => draft.board().length > 140)
    await enterDraft(page, 'Deep Pockets Club')
    draft.playUntil(draft.isOver)
    await says(page, 'The draft has ended')
    await openTab(page, 'ROSTER')
    await becomes(page, async () => (await playersIn(page)).toSorted(), draft.rosterNames())
    await isAccessible(page)
    await takePicture(page, 'tablet-draft-roster')
    await leave(page, true)
    await leagueCards(page).filter({ hasText: 'Deep Pockets Club' }).click()
    await page.getByTestId('TEAM_ROSTER_SCREEN').getByText(shortNameOf(wanted)).first().waitFor()
    await takePicture(page, 'tablet-drafted-team')
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('a user who leaves or loses the connection returns to the current state of the draft', async () => {
    const { complaints, page, profile } = await openSignedIn(league().origin, 'phone')
    await button(page, 'No, thanks').click()
    await enterDraft(page, 'Doorstep League')
    const draft = draftOf(league(), ownTeam(league(), ROBIN.email, 'Doorstep League'))
    draft.playToTurn()
    await becomes(page, () => boardOn(page), draft.board())
    await leave(page)
    await enterDraft(page, 'Doorstep League')
    await says(page, 'YOUR PICK')
    await becomes(page, () => boardOn(page), draft.board())

    // The profile goes offline and the server's fault is set as well, so the loss doesn't depend
    // on what the browser does with connections that are already open.
    await profile.setOffline(true)
    await league().fault('/', 'cut')
    await says(page, 'Internet connection lost')
    await isAccessible(page)
    await takePicture(page, 'phone-draft-offline')
    // The user's turn passes while the page is offline, and the server picks for the team. The
    // next call goes on to the turn after that, so the page has missed several picks and must
    // catch up.
    draft.playUntil(() => draft.roster().length > 0)
    draft.playToTurn()
    await profile.setOffline(false)
    await becomes(page, () => boardOn(page), draft.board())
    await takePicture(page, 'phone-draft-back')
    const wanted = draft.player(60)
    await button(page, 'your turn').click()
    // The connection is lost without a sign, as in a lift.
    await league().fault('/', 'silent')
    await take(page, wanted)
    await says(page, `Picking ${shortNameOf(wanted)}…`)
    await takePicture(page, 'phone-draft-picking')
    // The pick has to arrive even though the connection was silent when it was made.
    await becomes(page, async () => draft.roster().includes(wanted), true)

    await openTab(page, 'CHAT')
    await page.getByLabel('modal text field').fill('Did you hear me?')
    await button(page, 'Post').click()
    await says(page, 'Did you hear me?')
    draft.playToTurn()
    await says(page, 'YOUR PICK')
    // The refusal is set before the cut, so a page that tries to reconnect at once already meets
    // it.
    await league().fault('/', 'refused')
    await league().fault('/', 'cut')
    await says(page, 'Can’t reach the draft. Reconnecting…')
    // `says` can only wait for a text to appear, so its disappearance is awaited as a count of 0.
    await becomes(page, () => inView(page.getByText('YOUR PICK')).count(), 0)
    await takePicture(page, 'phone-draft-unreachable')
    await page.reload()
    await says(page, 'Can’t reach the draft. Reconnecting…')
    await button(page, 'Close').waitFor()
    await isAccessible(page)
    await takePicture(page, 'phone-draft-door')
    await league().mend()
    // Nothing reloads the page after the mending, so it has to reconnect by itself.
    await says(page, 'YOUR PICK')
    await openTab(page, 'CHAT')
    await says(page, 'Did you hear me?')
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('after a reload, the user goes on drafting even if their leagues can’t load', async () => {
    const { complaints, page, profile } = await signInAs(DRAFTER, 'phone')
    await enterDraft(page, 'Marlow and Friends')
    const draft = draftOf(league(), ownTeam(league(), DRAFTER.email, 'Marlow and Friends'))
    draft.playToTurn()
    // Only the list of leagues is refused, so the reloaded page has to find its way into the draft
    // without it.
    await league().fault('/v2/user/leagues', 'refused')
    await page.reload()
    await says(page, 'YOUR PICK')
    const { length } = draft.roster()
    await openTab(page, 'PLAYERS')
    await button(page, 'Pick').first().click()
    await becomes(page, async () => draft.roster().length, length + 1)
    await button(page, 'Settings').click()
    await says(page, 'Control the Draft')
    await page.goBack()
    await leave(page)
    // The failure shows at home, which confirms that the fault was still in force while the user
    // was drafting.
    await says(page, 'Couldn’t load leagues')
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('the commissioner pauses the draft, undoes a pick and resumes, and all users see the same board', async () => {
    const own = ownTeam(league(), DRAFTER.email, 'Marlow and Friends')
    // Picks somebody else who has a team in the same league, so that two users watch one draft.
    const friend = league().leagues.people.find(
      ({ userId }) => userId !== DRAFTER.userId && league().leagues.teamOf(own.league.id, userId),
    )
    assert.ok(friend)
    const [commissioner, manager] = await Promise.all([
      signInAs(DRAFTER, 'tablet'),
      signInAs(friend, 'phone'),
    ])
    const pages = [commissioner.page, manager.page]
    await Promise.all(pages.map((page) => enterDraft(page, own.league.name)))
    const draft = draftOf(league(), own)
    // Each call takes the server's board at that moment and holds both pages to it, so it suits
    // moments when no pick is about to come in.
    const agree = () =>
      Promise.all(pages.map((page) => becomes(page, () => boardOn(page), draft.board())))
    draft.playToTurn()
    await agree()
    await takePicture(commissioner.page, 'tablet-draft-board')
    await takePicture(manager.page, 'phone-draft-same-board')

    const { page } = commissioner
    const made = draft.board()
    await button(page, 'Settings').click()
    await button(page, 'Pause or resume').click()
    await says(manager.page, 'The draft is paused')
    await isAccessible(page)
    await takePicture(page, 'tablet-draft-paused')
    await takePicture(manager.page, 'phone-draft-paused')
    // Takes the name out of the last pair of number and name. On an empty board `at(-1)` gives
    // undefined, and the empty array keeps the destructuring from throwing.
    const [, last] = made.at(-1) ?? []
    // The click has already begun when its promise is handed over, so the toast can be awaited
    // alongside it.
    await showsToast(page, `Pick undone: ${last}`, button(page, 'Undo Last Pick').click())
    // Just the last pick is gone: of picks 1 to 5, 1 to 4 would remain.
    await becomes(page, async () => draft.board(), made.slice(0, -1))
    await goOnBy(button(page, 'Pause or resume'))
    await page.goBack()
    await agree()
    draft.playToTurn()
    await agree()
    assert.deepEqual([...commissioner.complaints, ...manager.complaints], [])
    await Promise.all([commissioner, manager].map(({ profile }) => profile.close()))
  })

  test('on a tablet, a mock draft starts in the lobby and ends with a team', async () => {
    const { complaints, page, profile } = await openSignedIn(league().origin, 'tablet')
    await button(page, 'No, thanks').click()
    await button(page, 'MOCK DRAFTS').click()
    const drafts = inView(page.getByRole('button', { name: /TEAMS/ }))
    await drafts.last().waitFor()
    await isAccessible(page)
    await takePicture(page, 'tablet-mock-drafts')
    await goOnBy(drafts.last())
    await button(page, 'Open').first().waitFor()
    await isAccessible(page)
    await takePicture(page, 'tablet-mock-draft-teams')
    // Invented managers take the open teams one by one. The last one stays open for minutes.
    const { mocks } = league().leagues.drafts
    // The mock draft that was opened is recognised by its league's id in the page's address.
    const opened = mocks.listed(MAIN_USER.userId).find((one) => page.url().includes(one.league.id))
    assert.ok(opened)
    // Keeps the pair with the greatest second value, the latest arrival: of [3, 20], [7, 90] and
    // [5, 40], team 7 remains. That team stays open long enough to be clicked. Without any
    // arrivals `reduce` would throw.
    const [lastId] = [...opened.arrivals].reduce((one, other) => (one[1] > other[1] ? one : other))
    // The pattern covers the whole text, so team 1 isn't mistaken for team 11.
    await goOnBy(button(page, 'Open').filter({ hasText: new RegExp(`^${lastId}Open$`) }))
    await says(page, 'Draft starts soon')

    // The league is looked up again after the user has taken a team, since the owner is needed to
    // find that team.
    const [joined] = mocks.joined()
    const team = joined?.teams.find(({ ownerUserId }) => ownerUserId === MAIN_USER.userId)
    assert.ok(joined && team)
    const draft = draftOf(league(), { league: joined, team })
    const wanted = draft.player(40)
    draft.playToTurn()
    await openTab(page, 'PLAYERS')
    await take(page, wanted)
    await becomes(page, async () => draft.roster(), [wanted])
    await switchToAutopick(page)
    draft.playUntil(draft.isOver)
    await page.goBack()
    await says(page, 'The draft has ended')
    await openTab(page, 'ROSTER')
    await becomes(page, async () => (await playersIn(page)).toSorted(), draft.rosterNames())
    await takePicture(page, 'tablet-mock-draft-roster')
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('on a phone, an instant draft starts in the lobby and ends with a team', async () => {
    const { complaints, page, profile } = await openSignedIn(league().origin, 'phone')
    // The page's clock has to be installed before it can be moved forward further down.
    await page.clock.install()
    await button(page, 'No, thanks').click()
    await page.getByRole('button', { name: 'Join a free league' }).click()
    await goOnBy(button(page, 'get my team'))
    await says(page, '1 of 10 teams are filled')
    await isAccessible(page)
    await takePicture(page, 'phone-draft-lobby')
    // Two separate clocks have to move: the server's by a minute and then the page's by ten
    // seconds, so that the page's timers fall due after the server's time has changed.
    league().clock.putForward(MINUTE)
    await page.clock.fastForward(10_000)
    await says(page, 'Draft starts soon')

    // The league has just been joined, so it is expected at the end of the user's list.
    const joined = league().leagues.leaguesOf(MAIN_USER.userId).at(-1)
    assert.ok(joined)
    const draft = draftOf(league(), ownTeam(league(), ROBIN.email, joined.name))
    const wanted = draft.player(40)
    draft.playToTurn()
    await openTab(page, 'PLAYERS')
    await take(page, wanted)
    await becomes(page, async () => draft.roster(), [wanted])
    await switchToAutopick(page)
    await page.goBack()
    await leave(page)
    // The draft ends while the user is at home, so the finished team is reached through the
    // league's card and not from the draft room.
    draft.playUntil(draft.isOver)
    await leagueCards(page).filter({ hasText: joined.name }).click()
    await page.getByTestId('TEAM_ROSTER_SCREEN').getByText(shortNameOf(wanted)).first().waitFor()
    await takePicture(page, 'phone-instant-team')
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})
