/*
 * Checks which figures get decimals, which pass through unchanged and which count as missing.
 */
import { figureOf } from './figureOf'

const RUSHING_YARDS = '14'

test.each([
  ['points have two decimals', 'pts', [18.23, 16.1, '8'], ['18.23', '16.10', '8.00']],
  ['rushing yards are shown as sent', RUSHING_YARDS, [112, '8', 0], [112, '8', 0]],
  ['adds are shown as sent', 'transactionNumAdds', ['1,204,300', 7], ['1,204,300', 7]],
  ['missing points aren’t shown', 'pts', [null, undefined, ''], [undefined, undefined, undefined]],
])('%s', (_name, key, sent, shown) => {
  expect(sent.map((figure) => figureOf({ [key]: figure }, key))).toEqual(shown)
})

// Rushing yards have no decimals of their own, so '65.50' comes from the projection flag alone.
// The flag leaves 'projectedRank' as it is, because that key isn't a number.
test('projected yards have decimals, but ranks don’t', () => {
  expect(figureOf({ [RUSHING_YARDS]: 65.5 }, RUSHING_YARDS, true)).toBe('65.50')
  expect(figureOf({ projectedRank: 12 }, 'projectedRank', true)).toBe(12)
})
