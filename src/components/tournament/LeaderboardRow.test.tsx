/*
 * Checks that points are cut to whole numbers, and that less than one point shows a dash.
 */
import { render, screen } from '@testing-library/react-native'
import { LeaderboardRow } from './LeaderboardRow'

test.each([
  ['123.7', '123'],
  [1284, '1284'],
  ['0.4', '-'],
  ['', '-'],
  [undefined, '-'],
])('%p points are shown as %s', (points, text) => {
  render(<LeaderboardRow points={points} record="6-4" />)
  expect(screen.getByText(text)).toBeOnTheScreen()
})
