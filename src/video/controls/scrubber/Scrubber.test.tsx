/*
 * Tests the scrubber through what it shows and which callbacks it calls, using a stream whose ads
 * make the shown times differ from the real ones. `open` renders it, reports a width and returns
 * the mocks with helpers for touching and reading the time. The touches depend on that width,
 * because a position becomes a time only in relation to the line's length.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import {
  CONTROLS_CURRENT_TIME,
  CONTROLS_DURATION,
  CONTROLS_SCRUBBER,
} from '../../framework/testIds'
import { getAdMarks, getDisplayDuration } from './displayBar'
import { Scrubber } from './Scrubber'

/** A stream of 16 minutes with two ads of 30 seconds. */
const STREAM = {
  duration: 960,
  midrollSlots: [
    { duration: 30, start: 0 },
    { duration: 30, start: 300 },
  ],
}

// In the first case 960 - 2 × 30 = 900, and the second ad is marked at 300 - 30 = 270; the one at
// 0 gets no mark. Ads longer than the stream leave its length as it is.
test.each([
  ['two ads', STREAM, 900, [270]],
  ['ads longer than the stream', { ...STREAM, duration: 50 }, 50, [270]],
  ['no ads', { duration: 60, midrollSlots: [] }, 60, []],
])('a stream with %s has the right length and marks', (_name, stream, length, marks) => {
  expect(getDisplayDuration(stream.duration, stream.midrollSlots)).toBe(length)
  expect(getAdMarks(stream.midrollSlots)).toEqual(marks)
})

const open = (disabled = false) => {
  const seek = jest.fn()
  const start = jest.fn()
  const tell = jest.fn()
  const pictureAt = (seconds: number) => `picture at ${seconds}`
  render(
    <Scrubber
      {...STREAM}
      bifParser={{ getFrameFor: pictureAt }}
      currentTime={400}
      disabled={disabled}
      dispatch={tell}
      onScrubbingComplete={seek}
      onScrubbingStart={start}
    />,
  )
  const bar = screen.getByTestId(CONTROLS_SCRUBBER)
  // 450 points stand for 900 seconds, so one point is two seconds.
  fireEvent(bar, 'layout', { nativeEvent: { layout: { width: 450 } } })
  const touch = (phase: string, place: number) =>
    fireEvent(bar, `responder${phase}`, {
      nativeEvent: { locationX: place, pageX: place + 100 },
    })
  const time = () => screen.getByTestId(CONTROLS_CURRENT_TIME).props.children
  return { bar, seek, start, tell, time, touch }
}

test('dragging shows a preview, and the video seeks when the finger is lifted', () => {
  const { seek, start, tell, time, touch } = open()
  expect(time()).toBe('05:40')
  expect(screen.getByTestId(CONTROLS_DURATION).props.children).toBe('15:00')

  touch('Grant', 50)
  touch('Move', 150)
  expect(time()).toBe('05:00')
  expect(screen.getByTestId('bif-thumbnail').props.source).toEqual({ uri: 'picture at 300' })
  expect(tell).toHaveBeenLastCalledWith({ payload: 300, type: 'scrubbing' })
  expect(seek).not.toHaveBeenCalled()

  touch('Release', 150)
  expect(start).toHaveBeenCalledTimes(1)
  // The shown 300 lies after both ads, so their 60 seconds are added again.
  expect(seek.mock.calls).toEqual([[360]])
  expect(tell).toHaveBeenLastCalledWith({ payload: null, type: 'scrubbing' })
  expect(screen.queryByTestId('bif-thumbnail')).toBeNull()
})

test('the screen reader and the left arrow seek by one step, but the up arrow doesn’t', () => {
  const { bar, seek } = open()
  fireEvent(bar, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } })
  const preventDefault = jest.fn()
  const press = (code: string) =>
    act(() => bar.props.onKeyDown({ nativeEvent: { code }, preventDefault }))
  press('ArrowLeft')
  press('ArrowUp')
  // Both steps start from 400, since `currentTime` doesn't change here. Only the left arrow
  // prevents the default.
  expect(seek.mock.calls).toEqual([[410], [390]])
  expect(preventDefault).toHaveBeenCalledTimes(1)
})

test('a disabled scrubber only shows the time', () => {
  const { bar, seek, time, touch } = open(true)
  for (const phase of ['Grant', 'Move', 'Release']) touch(phase, 150)
  fireEvent(bar, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } })
  expect(time()).toBe('05:40')
  expect(seek).not.toHaveBeenCalled()
})
