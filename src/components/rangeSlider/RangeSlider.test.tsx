/*
 * Sends screen reader actions to the thumbs of a slider and checks the range reported to
 * `onSlideEnd` and the value announced.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { RangeSlider } from './RangeSlider'

// In the last row the thumb is already at the maximum: 12 + 2 is clamped to 12, and the unchanged
// range is still reported and announced.
test.each([
  ['Fewest teams', 'increment', '8', [8, 12]],
  ['Most teams', 'decrement', '10', [6, 10]],
  ['Most teams', 'increment', '12', [6, 12]],
])('"%s": the action "%s" reports the range and announces %s', (name, actionName, said, range) => {
  const onSlideEnd = jest.fn()
  const labels = { highLabel: 'Most teams', lowLabel: 'Fewest teams' }
  render(
    <RangeSlider {...labels} high={12} low={6} max={12} min={4} onSlideEnd={onSlideEnd} step={2} />,
  )
  fireEvent(screen.getByLabelText(name), 'accessibilityAction', { nativeEvent: { actionName } })
  expect(onSlideEnd.mock.calls).toEqual([range])
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenLastCalledWith(said)
})
