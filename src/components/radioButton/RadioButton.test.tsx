/*
 * Presses the button in three states and checks both what it reports and whether the dot shows.
 * Each inner array holds the arguments of one call, so `[[false]]` is a single call with the old
 * state.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { RadioButton } from './RadioButton'

test.each([
  ['an unchecked button (without a dot) reports its old state, false', {}, [[false]], 0],
  ['a checked button (with a dot) reports its old state, true', { checked: true }, [[true]], 1],
  ['a disabled button (with a dot) reports nothing', { checked: true, disabled: true }, [], 1],
])('a press on %s', (_name, state, calls, dots) => {
  const onValueChange = jest.fn()
  render(<RadioButton {...state} onValueChange={onValueChange} />)
  fireEvent.press(screen.getByRole('button', { name: 'Select' }))
  expect(onValueChange.mock.calls).toEqual(calls)
  expect(screen.queryAllByTestId('checkedRadioButton')).toHaveLength(dots)
})
