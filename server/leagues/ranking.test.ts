/*
 * Checks the order of teams with equal records under each tiebreaker, and ties that the bench
 * decides. A small league of four with a fixed table of points makes each result easy to work out
 * by hand.
 */
import { createSeason } from '../season/season'
import { divisionsNamed } from './divisions'
import { addTeam, openLeague } from './membership'
import { rankTeams } from './ranking'

/** Team → its points in three weeks. Team 1 plays against teams 4, 2 and 3. */
const POINTS: Readonly<Record<string, readonly number[]>> = {
  1: [95, 100, 70],
  2: [110, 60, 120],
  3: [40, 80, 75],
  4: [55, 85, 60],
}

const leagueOfFour = () => {
  const league = openLeague(createSeason(), {
    id: '1',
    name: 'Four of a Kind',
    maxTeams: 4,
    divisions: divisionsNamed(['North', 'South']),
    calendar: { startWeek: 1, regularSeasonEndWeek: 3, endWeek: 3, playoffTeams: 0 },
  })
  // Keys that look like integers come in ascending order, so users 1 to 4 join in that order.
  for (const userId of Object.keys(POINTS)) {
    const person = { gigyaUID: userId, userId, name: 'Kim', email: '', isAdministrator: false }
    addTeam(league, person)
  }
  return league
}

// Teams 1 and 2 have won two games each, 3 and 4 one each. Teams 1 and 3 are in the same division.
test.each([
  ['points_for', ['2', '1', '4', '3']],
  ['points_against', ['1', '2', '3', '4']],
  ['head_to_head', ['1', '2', '4', '3']],
  ['division_record', ['2', '1', '3', '4']],
])('teams with the same record are ranked by %s', (standingsTiebreaker, order) => {
  const league = leagueOfFour()
  league.settings.standingsTiebreaker = standingsTiebreaker

  const points = (teamId: string, week: number) => POINTS[teamId]?.[week - 1] ?? 0
  // Points for are 265, 290, 195 and 200 for teams 1 to 4; points against are 190, 200, 265 and
  // 295. Team 1 beat 2, and 4 beat 3.
  expect(rankTeams(league, 3, points).map(({ team }) => team.id)).toEqual(order)
})

test('bench points decide a tie only if the league allows no ties', () => {
  const league = leagueOfFour()
  // All starters tie at 80, while the bench gives a team its own id as points, so team 4 wins all
  // its games.
  const points = (teamId: string, _week: number, from?: 'bench') => (from ? Number(teamId) : 80)
  const ties = () => rankTeams(league, 3, points).map(({ team, ties }) => [team.id, ties])
  expect(ties().map(([, count]) => count)).toEqual([3, 3, 3, 3])
  league.settings.weeklyTiesAllowed = '0'
  expect(ties()).toEqual([
    ['4', 0],
    ['3', 0],
    ['2', 0],
    ['1', 0],
  ])
})
