/*
 * Checks `roundsOf` with made-up times in ms and a latency of 200.
 */
import { roundsOf } from './rounds'

test('a request that starts after another has ended is in a later round, and fast replies don’t count', () => {
  const requests = [
    ['page', 0, 210],
    ['script', 215, 430],
    ['icon', 432, 440],
    ['configuration', 450, 660],
    ['fonts', 455, 900],
    ['leagues', 670, 880],
    ['an old picture', 890, 1100],
  ] as const
  const rounds = roundsOf(
    requests.map(([path, from, to]) => ({ path, from, to, bytes: 1 })),
    200,
  )
  // The icon took only 8 ms, less than 180, so it is missing. The leagues start after the
  // configuration's end at 660, although the fonts still load.
  expect(rounds.map((round) => round.map(({ path }) => path))).toEqual([
    ['page'],
    ['script'],
    ['configuration', 'fonts'],
    ['leagues'],
    ['an old picture'],
  ])
})
