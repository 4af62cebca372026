/*
 * Checks the ring's spoken label and visible texts for several props, and separately the geometry
 * of its filled arc.
 */
import { render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { PieChart } from './PieChart'
import { ringArc } from './ringArc'

type Props = Partial<ComponentProps<typeof PieChart>>

// The label joins five parts with spaces, and absent parts are empty strings, hence the runs of
// spaces. A change of 0 is neither a rise nor a fall.
test.each<[string, Props, string, string[]]>([
  ['zero percent', { percent: 0 }, 'Owls 0%   ', ['0%']],
  ['an unknown share', { change: 0, percent: Number.NaN }, 'Owls -   ', ['-']],
  ['a rise', { change: 3, percent: 64 }, 'Owls 64%  3 increase ', ['64%', '+3']],
  ['a fall', { change: -2, percent: 64 }, 'Owls 64%   -2 decrease', ['64%', '-2']],
  ['points', { percent: 8, points: 12.5 }, 'Owls 8% 12.5 points  ', ['8%', '12.50', 'PTS']],
])('the texts of a ring for %s', (_name, props, label, texts) => {
  render(<PieChart chartKey="Owls" color="blue" {...props} />)
  expect(screen.getByLabelText(label)).toBeVisible()
  for (const text of texts) expect(screen.getByText(text)).toBeVisible()
})

test.each([
  [25, 0, 55, 30],
  [50, 0, 30, 55],
  [75, 1, 5, 30],
])('the end of a ring filled to %i %', (percent, isLarge, x, y) => {
  // The path splits into eleven pieces. Index 7 is the large-arc flag, and the last two are the
  // end point.
  const [, , , , , , , large, , endX, endY] = ringArc(percent).split(' ')
  expect(Number(large)).toBe(isLarge)
  expect(Number(endX)).toBeCloseTo(x)
  expect(Number(endY)).toBeCloseTo(y)
})
