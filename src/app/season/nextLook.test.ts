import { DAY, HOUR, MINUTE } from '@/util/durations'
import { nextLook } from './nextLook'

test.each([
  [
    'while the last one goes on',
    { isLiveGames: true, nextGameStartTime: 3 * DAY, serverTime: 0 },
    MINUTE,
  ],
  [
    'while the last of all goes on',
    { isLiveGames: true, nextGameStartTime: null, serverTime: 0 },
    MINUTE,
  ],
  ['between kickoffs', { isLiveGames: true, nextGameStartTime: HOUR, serverTime: 0 }, 10 * MINUTE],
  ['long before a kickoff', { nextGameStartTime: HOUR, serverTime: 0 }, 10 * MINUTE],
  ['just before a kickoff', { nextGameStartTime: HOUR, serverTime: HOUR - 2000 }, 7000],
  ['after the last one', { nextGameStartTime: null, serverTime: HOUR }, 10 * MINUTE],
  ['before anything is known', {}, 10 * MINUTE],
])('the season is looked at again %s', (_name, season, pause) => {
  expect(nextLook(season)).toBe(pause)
})
