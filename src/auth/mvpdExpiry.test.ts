import { isMVPDExpired } from './mvpdExpiry'

test.each([
  ['30 seconds ago', -30, false],
  ['61 seconds ago', -61, true],
  ['in a minute', 60, false],
])('a sign-in that ends %s', (_name, seconds, isExpired) => {
  const expires = Date.now() + seconds * 1000
  expect(isMVPDExpired({ authentication: { expires } })).toBe(isExpired)
})

test('a missing sign-in, or one without an end, counts as expired', () => {
  expect([null, {}, { authentication: {} }].map(isMVPDExpired)).toEqual([true, true, true])
})
