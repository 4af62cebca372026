/*
 * Taps the text instead of the switch and compares the full list of calls: a switch that is on
 * reports `false` once, and a disabled one reports nothing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { ToggleWithWords } from './ToggleWithWords'

test.each([
  ['flips it', {}, [[false]]],
  ['does nothing if the switch is disabled', { disabled: true }, []],
])('a tap on the text of a switch %s', (_name, state, changes) => {
  const onValueChange = jest.fn()
  render(
    <ToggleWithWords {...state} onValueChange={onValueChange} value>
      <Text>Sound</Text>
    </ToggleWithWords>,
  )
  fireEvent.press(screen.getByText('Sound'))
  expect(onValueChange.mock.calls).toEqual(changes)
})
