/*
 * Tests which links may be opened and which hosts count as the development site.
 */
import { VALID_URL_REGEX } from './constants/links'
import { isLeagueSiteDev } from './urls'

jest.mock('@/platform/network/server', () => ({
  serverOrigin: () => 'https://qor.example',
  pageHost: () => 'localhost',
}))

// The second link contains the right origin but doesn't begin with it, so finding the origin
// somewhere isn't enough.
test.each([
  ['https://qor.example/a?b=1', true],
  ['javascript:alert(1)//https://qor.example', false],
  ['https://qor.example/a b', false],
  ['https://qor.example/"onload', false],
])('%s may be opened: %s', (url, isValid) => {
  expect(VALID_URL_REGEX.test(url)).toBe(isValid)
})

// With true as the second argument, no host here counts as development.
test.each([
  ['staging-scores.qor.example', false, true],
  ['staging-scores.qor.example', true, false],
  ['dev.www.qor.example', false, false],
  ['qor.example', false, false],
  [undefined, false, true],
  [undefined, true, false],
])('`isLeagueSiteDev(%s, %s)` is %s', (host, isForced, isDev) => {
  expect(isLeagueSiteDev(host, isForced)).toBe(isDev)
})
