import { fireEvent, render, screen } from '@testing-library/react-native'
import { RadioButton } from './RadioButton'

test.each([
  ['an unchecked one', {}, [[false]], 0],
  ['a checked one', { checked: true }, [[true]], 1],
  ['a disabled one', { checked: true, disabled: true }, [], 1],
])('%s tells what it was before the press', (_name, state, calls, dots) => {
  const onValueChange = jest.fn()
  render(<RadioButton {...state} onValueChange={onValueChange} />)
  fireEvent.press(screen.getByRole('button', { name: 'Select' }))
  expect(onValueChange.mock.calls).toEqual(calls)
  expect(screen.queryAllByTestId('checkedRadioButton')).toHaveLength(dots)
})
