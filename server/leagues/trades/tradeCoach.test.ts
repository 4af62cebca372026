/*
 * Tests the trade coach's advice on a real season and a league of twenty teams. One test works out
 * each promised gain again from weekly lineups, without the coach's own calculation. The other
 * moves the clock to see which ideas stay and which change.
 */
import { WEEK } from '@/util/durations'
import { range } from '@/util/values'
import { createSeason } from '../../season/season'
import type { Player } from '../../season/types'
import { createLeagues } from '../leagues'
import { TRADER } from '../owners'
import { bestLineup } from '../rosters/lineups'
import { isStarterSlot } from '../rosters/slots'
import type { TradeIdea } from './tradeIdeas'

const open = () => {
  // `Date.UTC` counts months from zero, so 9 is October, and the 20th is a Tuesday like
  // `start.day`. The season reads the time through a function, so changing `now` later moves it
  // on.
  const clock = { now: Date.UTC(2026, 9, 20, 16) }
  const start = { week: 7, day: 'Tuesday', time: '12:00' } as const
  const season = createSeason({ clock: () => clock.now, start })
  const leagues = createLeagues(season)
  const league = leagues.leaguesOf(TRADER.userId).find(({ maxTeams }) => maxTeams === 20)
  const team = league && leagues.teamOf(league.id, TRADER.userId)
  if (!league || !team) throw new Error('The trader has no large league')
  return { clock, league, leagues, season, team }
}

test('both lineups gain as many points from a suggested trade as the trade coach says', () => {
  const { league, leagues, season, team } = open()
  const [week, last] = [season.currentWeek(), league.calendar.endWeek]
  const best = (players: readonly Player[]) =>
    range(week, last)
      .map((ofWeek) => {
        const points = ({ id }: Player) => leagues.projectedPlayerPoints(league.id, id, ofWeek)
        // The best lineup is chosen anew for each week, since a player's projection can differ
        // from week to week. Bench points are left out, as in `starting`.
        const lineup = bestLineup(league, players, points)
        const starters = players.filter(({ id }) => isStarterSlot(lineup[id] ?? ''))
        return starters.map(points).reduce((sum, some) => sum + some, 0)
      })
      .reduce((sum, some) => sum + some, 0)
  const gainOf = (own: TradeIdea['trader'], other: TradeIdea['trader']) => {
    const players = leagues
      .roster(league.id, own.teamId, week)
      .flatMap(({ playerId }) => season.player(playerId) ?? [])
    // Compares objects, not ids: the roster must hold the very object that the idea names, or
    // nothing is swapped and the gain is 0.
    const after = players.map((player) => (player === own.player ? other.player : player))
    return best(after) - best(players)
  }

  const { ideas } = leagues.tradeAdvice(league.id, team.id)
  expect(ideas.length).toBeGreaterThan(0)
  for (const { tradee, trader } of ideas) {
    expect(Math.min(tradee.starting, trader.starting)).toBeGreaterThanOrEqual(1)
    expect(gainOf(trader, tradee)).toBeCloseTo(trader.starting, 6)
    expect(gainOf(tradee, trader)).toBeCloseTo(tradee.starting, 6)
  }
})

test('asked again, the trade coach gives the same ideas; a week later some are new', () => {
  const { clock, league, leagues } = open()
  const idsNow = () =>
    league.teams.flatMap((team) =>
      leagues.tradeAdvice(league.id, team.id).ideas.map(({ id }) => id),
    )
  const before = idsNow()
  // `toEqual` also compares the order, so the ideas mustn't change places either.
  expect(idsNow()).toEqual(before)
  clock.now += WEEK
  leagues.settle()
  const after = idsNow()
  expect(idsNow()).toEqual(after)
  // The coach puts up to two standing ideas from last week before the fresh ones, so old and new
  // can both appear.
  expect(after.some((id) => before.includes(id))).toBe(true)
  expect(after.some((id) => !before.includes(id))).toBe(true)
})
