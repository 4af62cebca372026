import { fireEvent, render, screen } from '@testing-library/react-native'
import { Checkbox } from './Checkbox'

test.each([
  ['an empty box', {}, [[false]]],
  ['a ticked box', { checked: true }, [[true]]],
  ['a disabled box', { checked: true, disabled: true }, []],
])('%s reports its state before the press', (_name, state, calls) => {
  const onValueChange = jest.fn()
  render(<Checkbox {...state} onValueChange={onValueChange} />)
  fireEvent.press(screen.getByRole('checkbox', { name: 'Select' }))
  expect(onValueChange.mock.calls).toEqual(calls)
})
