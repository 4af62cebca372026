/*
 * Pins the three texts of a listed player, with one table of cases per function. Each case names
 * the situation, passes the arguments and gives the whole text, so spaces and separators count
 * too.
 */
import { getClubLine, getGameClock, getOpponentText } from './tablePlayerTexts'

test.each([
  ['a player with a club', { position: 'WR', qorTeamAbbr: 'XYZ', byeWeek: 7 }, false, 'XYZ - WR'],
  [
    'a player with a club, including the bye week',
    { position: 'WR', qorTeamAbbr: 'XYZ', byeWeek: '7' },
    true,
    'XYZ - WR (Bye 7)',
  ],
  ['a player without a club', { position: 'K', qorTeamAbbr: '' }, true, 'FA - K'],
  ['no player', undefined, true, 'FA - '],
])('the club line of %s', (_name, player, showByeWeek, line) => {
  expect(getClubLine(player, showByeWeek)).toBe(line)
})

/**
 * Month 9 is October, and the parts are local time, so the ISO string is read back as Sunday 1:05
 * PM in any time zone the tests run in.
 */
const game = {
  gameClock: 'Q3 10:00',
  gameDateAndTime: new Date(2026, 9, 25, 13, 5).toISOString(),
  gameScoreText: 'XYZ 24 vs ABC 17',
}

test.each([
  ['before the game', { game, pregame: true }, 'Sun 1:05PM'],
  ['during the game', { game }, 'Q3 10:00'],
  ['after the game', { game, postgame: true }, 'XYZ 24 vs ABC 17'],
  [
    'of a cancelled game',
    { game: { ...game, gameType: 'CANCELLED' }, postgame: true },
    'CANCELLED',
  ],
  ['without a kickoff time', { game: {}, pregame: true }, ''],
  ['without a game', {}, ''],
])('the clock %s', (_name, ofGame, text) => {
  expect(getGameClock(ofGame)).toBe(text)
})

// A null rank drops out before the parts are joined, so no empty brackets or trailing space
// remain.
test.each([
  ['an away game', { isAway: true, rankAgainstPosition: 12, teamAbbr: 'ABC' }, false, '@ ABC (12)'],
  ['a home game without a rank', { rankAgainstPosition: null, teamAbbr: 'ABC' }, false, 'vs. ABC'],
  ['a game that is over', { teamAbbr: 'ABC' }, true, ''],
])('the opponent’s text for %s', (_name, opponent, postgame, text) => {
  expect(getOpponentText(opponent, postgame)).toBe(text)
})
