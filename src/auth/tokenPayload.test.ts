import { base64Encode } from '@/platform/system/base64'
import { isTokenExpired } from './tokenPayload'

const endingIn = (seconds: number) => {
  const payload = base64Encode(JSON.stringify({ exp: Date.now() / 1000 + seconds }))
  return `head.${payload}.signature`
}

test.each([
  ['still holds', 30, 0, false],
  ['is over', -30, 0, true],
  ['has been over for less than the leeway', -30, 60_000, false],
  ['has been over for longer', -90, 60_000, true],
])('a token that %s', (_name, seconds, leeway, isExpired) =>
  expect(isTokenExpired(endingIn(seconds), leeway)).toBe(isExpired),
)

test('a token that can’t be read says so without quoting itself', () =>
  expect(() => isTokenExpired('head.secret.signature', 0)).toThrow('Unreadable identity token'))
