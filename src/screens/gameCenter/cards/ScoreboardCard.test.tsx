/*
 * Checks what a scoreboard card reports on taps and which texts it shows for missing teams and
 * two-week matchups. Each test renders the card through `open` and overrides only the props it is
 * about.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { TeamWeekStats } from '@/domain/roster/teamStats'
import { ScoreboardCard, type ScoreboardCardProps } from './ScoreboardCard'

const team = (teamId: string | undefined, teamName = '') => ({
  imageUrl: '',
  playoffSeed: undefined,
  rank: null,
  streak: null,
  teamId,
  teamName,
  userName: '',
  userRecord: '0-0',
})

const points = { actual: 30, liveProjected: 90, projected: 80 }
/**
 * Describes the second week of a matchup over weeks 15 and 16. Both weeks have the same points, so
 * the matchup's totals are twice as high: 30 + 30 = 60 actual points.
 */
const stats: TeamWeekStats = {
  activeGames: true,
  isMatchupOver: false,
  isWeekOver: false,
  matchupPoints: { actual: 60, liveProjected: 180, projected: 160 },
  minutesRemaining: 60,
  minutesTotal: 480,
  otherWeek: 15,
  otherWeekPoints: points,
  points,
  pregame: false,
  week: 16,
}

const open = (props: Partial<ScoreboardCardProps>) =>
  render(
    <ScoreboardCard
      awayTeam={team('5', 'Gulls')}
      awayTeamStats={stats}
      homeTeam={team('6', 'Owls')}
      homeTeamStats={stats}
      {...props}
    />,
  )

test('a tap on a team reports that team, unless the whole card is one button', () => {
  const onTeamCardPress = jest.fn()
  const { unmount } = open({ onTeamCardPress })
  fireEvent.press(screen.getByText('Owls'))
  expect(onTeamCardPress).toHaveBeenCalledWith({ teamId: '6', teamName: 'Owls' })
  // Without this, the second render would leave two "Owls" on the screen and `getByText` would
  // throw.
  unmount()

  const onPress = jest.fn()
  open({ onPress, onTeamCardPress })
  fireEvent.press(screen.getByText('Owls'))
  // The count of `onTeamCardPress` is still the 1 from the first half: with `onPress` set, the tap
  // no longer reaches it.
  expect([onPress, onTeamCardPress].map(({ mock }) => mock.calls.length)).toEqual([1, 1])
})

test('the recap’s button reports the away team', () => {
  const onMatchupRecapButtonPress = jest.fn()
  open({ matchupRecap: true, onMatchupRecapButtonPress })
  fireEvent.press(screen.getByRole('button', { name: 'View matchup recap' }))
  expect(onMatchupRecapButtonPress).toHaveBeenCalledWith({ teamId: '5' })
})

test.each([
  ['a missing opponent is shown as "BYE"', '5', ['BYE']],
  ['unknown teams are shown as "TBD"', undefined, ['TBD', 'TBD']],
])('%s', (_name, teamId, texts) => {
  open({ awayTeam: team(teamId, 'Gulls'), homeTeam: team(undefined) })
  // The texts come in the order of the tree, so the away side is first.
  expect(screen.getAllByText(/BYE|TBD/).map(({ props }) => props.children)).toEqual(texts)
})

/**
 * A function, so that each use finds the element as it is drawn at that moment.
 */
const header = () => screen.getByText('2-WEEK RESULTS')

test('a tap on the header shows the results of both weeks', () => {
  open({ currentWeek: 16 })
  expect(screen.queryByText('Week 15')).toBeNull()
  fireEvent.press(header())
  expect(screen.getAllByText('Week 15')).toHaveLength(2)
  // Week 16 is still being played, so the total is a current one.
  expect(screen.getAllByText('Current Total')).toHaveLength(2)
})

test('with `weekResultsOpen`, a tap on the header only calls `onToggleWeekResults`', () => {
  const onToggleWeekResults = jest.fn()
  open({ currentWeek: 17, onToggleWeekResults, weekResultsOpen: true })
  // In week 17 the matchup is over. The text must match in full, so "Current Total" wouldn't
  // count.
  expect(screen.getAllByText('Total')).toHaveLength(2)
  fireEvent.press(header())
  expect(onToggleWeekResults).toHaveBeenCalledWith(false)
  // The results stay open, because the prop still says so.
  expect(screen.getAllByText('Week 15')).toHaveLength(2)
})
