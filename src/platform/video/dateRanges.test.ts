import { DateRangeFollower } from './dateRanges'

const range = (id: string, start: number) => ({ attributes: {}, id, start })

test('each program is told once, the present one also to those who come late', () => {
  const told: string[] = []
  const follower = new DateRangeFollower(({ id }) => told.push(id))
  const ranges = [range('third', 30), range('first', 10), range('second', 20)]
  for (const now of [5, 25, 26, 29]) follower.follow(ranges, now)
  // By now the playlist has forgotten what is over.
  follower.follow([range('third', 30)], 31)
  expect(told).toEqual(['second', 'third'])
})
