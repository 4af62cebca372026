/*
 * Presses the box in three states and checks what the callback receives.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Checkbox } from './Checkbox'

test.each([
  ['an empty box reports the previous state, false', {}, [[false]]],
  ['a ticked box reports the previous state, true', { checked: true }, [[true]]],
  ['a disabled box reports nothing', { checked: true, disabled: true }, []],
])('a press on %s', (_name, state, calls) => {
  const onValueChange = jest.fn()
  render(<Checkbox {...state} onValueChange={onValueChange} />)
  fireEvent.press(screen.getByRole('checkbox', { name: 'Select' }))
  // Compares the argument lists of the calls: `[[false]]` is one call with false, `[]` is no call.
  expect(onValueChange.mock.calls).toEqual(calls)
})
