import assert from 'node:assert/strict'
import { afterEach, describe, test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { nextTurn, playersOf } from '../server/draft/picks'
import { DRAFTER } from '../server/leagues/owners'
import type { Person, Player } from '../server/season/types'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, type SizeName, takePicture } from './support/browser'
import type { OpenLeague } from './support/league'
import { shortNameOf } from './support/names'
import { ownTeam } from './support/ownTeam'
import { leagueCards, ROBIN, signIn } from './support/signIn'
import { useLeague } from './support/useLeague'
import { arrives, becomes, goOnBy } from './support/waits'

/** Other tabs of the room stay as they were, and out of reach. */
const inView = (found: Locator) =>
  found.and(found.page().locator(':not([inert] *)')).filter({ visible: true })
const button = (within: Locator | Page, name: string) =>
  inView(within.getByRole('button', { name, exact: true }))
const says = (page: Page, text: RegExp | string) => inView(page.getByText(text)).first().waitFor()
const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click()
const search = (page: Page, { lastName }: Player) =>
  inView(page.getByLabel('Search players by name')).fill(lastName)
const rowOf = (page: Page, { firstName, lastName }: Player) =>
  inView(page.getByRole('rowheader', { name: `${firstName} ${lastName}` }))
const INFO = 'Player info for '
const playersIn = (page: Page) =>
  inView(page.getByLabel(INFO)).evaluateAll(
    (found, info) => found.map((one) => one.getAttribute('aria-label')?.replace(info, '')),
    INFO,
  )
/** Each pick of the board by its number. */
const board = async (page: Page) => {
  const cells = await inView(page.getByRole('button', { name: /^Player / })).evaluateAll((found) =>
    found.map((cell): [number, string] => [
      Number(/\(\D*(\d+)/.exec(cell.textContent ?? '')?.[1]),
      (cell.getAttribute('aria-label') ?? '').replace('Player ', ''),
    ]),
  )
  return cells.sort(([one], [other]) => one - other)
}

/** A league's draft as the league itself has it. */
const draftOf = ({ clock, leagues, ...opened }: OpenLeague, { email }: Person, name: string) => {
  const { league, team } = ownTeam({ clock, leagues, ...opened }, email, name)
  const room = () => {
    const found = leagues.drafts.room(league.id)
    assert.ok(found)
    return found
  }
  const turn = () => nextTurn(room().plan, room().picks())
  return {
    league,
    room,
    team,
    board: () =>
      room()
        .picks()
        .map(({ number, playerId }): [number, string] => {
          const player = room().plan.candidate(playerId)?.player
          assert.ok(player)
          return [number, shortNameOf(player)]
        }),
    roster: () => playersOf(room().plan, room().picks(), team.id),
    /** Nobody waits for the others: they have all picked at once. */
    playToTurn: () => {
      while (room().phase() === 'waiting' || turn()?.teamId !== team.id) {
        const next = leagues.drafts.next()
        assert.ok(next)
        clock.putForwardTo(next.at)
        leagues.settle()
      }
    },
  }
}

describe('the live draft', () => {
  const league = useLeague()
  afterEach(() => league().mend())

  const enter = async (size: SizeName, person: Person, leagueName: string) => {
    const profile = await newProfile(size)
    const { complaints, page } = await openApp(profile, league().origin)
    await signIn(page, { ...ROBIN, email: person.email })
    await button(page, 'No, thanks').click()
    const enterDraft = button(page, 'Enter Draft')
    const card = page
      .locator('div')
      .filter({ has: leagueCards(page).filter({ hasText: leagueName }) })
      .filter({ has: enterDraft })
      .last()
    await card.getByRole('button', { name: 'Enter Draft' }).click()
    await page.getByRole('tab').first().waitFor()
    return { complaints, page, profile }
  }

  test('on a phone, a team is drafted in a snake draft', async () => {
    await league().configure({ 'features.draft.pick.evaluator': 'true' })
    const draft = draftOf(league(), DRAFTER, 'Snake River League')
    const t0 = Date.now()
    const lap = (what: string) => console.log(what, Date.now() - t0)
    const { complaints, page, profile } = await enter('phone', DRAFTER, 'Snake River League')
    lap('entered')
    await says(page, 'Draft starts soon')
    const { pool } = draft.room().plan
    const [first, second, third] = [pool[24], pool[29], pool[34]].map((one) => one?.player)
    assert.ok(first && second && third)

    await openTab(page, 'PLAYERS')
    for (const player of [first, second]) {
      await search(page, player)
      await button(rowOf(page, player), 'Queue player').click()
      await button(rowOf(page, player), 'Unqueue player').waitFor()
    }
    await isAccessible(page)
    await takePicture(page, 'phone-draft-search')
    await openTab(page, 'QUEUE')
    await becomes(page, () => playersIn(page), [first, second].map(shortNameOf))
    await button(page, 'Start reorder').last().press('ArrowUp')
    await becomes(page, () => playersIn(page), [second, first].map(shortNameOf))
    await isAccessible(page)
    await takePicture(page, 'phone-draft-queue')
    lap('queue')

    await openTab(page, 'CHAT')
    await takePicture(page, 'phone-draft-chat-before')
    await page.getByLabel('modal text field').fill('May the best team win')
    await button(page, 'Post').click()
    await says(page, 'May the best team win')
    await isAccessible(page)
    await takePicture(page, 'phone-draft-chat')
    lap('chat')

    draft.playToTurn()
    await says(page, 'YOUR PICK')
    await openTab(page, 'QUEUE')
    await button(page, 'Add Player').first().click()
    await becomes(page, async () => draft.roster(), [second])
    await says(page, 'Round You Picked')
    await takePicture(page, 'phone-draft-evaluator')
    lap('picked')

    await openTab(page, 'BOARD')
    draft.playToTurn()
    await becomes(page, () => board(page), draft.board())
    await isAccessible(page)
    await takePicture(page, 'phone-draft-board')
    lap('board')
    await button(page, 'your turn').click()
    await search(page, third)
    await button(rowOf(page, third), 'Pick').click()
    await becomes(page, async () => draft.roster(), [second, third])
    lap('picked')

    await button(page, 'Settings').click()
    await page.getByRole('switch', { name: 'Autopick toggle off' }).click()
    await page.getByRole('switch', { name: 'Autopick toggle on' }).waitFor()
    await isAccessible(page)
    await takePicture(page, 'phone-draft-settings')
    await page.goBack()
    await says(page, 'You are on autopick')
    await takePicture(page, 'phone-draft-autopick')
    league().leagues.drafts.setPace(300)
    lap('autopick')
    await says(page, 'The draft has ended')
    lap('ended')
    await openTab(page, 'ROSTER')
    await becomes(page, async () => (await playersIn(page)).toSorted(), draft.roster().map(shortNameOf).toSorted())
    await isAccessible(page)
    await takePicture(page, 'phone-draft-roster')
    await button(page, 'Close').click()
    await button(page, 'Yes').click()
    await leagueCards(page).filter({ hasText: 'Snake River League' }).click()
    await page.getByTestId('TEAM_ROSTER_SCREEN').getByText(shortNameOf(second)).first().waitFor()
    await takePicture(page, 'phone-drafted-team')
    lap('team')
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})
