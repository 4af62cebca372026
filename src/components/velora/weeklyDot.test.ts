/*
 * Tests when the weekly dot shows, by storing a time of dismissal and asking `hasNewAdvice` about
 * a fixed moment. Most cases lie around a Tuesday at 8 AM in Los Angeles. Two span the change to
 * winter time, which moves that hour from 15:00 to 16:00 UTC.
 */
import { syncStorage } from '@/platform/storage/storage'
import { dismissNotification, hasNewAdvice } from './weeklyDot'

/** Time zones of Los Angeles, where winter time starts on Sunday, 1 November 2026. */
const SUMMER = '-07:00'
const WINTER = '-08:00'

test.each([
  ['never seen', null, `2026-10-05T23:00${SUMMER}`, true],
  ['seen since last Tuesday', `2026-09-30T12:00${SUMMER}`, `2026-10-05T23:00${SUMMER}`, false],
  [
    'a minute before Tuesday at eight',
    `2026-09-30T12:00${SUMMER}`,
    `2026-10-06T07:59${SUMMER}`,
    false,
  ],
  ['on Tuesday at eight', `2026-09-30T12:00${SUMMER}`, `2026-10-06T08:00${SUMMER}`, true],
  ['seen half an hour ago', `2026-10-06T08:30${SUMMER}`, `2026-10-06T09:00${SUMMER}`, false],
  [
    'seen on Tuesday exactly at eight',
    `2026-10-06T08:00${SUMMER}`,
    `2026-10-08T09:00${SUMMER}`,
    true,
  ],
  [
    'seen before Tuesday at eight, and winter time has started since',
    `2026-10-27T07:59${SUMMER}`,
    `2026-11-02T12:00${WINTER}`,
    true,
  ],
  [
    'seen after Tuesday at eight, and winter time has started since',
    `2026-10-27T08:01${SUMMER}`,
    `2026-11-03T07:59${WINTER}`,
    false,
  ],
  ['an invalid time', 'yesterday', `2026-10-06T09:00${SUMMER}`, false],
])('whether there is new advice: %s', (_name, dismissedAt, now, isNew) => {
  if (dismissedAt) {
    const seen = new Date(dismissedAt)
    // `toISOString` throws for an invalid date, so "yesterday" is stored as it is. Comparing an
    // invalid date gives false, hence no dot.
    const stored = Number.isNaN(seen.getTime()) ? dismissedAt : seen.toISOString()
    syncStorage.setItem('qor.velora.notification', stored)
  } else syncStorage.removeItem('qor.velora.notification')
  expect(hasNewAdvice(new Date(now))).toBe(isNew)
})

test('after the user has opened the premium tools, there is no new advice', () => {
  // Without an entry, the dismissal counts as 1970 and the dot would show, so the result below
  // depends on `dismissNotification`.
  syncStorage.removeItem('qor.velora.notification')
  dismissNotification()
  expect(hasNewAdvice()).toBe(false)
})
