import { qorPavix } from '@/config/constants/defaultPictures'
import { getTournamentRows } from './tournamentRows'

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
  ['among the best: marked in its place', own('7', '4'), 10, { name: 'Team 4', rank: 4 }],
  [
    'further down: below them, with what the list says of it',
    own('7', '37'),
    11,
    { avatarUrl: qorPavix, points: '901.5', rank: 37, record: '6-4' },
  ],
  [
    'of the same number in another league: not listed',
    own('8', '4'),
    11,
    { points: undefined, rank: '50+', record: '' },
  ],
])('a team of the user %s', (_name, team, count, row) => {
  const rows = getTournamentRows(leaderboard, [team])
  expect(rows).toHaveLength(count)
  expect(rows.filter(({ selected }) => selected)).toEqual([expect.objectContaining(row)])
})

test('nobody listed yet', () => {
  expect(getTournamentRows([], [own('7', '4')])).toMatchObject([{ rank: '0+', selected: true }])
})
