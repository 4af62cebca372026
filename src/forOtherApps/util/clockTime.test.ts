import { formatSeconds } from './clockTime'

test('a duration is written as briefly as possible', () => {
  expect([0, 5, 60, 600, 3605].map((seconds) => formatSeconds(seconds))).toEqual([
    undefined,
    '5',
    '1:00',
    '10:00',
    '1:00:05',
  ])
})
