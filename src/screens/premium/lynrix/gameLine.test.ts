/*
 * Checks the text that `getGameLine` gives for a backup, using one shared card with a field or two
 * replaced per case.
 */
import { getGameLine } from './gameLine'

const running = {
  advanced: { opponent: { rankAgainstPosition: 3, teamAbbr: 'ABC' } },
  bye: false,
  game: { gameClock: 'Q3 10:00', gameScoreText: 'XYZ 24 vs ABC 17' },
  player: { qorTeamAbbr: 'XYZ' },
}

// The bye case has no game either, so it also proves that the bye is checked first.
test.each([
  ['whose game is running', running, 'Q3 10:00 vs. ABC (3)'],
  ['whose game is over', { ...running, postgame: true }, 'XYZ 24 vs ABC 17'],
  ['on bye', { ...running, bye: true, game: null }, 'BYE'],
  ['without a club', { ...running, player: { qorTeamAbbr: '' } }, ''],
])('the game line of a backup %s', (_name, card, line) => expect(getGameLine(card)).toBe(line))
