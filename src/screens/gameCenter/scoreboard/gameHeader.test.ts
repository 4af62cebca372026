/*
 * Checks the header text of a game before kickoff, during play, at halftime and after the end.
 */
import { getGameHeader } from './gameHeader'

/**
 * A game in progress without a clock text; each case overrides only the fields it is about.
 */
const running = {
  gameClock: '',
  gameDateAndTime: '',
  gameType: 'SCHEDULED',
  halftime: false,
  period: 1,
  postgame: false,
  pregame: false,
}

// Some cases set competing fields: halftime wins over the type POSTPONED, and the quarter in "Q5
// 10:00" wins over period 1.
test.each([
  ['Sunday 1:00PM', { gameDateAndTime: '2031-10-05T13:00:00', pregame: true }],
  ['TBD', { pregame: true }],
  ['Final', { gameClock: '00:00', postgame: true }],
  ['Halftime', { gameType: 'POSTPONED', halftime: true }],
  ['Halftime', { gameClock: 'HALFTIME' }],
  ['CANCELLED', { gameClock: 'Q2 04:25', gameType: 'CANCELLED' }],
  ['3rd 4:25', { gameClock: 'Q3 04:25' }],
  ['2nd 14:25', { gameClock: '14:25', period: 2 }],
  ['4th 0:07', { gameClock: '00:07', period: 4 }],
  ['OT 10:00', { gameClock: 'Q5 10:00', period: 1 }],
  ['END', { gameClock: 'END' }],
])('the header is "%s" for a game with %j', (header, game) => {
  expect(getGameHeader({ ...running, ...game })).toBe(header)
})
