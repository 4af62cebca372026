/*
 * Checks that a program is read from date range attributes, even with an unreadable payload, and
 * that captions are ignored.
 */
import { findBeacon } from './beacon'

/**
 * `URLSearchParams` escapes the payload, so the `=` and `&` within `a=b&c` don't split it into
 * further pairs.
 */
const named = (payload: string) => ({
  'START-DATE': '2026-12-24T20:00:00Z',
  'X-METADATA': new URLSearchParams({ payload, type: 'beacon' }).toString(),
})

test.each([
  [
    'a program',
    named('{"event_id":"a=b&c","external_id":"x","ts_start":"12.7"}'),
    { eventId: 'a=b&c', externalId: 'x', startTime: 12 },
  ],
  ['an unreadable program', named('{"event_id":'), { eventId: undefined, startTime: undefined }],
])('%s is found in the attributes of a stream’s date range', (_, attributes, beacon) => {
  expect(findBeacon(attributes)).toMatchObject(beacon)
})

test('other date ranges contain no program', () => {
  expect(findBeacon({ 'X-METADATA': 'type=caption' })).toBeUndefined()
})
