/*
 * Checks when failing requests end a video, and with which code.
 */
import { judgeRequest } from './VideoFailures'

const RELOADABLE = '6000'
const UNPLAYABLE = '3000'
const MISSING = '3001'

// Without a usable answer the limit is 5000 ms, otherwise 15,000: a 404 is still retried after
// 12,000.
test.each([
  ['one lost answer', 0, 0, undefined],
  ['lost answers', 0, 6000, RELOADABLE],
  ['one answer of an overloaded server', 503, 0, undefined],
  ['an overloaded server', 503, 6000, RELOADABLE],
  ['a missing file', 404, 12_000, undefined],
  ['a file that stays missing', 404, 20_000, MISSING],
  ['a file that can’t be played', 200, 20_000, UNPLAYABLE],
])('%s', (_name, status, waited, code) => {
  expect(judgeRequest({ hasLoaded: false, status, waited })).toBe(code)
  // Once loaded, the same failures never end it.
  expect(judgeRequest({ hasLoaded: true, status, waited })).toBeUndefined()
})
