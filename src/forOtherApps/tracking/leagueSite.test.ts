import { isLeagueSiteDev } from './leagueSite'

jest.mock('@/platform/network/server', () => ({
  serverOrigin: () => 'https://qor.example',
  pageHost: () => 'localhost',
}))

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
