/*
 * Checks both sides of the one-minute grace: an end 30 seconds ago is within the 60000 ms, one 61
 * seconds ago is past them.
 */
import { isMVPDExpired } from './mvpdExpiry'

test.each([
  ['a sign-in is still valid 30 seconds after its end', -30, false],
  ['a sign-in has expired 61 seconds after its end', -61, true],
  ['a sign-in is valid a minute before its end', 60, false],
])('%s', (_name, seconds, isExpired) => {
  const expires = Date.now() + seconds * 1000
  expect(isMVPDExpired({ authentication: { expires } })).toBe(isExpired)
})

test('a missing sign-in, or one without an end, counts as expired', () => {
  expect([null, {}, { authentication: {} }].map(isMVPDExpired)).toEqual([true, true, true])
})
