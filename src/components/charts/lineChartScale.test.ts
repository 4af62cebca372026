/*
 * Checks the label values, point positions and edge cases of the scale with plain numbers, without
 * rendering.
 */
import { lineChartScale, type WeeklyValues } from './lineChartScale'

/**
 * Leaves 135 - 20 - 4 = 111 for the values, and puts four weeks (308 - 8) / 3 = 100 apart.
 */
const scaleOf = (...series: WeeklyValues[]) => lineChartScale({ height: 135, series, width: 308 })

// For 150, 40.2 and 88 the range is 40 to 150. Labels need a step of ceil(20 * 110 / 111) = 20, so
// the last one, 160, passes the top.
test.each<[string, WeeklyValues[], number[]]>([
  ['a week without a value', [[12.3, null, 24.3, 0]], [0, 5, 10, 15, 20, 25]],
  ['values close together', [[3.2, 7.9, 5.5]], [3, 4, 5, 6, 7, 8]],
  ['large values', [[150, 40.2, 88]], [40, 60, 80, 100, 120, 140, 160]],
  ['lost yards', [[-2.5, 10]], [-3, 0, 3, 6, 9, 12]],
  ['two players', [[3.2], [7.9]], [3, 4, 5, 6, 7, 8]],
  ['only zeros', [[0, 0]], [-1, 0]],
  ['no values', [[undefined, Number.NaN]], [-1, 0]],
  ['no player', [], [-1, 0]],
])('the labels are evenly spaced: %s', (_name, series, labels) => {
  expect(scaleOf(...series).valueLabels.map(({ value }) => value)).toEqual(labels)
})

test('points are above their weeks and level with their value labels', () => {
  const { lines, valueLabels, weekLabels } = scaleOf([8, null, 3, 5], [6])
  expect(lines[0]?.map(({ x, y }) => [x, y && Math.round(y)])).toEqual([
    [4, 20],
    [104, undefined],
    [204, 131],
    [304, 87],
  ])
  // A shorter series is not padded to the longest one.
  expect(lines[1]).toHaveLength(1)
  expect(135 - (valueLabels[2]?.bottom ?? 0)).toBeCloseTo(lines[0]?.[3]?.y ?? 0)
  expect(weekLabels[1]).toEqual({ left: 54, week: 2, width: 100 })
})

test('a single week is at the left', () => {
  expect(scaleOf([12.3]).lines[0]?.[0]?.x).toBe(4)
})
