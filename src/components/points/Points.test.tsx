/*
 * Checks the split into whole points and decimals, the spoken label, and the dash for missing
 * points. The labels begin with a space because no team name is given.
 */
import { render, screen } from '@testing-library/react-native'
import { Points } from './Points'

test.each([
  ['7', 7.5, ' 7.50 Points'],
  ['-1', -1.234, ' -1.23 Points'],
  // Half a hundredth is rounded away from zero.
  ['-2', -2.125, ' -2.13 Points'],
])('%s is the whole part of %d, and the label has two decimals', (whole, value, label) => {
  render(<Points value={value} />)
  expect(screen.getByTestId('wholePoints')).toHaveTextContent(whole)
  expect(screen.getByLabelText(label)).toBeTruthy()
})

// NaN is falsy like the other two, so it never reaches the formatter.
test.each([0, undefined, Number.NaN])('%s is shown as a dash', (value) => {
  render(<Points value={value} />)
  expect(screen.getByTestId('noPointsText')).toHaveTextContent('–')
})
