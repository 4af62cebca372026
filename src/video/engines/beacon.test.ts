import { findBeacon } from './beacon'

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
  ['one that can’t be read', named('{"event_id":'), { eventId: undefined, startTime: undefined }],
])('%s is found among what a stream says of a span of time', (_, attributes, beacon) => {
  expect(findBeacon(attributes)).toMatchObject(beacon)
})

test('other spans of time name no program', () => {
  expect(findBeacon({ 'X-METADATA': 'type=caption' })).toBeUndefined()
})
