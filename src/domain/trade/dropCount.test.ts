/*
 * Checks `getDropCount` with small rosters: players gained, minus players who leave the lineup or
 * bench, minus free places there.
 */
import { placeOf, type SlotId } from '../roster/sampleRoster'
import { getDropCount } from './dropCount'

const places = (slotId: SlotId, ...playerIds: string[]) =>
  playerIds.map((playerId) => placeOf(slotId, playerId))

/**
 * Here a trade of two for one gives 2 − 1 − 0 = 1 drop.
 */
const full = {
  bench: places(20, 'bench 1', 'bench 2'),
  reserve: places(21, 'injured'),
  starters: places(1, 'starter'),
}
const withRoom = { ...full, bench: places(20, 'bench 1', '') }
/**
 * Free places in reserve don't count, so two for one still needs 2 − 1 − 0 = 1 drop.
 */
const withoutInjured = { ...full, reserve: places(21, '', '') }

test.each([
  ['two for one', ['a', 'b'], ['starter'], full, 1],
  ['two for one with a free place', ['a', 'b'], ['starter'], withRoom, 0],
  ['two for one with a free reserve', ['a', 'b'], ['starter'], withoutInjured, 1],
  ['one for a player in reserve, who had no place in the lineup', ['a'], ['injured'], full, 1],
  ['one for two', ['a'], ['starter', 'bench 1'], full, -1],
])('%s', (_, gets, gives, teamRoster, count) =>
  expect(getDropCount({ gets, gives, teamRoster })).toBe(count),
)
