/*
 * Checks the order of the steps behind "Cancel", and when that button is there at all: with the
 * focus, with a text, or with both.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { SearchInput } from './SearchInput'

test('"Cancel" empties the field, and then calls `onDismiss`', () => {
  const steps: string[] = []
  render(
    <SearchInput
      onChangeText={(text) => steps.push(`text "${text}"`)}
      onDismiss={() => steps.push('dismissed')}
      value="monroe"
    />,
  )
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }))
  // A parent that closes the search in `onDismiss` must already have the empty text.
  expect(steps).toEqual(['text ""', 'dismissed'])
})

test('"Cancel" is shown while the field has the focus or contains text', async () => {
  const isOffered = () => screen.queryByRole('button', { name: 'Cancel' }) !== null
  render(<SearchInput testID="field" />)
  expect(isOffered()).toBe(false)
  fireEvent(screen.getByTestId('field'), 'focus')
  expect(isOffered()).toBe(true)
  fireEvent(screen.getByTestId('field'), 'blur')
  // The button goes away only after a timer, so its absence has to be awaited.
  await waitFor(() => expect(isOffered()).toBe(false))
  screen.rerender(<SearchInput testID="field" value="monroe" />)
  expect(isOffered()).toBe(true)
})
