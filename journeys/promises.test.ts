/** @jest-environment node */
import { range } from '@/util/values'
import { shortestFailure } from './support/randomCourse'

const SEED = process.env.SEED ?? '1'
const STEPS = 80

test.each(range(1, 6))(
  `a league keeps its promises in random course %s; SEED=${SEED} repeats it`,
  (course) => {
    expect(shortestFailure(`${SEED}/${course}`, range(1, STEPS))).toBeUndefined()
  },
)
