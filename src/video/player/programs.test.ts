/*
 * Feeds one `BeaconFollower` a series of beacons. Each expectation depends on the beacons before
 * it, so their order matters.
 */
import { BeaconFollower } from './programs'

test('a beacon with an id reports a new program unless it is the first, repeated or older', () => {
  const follower = new BeaconFollower()
  const begins = (externalId: string, startTime?: number) =>
    follower.isNewProgram({ externalId, startTime })
  expect(begins('pregame', 100)).toBe(false)
  expect(begins('pregame', 100)).toBe(false)
  expect(begins('game', 200)).toBe(true)
  expect(begins('pregame', 100)).toBe(false)
  expect(begins('game', 200)).toBe(false)
  expect(begins('')).toBe(false)
  // A missing start time becomes NaN, which is never less than 200, so this beacon isn't late.
  expect(begins('postgame')).toBe(true)
})
