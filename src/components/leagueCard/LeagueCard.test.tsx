/*
 * Renders league cards with different properties and checks presses, hidden footer lines,
 * trophies, the rank badge and the accessibility texts. In the tables, a row names the case, the
 * properties and what to look for. `renderCard` supplies the two names, and the shared `press`
 * records calls.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { LeagueCard, type LeagueCardProps } from './LeagueCard'

const press = jest.fn()
// The cases share `press`, so without clearing it `toHaveBeenCalledTimes(1)` would also count the
// calls of earlier cases.
beforeEach(() => press.mockClear())

const renderCard = (props: LeagueCardProps) =>
  render(<LeagueCard leagueName="Sunday League" teamName="Turf Monsters" {...props} />)

const pair = { leftButtonText: 'League', rightButtonText: 'Matchup' }

test.each<[string, LeagueCardProps, string]>([
  ['the main button', { buttonText: 'Enter Draft', onButtonPress: press }, 'Enter Draft'],
  [
    'the left button',
    { ...pair, onLeftButtonPress: press, onRightButtonPress: jest.fn() },
    'League',
  ],
  [
    'the right button',
    { ...pair, onLeftButtonPress: jest.fn(), onRightButtonPress: press },
    'Matchup',
  ],
  [
    'a button on a greyed card',
    { buttonText: 'Activate League', disabled: true, onButtonPress: press },
    'Activate League',
  ],
  ['the card itself', { onPress: press }, 'Turf Monsters'],
])('a press on %s calls its handler once', (_name, props, text) => {
  renderCard(props)
  // The event goes from the text up to the nearest parent that handles a press.
  fireEvent.press(screen.getByText(text))
  expect(press).toHaveBeenCalledTimes(1)
})

// A line that lacks one required property is left out whole: the pair has no right handler, so its
// left text is absent too.
test.each<[string, LeagueCardProps, string]>([
  ['a button without its action', { buttonText: 'Enter Draft' }, 'Enter Draft'],
  ['a pair of buttons with one action', { ...pair, onLeftButtonPress: press }, 'League'],
  [
    'a toggle without a value',
    { onToggleValueChange: press, toggleLabelText: 'Ready to Draft' },
    'Ready to Draft',
  ],
])('%s is not shown', (_name, props, text) => {
  renderCard(props)
  expect(screen.queryByText(text)).toBeNull()
})

test('a toggle is shown even if it is off, and reports its new value', () => {
  renderCard({ onToggleValueChange: press, toggleLabelText: 'Ready to Draft', toggleValue: false })
  // `false` counts as a value and must not hide the toggle. The label ends with the current state,
  // here "off".
  fireEvent(screen.getByLabelText('Ready to Draft toggle off'), 'valueChange', true)
  expect(press).toHaveBeenCalledWith(true)
})

// An unknown icon draws no trophy but must not hide the text.
test.each([
  ['second', 1],
  ['fourth', 0],
])('the icon "%s" shows %i trophies beside the text', (trophyIcon, count) => {
  renderCard({ trophyIcon, trophyText: 'WELL PLAYED' })
  expect(screen.queryAllByTestId(`trophy-${trophyIcon}`)).toHaveLength(count)
  expect(screen.getByText('WELL PLAYED')).toBeOnTheScreen()
})

// `place` goes before `rank`: with 1 and 4 the badge shows 1, in the larger size of 18. A rank of
// 0 gives no badge, so the `fontSize` in that row isn't checked.
test.each<[string, LeagueCardProps, string | null, number]>([
  ['a team in season', { rank: 1 }, '1', 12],
  ['a champion', { place: 1, rank: 4 }, '1', 18],
  ['seventh place after the season', { place: 7, rank: 4 }, '7', 12],
  ['a team without a rank', { rank: 0 }, null, 0],
])('the badge of %s', (_name, props, text, fontSize) => {
  renderCard(props)
  if (!text) expect(screen.queryByTestId('rank')).toBeNull()
  else expect(screen.getByText(text)).toHaveStyle({ fontSize })
})

test('the card’s label contains its texts, and its hint what a press opens', () => {
  renderCard({ detailText: 'Offline Draft', onPress: press, rank: 2, tag: 'Playoffs' })
  const card = screen.getByLabelText(
    'Team Turf Monsters in league Sunday League, Rank 2, Playoffs, Offline Draft',
  )
  expect(card.props.accessibilityHint).toBe('Navigates to Turf Monsters team roster')
})
