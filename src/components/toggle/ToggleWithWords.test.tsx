import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { ToggleWithWords } from './ToggleWithWords'

test.each([
  ['works it', {}, [[false]]],
  ['leaves one alone that nobody can change', { disabled: true }, []],
])('a tap on the words of a switch %s', (_name, state, changes) => {
  const onValueChange = jest.fn()
  render(
    <ToggleWithWords {...state} onValueChange={onValueChange} value>
      <Text>Sound</Text>
    </ToggleWithWords>,
  )
  fireEvent.press(screen.getByText('Sound'))
  expect(onValueChange.mock.calls).toEqual(changes)
})
