import { figureOf } from './figureOf'

const RUSHING_YARDS = '14'

test.each([
  ['points', 'pts', [18.23, 16.1, '8'], ['18.23', '16.10', '8.00']],
  ['rushing yards', RUSHING_YARDS, [112, '8', 0], [112, '8', 0]],
  ['adds', 'transactionNumAdds', ['1,204,300', 7], ['1,204,300', 7]],
  ['missing values', 'pts', [null, undefined, ''], [undefined, undefined, undefined]],
])('figures in a column of %s', (_name, key, sent, shown) => {
  expect(sent.map((figure) => figureOf({ [key]: figure }, key))).toEqual(shown)
})

test('projected yards have decimals, but ranks don’t', () => {
  expect(figureOf({ [RUSHING_YARDS]: 65.5 }, RUSHING_YARDS, true)).toBe('65.50')
  expect(figureOf({ projectedRank: 12 }, 'projectedRank', true)).toBe(12)
})
