import { getRelatedPositions, isOfPositions } from './relatedPositions'

const offence = ['1', '2', '3', '4', '5', '7', '8']

test.each([
  ['nobody', '', offence],
  ['a quarterback', 'QB', ['1']],
  ['a receiver, his own position first', 'WR', ['3', '2', '4']],
  ['a lineman, in a league without linemen', 'DL', []],
  ['a position that no place has', 'P', []],
])('with %s', (_name, position, related) =>
  expect(getRelatedPositions(position, offence)).toEqual(related),
)

test('a place for any defender lets all of them be compared', () => {
  expect(getRelatedPositions('LB', ['1', '14'])).toEqual(['12', '11', '13'])
  expect(isOfPositions('DB', ['1', '14'])).toBe(true)
})

test('who has no known position fits nobody', () => {
  expect(isOfPositions('RB', ['3', '2'])).toBe(true)
  expect(isOfPositions('P', offence)).toBe(false)
  expect(isOfPositions(undefined, offence)).toBe(false)
})
