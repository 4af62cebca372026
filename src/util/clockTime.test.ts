import { clockTime } from './clockTime'

test('a time reads as a clock', () => {
  expect([0, 59.9, 65, 3700].map(clockTime)).toEqual(['0:00', '0:59', '1:05', '61:40'])
})
