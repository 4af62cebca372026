import { clockTime, secondsOf } from './clockTime'

test('seconds are written as minutes and seconds', () => {
  // Fractions are cut off, not rounded, and minutes run past 60 because hours aren't written.
  expect([0, 59.9, 65, 3700].map(clockTime)).toEqual(['0:00', '0:59', '1:05', '61:40'])
})

test('a written time is converted to seconds', () => {
  expect(['5', '1:05', '01:00:05.5'].map(secondsOf)).toEqual([5, 65, 3605.5])
})
