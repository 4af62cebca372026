/*
 * Checks how many players a team must drop for an exchange, and whether dropping a given player
 * helps. Small rosters are built as variants of one full team and run through two tables of cases.
 * Cases with two rosters stand for consecutive weeks, and the tightest week decides.
 */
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
/**
 * The empty id leaves five players outside the reserve, so one place is free.
 */
const withRoom = { ...full, bench: places(20, 'bench 1', '') }
/**
 * The injured player takes the place of `bench 2`, so the lineup still has six players and only
 * the reserve is free.
 */
const healed = { ...full, bench: places(20, 'bench 1', 'injured'), reserve: places(21, '') }
const crowdedBench = {
  ...full,
  starters: [...places(1, ''), ...full.starters.slice(1)],
  bench: places(20, 'bench 1', 'bench 2', 'bench 3'),
}

// The first case is 6 held - 1 given + 2 received - 6 allowed = 1. One player for two gives -1,
// which is raised to 0.
test.each([
  ['two players for one needs a drop', ['a', 'b'], ['qb'], [full], 1],
  ['two players for one needs no drop if a place is free', ['a', 'b'], ['qb'], [withRoom], 0],
  ['two players for one needs a drop if only the reserve is free', ['a', 'b'], ['qb'], [healed], 1],
  ['a player for one in the reserve needs a drop', ['a'], ['injured'], [full], 1],
  ['one player for two needs no drop', ['a'], ['qb', 'bench 1'], [full], 0],
  ['a player needs a drop if there is only room this week', ['a'], [], [withRoom, full], 1],
  [
    'a player needs a drop if the bench is too full, even with an empty starter’s slot',
    ['a'],
    [],
    [crowdedBench],
    1,
  ],
])('getting %s', (_, gets, gives, rosters, count) =>
  expect(getDropCount({ gets, gives, leagueSettings, rosters })).toBe(count),
)

// Every week with a surplus must have the player in its lineup. `bench 2` fails because he is
// missing from `healed`, which is also one over.
test.each([
  ['a full team can drop a starter', 'qb', [full], true],
  ['a full team can’t drop a reserve player', 'injured', [full], false],
  ['a team with room can drop a reserve player', 'injured', [withRoom], true],
  [
    'a team that is full next week can drop a reserve player who is back on the bench by then',
    'injured',
    [withRoom, healed],
    true,
  ],
  ['a full team can’t drop a player who leaves next week', 'bench 2', [full, healed], false],
])('for a new player, %s', (_, playerId, rosters, helps) =>
  expect(isNeededDrop(playerId, { gets: ['a'], gives: [], leagueSettings, rosters })).toBe(helps),
)
