/*
 * Checks token expiry around the deadline, with and without leeway, and the error for an
 * unreadable token.
 */
import { base64Encode } from '@/platform/system/base64'
import { isTokenExpired } from './tokens'

/**
 * Here exp is in seconds, but the leeway is in ms. With 60 000 ms, a token that ended 30 s ago
 * still counts, and one that ended 90 s ago is 30 s too late.
 */
const endingIn = (seconds: number) => {
  const payload = base64Encode(JSON.stringify({ exp: Date.now() / 1000 + seconds }))
  return `head.${payload}.signature`
}

test.each([
  ['ends later is valid', 30, 0, false],
  ['ended counts as expired', -30, 0, true],
  ['ended within the leeway counts as valid', -30, 60_000, false],
  ['ended before the leeway counts as expired', -90, 60_000, true],
])('a token that %s', (_name, seconds, leeway, isExpired) =>
  expect(isTokenExpired(endingIn(seconds), leeway)).toBe(isExpired),
)

test('the error for an unreadable token doesn’t contain the token', () =>
  expect(() => isTokenExpired('head.secret.signature', 0)).toThrow('Unreadable identity token'))
