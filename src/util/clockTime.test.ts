import { clockTime, formatSeconds, secondsOf } from './clockTime'

test('a time reads as a clock', () => {
  expect([0, 59.9, 65, 3700].map(clockTime)).toEqual(['0:00', '0:59', '1:05', '61:40'])
})

test('the seconds of a written time', () => {
  expect(['5', '1:05', '01:00:05.5'].map(secondsOf)).toEqual([5, 65, 3605.5])
})

test('how long something takes', () => {
  expect([0, 5, 60, 600, 3605].map((seconds) => formatSeconds(seconds))).toEqual([
    undefined,
    '5',
    '1:00',
    '10:00',
    '1:00:05',
  ])
})
