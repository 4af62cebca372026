import { BeaconFollower } from './programs'

test('a beacon counts as a new program only if it starts later', () => {
  const follower = new BeaconFollower()
  const begins = (externalId: string, startTime?: number) =>
    follower.isNewProgram({ externalId, startTime })
  expect(begins('pregame', 100)).toBe(false)
  expect(begins('pregame', 100)).toBe(false)
  expect(begins('game', 200)).toBe(true)
  expect(begins('pregame', 100)).toBe(false)
  expect(begins('game', 200)).toBe(false)
  expect(begins('')).toBe(false)
  expect(begins('postgame')).toBe(true)
})
