/*
 * Renders the table with three teams in one division and checks what a user sees: the order of the
 * teams, the playoff line, the team buttons and the final table. The raw records pass through the
 * same reducers as the domain code exports, so the tests cover the path from league data to rows.
 * Each test starts from the shared `props` and changes single props with `rerender`.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { reduceLeagueDivisions } from '@/domain/league/records'
import { reduceLeagueTeams } from '@/domain/league/teamRecords'
import { StandingsTable } from './StandingsTable'

/**
 * The one number serves as seed, place and rank. `more` is spread last, so it can replace these
 * defaults, such as the consolation bracket.
 */
const team = (name: string, rank: number, more: object) => ({
  name,
  ownerUserId: name,
  stats: {
    season: {
      2025: { playoffBracketType: 'consolation', playoffSeed: rank, place: rank, rank, ...more },
    },
  },
})

/**
 * The ids keep the given order, so another order makes a changed division with the same teams.
 */
const divisionsOf = (...teamIds: string[]) =>
  reduceLeagueDivisions({ 1: { divisionId: '1', teamIds } })

/**
 * Points run against the ranks: Bears are first with 400 and Foxes last with 600. Only Bears are
 * in the championship bracket, so the playoff line is expected right below them.
 */
const TEAMS = {
  1: team('Owls', 2, { pts: '500', rankChange: '-1' }),
  2: team('Bears', 1, { playoffBracketType: 'championship', pts: '400' }),
  3: team('Foxes', 3, { pts: '600' }),
}

const props: ComponentProps<typeof StandingsTable> = {
  divisions: divisionsOf('1', '2', '3'),
  final: false,
  hasPlayoffs: true,
  isFirstWeekCompleted: true,
  isInSeason: true,
  isOffseason: false,
  isPlayoffs: false,
  isPreseason: false,
  loginUserId: '',
  teams: reduceLeagueTeams(TEAMS, TEAMS),
  users: {},
}

const LINE = 'Out of playoffs if season ended today'

/** The teams and the playoff line, from top to bottom. */
const order = () =>
  screen.getAllByText(new RegExp(`^(Owls|Bears|Foxes|${LINE})$`)).map(({ children }) => children[0])

// The table starts in rank order, so the first press on 'Rank' already reverses it. The first
// press on 'Pts For' puts the fewest points on top: 400, 500, 600. The line is expected in neither
// of these orders.
test('headers sort the teams or reverse their order, until the divisions change', () => {
  const table = render(<StandingsTable {...props} />)
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
  expect(order()).toEqual(['Bears', LINE, 'Owls', 'Foxes'])
  press('Rank')
  expect(order()).toEqual(['Foxes', 'Owls', 'Bears'])
  press('Pts For')
  expect(order()).toEqual(['Bears', 'Owls', 'Foxes'])
  press('Pts For')
  expect(order()).toEqual(['Foxes', 'Owls', 'Bears'])

  // The teams are the same and only their order in the division differs, which is enough to bring
  // back the starting order and the line.
  table.rerender(<StandingsTable {...props} divisions={divisionsOf('3', '2', '1')} />)
  expect(order()).toEqual(['Bears', LINE, 'Owls', 'Foxes'])
})

test('a press on a team passes its id and name; without a handler, a team isn’t a button', () => {
  const onTeamRowPress = jest.fn()
  const table = render(<StandingsTable {...props} onTeamRowPress={onTeamRowPress} />)
  fireEvent.press(screen.getByRole('button', { name: 'Foxes' }))
  expect(onTeamRowPress).toHaveBeenCalledWith({ teamId: '3', teamName: 'Foxes' })
  table.rerender(<StandingsTable {...props} />)
  expect(screen.queryByRole('button', { name: 'Foxes' })).toBeNull()
})

// The `rankChange` of -1 for Owls gives the arrow in the first render. In the final table, one
// header row comes before the teams, so the slice starts at the winner.
test('the final table shows places and trophies, without rank changes', () => {
  const table = render(<StandingsTable {...props} />)
  expect(screen.getByLabelText('Down Arrow')).toBeOnTheScreen()
  table.rerender(<StandingsTable {...props} final isInSeason={false} isOffseason />)
  expect(screen.queryByLabelText('Down Arrow')).toBeNull()
  expect(screen.getByRole('button', { name: 'Final Rank' })).toBeOnTheScreen()
  const [champion] = screen.getAllByTestId('tableRow').slice(1)
  expect(within(champion ?? screen.root).getByTestId('trophy-first')).toBeOnTheScreen()
  expect(within(champion ?? screen.root).getByText('Bears')).toBeOnTheScreen()
})
