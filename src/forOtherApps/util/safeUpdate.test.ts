/*
 * Runs updates against one shared `state` and compares the whole result, so a member lost or added
 * by mistake fails a case. The cases cover the four commands, alone or combined, and a function;
 * the tests after them cover shared parts and refused values.
 */
import safeUpdate from './safeUpdate'

const state = { leagues: { 1: { name: 'A', weeks: [3, 4] } }, status: 'start' }

test.each<[string, Readonly<Record<string, unknown>>, object]>([
  [
    'adds the records that are missing on the way',
    { leagues: { 2: { teams: { 7: { points: { $set: 12 } } } } } },
    { ...state, leagues: { ...state.leagues, 2: { teams: { 7: { points: 12 } } } } },
  ],
  [
    'stores a list as it is',
    { status: { $set: [{ $set: 1 }] } },
    { ...state, status: [{ $set: 1 }] },
  ],
  [
    'adds to a list, and starts one that is missing',
    { leagues: { 1: { weeks: { $push: [5] } } }, teams: { $push: [7] } },
    { ...state, leagues: { 1: { name: 'A', weeks: [3, 4, 5] } }, teams: [7] },
  ],
  [
    'removes and merges members, one command after the other',
    { leagues: { 1: { $unset: ['weeks'], $merge: { name: 'B' } } } },
    { ...state, leagues: { 1: { name: 'B' } } },
  ],
  [
    'changes one item of a list by a function',
    { leagues: { 1: { weeks: { 1: (week: number) => week * 2 } } } },
    { ...state, leagues: { 1: { name: 'A', weeks: [3, 8] } } },
  ],
])('an update %s', (_name, changes, result) => {
  // The copy is taken first since the cases share `state`: an update that wrote to it would also
  // spoil those after it.
  const before = structuredClone(state)
  expect(safeUpdate<object>(state, changes)).toEqual(result)
  expect(state).toEqual(before)
})

// `toBe` compares identity; `toEqual` would accept a copy.
test('unchanged records stay the same objects', () => {
  expect(safeUpdate(state, { status: { $set: 'end' } }).leagues).toBe(state.leagues)
})

test('a value without a command is refused', () => {
  expect(() => safeUpdate(state, { status: 'end' })).toThrow('"end" isn\'t a change')
})
