/*
 * Tests that `locksBefore` compares a time with the player's own kickoff or, if the league locks
 * at the first game, with the kickoffs of the whole week.
 */
import { locksBefore } from './lock'

const gameOf = (qorTeamId: string, gameDateAndTime: string) => ({
  gameDateAndTime,
  homeTeam: { qorTeamId },
})
/**
 * `kim` plays in `b`, the later of the two games.
 */
const inWeek = {
  playerId: 'kim',
  playerState: { players: { kim: { playerId: 'kim', qorTeamId: '2' } } },
  qorState: {
    qorGames: { a: gameOf('1', '2025-10-09T20:15:00Z'), b: gameOf('2', '2025-10-12T17:00:00Z') },
    qorSchedule: { 2025: { 6: ['a', 'b'] } },
  },
  season: '2025',
  week: 6,
}

// The first and last cases use the same time, between the two kickoffs, so only the lock type
// makes their answers differ.
test.each([
  ['the player’s own game begins later', 'game_time', '2025-10-10T13:00:00Z', false],
  ['the player’s own game has begun', 'game_time', '2025-10-12T18:00:00Z', true],
  ['all lock at the first game', 'first_game', '2025-10-10T13:00:00Z', true],
])('whether a player locks before a claim is decided: %s', (_name, rosterLockType, at, expected) =>
  expect(locksBefore(Date.parse(at), { ...inWeek, leagueSettings: { rosterLockType } })).toBe(
    expected,
  ),
)
