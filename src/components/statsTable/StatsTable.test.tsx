/*
 * Renders the whole table inside a store's `Provider` and checks it through texts, roles, labels
 * and styles. `show` renders it, sends the layout event that gives the table its width, and
 * returns a function that rerenders the same table with other props. Several tests depend on that
 * rerender, because the table refuses some updates and its rows refuse others. Text measuring is
 * mocked, and the last test swaps the mock for answers that it times itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { Provider } from 'react-redux'
import { getTextWidths } from '@/platform/views/textWidths'
import { createVuzazadStore } from '@/store/getStore'
import { StatsTable } from './StatsTable'
import type { StatsTablePlayer } from './StatsTableRow'

// An empty answer makes the table keep its estimated widths and skip the `setState` that would
// follow a measurement.
jest.mock('@/platform/views/textWidths', () => ({ getTextWidths: jest.fn(async () => []) }))

type Props = ComponentProps<typeof StatsTable>

const PASSING = { title: 'Passing', list: ['5', '6', '7'] }
const RUSHING = { title: 'Rushing', list: ['14'] }

const playerOf = (playerId: string): StatsTablePlayer => ({
  leagueId: 'league',
  playerId,
  playerProps: { player: { name: playerId, shortName: playerId } },
  stats: {},
})

const props: Props = {
  getPlayerData: playerOf,
  onSort: jest.fn(),
  playerIds: ['Ann', 'Bob'],
  scrollOffset: new Animated.Value(0),
  sortStatId: 'pts',
  statColumns: [{ title: 'Points', list: ['pts'] }, PASSING],
}

const store = createVuzazadStore()
const tableWith = (changes: Partial<Props>) => (
  <Provider store={store}>
    <StatsTable {...props} {...changes} />
  </Provider>
)

/** Draws the table at the width of a phone. */
const show = (changes: Partial<Props> = {}) => {
  const table = render(tableWith(changes))
  expect(screen.queryByText('Ann')).toBeNull()
  fireEvent(screen.getByTestId('statsTable'), 'layout', {
    nativeEvent: { layout: { height: 600, width: 400 } },
  })
  // Each call starts again from the `changes` given to `show`, not from the previous call, so a
  // test must repeat whatever should persist.
  return (next: Partial<Props>) => table.rerender(tableWith({ ...changes, ...next }))
}

const showPlayer = (player: Partial<StatsTablePlayer>, changes: Partial<Props> = {}) =>
  show({ ...changes, getPlayerData: (id) => ({ ...playerOf(id), ...player }), playerIds: ['Ann'] })

test('the players stay in view while others load, but not while a new order loads', () => {
  const change = show()
  // Loading without sorting, with players listed, makes `shouldComponentUpdate` return false, so
  // Cas isn't drawn yet.
  change({ isLoading: true, playerIds: ['Cas'] })
  expect(screen.getByText('Ann')).toBeTruthy()
  // React stores new props even when the update is refused. This change therefore differs from the
  // last one by `isSorting` alone, which is enough to redraw.
  change({ isLoading: true, isSorting: true, playerIds: ['Cas'] })
  expect(screen.queryByText('Ann')).toBeNull()
  expect(screen.getByText('Cas')).toBeTruthy()
})

test('the header is drawn over the fixed columns of the rows, which scroll below it', () => {
  show()
  const levelsOf = (testID: string) =>
    screen.getAllByTestId(testID).map(({ props }) => StyleSheet.flatten(props.style).zIndex)
  // Compared with the highest of all fixed columns, since one column above the header would cover
  // it while scrolling. A column without a `zIndex` makes the maximum NaN, which also fails the
  // test.
  const [header] = levelsOf('fixedRowWithScrollOffset')
  expect(header).toBeGreaterThan(Math.max(...levelsOf('fixedColumnWithScrollOffset')))
})

test('a press on any column calls `onSort`, even if the table is sorted by it already', () => {
  const onSort = jest.fn()
  // With two flags set, the first match in `POINTS_HEADERS` wins, so the points column reads PROJ
  // and not WEEK.
  show({ isProjectedStats: true, isWeekStats: true, onSort })
  fireEvent.press(screen.getByRole('button', { name: 'PROJ', selected: true }))
  fireEvent.press(screen.getByRole('button', { name: 'PASS TD' }))
  expect(onSort.mock.calls).toEqual([['pts'], ['6']])
})

test.each([
  ['Ann PASS YDS 0', 0],
  ['Ann PASS TD -', '-'],
  ['Ann INT ', ''],
])('the cell "%s" shows %p', (label, figure) => {
  // The figure falls back to a dash by `??`, so null becomes "-" while 0 and the empty string stay
  // as they are.
  showPlayer({ stats: { 5: 0, 6: null, 7: '' } }, { statColumns: [PASSING] })
  expect(screen.getByLabelText(label).props.children).toBe(figure)
})

test('a row that isn’t drawn again still uses the latest handlers', () => {
  const [early, late] = [jest.fn(), jest.fn()]
  const dataWith = (onPlayerButtonPress: () => void) => (id: string) => ({
    ...playerOf(id),
    onPlayerButtonPress,
    playerTeamId: 'owls',
    vuzazadTeamAction: 'TRADE',
  })
  const change = show({ getPlayerData: dataWith(early), playerIds: ['Ann'] })
  // A new `getPlayerData` alone isn't compared by the table, so `extraData` forces the redraw. The
  // press still reaches the late handler, because the table looks the player up again at that
  // moment.
  change({ extraData: 'changed', getPlayerData: dataWith(late), playerIds: ['Ann'] })
  fireEvent.press(screen.getByRole('button', { name: 'Trade' }))
  expect(early).not.toHaveBeenCalled()
  expect(late).toHaveBeenCalledWith({
    playerId: 'Ann',
    playerTeamId: 'owls',
    vuzazadTeamAction: 'TRADE',
    watching: undefined,
  })
})

test('a row follows its player’s game', () => {
  const dataWith = (ofGame: Partial<StatsTablePlayer['playerProps']>) => (id: string) => ({
    ...playerOf(id),
    playerProps: { player: { name: id, qorTeamAbbr: 'XYZ' }, ...ofGame },
  })
  // Built from local time, so that the expected hour doesn't depend on the time zone of the
  // machine.
  const gameDateAndTime = new Date(2026, 9, 25, 13, 5).toISOString()
  const change = show({ getPlayerData: dataWith({ game: { gameDateAndTime }, pregame: true }) })
  expect(screen.getAllByText('Sun 1:05PM')).toHaveLength(2)
  change({ extraData: 'kickoff', getPlayerData: dataWith({ game: { gameClock: 'Q1 14:55' } }) })
  expect(screen.getAllByText('Q1 14:55')).toHaveLength(2)
})

test.each([
  [{ vuzazadTeamAction: 'ADD' }, 'Add Player'],
  [{ vuzazadTeamAction: 'DROP', playerTeamId: 'owls' }, 'Drop player'],
  [{ vuzazadTeamAction: 'DROP' }, undefined],
  [{ vuzazadTeamAction: 'CLAIM' }, 'Claim'],
  [{ vuzazadTeamAction: 'CLAIM_BUDGET' }, 'Claim budget'],
  [{ vuzazadTeamAction: 'PICK' }, 'Pick'],
  [{ vuzazadTeamAction: 'WATCH', watching: false }, 'Watch player'],
  [{ vuzazadTeamAction: 'WATCH', watching: true }, 'Unwatch player'],
  [{ vuzazadTeamAction: 'WATCH', watching: null }, 'Loading button'],
  [{ vuzazadTeamAction: 'QUEUE', watching: true }, 'Unqueue player'],
  [{ vuzazadTeamAction: 'DISABLED' }, 'Disabled button'],
  [{ vuzazadTeamAction: 'UNDROPPABLE' }, undefined],
  [{ vuzazadTeamAction: 'SOMETHING NEW' }, undefined],
])('the button of a row with %j: %s', (player, label) => {
  // Without stat columns there are no sort buttons. The filter below then drops the buttons
  // labelled with the player's name, which leaves the action button or nothing.
  showPlayer(player, { statColumns: [] })
  const buttons = screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel)
  expect(buttons.filter((name) => !name.startsWith('Ann'))).toEqual(label ? [label] : [])
})

test('measuring several sets of columns at once keeps all widths', async () => {
  // Keeps each measurement pending until the test resolves it, in the order of the requests.
  const answers: ((widths: readonly number[]) => void)[] = []
  jest.mocked(getTextWidths).mockImplementation(() => new Promise((answer) => answers.push(answer)))
  const change = show({ statColumns: [PASSING] })
  change({ statColumns: [RUSHING, PASSING] })
  const [first, second] = answers
  // The later request is answered first. It has six texts, two group titles and four headers, as
  // nothing was measured yet; the earlier one has four.
  await act(async () => second?.([300, 300, 300, 300, 300, 300]))
  await act(async () => first?.([200, 200, 200, 200]))
  // The older answer arrives last and overwrites the texts it shares, so PASS TD is 200 + 34 =
  // 234. RUSH YDS isn't among them and must keep 300 + 34 = 334, which would be lost if an answer
  // replaced the known widths instead of being merged.
  expect(screen.getByRole('button', { name: 'RUSH YDS' })).toHaveStyle({ width: 334 })
  expect(screen.getByRole('button', { name: 'PASS TD' })).toHaveStyle({ width: 234 })
})
