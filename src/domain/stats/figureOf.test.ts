import { figureOf } from './figureOf'

const RUSHING_YARDS = '14'

test.each([
  ['points', 'pts', [18.23, 16.1, '8'], ['18.23', '16.10', '8.00']],
  ['yards that were run', RUSHING_YARDS, [112, '8', 0], [112, '8', 0]],
  ['adds', 'transactionNumAdds', ['1,204,300', 7], ['1,204,300', 7]],
  ['what nobody sent', 'pts', [null, undefined, ''], [undefined, undefined, undefined]],
])('a column of %s', (_name, key, sent, shown) => {
  expect(sent.map((figure) => figureOf({ [key]: figure }, key))).toEqual(shown)
})

test('yards that are expected have decimals, and ranks never', () => {
  expect(figureOf({ [RUSHING_YARDS]: 65.5 }, RUSHING_YARDS, true)).toBe('65.50')
  expect(figureOf({ projectedRank: 12 }, 'projectedRank', true)).toBe(12)
})
