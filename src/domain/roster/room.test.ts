/*
 * Tests the count of drops that a move requires and whether a certain player is a useful drop.
 * Both tables share one league and variants of one full team, and pass the rosters of one or two
 * weeks. Players in the reserve don't count toward the limit, which several cases depend on.
 */
import { getDropCount, makesRoom } from './room'
import { placeOf, type SlotId, sampleSettings } from './sampleRoster'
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
/**
 * Five players remain outside the reserve, one below the limit.
 */
const withRoom = { ...full, bench: places(20, 'bench 1', '') }
const healed = { ...full, bench: places(20, 'bench 1', 'injured'), reserve: places(21, '') }
/**
 * Three starters and three bench players still make six, so the empty slot in front adds no room.
 */
const crowdedBench = {
  ...full,
  starters: [...places(1, ''), ...full.starters.slice(1)],
  bench: places(20, 'bench 1', 'bench 2', 'bench 3'),
}

// With `withRoom` and then `full`, one new player gives surpluses of 0 and 1, and the larger one
// is the result.
test.each([
  ['two for one', ['a', 'b'], ['qb'], [full], 1],
  ['two for one with a free place', ['a', 'b'], ['qb'], [withRoom], 0],
  ['two for one with a free reserve', ['a', 'b'], ['qb'], [healed], 1],
  ['one for a player in reserve, who had no place', ['a'], ['injured'], [full], 1],
  ['one for two', ['a'], ['qb', 'bench 1'], [full], 0],
  ['one with room this week, but not in the next', ['a'], [], [withRoom, full], 1],
  [
    'one with an empty place at the front, whose man sits on the bench',
    ['a'],
    [],
    [crowdedBench],
    1,
  ],
])('%s', (_, gets, gives, rosters, count) =>
  expect(getDropCount({ gets, gives, leagueSettings, rosters })).toBe(count),
)

// A week without a surplus accepts any player, so `injured` passes in `withRoom`. In `healed` he
// passes because he is on the bench there.
test.each([
  ['a starter', 'qb', [full], true],
  ['a reserve player of a full team', 'injured', [full], false],
  ['a reserve player where there is room anyway', 'injured', [withRoom], true],
  [
    'who is in reserve this week alone, while only the next is full',
    'injured',
    [withRoom, healed],
    true,
  ],
  ['who leaves before the week that is full', 'bench 2', [full, healed], false],
])('whether it helps to drop %s', (_, playerId, rosters, helps) =>
  expect(makesRoom(playerId, { gets: ['a'], gives: [], leagueSettings, rosters })).toBe(helps),
)
