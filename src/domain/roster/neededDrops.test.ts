import { placeOf, type SlotId, sampleSettings } from '@/testing/league/sampleRoster'
import { getDropCount, isNeededDrop } from './neededDrops'
import type { TeamRoster } from './types'

const places = (slotId: SlotId, ...playerIds: string[]) =>
  playerIds.map((playerId) => placeOf(slotId, playerId))

/** The sample league has room for six players outside the reserve. */
const leagueSettings = sampleSettings()

const full: TeamRoster = {
  starters: [...places(1, 'qb'), ...places(2, 'back 1', 'back 2'), ...places(5, 'flex')],
  bench: places(20, 'bench 1', 'bench 2'),
  reserve: places(21, 'injured'),
}
const withRoom = { ...full, bench: places(20, 'bench 1', '') }
const healed = { ...full, bench: places(20, 'bench 1', 'injured'), reserve: places(21, '') }
const crowdedBench = {
  ...full,
  starters: [...places(1, ''), ...full.starters.slice(1)],
  bench: places(20, 'bench 1', 'bench 2', 'bench 3'),
}

test.each([
  ['two players for one', ['a', 'b'], ['qb'], [full], 1],
  ['two players for one, with a free place', ['a', 'b'], ['qb'], [withRoom], 0],
  ['two players for one, with a free reserve slot', ['a', 'b'], ['qb'], [healed], 1],
  ['one player for one in the reserve', ['a'], ['injured'], [full], 1],
  ['one player for two', ['a'], ['qb', 'bench 1'], [full], 0],
  ['a new player, with room this week but not next week', ['a'], [], [withRoom, full], 1],
  [
    'a new player, with an empty starter’s slot but too many on the bench',
    ['a'],
    [],
    [crowdedBench],
    1,
  ],
])('needed drops when a team gets %s', (_, gets, gives, rosters, count) =>
  expect(getDropCount({ gets, gives, leagueSettings, rosters })).toBe(count),
)

test.each([
  ['a starter', 'qb', [full], true],
  ['a reserve player of a full team', 'injured', [full], false],
  ['a reserve player of a team with room', 'injured', [withRoom], true],
  [
    'a reserve player who is back on the bench next week, when the team is full',
    'injured',
    [withRoom, healed],
    true,
  ],
  ['a player who has left by next week, when the team is full', 'bench 2', [full, healed], false],
])('whether it helps to drop %s', (_, playerId, rosters, helps) =>
  expect(isNeededDrop(playerId, { gets: ['a'], gives: [], leagueSettings, rosters })).toBe(helps),
)
