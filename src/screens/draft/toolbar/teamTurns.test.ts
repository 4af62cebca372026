/*
 * Checks the cells of both toolbar bars against the same small draft, seen by Ann, whose team is
 * the user's.
 */
import { getPickTurns, getTeamBarTeams } from './teamTurns'

// Two rounds of a snake draft: Ann, Ben, Ben, Ann. The third pick is on the clock.
const shown = {
  currentPick: { pickNumber: 3, round: 2, teamId: '2' },
  picks: {
    1: { pickNumber: 1, playerId: 'a', round: 1, teamId: '1' },
    2: { pickNumber: 2, playerId: 'b', round: 1, teamId: '2' },
    3: { pickNumber: 3, round: 2, teamId: '2' },
    4: { pickNumber: 4, round: 2, teamId: '1' },
  },
  players: {
    a: { firstName: 'Abel', imageUrl: 'abel.png', lastName: 'Quick', playerId: 'a' },
    b: { lastName: 'Bears', playerId: 'b', position: 'DEF' },
  },
  teamId: '1',
  teams: {
    1: { displayName: 'Ann', imageUrl: 'ann.png', teamId: '1' },
    2: { displayName: 'Ben', imageUrl: 'ben.png', teamId: '2' },
  },
}

test('the bar of picks shows the drafted players, and whose turn it is', () => {
  // With two teams, pick 3 is the first of round 2, so "2.1". Abel's picture replaces Ann's, but
  // the Bears have none, so Ben's stays.
  const turns = getPickTurns(shown)
  expect(
    turns.map(({ displayName, imageUrl, label, onclock }) => [
      displayName,
      imageUrl,
      label,
      onclock,
    ]),
  ).toEqual([
    ['Ann', 'abel.png', '1.1 A. Quick', false],
    ['Ben', 'ben.png', '1.2 Bears', false],
    ['Ben', 'ben.png', '2.1', true],
    ['Ann', 'ann.png', '2.2', false],
  ])
})

test('the bar of teams shows the current round’s picks in the order of the first round', () => {
  // Ann comes first as in round 1, although her pick in round 2 is the later one. The names are
  // empty because these teams only have a `displayName`.
  const teams = getTeamBarTeams(shown)
  expect(
    teams.map(({ label, name, onclock, selected }) => [name, label, onclock, selected]),
  ).toEqual([
    ['', '2.2', false, true],
    ['', '2.1', true, false],
  ])
})
