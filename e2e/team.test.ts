import assert from 'node:assert/strict'
import { afterEach, describe, test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { BENCH, isStarterSlot, slotOf } from '../server/leagues/slots'
import { isAccessible } from './support/accessibility'
import { type SizeName, takePicture } from './support/browser'
import type { OpenLeague } from './support/league'
import { leagueCards, openSignedIn, ROBIN } from './support/signIn'
import { useLeague } from './support/useLeague'
import { arrives, becomes, letPass } from './support/waits'

/** Thursday's players are locked, all others are still to play. */
const SUNDAY_NOON = { week: 7, day: 'Sunday', time: '12:00' } as const

/** Taps in quick succession open one screen. */
const TAP_WINDOW = 500

const button = (within: Locator | Page, name: RegExp | string) =>
  within.getByRole('button', { name, exact: true })
const roster = (page: Page) => page.getByTestId('TEAM_ROSTER_SCREEN')
const cards = (within: Locator | Page) => within.getByTestId('baseMyTeamPlayerCard')
const toast = (page: Page, text: RegExp | string) => page.getByTestId('toast').getByText(text)

const openTeam = async (league: OpenLeague, size: SizeName) => {
  const { complaints, page, profile } = await openSignedIn(league.origin, size)
  await button(page, 'No, thanks').click()
  await leagueCards(page).first().click()
  await page.getByTestId('TEAM_ROSTER_TAB').click()
  await cards(roster(page)).first().waitFor()
  return { complaints, page, profile }
}

/** Robin's team in one of his leagues, as the league itself has it. */
const robinsTeam = ({ leagues, season }: OpenLeague, name: string) => {
  const robin = leagues.people.find(({ email }) => email === ROBIN.email)
  const league = leagues.leaguesOf(robin?.userId ?? '').find((one) => one.name === name)
  const team = league && leagues.teamOf(league.id, robin?.userId ?? '')
  assert.ok(team)

  const shortName = (playerId: string) => {
    const player = season.player(playerId)
    if (player?.position === 'DEF') return player.lastName
    return `${player?.firstName.slice(0, 1)}. ${player?.lastName}`
  }
  const places = (week = season.currentWeek()) =>
    leagues.roster(league.id, team.id, week).map(({ isEditable, playerId, slotId }) => {
      const player = season.player(playerId)
      assert.ok(player)
      const game = season.gameOfClub(player.clubAbbreviation, week)
      return { game, isEditable, name: shortName(playerId), position: player.position, slotId }
    })
  const lineup = (week?: number) =>
    places(week)
      .map(({ name, slotId }) => `${slotOf(slotId)?.abbreviation} ${name}`)
      .sort()
  const locked = () =>
    places()
      .filter(({ isEditable, slotId }) => !isEditable && isStarterSlot(slotId))
      .map(({ name }) => name)
      .sort()
  return { lineup, locked, places, team }
}

/** "QB A. Reed" for each player of the team; free agents have no place. */
const lineupOn = async (page: Page) =>
  (await cards(roster(page)).allInnerTexts())
    .flatMap((text) => {
      const [, place, name] = /^(\S+)\n(?:.*\n)*?(.+)\n\S+ - \w+\n/.exec(text) ?? []
      return place && name ? [`${place} ${name}`] : []
    })
    .sort()

const changeButton = (within: Locator | Page, name: string) =>
  button(cards(within).filter({ hasText: name }).last(), 'Slot')

describe('the team, before the games', () => {
  const league = useLeague({ seasonStart: SUNDAY_NOON })
  afterEach(() => league().mend())

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}: a lineup set by hand is the league’s, and so is the best one`, async () => {
      const { lineup, places } = robinsTeam(league(), 'Sunday Couch Coaches')
      const best = lineup()
      const { complaints, page, profile } = await openTeam(league(), size)
      await becomes(page, () => lineupOn(page), best)
      await takePicture(page, `${size}-team`)
      await isAccessible(page)

      const starter = places().find(({ slotId }) => slotId === '1')
      const spare = places().find(({ position, slotId }) => position === 'QB' && slotId === BENCH)
      assert.ok(starter && spare)
      await changeButton(roster(page), starter.name).click()
      const choice = changeButton(page, spare.name)
      await arrives(choice)
      await takePicture(page, `${size}-team-change`)
      await isAccessible(page)
      await choice.click()
      await toast(page, `${spare.name} moved to QB`).waitFor()
      assert.ok(lineup().includes(`QB ${spare.name}`))
      await becomes(page, () => lineupOn(page), lineup())

      await page.getByText(/^OPTIMIZE/).first().click()
      await page.getByText('OPTIMIZE LINEUP').waitFor()
      await letPass(page, TAP_WINDOW)
      await takePicture(page, `${size}-team-optimize`)
      await isAccessible(page)
      await page.getByText(/^\+/).last().click()
      await toast(page, 'Lineup Optimized').waitFor()
      assert.deepEqual(lineup(), best)
      await becomes(page, () => lineupOn(page), best)
      await takePicture(page, `${size}-team-optimized`)
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }
})
