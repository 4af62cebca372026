/*
 * Checks which positions are offered beside a chosen player, in which order, and whether a
 * player's own position is among those offered.
 */
import { getRelatedPositions, isOfPositions } from './relatedPositions'

/**
 * Ids of a league without places for defenders.
 */
const offence = ['1', '2', '3', '4', '5', '7', '8']

test.each([
  ['before a player is chosen', '', offence],
  ['beside a quarterback', 'QB', ['1']],
  ['beside a receiver, with the same position first', 'WR', ['3', '2', '4']],
  ['beside a lineman, in a league without linemen', 'DL', []],
  ['beside a punter, who fits into no lineup', 'P', []],
])('the positions offered for comparison %s', (_name, position, related) =>
  expect(getRelatedPositions(position, offence)).toEqual(related),
)

test('a place for any defender allows comparing all defenders', () => {
  // The given position leads, then the rest of its group in order; 14 only unlocks the defenders
  // and isn't returned itself.
  expect(getRelatedPositions('LB', ['1', '14'])).toEqual(['12', '11', '13'])
  expect(isOfPositions('DB', ['1', '14'])).toBe(true)
})

test('only players of the offered positions can be compared', () => {
  expect(isOfPositions('RB', ['3', '2'])).toBe(true)
  expect(isOfPositions('P', offence)).toBe(false)
  expect(isOfPositions(undefined, offence)).toBe(false)
})
