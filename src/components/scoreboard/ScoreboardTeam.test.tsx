/*
 * Renders one side of a matchup with basic props that each case overrides, and checks the badge,
 * the minutes with their bar, and the projected points.
 */
import { render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { ScoreboardTeam } from './ScoreboardTeam'

type Side = ComponentProps<typeof ScoreboardTeam>

const renderSide = (side: Partial<Side>) =>
  render(
    <ScoreboardTeam
      imageUrl=""
      minutesRemaining={120}
      minutesTotal={480}
      onPress={jest.fn()}
      points={{ actual: 87.42, projected: 0 }}
      teamName="Turf Monsters"
      userName="Nora"
      userRecord="7-3"
      {...side}
    />,
  )

// A missing seed doesn't fall back to the rank, and a rank of 0 counts as none.
test.each<[string, Partial<Side>, string[]]>([
  ['a rank', { playoffSeed: 2, rank: 3 }, ['Rank 3']],
  ['no rank yet', { rank: 0 }, []],
  ['a seed in the playoffs', { playoffSeed: 2, rank: 3, showPlayoffSeed: true }, ['Seed 2']],
  ['no seed in the playoffs', { rank: 3, showPlayoffSeed: true }, []],
])('the badge for a team with %s', (_name, side, badges) => {
  renderSide(side)
  const labels = screen.queryAllByLabelText(/^(Rank|Seed) /)
  expect(labels.map(({ props }) => props.accessibilityLabel)).toEqual(badges)
})

// The total is 480, so 120 minutes fill 120 / 480 = 25% of the bar. The text is limited at 0 but
// has no upper limit: 500 is shown as it is, while the bar stops at 100%.
test.each<[string, number, string, `${number}%`]>([
  ['a quarter of the time left', 120, '120', '25%'],
  ['overtime', -5, '0', '0%'],
  ['more minutes left than in total', 500, '500', '100%'],
])('the minutes and the bar for %s', (_name, minutesRemaining, text, width) => {
  renderSide({ minutesRemaining })
  expect(screen.getByText(text)).toBeOnTheScreen()
  expect(screen.getByTestId('progressBarFill')).toHaveStyle({ width })
})

// A projection of 0 is a real value and must not be mistaken for a missing one.
test.each([
  [0, '0.00'],
  [undefined, '-'],
])('a projection of %p is shown as %s', (projected, text) => {
  renderSide({ points: { actual: 1, projected } })
  expect(screen.getByLabelText(`${text} projected points`)).toBeOnTheScreen()
})
