/*
 * Follows a user into public leagues and past their drafts, then checks that these leagues kept
 * their rules.
 */
import { WEEK } from '@/util/durations'
import { createSeason } from '../../season/season'
import { createLeagues } from '../leagues'
import { CHAMPION } from '../owners'

test('leagues without a commissioner vote on trades, and nobody changes their rules', () => {
  const clock = { now: Date.UTC(2026, 9, 25, 22) }
  const leagues = createLeagues(createSeason({ clock: () => clock.now }))
  const { userId } = CHAMPION
  // Reading the list comes first, because the directory opens only leagues that it has listed
  // before.
  const listed = leagues.listed().findLast(({ league }) => league.type === 'public')
  leagues.joinLeague({ leagueId: listed?.league.id ?? '', userId })
  leagues.createAutopick(userId)
  for (const one of leagues.autopicks.of(userId)) leagues.autopicks.makeReady(one, true)
  clock.now += 4 * WEEK
  leagues.settle()

  // A null owner marks a league without a commissioner.
  const free = leagues.all.filter(({ ownerUserId }) => ownerUserId === null)
  expect(free.filter(({ isDrafted }) => isDrafted)).toHaveLength(3)
  for (const { feed, settings } of free) {
    expect(settings.tradeReviewType).toBe('league')
    // A change of rules would have left an entry of this kind.
    expect(feed.filter(({ kind }) => kind === 'setting')).toEqual([])
  }
})
