/*
 * Feeds a follower unsorted ranges and rising times, and collects the ids that it tells.
 */
import { DateRangeFollower } from './dateRanges'

const range = (id: string, start: number) => ({ attributes: {}, id, start })

test('each program that plays is reported once, even if playback starts in its middle', () => {
  const told: string[] = []
  const follower = new DateRangeFollower(({ id }) => told.push(id))
  const ranges = [range('third', 30), range('first', 10), range('second', 20)]
  // At 5 no range has started. At 25 "second" is the latest, and 26 and 29 don't repeat it.
  for (const now of [5, 25, 26, 29]) follower.follow(ranges, now)
  // The playlist no longer contains programs that are over.
  follower.follow([range('third', 30)], 31)
  expect(told).toEqual(['second', 'third'])
})
