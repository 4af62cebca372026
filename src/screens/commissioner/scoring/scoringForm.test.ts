/*
 * Checks how typed modifiers are marked as invalid and how they become the request's list of
 * statistics.
 */
import { toScoring, unreadableStats, validateStatValue } from './scoringForm'

/**
 * The number 0 at 6 is sent, while the text "0" at 15 is dropped. Integer-like keys iterate in
 * ascending order, which gives the expected list its order.
 */
const modifiers = { 5: 25, 6: 0, 7: '-2', 14: '', 15: '0', 20: '.5', 93: 1 }

test('typed zeros and empty texts are left out, but the league’s own zeros are sent', () => {
  const values = { modifiers, useFractionalPoints: true, useNegativePoints: false }
  expect(toScoring(values)).toEqual({
    fractionalPts: true,
    negativePts: false,
    stats: [
      { modifier: 25, statId: '5' },
      { modifier: 0, statId: '6' },
      { modifier: -2, statId: '7' },
      { modifier: 0.5, statId: '20' },
      { modifier: 1, statId: '93' },
    ],
  })
})

test.each([
  ['letters', '5 pts', ['5', '6']],
  ['a number', '1e1', ['6']],
  ['nothing', '', ['6']],
  ['a lone sign', '-', ['6']],
])('after typing %s, other invalid statistics stay marked', (_name, text, marked) => {
  expect([...validateStatValue(new Set(['6']), '5', text)].sort()).toEqual(marked)
})

test('a lone decimal point, "0x1" and "Infinity" don’t count as numbers', () => {
  // A lone "." returns the set as it was, so 5 stays marked. `unreadableStats` makes no such
  // exception.
  expect([...validateStatValue(new Set(['5']), '5', '.')]).toEqual(['5'])
  expect(unreadableStats({ ...modifiers, 5: '.', 6: '0x1', 7: 'Infinity' })).toEqual([
    '5',
    '6',
    '7',
  ])
})
