/*
 * Runs `getTournamentRows` on a ranking of 50 teams and on an empty one, with one team of the user
 * each time. The cases check where that team lands, which values it takes from the ranking and
 * what replaces those it can't find there.
 */
import { qorPavix } from '@/config/constants/defaultPictures'
import { getTournamentRows } from './tournamentRows'

/**
 * Each team's id equals its rank, so team 37 must show rank 37.
 */
const leaderboard = Array.from({ length: 50 }, (_, index) => ({
  league_id: '7',
  pts: '901.5',
  rank: index + 1,
  record: '6-4',
  team_id: String(index + 1),
  team_logo_url: 'listed.png',
  team_name: `Team ${index + 1}`,
  user_name: 'Nora',
}))

const own = (leagueId: string, teamId: string) => ({ leagueId, name: 'Turf Monsters', teamId })

test.each([
  ['among the best is highlighted there', own('7', '4'), 10, { name: 'Team 4', rank: 4 }],
  [
    'further down comes below the best, with its rank',
    own('7', '37'),
    11,
    { avatarUrl: qorPavix, points: '901.5', rank: 37, record: '6-4' },
  ],
  [
    'in another league isn’t mixed up with one of the same id',
    own('8', '4'),
    11,
    { points: undefined, rank: '50+', record: '' },
  ],
])('a user’s team %s', (_name, team, count, row) => {
  const rows = getTournamentRows(leaderboard, [team])
  expect(rows).toHaveLength(count)
  // The filter must leave exactly one row, so a team listed twice would fail here.
  expect(rows.filter(({ selected }) => selected)).toEqual([expect.objectContaining(row)])
})

test('in an empty ranking, the user’s team has the rank "0+"', () => {
  expect(getTournamentRows([], [own('7', '4')])).toMatchObject([{ rank: '0+', selected: true }])
})
