/*
 * Checks which edits count as unsaved, in which order they are sent and what is left after a save.
 * The form's functions return new objects, so all tests can start from the same `loaded`.
 */
import { change, changesOf, settle, toForm } from './scoringForm'

/**
 * Loaded values are numbers and edits are texts, so restoring one compares the two kinds.
 */
const loaded = toForm({ fractionalPts: true, negativePts: false, stats: { 5: 25, 14: 10, 15: 0 } })

type Edit = readonly [key: string, value: string | boolean]

const after = (edits: readonly Edit[], form = loaded) =>
  edits.reduce((held, [key, value]) => change(held, key, value), form)

// The first edit of a field counts even if it repeats the value, as no old value is held yet. A
// second edit is compared with the held one: "25.0" equals 25, so the change is dropped.
test.each<[string, readonly Edit[], object]>([
  ['a new value is saved', [['stat_5', '20']], { stat_5: '20' }],
  ['a field that was focused but not changed is saved', [['stat_5', '25']], { stat_5: '25' }],
  [
    'the old value, restored in another notation, isn’t saved',
    [
      ['stat_5', '2'],
      ['stat_5', '25.0'],
    ],
    {},
  ],
  [
    'a 0 that is restored as an empty text isn’t saved',
    [
      ['stat_15', '6'],
      ['stat_15', ''],
    ],
    {},
  ],
  [
    'a switch that was changed back isn’t saved',
    [
      ['negativePts', true],
      ['negativePts', false],
    ],
    {},
  ],
])('%s', (_name, edits, changes) => {
  expect(changesOf(after(edits))).toEqual(changes)
})

test('stats are sent in the order of their ids, followed by the switches', () => {
  // The edits are out of order on purpose. Sorted as texts, "stat_14" would come before "stat_5".
  const form = after([
    ['fractionalPts', false],
    ['stat_14', '12'],
    ['stat_5', ''],
  ])
  expect(Object.entries(changesOf(form))).toEqual([
    ['stat_5', ''],
    ['stat_14', '12'],
    ['fractionalPts', false],
  ])
})

test('a change made during a save stays unsaved, even if it restores the old value', () => {
  const sent = after([
    ['stat_5', '20'],
    ['stat_14', '12'],
  ])
  // Going back to 25 takes the change off the list, but by then "20" has been sent, so `settle`
  // has to put it back.
  const meanwhile = after([['stat_5', '25']], sent)
  expect(changesOf(settle(meanwhile, changesOf(sent)))).toEqual({ stat_5: '25' })
})
