/*
 * Feeds a sample league of three teams through the real reducer, then checks the sorted rows and
 * the component that draws them. `team` and `inLeague` build the data, and each test changes only
 * what it needs.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { reduceUserLeagues } from '@/domain/league/replies'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { speakEnglish } from '@/testing/speakEnglish'
import { WaiverPriority } from './WaiverPriority'
import { getWaiverPriorities } from './waiverPriorities'

beforeAll(speakEnglish)

/**
 * The stats are filed under 2025, the same season that `inLeague` asks for.
 */
const team = (teamId: string, ownerUserId: string, stats: object) =>
  sampleTeam(teamId, ownerUserId, { stats: { season: { 2025: stats } } })

/**
 * The priorities '10' and '2' are text, so team 3 comes first only if they are compared as
 * numbers. Team 2 has no stats and must come last. An entry in `more` replaces the team with the
 * same key.
 */
const inLeague = (more: object = {}) => {
  const teams = {
    1: team('1', '2', { losses: 1, ties: '0', waiverPriority: '10', wins: 3 }),
    2: team('2', '3', {}),
    3: team('3', '1', {
      losses: 2,
      ties: 1,
      waiverBudgetRemaining: 45,
      waiverPriority: '2',
      wins: 1,
    }),
    ...more,
  }
  const reply = sampleReply({ [currentGameId]: [sampleLeague('7', { teams })] })
  return { leagueId: '7', leagueState: reduceUserLeagues(reply), season: '2025', userId: '1' }
}

// In the second case each tie count is '0' or missing. The text '0' is truthy, so this fails if
// ties are tested without conversion.
test.each([
  ['show ties if a team has tied', {}, ['3: 1-2-1', '1: 3-1-0', '2: 0-0-0']],
  [
    'have no ties if nobody has tied',
    { 3: team('3', '1', { losses: 2, ties: '0', waiverPriority: '2', wins: 1 }) },
    ['3: 1-2', '1: 3-1', '2: 0-0'],
  ],
])('teams are sorted by priority, and their records %s', (_name, more, expected) => {
  const rows = getWaiverPriorities(inLeague(more))
  expect(rows.map(({ id, record }) => `${id}: ${record}`)).toEqual(expected)
})

test('the line shows the user’s place, and a press shows or hides all teams', () => {
  const teams = getWaiverPriorities(inLeague())
  render(<WaiverPriority budget teams={teams} />)
  // User 1 owns team 3. The 2 is that team's priority, not its row, which is the first.
  const line = screen.getByRole('button', { name: 'Waiver Priority: 2 of 3' })
  expect(screen.queryByText('Team 3')).toBeNull()
  fireEvent.press(line)
  expect(screen.getByText('Ann  |  1-2-1')).toBeOnTheScreen()
  expect(screen.getByText('45')).toBeOnTheScreen()
  fireEvent.press(line)
  expect(screen.queryByText('Team 3')).toBeNull()
})
