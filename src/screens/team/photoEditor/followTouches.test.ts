/*
 * Feeds one series of touches to a single follower, since each change depends on the event before
 * it. The pinch grows from 100 to 150, hence 1.5.
 */
import { followTouches } from './followTouches'

const at = (pageX: number, pageY = 0) => ({ pageX, pageY })

test('one finger moves the photo, two zoom it, and changing between them doesn’t make it jump', () => {
  const follow = followTouches()
  const changes = [
    [at(10, 10)],
    [at(14, 7)],
    [at(14), at(114)],
    [at(0), at(150)],
    [at(0), at(150), at(70)],
    [at(150)],
    [at(151)],
  ].map(follow)
  expect(changes).toEqual([{}, { dX: 4, dY: -3 }, {}, { dScale: 1.5 }, {}, {}, { dX: 1, dY: 0 }])
})
