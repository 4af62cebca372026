/*
 * Checks the pause that `nextLook` chooses for different states of the season, including one with
 * no data at all.
 */
import { DAY, HOUR, MINUTE } from '@/util/durations'
import { nextLook } from './nextLook'

// Times are in ms from a server time of 0. Just before a kickoff, 2000 ms remain and 5000 are
// added for the server to catch up, which gives 7000 and is shorter than the usual ten minutes.
test.each([
  [
    'during the week’s last game',
    { isLiveGames: true, nextGameStartTime: 3 * DAY, serverTime: 0 },
    MINUTE,
  ],
  [
    'during the season’s last game',
    { isLiveGames: true, nextGameStartTime: null, serverTime: 0 },
    MINUTE,
  ],
  ['between kickoffs', { isLiveGames: true, nextGameStartTime: HOUR, serverTime: 0 }, 10 * MINUTE],
  ['long before a kickoff', { nextGameStartTime: HOUR, serverTime: 0 }, 10 * MINUTE],
  ['just before a kickoff', { nextGameStartTime: HOUR, serverTime: HOUR - 2000 }, 7000],
  ['after the last game', { nextGameStartTime: null, serverTime: HOUR }, 10 * MINUTE],
  ['before the first load', {}, 10 * MINUTE],
])('%s: the pause before the next check', (_name, season, pause) => {
  expect(nextLook(season)).toBe(pause)
})
