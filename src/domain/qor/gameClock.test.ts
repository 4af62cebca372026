/*
 * Checks how the backend's clock text is split into quarter and time, and the texts shown for
 * kickoff, quarter and down. The tables concentrate on odd input, such as a doubled space, a
 * missing clock or a quarter beyond the fourth.
 */
import {
  formatGameQuarter,
  getDownAndDistance,
  getGameClock,
  getMinutesRemainingInGame,
  isActiveAndInPlayGame,
} from './gameClock'

// Minutes are 15 for each later quarter plus the whole minutes on the clock: "Q2 07:45" gives 2 ×
// 15 + 7 = 37. In "Q3  12:34" the doubled space makes the second word empty, so only the fourth
// quarter's 15 remain. "Q4 soon" has a second word and so is in play, with 0 minutes.
test.each([
  ['pre_game', undefined, 60, false],
  ['active_game', 'Q1 12:00', 57, true],
  ['active_game', 'Q2 07:45', 37, true],
  ['active_game', 'Halftime', 30, false],
  ['active_game', 'Q3 00:30', 15, true],
  ['active_game', 'Q3  12:34', 15, false],
  ['active_game', 'Q4 soon', 0, true],
  ['active_game', 'OT 06:10', 6, true],
  ['active_game', null, 0, false],
  ['post_game', 'Q4 02:00', 0, false],
  ['game_closed', 'Final', 0, false],
])('%s at "%s" has %i minutes left, in play: %s', (gameStatus, gameClock, minutes, isInPlay) => {
  const game = { gameClock, gameStatus }
  expect(getMinutesRemainingInGame(game)).toBe(minutes)
  expect(isActiveAndInPlayGame(game)).toBe(isInPlay)
})

/**
 * Built from local time, with month 8 meaning September, so the expected 1:05PM holds in whatever
 * time zone the tests run.
 */
const kickoff = new Date(2031, 8, 14, 13, 5).toISOString()

test.each([
  ['the kickoff before a game', { gameStatus: 'pre_game', gameDateAndTime: kickoff }, 'Sun 1:05PM'],
  ['nothing without a kickoff time', { gameStatus: 'pre_game', gameClock: 'Q1 15:00' }, ''],
  [
    'nothing if the kickoff time is unreadable',
    { gameStatus: 'pre_game', gameDateAndTime: 'soon' },
    '',
  ],
  ['that a game is cancelled', { gameStatus: 'pre_game', gameType: 'CANCELLED' }, 'CANCELLED'],
  ['the time during a game', { gameStatus: 'active_game', gameClock: 'Q3 10:00' }, 'Q3 10:00'],
  ['nothing without a game', null, ''],
])('the clock shows %s', (_name, game, text) => expect(getGameClock({ game })).toBe(text))

test('`withLongDateFormat` writes out the weekday', () => {
  const game = { gameStatus: 'pre_game', gameDateAndTime: kickoff }
  expect(getGameClock({ game, withLongDateFormat: true })).toBe('Sunday 1:05PM')
})

// Text passes through unless its first digit is above 4.
test.each([
  [1, '1st'],
  [4, '4th'],
  [5, 'OT'],
  ['2nd', '2nd'],
  ['5th', 'OT'],
  [0, ''],
])('quarter %s is shown as "%s"', (quarter, text) => expect(formatGameQuarter(quarter)).toBe(text))

// Downs outside 1 to 4 and a distance of 0 give null; a down sent as text is accepted.
test.each([
  ['3', 7, '3rd & 7'],
  [5, 7, null],
  [0, 7, null],
  [1, 0, null],
])('down %s with %s yards to go is shown as %p', (down, yardsRemaining, text) =>
  expect(getDownAndDistance({ down, yardsRemaining })).toBe(text),
)
