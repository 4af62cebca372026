/*
 * Looks up games in a small state with one season of two weeks, and compares by identity to show
 * that the stored game itself is returned.
 */
import { getQorGameByTeamAbbr, getQorGameByTeamId, isEveryGameStarted } from './selectors'

const game = (away: string, home: string, gameStatus = 'pre_game') => ({
  awayTeam: { qorTeamId: away },
  gameStatus,
  homeTeam: { qorTeamId: home },
})

/**
 * The id "unknown" has no game and must be skipped. Club 2 plays in both weeks, so a lookup that
 * ignored the week would find the wrong game.
 */
const qorState = {
  qorSchedule: { 2031: { 1: ['unknown', 'g1', 'g2'], 2: ['g3'] } },
  qorGames: {
    g1: game('1', '2'),
    g2: game('3', '4', 'post_game'),
    g3: game('2', '3', 'post_game'),
  },
  qorTeams: { 2: { abbr: 'HBR' } },
}
const { g1, g2, g3 } = qorState.qorGames

test('a club’s game in a week is found by the club’s id or abbreviation', () => {
  const find = (qorTeamId: string, week: number, season = '2031') =>
    getQorGameByTeamId({ qorState, qorTeamId, season, week })
  expect([find('2', 1), find('3', 1), find('3', 2)]).toEqual([g1, g2, g3])
  // In turn: a club without a game that week, week 0, no season, no club, and a week that isn't in
  // the schedule.
  expect([find('1', 2), find('2', 0), find('2', 1, ''), find('', 1), find('2', 3)]).toEqual(
    Array(5).fill(null),
  )
  const hbr = { qorState, qorTeamAbbr: 'HBR', season: '2031' }
  expect(getQorGameByTeamAbbr({ ...hbr, week: 2 })).toBe(g3)
  expect(getQorGameByTeamAbbr({ ...hbr, qorTeamAbbr: 'hbr', week: 2 })).toBeNull()
})

test('after a poll, the game is found with its new data', () => {
  const find = (state: typeof qorState) =>
    getQorGameByTeamId({ qorState: state, qorTeamId: '2', season: '2031', week: 1 })
  expect(find(qorState)).toBe(g1)
  const running = game('1', '2', 'active_game')
  // The list of ids is the same object as before and only `qorGames` is new, so an index cached by
  // the list alone would return the old g1.
  expect(find({ ...qorState, qorGames: { ...qorState.qorGames, g1: running } })).toBe(running)
  expect(find(qorState)).toBe(g1)
})

// Week 1 still has g1 before its kickoff. Week 3 has no games at all, which counts as started.
test.each([
  [1, false],
  [2, true],
  [3, true],
])('every game of week %i has started: %s', (week, isStarted) =>
  expect(isEveryGameStarted({ qorState, season: '2031', week })).toBe(isStarted),
)
