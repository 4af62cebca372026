/*
 * Renders the chart, fires a layout event by hand because nothing is drawn before one, and
 * inspects the SVG elements.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Circle, Line } from 'react-native-svg'
import { LineChart } from './LineChart'

test('a week without a value has no dot and breaks the line', () => {
  render(<LineChart data={[{ color: 'blue', values: [12.3, null, 24.3, 0] }]} />)
  const chart = screen.getByLabelText('Weekly values: 12.3, -, 24.3, 0')
  expect(screen.queryByText('WK')).toBeNull()

  const layout = { height: 159, width: 357 }
  fireEvent(chart, 'layout', { nativeEvent: { layout } })
  const ofSeries = (line: { props: { stroke?: unknown } }) => line.props.stroke === 'blue'
  const segments = screen.UNSAFE_getAllByType(Line).filter(ofSeries)
  expect(screen.UNSAFE_getAllByType(Circle)).toHaveLength(3)
  // The chart's width is 357 - 49 = 308, so weeks lie 100 apart from x = 4. Only weeks 3 and 4 are
  // neighbours with values.
  expect(segments.map(({ props }) => [props.x1, props.x2])).toEqual([[204, 304]])
})
