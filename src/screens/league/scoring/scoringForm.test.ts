import { change, changesOf, settle, toForm } from './scoringForm'

const loaded = toForm({ fractionalPts: true, negativePts: false, stats: { 5: 25, 14: 10, 15: 0 } })

type Edit = readonly [key: string, value: string | boolean]

const after = (edits: readonly Edit[], form = loaded) =>
  edits.reduce((held, [key, value]) => change(held, key, value), form)

test.each<[string, readonly Edit[], object]>([
  ['a new value', [['stat_5', '20']], { stat_5: '20' }],
  ['a field that was only entered and left', [['stat_5', '25']], { stat_5: '25' }],
  [
    'a value put back, however it is written',
    [
      ['stat_5', '2'],
      ['stat_5', '25.0'],
    ],
    {},
  ],
  [
    'nothing for a stat worth 0',
    [
      ['stat_15', '6'],
      ['stat_15', ''],
    ],
    {},
  ],
  [
    'a switch there and back',
    [
      ['negativePts', true],
      ['negativePts', false],
    ],
    {},
  ],
])('%s leaves to save', (_name, edits, changes) => {
  expect(changesOf(after(edits))).toEqual(changes)
})

test('stats are sent by their ids, and the switches after them', () => {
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

test('what was edited during a save is still to be saved after it, even the old value', () => {
  const sent = after([
    ['stat_5', '20'],
    ['stat_14', '12'],
  ])
  const meanwhile = after([['stat_5', '25']], sent)
  expect(changesOf(settle(meanwhile, changesOf(sent)))).toEqual({ stat_5: '25' })
})
