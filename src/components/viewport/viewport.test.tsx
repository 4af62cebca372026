/*
 * Checks the limits of `isInView` with plain numbers, then runs `InViewPort` with fake timers and
 * a faked position.
 */
import { render } from '@testing-library/react-native'
import { View } from 'react-native'
import { isInView } from './isInView'
import { InViewPort } from './windowViewPort'

const WINDOW = { height: 800, width: 400 }

// With a height of 100 the buffer is -25, so a top from -75 to 775 counts. At left 101 the right
// edge is 401, past the width of 400.
test.each([
  [770, 0, true],
  [780, 0, false],
  [-70, 0, true],
  [-80, 0, false],
  [100, -1, false],
  [100, 101, false],
])('enough of a 300 x 100 view is in the window at top %i, left %i: %p', (top, left, isSeen) => {
  expect(isInView({ left, top, height: 100, width: 300 }, WINDOW, -0.25)).toBe(isSeen)
})

test('`onChange` is only called when the view enters or leaves the window while mounted', () => {
  jest.useFakeTimers()
  const place = { top: 2000 }
  const measure = jest
    .spyOn(View.prototype, 'measureInWindow')
    .mockImplementation((tell) => tell(0, place.top, 100, 100))
  const onChange = jest.fn()
  const { unmount } = render(<InViewPort onChange={onChange} />)
  const moveTo = (top: number) => {
    place.top = top
    jest.advanceTimersByTime(250)
  }
  // The first 2000 matches the initial "not visible" and 120 is still in view, so neither is
  // reported.
  for (const top of [2000, 100, 120, 2000]) moveTo(top)
  expect(onChange.mock.calls).toEqual([[true], [false]])

  unmount()
  measure.mockClear()
  moveTo(100)
  expect(measure).not.toHaveBeenCalled()
})
