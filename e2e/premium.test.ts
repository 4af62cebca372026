/*
 * Compares what the premium tools show with the advice that the server's league objects compute,
 * and checks there that the user's actions took effect. teamOf gives a test functions that read
 * the server's data anew at each call, so the same question can be asked before and after an
 * action. openDashboard signs in and brings the browser to the same team. The tests share a league
 * and its clock, so their order matters: one test moves the clock to a kickoff, and the last one
 * moves it on by a week.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { DAY } from '@/util/durations'
import type { Weeks } from '../server/leagues/outlook'
import { fits, isStarterSlot, slotOf } from '../server/leagues/rosters/slots'
import type { Player } from '../server/season/types'
import { isAccessible } from './support/accessibility'
import {
  allowNotifications,
  newProfile,
  openApp,
  type SizeName,
  takePicture,
} from './support/browser'
import { shortNameOf } from './support/names'
import { ownTeam } from './support/ownTeam'
import { fillSignIn, HOME, leagueCards, openSignedIn, ROBIN } from './support/signIn'
import { useLeague } from './support/useLeague'
import { arrives, becomes, goOnBy, repeatUntil, showsToast } from './support/waits'

const WEEK = 7
/**
 * First and last week of a range, here a single week.
 */
const THIS_WEEK = [WEEK, WEEK] as const
/** No game of the week has started. */
const TUESDAY_NOON = { week: WEEK, day: 'Tuesday', time: '12:00' } as const

/**
 * They differ from the usual user only in their address, so the same steps sign them in.
 */
const TRADER = { ...ROBIN, email: 'trader@league.test' }
const NEWCOMER = { ...ROBIN, email: 'newcomer@league.test' }

/**
 * With exact, "Add Player" doesn't match a longer name that contains it; for a pattern it has no
 * effect. Buttons that are in the page but hidden are left out.
 */
const button = (within: Locator | Page, name: RegExp | string) =>
  within.getByRole('button', { name, exact: true }).filter({ visible: true })
const nameOf = ({ firstName, lastName, position }: Player) =>
  position === 'DEF' ? lastName : `${firstName} ${lastName}`
/**
 * Number drops zeros at the end, so 4.5 gives "+4.5" and 4 gives "+4". The rows of the waiver tool
 * keep both decimals and don't use this.
 */
const gain = (points: number) => `+${Number(points.toFixed(2))}`

/** Id of the alert for new trade suggestions. */
const NEW_TRADES = '4'

describe('the premium tools', () => {
  const league = useLeague({ seasonStart: TUESDAY_NOON })

  /** A team and the league's suggestions for it, from the server's data. */
  const teamOf = (email: string, leagueName: string) => {
    const { leagues, season } = league()
    const own = ownTeam(league(), email, leagueName)
    const ids = [own.league.id, own.team.id] as const
    const player = (playerId: string) => {
      const found = season.player(playerId)
      assert.ok(found)
      return found
    }
    return {
      ...own,
      player,
      has: ({ id }: Player) => leagues.roster(...ids, WEEK).some(({ playerId }) => playerId === id),
      // The points of the lineup as it is, and what the best change of it would add. No gain
      // counts as 0.
      bestPoints: () =>
        leagues.projectedPoints(...ids, WEEK) + (leagues.lineupGain(...ids, WEEK) ?? 0),
      /** Available players, most useful first. */
      additions: (weeks: Weeks) => {
        // The advice is asked for all free agents of the current week, even if weeks is a later
        // range.
        const players = leagues.freeAgents(own.league.id, WEEK).map(player)
        return leagues
          .waiverAdvice(...ids, { players, weeks })
          .toSorted((one, other) => other.starting - one.starting)
      },
      backups: () => leagues.backups(...ids, WEEK),
      placeOf: ({ id }: Player) => own.team.rosters[WEEK]?.[id],
      trades: () => leagues.tradeAdvice(...ids).ideas,
    }
  }

  /** A starter whose game hasn't started, and a possible backup who isn't the first in the list. */
  const replaceable = ({ backups, player, team }: ReturnType<typeof teamOf>) => {
    const { season } = league()
    // A club without a game in the week gets 0, which isn't later than now, so its players never
    // count as still to play.
    const kickoffOf = ({ clubAbbreviation }: Player) =>
      season.gameOfClub(clubAbbreviation, WEEK)?.kickoff ?? 0
    const isToPlay = (one: Player) => season.isActive(one.id, WEEK) && kickoffOf(one) > season.now()
    for (const [starterId, slotId] of Object.entries(team.rosters[WEEK] ?? {})) {
      const starter = player(starterId)
      // A spare has to fit the starter's slot and mustn't play earlier, or the spare's own game
      // would have begun when the starter's does.
      const spares = backups()
        .map(player)
        .filter((spare) => isToPlay(spare) && fits(spare, slotId))
        .filter((spare) => kickoffOf(spare) >= kickoffOf(starter))
      // The last match is the furthest down the list. If it were already the first backup, the
      // test would have nothing to move, so such a starter is passed over.
      const spare = spares.at(-1)
      if (isStarterSlot(slotId) && isToPlay(starter) && spare && backups()[0] !== spare.id) {
        return { spare, starter: { kickoff: kickoffOf(starter), player: starter, slotId } }
      }
    }
    // Fails with a clear reason if the league's data has no suitable pair.
    throw new Error('Nobody can be replaced')
  }

  const openDashboard = async (size: SizeName, leagueName: string, user = ROBIN) => {
    // Switches off the celebration of last week's result, which would cover the screen.
    await league().fault('/v1/animation', 'refused')
    const opened = await openSignedIn(league().origin, size, HOME, user)
    // This refuses the consent. The last test relies on it when it expects that the device gets no
    // alerts.
    await button(opened.page, 'No, thanks').click()
    await leagueCards(opened.page).filter({ hasText: leagueName }).first().click()
    await goOnBy(button(opened.page, 'Velora Dashboard'))
    await opened.page.getByText('Best Available').first().waitFor()
    return opened
  }

  test('a suggestion on the dashboard leads to a stronger lineup', async () => {
    const own = teamOf(ROBIN.email, 'Sunday Couch Coaches')
    const [idea] = own.additions(THIS_WEEK)
    assert.ok(idea)
    // Has to be read before the player is added, since bestPoints follows the current roster.
    const before = own.bestPoints()
    const { complaints, page, profile } = await openDashboard('phone', own.league.name)
    // Name and gain must both match, so a card that suggests the same player with another gain
    // isn't taken for this one. The locator searches again at each use, which lets the same card
    // be counted later.
    const cardOf = ({ add, starting }: typeof idea) =>
      page
        .getByTestId('comparisonCard')
        .filter({ hasText: nameOf(add) })
        .filter({ hasText: gain(starting) })
        .first()
    const card = cardOf(idea)
    await card.waitFor()
    assert.match(await card.innerText(), new RegExp(nameOf(idea.drop)))
    await isAccessible(page)
    await takePicture(page, 'phone-premium-dashboard')

    await button(card, 'Add Player').click()
    await page.getByRole('checkbox', { name: shortNameOf(idea.drop) }).click()
    await takePicture(page, 'phone-premium-add')
    await showsToast(page, `${nameOf(idea.add)} Added`, button(page, 'Add Player').last().click())
    assert.deepEqual([own.has(idea.add), own.has(idea.drop)], [true, false])
    // The promised gain must be the real one: the best lineup after the change, less the best one
    // before. Both sides are rounded to two decimals, so a difference of 3.4000000000000057 still
    // reads "+3.4".
    assert.equal(gain(own.bestPoints() - before), gain(idea.starting))
    const [next] = own.additions(THIS_WEEK)
    assert.ok(next)
    await cardOf(next).waitFor()
    // The next suggestion's card has appeared by now, so the old one isn't counted before the list
    // has changed.
    assert.equal(await card.count(), 0)
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('on a tablet: the waiver tool suggests players for a week, the season and the playoffs, and the user claims one', async () => {
    const own = teamOf(ROBIN.email, 'The Overtime Society')
    const { calendar } = own.league
    const { complaints, page, profile } = await openDashboard('tablet', own.league.name)
    await button(page, 'Running Backs: See All').click()
    const rows = page.getByTestId('claimixPlayer').filter({ visible: true })
    // Turns the first three rows into a name and a gain, in the form that advised returns. The
    // lines "A. Player", "KST - LB" and "+1.20" have their place at index 1, and give "A. Player
    // +1.20". In a row without such a place, the name is undefined, so the comparison fails and is
    // tried again.
    const listed = async () =>
      (await rows.allInnerTexts()).slice(0, 3).map((text) => {
        const lines = text.split('\n')
        // The name is above the club and the position, such as "KST - LB".
        const place = lines.findIndex((line) => / - [A-Z]+$/.test(line))
        return `${lines[place - 1]} ${lines.at(-1)}`
      })
    // Below 0.005 a gain would be rounded to "+0.00", so these are left out before the first three
    // are taken.
    const advised = (weeks: Weeks) =>
      own
        .additions(weeks)
        .filter(({ starting }) => starting >= 0.005)
        .slice(0, 3)
        .map(({ add, starting }) => `${shortNameOf(add)} +${starting.toFixed(2)}`)
    const choose = async (filter: string, wish: string) => {
      await page.getByRole('button', { name: filter }).click()
      await page.getByRole('radio', { name: `${wish} option` }).click()
    }

    // The link on the dashboard was for running backs, but the advice to compare with covers all
    // positions.
    await choose('Player Position', 'All')
    await becomes(page, listed, advised(THIS_WEEK))
    await isAccessible(page)
    await takePicture(page, 'tablet-waiver-tool')
    await choose('Duration', 'Playoffs')
    // The playoffs begin in the week after the regular season: if that ended in week 14 and the
    // league in week 17, the range would be 15 to 17.
    await becomes(page, listed, advised([calendar.regularSeasonEndWeek + 1, calendar.endWeek]))
    await choose('Duration', 'Rest of Season')
    await becomes(page, listed, advised([WEEK, calendar.endWeek]))
    await takePicture(page, 'tablet-waiver-tool-season')

    // A player without an entry gets 0, a time long past, and so isn't on waivers.
    const isOnWaivers = ({ id }: Player) => (own.league.waivers[id] ?? 0) > league().season.now()
    const wanted = own.additions(THIS_WEEK).find(({ add }) => isOnWaivers(add))
    assert.ok(wanted)
    await button(rows.filter({ hasText: shortNameOf(wanted.add) }), 'Claim').click()
    const offer = page.getByLabel('Waiver offer amount name text field')
    await arrives(offer)
    await offer.fill('5')
    await goOnBy(button(page, 'Submit waiver claim'))
    await page.getByRole('checkbox', { name: shortNameOf(wanted.drop) }).click()
    await takePicture(page, 'tablet-waiver-tool-claim')
    await button(page, 'Add Waiver Claim').click()
    // Claims with an outcome are done and don't count. The whole list is compared, so the team
    // must have exactly one open claim, with the typed "5" stored as a number.
    await becomes(
      page,
      async () =>
        league()
          .leagues.waiverClaims(own.league.id)
          .filter(({ outcome, teamId }) => teamId === own.team.id && !outcome)
          .map(({ addPlayerId, budget, dropPlayerId }) => [addPlayerId, dropPlayerId, budget]),
      [[wanted.add.id, wanted.drop.id, 5]],
    )
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('the user’s preferred backup replaces a starter who can’t play', async () => {
    const own = teamOf(ROBIN.email, 'Sunday Couch Coaches')
    const { complaints, page, profile } = await openDashboard('phone', own.league.name)
    await button(page, /Manage your lineup method/).click()
    await button(page, 'Auto-Swap Inactives').click()
    const handles = button(page, 'Start reorder')
    await handles.first().waitFor()
    // Read from the server's own team object, so the choice has been saved and isn't just shown.
    assert.equal(own.team.lineupMode, 'auto_swap_inactives')
    await isAccessible(page)
    await takePicture(page, 'phone-backups')

    const { starter, spare } = replaceable(own)
    // Asks the server each time, so it follows the order that has been saved.
    const place = () => own.backups().indexOf(spare.id)
    await repeatUntil(
      page,
      () => place() === 0,
      async () => {
        // The handle is found by the spare's current place, so each key press has to reach the
        // server before the next one. From place 2, the handles at 2 and then 1 are pressed, until
        // the spare is at 0.
        const before = place()
        await handles.nth(before).press('ArrowUp')
        await becomes(page, async () => place() < before, true)
      },
    )
    await takePicture(page, 'phone-backups-sorted')
    // The starter is ruled out first, and only then does the clock reach the kickoff, when the
    // backup has to step in. The spare's game starts no earlier, as replaceable has made sure.
    assert.ok(league().season.ruleOut(starter.player.id))
    league().clock.putForwardTo(starter.kickoff)
    await page.goto(`${league().origin}/team`)
    const cards = page.getByTestId('TEAM_ROSTER_SCREEN').getByTestId('baseMyTeamPlayerCard')
    const inPlace = cards.filter({ hasText: shortNameOf(spare) })
    const slot = slotOf(starter.slotId)?.abbreviation ?? ''
    // The first line of a player's card is the slot. It must be the one that the starter had, and
    // the next assertion expects the same in the server's roster.
    await becomes(page, async () => (await inPlace.innerText()).split('\n')[0], slot)
    assert.equal(own.placeOf(spare), starter.slotId)
    await takePicture(page, 'phone-backup-stepped-in')
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('without a team, the user reads about the tools and can join a league', async () => {
    const profile = await newProfile('phone')
    // Opens the tools directly and signed out, so the sign-in comes first and has to lead back to
    // them.
    const { complaints, page } = await openApp(profile, league().origin, '/velora')
    await fillSignIn(page, NEWCOMER)
    await page.getByText('Get advice for your team').waitFor()
    await isAccessible(page)
    await takePicture(page, 'phone-premium-no-team')
    await page.getByRole('button', { name: 'Join a league' }).click()
    await page.waitForURL('**/join-league/**')
    await takePicture(page, 'phone-premium-join')
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('on a tablet: a suggested trade is analysed and proposed', async () => {
    const own = teamOf(ROBIN.email, 'Sunday Couch Coaches')
    const { complaints, page, profile } = await openDashboard('tablet', own.league.name)
    await button(page, 'Review Trade suggestions').click()
    const [idea] = own.trades()
    assert.ok(idea)
    // Each side holds the player that it gives away, so the user would receive the tradee's.
    const { tradee, trader } = idea
    await page.getByTestId('TRADE_MACHINE').getByText(nameOf(tradee.player)).first().waitFor()
    await takePicture(page, 'tablet-trade-machine')
    await goOnBy(button(page, 'Analyze this trade').first())

    const analyzer = page.getByTestId('TRADE_ANALYZER')
    for (const { player, starting } of [trader, tradee]) {
      await analyzer.getByText(nameOf(player)).first().waitFor()
      // Without exact, "+1.2" would also be found in "+1.25".
      await analyzer.getByText(gain(starting), { exact: true }).first().waitFor()
    }
    await isAccessible(page)
    await takePicture(page, 'tablet-trade-analyzer')
    await button(page, 'Review Proposal').click()
    await showsToast(page, 'Trade Request Created', goOnBy(button(page, 'Propose trade')))
    await page.getByText('Proposed', { exact: true }).waitFor()
    // The newest trade is the last in the list. Each side must give just the one player of the
    // suggestion.
    const proposed = league().leagues.trades(own.league.id).at(-1)
    assert.deepEqual(
      [proposed?.trader.playerIds, proposed?.tradee.playerIds],
      [[trader.player.id], [tradee.player.id]],
    )
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  // The last test, since it ends the week.
  test('a hidden trade stays hidden for the week, and the user can get alerts for new ones', async () => {
    const own = teamOf(TRADER.email, 'Twenty Is a Crowd')
    const { complaints, page, profile } = await openDashboard('phone', own.league.name, TRADER)
    // The browser itself allows notifications, so a missing permission isn't what keeps them off
    // below.
    await allowNotifications(profile)
    await button(page, 'Review Trade suggestions').click()
    const machine = page.getByTestId('TRADE_MACHINE')
    /** The players that the user would receive in each trade. */
    const offered = async () =>
      [...(await machine.innerText()).matchAll(/You receive\n(.+)/g)].map(([, name]) => name)
    const advised = () => own.trades().map(({ tradee }) => nameOf(tradee.player))

    // Kept from before the trade is hidden, to compare with later. Without any suggestion, hidden
    // would be empty and the next wait would fail, since a listed name has at least one character.
    const [hidden = '', ...others] = advised()
    await becomes(page, offered, [hidden, ...others])
    await isAccessible(page)
    await takePicture(page, 'phone-trade-machine')
    await page.getByRole('switch', { name: 'Notifications off' }).click()
    // This device gets no alerts, since the user has refused the consent.
    await page.getByText('Notifications are off in your privacy settings').waitFor()
    await button(page, 'Cancel').click()
    // The wish for alerts is saved for the team even though this device gets none.
    await becomes(page, async () => own.team.alertIds?.includes(NEW_TRADES), true)
    await button(page, 'Hide this trade').first().click()
    await becomes(page, offered, others)
    // After loading again, the switch and the shorter list can only come from what the server or
    // the browser has kept.
    await page.reload()
    await page.getByRole('switch', { name: 'Notifications on' }).waitFor()
    await becomes(page, offered, others)

    league().clock.putForward(7 * DAY)
    await page.reload()
    // Until the page has loaded, the league hasn't played the week.
    await becomes(page, async () => (await offered()).includes(hidden), true)
    // The advice is computed anew, since a week later it can differ from the list noted at the
    // start.
    await becomes(page, offered, advised())
    await takePicture(page, 'phone-trade-machine-next-week')
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})
