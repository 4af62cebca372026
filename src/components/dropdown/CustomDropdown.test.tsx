/*
 * Checks what the dropdown's button shows, which option is ticked, and what a press or "Cancel"
 * does.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { CustomDropdown } from './CustomDropdown'

/**
 * The value 0 is deliberate test data: it is falsy, but must still count as a real choice. Only
 * the first option has a short label.
 */
const OPTIONS = [
  { label: 'Rest of season', shortLabel: 'ROS', value: 0 },
  { label: 'Week 5', value: 5 },
]

/**
 * Opens the list and returns the spy. The pattern fits the end of the button's name, because the
 * start changes with the shown option.
 */
const openWith = (value?: number) => {
  const onChange = jest.fn()
  render(
    <CustomDropdown
      accessibilityLabel="Duration"
      onChange={onChange}
      options={OPTIONS}
      value={value}
    />,
  )
  fireEvent.press(screen.getByRole('button', { name: /Duration$/ }))
  return onChange
}

// In the fallback cases the button shows "ROS", yet no option may be ticked, as the user hasn't
// chosen it.
test.each([
  ['the choice', 5, 'Week 5', 1],
  ['the first option if nothing is chosen', undefined, 'ROS', 0],
  ['the first option if the chosen one is gone', 17, 'ROS', 0],
])('the button shows %s, and the list ticks only a chosen option', (_name, value, text, marks) => {
  openWith(value)
  expect(screen.getByTestId('buttonLabel')).toHaveTextContent(text)
  expect(screen.queryAllByRole('radio', { checked: true })).toHaveLength(marks)
})

// Choosing the current option isn't filtered out: 5 is reported again.
test.each([
  ['another option', 'Rest of season option', [0]],
  ['the current option again', 'Week 5 option', [5]],
])('a press on %s reports it and closes the list', (_name, label, chosen) => {
  const onChange = openWith(5)
  fireEvent.press(screen.getByLabelText(label))
  expect(onChange.mock.calls).toEqual([chosen])
  expect(screen.queryByText('Cancel')).toBeNull()
})

test('"Cancel" closes the list and changes nothing', () => {
  const onChange = openWith(5)
  fireEvent.press(screen.getByText('Cancel'))
  expect(onChange).not.toHaveBeenCalled()
  expect(screen.queryByText('Cancel')).toBeNull()
})
