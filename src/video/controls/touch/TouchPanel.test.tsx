/*
 * Checks how the touch panel tells single taps from double taps, and what its bubble shows. `open`
 * renders a panel and returns a `tap` helper together with the list of calls that the panel makes,
 * in order. Fake timers make the waits between taps exact.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { calculateScale } from './SeekBubble'
import { TouchPanel } from './TouchPanel'

type Half = 'left' | 'right'

interface Settings {
  readonly accessibilityLabel?: string
  readonly enableDoubleTap?: boolean
  readonly isPlain?: boolean
}

/**
 * `wishes` gets a number for a double tap, the signed distance in seconds, and 'tap' for a single
 * one. The given settings are spread last, so they replace the defaults.
 */
const open = (settings: Settings = {}) => {
  const wishes: (number | 'tap')[] = []
  render(
    <TouchPanel
      enableDoubleTap
      isPlain={false}
      onDoubleTap={(distance) => wishes.push(distance)}
      onTap={() => wishes.push('tap')}
      seekDistance={10}
      unitSize={32}
      {...settings}
    />,
  )
  // Without a label the panel is hidden from accessibility, and the query would skip it by
  // default.
  const panel = screen.getByTestId('touch-panel', { includeHiddenElements: true })
  // The panel learns its width from this event: 200 makes halves of 100. Before it, a half is 0
  // wide and any tap would count as right.
  fireEvent(panel, 'layout', { nativeEvent: { layout: { height: 100, width: 200 } } })
  const tap = (half: Half, wait = 0) => {
    const locationX = half === 'left' ? 50 : 150
    // `pressIn` has to come first, since it records the half that the press then uses.
    fireEvent(panel, 'pressIn', { nativeEvent: { locationX, locationY: 40 } })
    fireEvent.press(panel)
    act(() => jest.advanceTimersByTime(wait))
  }
  return { tap, wishes }
}

beforeEach(() => jest.useFakeTimers())

const taps = (half: Half, waits: readonly number[]) => waits.map((wait) => [half, wait] as const)

// A single tap is reported 201 ms after it is made, so the last wait of 300 lets it through. In
// the row of four, taps 2, 3 and 4 each come 150 ms after the one before, which makes three seeks.
test.each([
  ['a tap counts once', {}, taps('left', [300]), ['tap']],
  ['two quick taps seek', {}, taps('left', [150, 300]), [-10]],
  ['two slow taps count separately', {}, taps('right', [250, 300]), ['tap', 'tap']],
  ['four quick taps seek three times', {}, taps('right', [150, 150, 150, 300]), [10, 10, 10]],
  [
    'a tap on each half counts separately',
    {},
    [...taps('left', [100]), ...taps('right', [300])],
    ['tap', 'tap'],
  ],
  [
    'two quick taps on a video too short to seek count separately',
    { enableDoubleTap: false },
    taps('left', [100, 300]),
    ['tap', 'tap'],
  ],
  ['a tap on a live stream counts at once', { isPlain: true }, taps('left', [0]), ['tap']],
])('%s', (_name, settings, made, expected) => {
  const { tap, wishes } = open(settings)
  for (const [half, wait] of made) tap(half, wait)
  expect(wishes).toEqual(expected)
})

// The taps come at 0, 100 and 200 ms. The second and third seek 10 each, hence +20, and the third
// restarts the bubble's time, which ends at 1200. The first check is at 1100.
test('the bubble shows how far the taps seek, and disappears one second after the last', () => {
  const { tap } = open()
  tap('right', 100)
  tap('right', 100)
  tap('right', 900)
  const shown = (text: string) => screen.queryByText(text, { includeHiddenElements: true })
  expect(shown('+20')).not.toBeNull()
  act(() => jest.advanceTimersByTime(100))
  expect(shown('+20')).toBeNull()
  tap('left', 100)
  tap('left', 100)
  // Android cuts off what is higher than its line.
  const { fontSize, lineHeight } = StyleSheet.flatten(shown('-10')?.props.style)
  expect(lineHeight).toBeGreaterThan(fontSize)
})

test('the bubble covers its half of the picture from any tapped point', () => {
  // The farthest corner is 100 across and 50 down: a distance of 111.8, divided by 16.
  expect(calculateScale({ height: 100, radius: 16, width: 200, x: 100, y: 50 })).toBeCloseTo(6.99)
  expect(calculateScale({ height: 30, radius: 1, width: 40, x: 0, y: 0 })).toBe(50)
})
