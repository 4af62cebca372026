/*
 * Checks the text of `ValueBasedRank` and, with a fake clock, the course of its flashing.
 * `levelsAfter` moves the clock on and reads the opacity of the flashing layer.
 */
import { act, render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { ValueBasedRank } from './ValueBasedRank'

// Keeps the animation in JavaScript, where the fake timers drive it and the opacity can be read
// from the style.
jest.mock('@/platform/views/nativeDriver', () => ({ hasNativeDriver: false }))

const NOW = Date.UTC(2026, 7, 30)
const playerProps = { player: { name: 'Abel Reed' } }

beforeEach(() => jest.useFakeTimers({ now: NOW }))

test.each([
  ['12', 12],
  ['0', '-'],
  ['soon', '-'],
  [undefined, '-'],
])('a rank of %s is shown as %s', (valueBasedRank, text) => {
  // The flashing copy has the same label but is hidden from accessibility, so the query finds just
  // one element.
  render(<ValueBasedRank playerProps={playerProps} valueBasedRank={valueBasedRank} />)
  expect(screen.getByLabelText(`Abel Reed valueBasedRank ${text}`)).toHaveTextContent(`${text}`)
})

const highlighted = (valueBasedRankUpdatedAt: number) => (
  <ValueBasedRank
    playerProps={playerProps}
    valueBasedHighlight="true"
    valueBasedRank="3"
    valueBasedRankUpdatedAt={`${valueBasedRankUpdatedAt}`}
  />
)

/**
 * The waits add up: 620, 600 and 600 read the level at 620, 1220 and 1820 ms. Rounding turns a
 * nearly finished fade into 0 or 1.
 */
const levelsAfter = (...waits: readonly number[]) =>
  waits.map((wait) => {
    act(() => jest.advanceTimersByTime(wait))
    const flash = screen.getByTestId('rankFlash', { includeHiddenElements: true })
    return Math.round(StyleSheet.flatten(flash.props.style).opacity)
  })

test('a changed rank flashes twice, and a redraw restarts the flashing', () => {
  render(highlighted(NOW))
  expect(levelsAfter(620, 600, 600, 600, 600)).toEqual([1, 0, 1, 0, 0])

  const change = Date.now()
  screen.rerender(highlighted(change))
  expect(levelsAfter(620)).toEqual([1])
  screen.rerender(highlighted(change))
  // Shows the restart: 20 ms after it the level is near 0, whereas the earlier run would still be
  // near 1.
  expect(levelsAfter(20, 600, 600)).toEqual([0, 1, 0])
})

test('an older change no longer flashes', () => {
  // 2500 ms is just over the 4 * 600 = 2400 ms in which a change still flashes.
  render(highlighted(NOW - 2500))
  expect(levelsAfter(600, 600)).toEqual([0, 0])
})
