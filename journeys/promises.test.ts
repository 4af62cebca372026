/** @jest-environment node */
import { range } from '@/util/values'
import { playLineups } from './support/lineupCourse'
import { shortestFailure } from './support/randomCourse'

const SEED = process.env.SEED ?? '1'
const STEPS = 80

test.each(range(1, 6))(
  `a league keeps its promises in random course %s; SEED=${SEED} repeats it`,
  (course) => {
    // `undefined` means that no step broke a promise.
    expect(shortestFailure(`${SEED}/${course}`, range(1, STEPS))).toBeUndefined()
  },
)

test.each(range(1, 8))(
  `the right players start every week, in 15 random courses of group %s; SEED=${SEED} repeats them`,
  (group) => {
    for (const course of range(1, 15)) {
      // A seed such as 1/3/7 has one part more than those of the test above, such as 1/3, so the
      // two tests never share a course.
      const seed = `${SEED}/${group}/${course}`
      expect(shortestFailure(seed, range(1, 40), playLineups)).toBeUndefined()
    }
  },
)
