/** @jest-environment node */
import { range } from '@/util/values'
import { playLineups } from './support/lineupCourse'
import { shortestFailure } from './support/randomCourse'

const SEED = process.env.SEED ?? '1'
const STEPS = 80

test.each(range(1, 6))(
  `a league keeps its promises in random course %s; SEED=${SEED} repeats it`,
  (course) => {
    expect(shortestFailure(`${SEED}/${course}`, range(1, STEPS))).toBeUndefined()
  },
)

test.each(range(1, 8))(
  `what a manager sees this week starts next week, in 20 random courses from %s; SEED=${SEED} repeats them`,
  (group) => {
    for (const course of range(1, 20)) {
      const seed = `${SEED}/${group}/${course}`
      expect(shortestFailure(seed, range(1, 30), playLineups)).toBeUndefined()
    }
  },
)
