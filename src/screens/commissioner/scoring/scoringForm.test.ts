import { toScoring, unreadableStats, validateStatValue } from './scoringForm'

const modifiers = { 5: 25, 6: 0, 7: '-2', 14: '', 15: '0', 20: '.5', 93: 1 }

test('what was emptied goes, and all else is sent, also a nought that nobody has touched', () => {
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
])('%s: the other marks stay', (_name, text, marked) => {
  expect([...validateStatValue(new Set(['6']), '5', text)].sort()).toEqual(marked)
})

test('a lone point that was typed over letters is still no number', () => {
  expect([...validateStatValue(new Set(['5']), '5', '.')]).toEqual(['5'])
  expect(unreadableStats({ ...modifiers, 5: '.', 6: '0x1', 7: 'Infinity' })).toEqual([
    '5',
    '6',
    '7',
  ])
})
